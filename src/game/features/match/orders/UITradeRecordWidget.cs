namespace Qel.Brenlo;

/// <summary>The tab with the player's orders, where open ones can be cashed out.</summary>
public class UITradeRecordWidget() : UIMatchOrdersWidget("EmptyContent");
