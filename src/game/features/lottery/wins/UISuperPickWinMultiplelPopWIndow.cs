/*
 * Adds up the wins of the three lotteries and names those that have winning lines. Titles and the
 * choice of records both come from Lotteries, which reads mWins and so is of use only after the
 * base OnAfterVisible has filled it.
 */
namespace Qel.Brenlo;

/// <summary>Announces wins in two or three lotteries at once.</summary>
public class UISuperPickWinMultiplelPopWIndow() : UILotteryWinPopWindow(AdvertHomeLocation.None, AdvertHomeLocation.None)
{
    /// <summary>The lottery with the most winning lines; the first of equals.</summary>
    protected override TransactionGameType Records => Lotteries.MaxBy(static lottery => lottery.Lines).Game;

    /// <summary>
    /// Built anew at each read. Its order settles ties: with 2, 3 and 3 lines, Records gives Pick,
    /// the first to reach 3.
    /// </summary>
    private (TransactionGameType Game, string Title, int Lines)[] Lotteries =>
    [
        (TransactionGameType.Super5Ball, "@home_ball_5_title", mWins.ball5Awards.Count),
        (TransactionGameType.Pick, "@home_pick_title", mWins.pickAwards.Count),
        (TransactionGameType.Lotto, "@home_lotto_title", mWins.lottoAwards.Count),
    ];

    protected override void MakePicture(Action<string> callback) => UISuperShareMultiplePopWindow.ShareInfo(mWins, callback);

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var coins = QelCommon.ConverDoubleToIntN0(mWins.ball5Bonus + mWins.lottoBonus + mWins.pickBonus);
        // A lottery without winning lines drops out here, though its bonus is still in the sum.
        var names = string.Join('&', Lotteries.Where(static lottery => lottery.Lines > 0).Select(static lottery => Say(lottery.Title)));
        var advertBonus = mWins.ball5AdvertBonus + mWins.lottoAdvertBonus + mWins.pickAdvertBonus;
        ShowWin(Say("@coinRewardTxt", coins), $"{Say("@super_multipleWinFrom", coins)}  {names}", advertBonus, mWins.ball5SparedStake);
    }
}
