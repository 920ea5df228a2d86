namespace Qel.Brenlo;

/// <summary>The ways in which wins of the lotteries reach the player.</summary>
public static class LotteryWins
{
    /// <summary>A window or picture shows no more winning lines than these.</summary>
    public const int MostLines = 3;

    private static readonly NewsKind[] S_Lotteries = [NewsKind.Ball5, NewsKind.Pick, NewsKind.Lotto];

    /// <summary>How each lottery calls a win of any draw.</summary>
    private static readonly Dictionary<NewsKind, string> S_WonIn = new()
    {
        [NewsKind.Ball5] = "@ball_5_dialog_win_prize_text",
        [NewsKind.Pick] = "@pick_dialog_win_prize_text",
        [NewsKind.Lotto] = "@lotto_dialog_win_prize_text",
    };

    /// <summary>Opens the window that the home page has queued under this name, if its wins are still there.</summary>
    public static bool TryShowQueued(string name, string path)
    {
        if (NoticeDataMgr.mBall5Response is not { } wins)
            return false;
        switch (name)
        {
            case NameDefine.UISuperPickWinSignalPopWIndowName when wins.pickAwards.Count > 0 && KeptNews.IsNew(wins, NewsKind.Pick):
                var pick = UIPageManager.ShowPopWindow<UISuperPickWinSignalPopWIndow>(name, path);
                pick?.ShowPickSignalView(wins.pickAdvertBonus);
                KeptNews.ToldBy(pick, wins, NewsKind.Pick);
                return true;
            case NameDefine.UISuperLottoWinSignalPopWIndowName when wins.lottoAwards.Count > 0 && KeptNews.IsNew(wins, NewsKind.Lotto):
                var lotto = UIPageManager.ShowPopWindow<UISuperLottoWinSignalPopWIndow>(name, path);
                lotto?.ShowLottoSignalView(wins.lottoAdvertBonus);
                KeptNews.ToldBy(lotto, wins, NewsKind.Lotto);
                return true;
            case NameDefine.UISuperBallWinPrizeInfoPopWindowName when wins.ball5Awards.Count > 0 && KeptNews.IsNew(wins, NewsKind.Ball5):
                KeptNews.ToldBy(UIPageManager.ShowPopWindow<UISuperBallWinPrizeInfoPopWindow>(name, path), wins, NewsKind.Ball5);
                return true;
            case NameDefine.UISuperPickWinMultiplelPopWIndowName when NoticeDataMgr.IsMultipleAward && KeptNews.IsNew(wins, S_Lotteries):
                KeptNews.ToldBy(UIPageManager.ShowPopWindow<UISuperPickWinMultiplelPopWIndow>(name, path), wins, S_Lotteries);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Announces wins that are news on their lottery's own page, which shows this draw.</summary>
    internal static UIBasePopWindow? ShowOnPage(MatchAwards? wins, NewsKind lottery, long? draw, HttpErrorResponse? error)
    {
        Tell(error?.message);
        if (wins is null || !KeptNews.IsNew(wins, lottery))
            return null;
        var (openCode, lines, won, byVideo, spared) = lottery switch
        {
            NewsKind.Ball5 => (wins.ball5OpenCode, wins.ball5Awards, wins.ball5Bonus, wins.ball5AdvertBonus, wins.ball5SparedStake),
            NewsKind.Pick => (wins.pickOpenCode, wins.pickAwards, wins.pickBonus, wins.pickAdvertBonus, 0),
            _ => (wins.lottoOpenCode, wins.lottoAwards, wins.lottoBonus, wins.lottoAdvertBonus, 0),
        };
        if (string.IsNullOrEmpty(openCode) || won == 0)
            return null;
        var isOfThisDraw = lines.TrueForAll(line => line.issue == draw);
        List<UIShowPrizeInfor> prizes = [Prize(won, isOfThisDraw ? "@SuperBallWinPrizeThisWrawText" : S_WonIn[lottery])];
        if (byVideo > 0)
            prizes.Add(Prize(byVideo, "@Lottery_ByVideo"));
        if (spared > 0)
            prizes.Add(Prize(spared, "@Lottery_SparedStake"));
        var window = APPFunctionJumpManager.S_Instance.EntryMultiplePrize(prizes, true, null, AdvertHomeLocation.None, false);
        KeptNews.ToldBy(window, wins, lottery);
        RefreshBalance();
        return window;
    }

    /// <summary>No answer about wins carries the balance, and only the server knows all that they have brought.</summary>
    internal static void RefreshBalance() => AccountModuleManager.RequestUserCenter(false);

    private static UIShowPrizeInfor Prize(double coins, string reason) =>
        new("", BusiType.Coin, $"<color=#dec8ff>{Coins(coins)} {Say("@coinsDescTitle")}</color>", Say(reason), BusiItemProType.None);
}
