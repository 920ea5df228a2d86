using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Tells of the great prizes that others win, over all pages.</summary>
public class UIOnePurchaesWinningPrize : UIBasePopWindow;
