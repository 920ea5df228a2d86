namespace Qel.Brenlo;

/// <summary>The cards of a Super Lotto table.</summary>
public class UISuperLottoStraightInputPopwindow()
    : UILotteryInputPopwindow(PathDefine.UISuperLottoStraightInputNumberItemPath, cardPitch: 700, snapUnitsPerSecond: 1500);
