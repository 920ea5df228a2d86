namespace Qel.Brenlo;

/// <summary>The cards of a table of boxes.</summary>
public class UISuperPickWayBoxInputPopwindow()
    : UILotteryInputPopwindow(PathDefine.UISuperPickWayBoxInputNumberItemPath, cardPitch: 660, snapUnitsPerSecond: 750);
