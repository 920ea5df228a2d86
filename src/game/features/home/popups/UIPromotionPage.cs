using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The promotions.</summary>
public class UIPromotionPage() : UIComingPopWindow("@Shortcut_Events", "event");
