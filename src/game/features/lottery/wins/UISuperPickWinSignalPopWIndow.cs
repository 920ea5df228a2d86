/*
 * Passes the Super Pick awards to the shared signal layout; ShowPickSignalView has to run after
 * OnAfterVisible, which fills mWins.
 */
namespace Qel.Brenlo;

/// <summary>Announces wins in Super Pick.</summary>
public class UISuperPickWinSignalPopWIndow() : UILotterySignalPopWindow(
    "@pick_dialog_win_prize_text", AdvertHomeLocation.PickRewardTipClose, AdvertHomeLocation.PickRewardTipView)
{
    protected override TransactionGameType Records => TransactionGameType.Pick;

    public void ShowPickSignalView(double advertBonus)
    {
        // Parsed once, outside the callback, so that all rows compare with the same list.
        var draw = SuperPickDataMgr.NumbersOf(mWins.pickOpenCode);
        ShowSignal(advertBonus, mWins.pickAwards, (row, award) => row.ShowSuperPickWinView(draw, award));
    }

    protected override void MakePicture(Action<string> callback) => UISuperPickSharePopWindow.ShareInfo(mWins, callback);
}
