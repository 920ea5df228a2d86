using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>The last step of the two lotteries' tutorials, which runs on the window that tells of the sample order.</summary>
public static class LotteryGuideEnd
{
    /// <summary>Begins the step on the window, if a tutorial still runs. The player's touch then ends the tutorial and closes the window.</summary>
    public static void TryShow(UIBasePopWindow window, LayoutRect focusTarget, Image mask, Action close) { }
}
