namespace Qel.Brenlo;

/// <summary>A Super Lotto order that waits for its draw.</summary>
public class UIAllSuperLottoUnBallItem : UIAllSuperLottoBallItem;
