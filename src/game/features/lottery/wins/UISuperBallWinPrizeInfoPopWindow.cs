/*
 * Builds its content in OnAfterVisible from mWins, which the base method fills, so the base call
 * has to come first. The count of distinct type names then decides whether lines are listed or the
 * title names the types.
 */
namespace Qel.Brenlo;

/// <summary>Announces wins in Super 5 Ball: their lines if they are of one play type, else the names of the types.</summary>
public class UISuperBallWinPrizeInfoPopWindow()
    : UILotteryWinPopWindow(AdvertHomeLocation.Ball5RewardTipClose, AdvertHomeLocation.Ball5RewardTipView)
{
    private const float LineHeight = 66.2f;
    private const float HeightWithNames = 455;

    protected override TransactionGameType Records => TransactionGameType.Super5Ball;

    protected override void MakePicture(Action<string> callback) => UISuperWinPrizePopWindow.ShareInfo(mWins, callback);

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var names = mWins.ball5Awards.Select(static award => Super5BallDataMgr.GetTypeName(award.openCode)).Distinct().ToList();
        var isOneType = names.Count == 1;
        var title = isOneType ? Say("@ball_5_dialog_win_prize_text") : $"{Say("@home_ball_5_title")}-{string.Join(',', names)}";
        ShowWin(Say("@coinRewardTxt", Coins(mWins.ball5Bonus)), title, mWins.ball5AdvertBonus, mWins.ball5SparedStake);
        // Sorted by bonus because ShowLines keeps only the first three, which are thus the largest
        // wins.
        var shown = isOneType ? mWins.ball5Awards.OrderByDescending(static award => award.bonus) : Enumerable.Empty<LotyProOrderModel>();
        ShowLines<UISuperNumberPanel>(shown, LineHeight, static (panel, award) => panel.InitView(award));
        // Has to follow ShowLines, which with no rows has just set the height to 440.
        if (!isOneType)
            m_RawBackground.SetSize(Axis.Vertical, HeightWithNames);
    }
}
