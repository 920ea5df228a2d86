namespace Qel.Brenlo;

/// <summary>The ways in which wins of the lotteries reach the player.</summary>
public static class LotteryWins
{
    /// <summary>A window or picture shows no more winning lines than these.</summary>
    public const int MostLines = 3;

    private static readonly NewsKind[] S_Lotteries = [NewsKind.Ball5, NewsKind.Pick, NewsKind.Lotto];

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

    /// <summary>Announces a win on its lottery's own page, and says whether there was one.</summary>
    internal static bool TryShowOnPage(MatchAwards? wins, NewsKind lottery, HttpErrorResponse? error)
    {
        Tell(error?.message);
        var (openCode, bonus) = lottery switch
        {
            NewsKind.Ball5 => (wins?.ball5OpenCode, wins?.ball5Bonus),
            NewsKind.Pick => (wins?.pickOpenCode, wins?.pickBonus),
            _ => (wins?.lottoOpenCode, wins?.lottoBonus),
        };
        if (string.IsNullOrEmpty(openCode) || bonus is null or 0 || !KeptNews.IsNew(wins!, lottery))
            return false;
        var prize = $"<color=#dec8ff>{Coins(bonus.Value)} {Say("@coinsDescTitle")}</color>";
        var text = Say("@SuperBallWinPrizeThisWrawText");
        var window = APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
            "", prize, BusiType.Coin, null, text, true, AdvertHomeLocation.None);
        KeptNews.ToldBy(window, wins!, lottery);
        RefreshBalance();
        return true;
    }

    /// <summary>No answer about wins carries the balance, and only the server knows all that they have brought.</summary>
    internal static void RefreshBalance() => AccountModuleManager.RequestUserCenter(false);
}
