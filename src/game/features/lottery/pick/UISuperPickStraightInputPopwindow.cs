namespace Qel.Brenlo;

/// <summary>The cards of a table of straight lines.</summary>
public class UISuperPickStraightInputPopwindow()
    : UILotteryInputPopwindow(PathDefine.UISuperPickStraightInputNumberItemPath, cardPitch: 700, snapUnitsPerSecond: 1500);
