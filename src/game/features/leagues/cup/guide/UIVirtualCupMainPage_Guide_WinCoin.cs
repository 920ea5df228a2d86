/*
 * Words the tip with the win at the tutorial's own odds and stake, 1.64 * 100 = 164, then places
 * it.
 */
namespace Qel.Brenlo;

/// <summary>Tells what the first bet has won.</summary>
public class UIVirtualCupMainPage_Guide_WinCoin : UIVirtualCupGuideBaseStep
{
    protected override void Arrange(int focusIndex, float y, float height)
    {
        TellWin("@Guide_WinCoinTip", VirtualCupGuideScript.mGuideOdds, VirtualCupGuideScript.GuideBetAmount);
        Put(Tips.Rect, y, -300);
    }
}
