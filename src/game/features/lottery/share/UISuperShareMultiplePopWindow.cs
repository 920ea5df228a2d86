namespace Qel.Brenlo;

/// <summary>The picture of wins in several lotteries: their largest lines.</summary>
public class UISuperShareMultiplePopWindow : UILotteryPoster
{
    /// <summary>The callback gets the file, if one was written.</summary>
    public static void ShareInfo(MatchAwards wins, Action<string> callback) =>
        Create<UISuperShareMultiplePopWindow>(PathDefine.UISuperShareMultiplePopWindowPath)?.Share(wins, callback);

    /// <summary>All winning lines, the largest first; among equals Super 5 Ball, then Super Pick, then Super Lotto.</summary>
    internal static IEnumerable<(TransactionGameType Game, LotyProOrderModel Award)> Merged(MatchAwards wins) =>
        wins.ball5Awards.Select(static award => (TransactionGameType.Super5Ball, award))
            .Concat(wins.pickAwards.Select(static award => (TransactionGameType.Pick, award)))
            .Concat(wins.lottoAwards.Select(static award => (TransactionGameType.Lotto, award)))
            .OrderByDescending(static win => win.award.bonus);

    private static string TypeOf(TransactionGameType game, LotyProOrderModel award) => game switch
    {
        TransactionGameType.Pick => SuperPickDataMgr.GetSuperPickTypeString(award.openCode?.Split('|')[^1]),
        TransactionGameType.Lotto => Say("@home_lotto_title"),
        _ => Say("@home_ball_5_title"),
    };

    private void Share(MatchAwards wins, Action<string> callback)
    {
        m_Title1.Value = WonLine(wins.ball5Bonus + wins.pickBonus + wins.lottoBonus);
        Capture<UISuperMultipleSharerResultItem, (TransactionGameType Game, LotyProOrderModel Award)>(300, Merged(wins),
            static (row, win) => row.ShowMultipleShareView(TypeOf(win.Game, win.Award), win.Game, win.Award), callback);
    }
}
