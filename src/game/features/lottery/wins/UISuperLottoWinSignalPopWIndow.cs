using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Announces wins in Super Lotto.</summary>
public class UISuperLottoWinSignalPopWIndow() : UILotteryWinPopWindow(AdvertHomeLocation.LottoRewardTipClose, AdvertHomeLocation.LottoRewardTipView)
{
    protected override TransactionGameType Records => TransactionGameType.Lotto;

    public void ShowLottoSignalView(LotyProOrderModel order, double advertBonus)
    {
        ShowWin(QelCommon.ConverDoubleToIntN0(order.bonus), "@lotto_dialog_win_prize_text".Format_Localization(), advertBonus);
        ShowLines<UISuperPickWinSignalLineItem>(mWins.lottoAwards, PathDefine.UISuperPickWinSignalLineItemPath, UISuperPickWinSignalLineItem.Height,
            (row, award) => row.ShowSuperLottoWinView(mWins.lottoOpenCode, award));
    }

    protected override void MakePicture(Action<string> callback) => UISuperLottoSharePopWindow.ShareInfo(mWins, callback);
}
