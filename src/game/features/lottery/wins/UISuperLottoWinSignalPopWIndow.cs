/*
 * Passes the Super Lotto awards and draw code to the shared signal layout; ShowLottoSignalView has
 * to run after OnAfterVisible, which fills the mWins that it reads.
 */
namespace Qel.Brenlo;

/// <summary>Announces wins in Super Lotto.</summary>
public class UISuperLottoWinSignalPopWIndow() : UILotterySignalPopWindow(
    "@lotto_dialog_win_prize_text", AdvertHomeLocation.LottoRewardTipClose, AdvertHomeLocation.LottoRewardTipView)
{
    protected override TransactionGameType Records => TransactionGameType.Lotto;

    public void ShowLottoSignalView(double advertBonus) =>
        ShowSignal(advertBonus, mWins.lottoAwards, (row, award) => row.ShowSuperLottoWinView(mWins.lottoOpenCode, award));

    protected override void MakePicture(Action<string> callback) => UISuperLottoSharePopWindow.ShareInfo(mWins, callback);
}
