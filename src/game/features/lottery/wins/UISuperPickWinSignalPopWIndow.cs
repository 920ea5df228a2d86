using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Announces wins in Super Pick.</summary>
public class UISuperPickWinSignalPopWIndow() : UILotteryWinPopWindow(AdvertHomeLocation.PickRewardTipClose, AdvertHomeLocation.PickRewardTipView)
{
    protected override TransactionGameType Records => TransactionGameType.Pick;

    public void ShowPickSignalView(LotyProOrderModel order, double advertBonus)
    {
        ShowWin(QelCommon.ConverDoubleToIntN0(order.bonus), "@pick_dialog_win_prize_text".Format_Localization(), advertBonus);
        ShowLines<UISuperPickWinSignalLineItem>(mWins.pickAwards, PathDefine.UISuperPickWinSignalLineItemPath, UISuperPickWinSignalLineItem.Height,
            (row, award) => row.ShowSuperPickWinView(SuperPickDataMgr.NumbersOf(mWins.pickOpenCode), award));
    }

    protected override void MakePicture(Action<string> callback) => UISuperPickSharePopWindow.ShareInfo(mWins, callback);
}
