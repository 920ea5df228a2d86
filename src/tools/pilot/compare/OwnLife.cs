using System.Globalization;
using System.Text.RegularExpressions;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;

namespace Tools;

/// <summary>What may rightly look different on the same page a few seconds later or when it is made anew, and why.</summary>
internal static partial class OwnLife
{
    /// <summary>Parts that no comparison reads.</summary>
    private static readonly HashSet<string> Moving =
    [
        // News and other players' messages pass by, each at its own time.
        "MessageContentMask", "BarrageContent",
        // The state of play changes from second to second.
        "UIMatchFootballSystemPage", "MatchTime", "matchTime", "JackpotValueContentParent", "UIMatchJackPotRollerItem",
        "UIVirtualCupMatchSliderItem", "scoreBG", "TimeGo",
        // Reels and wheels stand as they stopped, beside what they have won; new ones begin anywhere.
        "UISlotMachineWheelItem", "TotalWonAmount", "SectorFrame",
        // What a round does or has just brought is told once.
        "selfWonText", "UIVirtualCupStatusTipWidget", "UINFLStatusTipWidget", "UINBAStatusTipWidget", "UIMLBStatusTipWidget",
        // A slot machine offers a stake that the player could pay when he sat down.
        "BetAmount", "OnMinus", "OnMax",
        // What a voucher is worth is revealed once.
        "UIWithdrawPremierItem",
        // Its sign shows while nobody types.
        "InputFieldAmount",
        // It goes with each attempt to sign in.
        "PasswordInput",
        // What the app tells by itself takes the place of what it had to say to a press.
        "UIGeneratePopupPage",
        // The offer of free orders shows after each return, and not on every way there.
        "FreeIcon",
        // A pack that is used up says so when it is pressed.
        "VoucherButton",
        // Adverts come by chance, and on a bad line not at all.
        "MatchAd", "MatchAdContent", "AdPanel", "BannerPanel", "UIBannerAdViewWidget",
        // What all have staked at a table: the crowd bets up to the last moment, and only those who have a seat are seen to throw chips.
        "SicboBetCoinParent", "UINFLBetShowCoin", "totalAmountText", "homeTotalAmountContent", "awayTotalAmountContent",
        "homeTotalAmountTextContent", "awayTotalAmountTextContent",
        "HomeChipTotalBg", "GuestChipTotalBg",
        // A clock whose digits stand apart.
        "HourText", "MinuteText", "SecondText", "HourText2", "MinuteText2", "SecondText2",
        // Whether a draw is over whose ticket stands in the records.
        "StateText", "StateIcon",
        // Who has bought tickets of a draw, and who leads the rankings.
        "ParticipantsList", "UIMatchRankingItem", "UIRankingContentItem",
        // Products that take turns, and the number of a picture that turns by itself.
        "TopProductListScroller", "PageinforText",
        // What time it is.
        "CurrentTime",
    ];

    /// <summary>
    /// Figures that follow other players or the play. A page learns of them a little late, so they may be off by a quarter.
    /// </summary>
    private static readonly HashSet<string> Figures =
    [
        "RightText", "playerCountText", "jackpotValue", // odds, visitors and jackpot of a running match
        "SlectionValue", "BettingWinText", "sellButtonText", "promptTxt1", // the same odds on a bet, and what it can be sold for
        "BettingInputAcount", // a stake that was all that the player had
        "rankingValue", "selfRanking", "SelfRankValue", // places among others, as the weeks go on
        "countDown", "DrawNumberInputField", // minutes until a week ends, and the newest draw
        "CurentText", "CurrentCount", // tickets that are left
    ];

    /// <summary>Windows in which all figures follow the play.</summary>
    private static readonly string[] Reports = ["UIMatchLiveStatPopWindow/", "UIMatchSummaryPopWindow/"];

    /// <summary>Parts in which a player may see the names of others.</summary>
    private static readonly HashSet<string> Company =
    [
        "ParticipantsList", "UIDrawResultsItem", "UserNameText", "WinnerText", // buyers and winners of draws
        "UIOnePushchaseCongratulationsItem", "UIMatchRankingItem", "UIRankingContentItem", "BarrageContent",
    ];

    /// <summary>Presses whose outcome is up to chance.</summary>
    private static readonly string[] Chances = ["LuckyDip", "QuickPick"];

    /// <summary>Presses that choose what to bet on.</summary>
    private static readonly string[] Picks = ["UITradeBettingItem", "ChoseFiveMinute", "ReBeginBetting"];

    /// <summary>Whether a result is being revealed, after which the page looks different.</summary>
    public static bool IsRevealing => UIHeadInforPopup.m_IsDlayRefreshView || Nodes.Find("StartsPanel") is not null
        || UIPageManager.CurUIBaseChangePage is { } page
            && page.mAllContainWidgets.Exists(static part => part is UITurntableBaseWidget { mIsRouleteRunning: true })
        || UIPageManager.CurUIBaseChangePage is UISlotMachineBasePage { mSlotMachineState: not UISlotMachineBasePage.SlotMachineState.Stop }
        || Nodes.Shown<UILeagueMatchItem>().Any(static card => !card.TakesBets);

    /// <summary>Whether a node moves by itself, or shows others.</summary>
    public static bool Has(SceneObject node) =>
        Moving.Contains(node.Name)
        // It goes a moment before the bets close.
        || node.Name is "Hint" or "BetHint" && node.Above<UILeagueMatchItem>() is not null
        // A win that flies by waits until nothing lies in front of it.
        || node.Name == nameof(UICoinAnimationEffect) && !Sight.IsClear(node)
        || node.Get<UILanternController>() is not null
        || node.Get<UIBarrageVerticalLayoutController>() is not null
        || node.Get<UISimpleHorzontialCarouselLayoutController>() is not null;

    /// <summary>Whether a node tells of other players, as all news that passes by does.</summary>
    public static bool IsOfOthers(SceneObject node)
    {
        for (SceneObject? at = node; at is not null; at = at.Parent)
            if (Company.Contains(at.Name) || at.Get<UIHeadBrocastController>() is not null)
                return true;
        return false;
    }

    /// <summary>Whether pressing this leads somewhere else each time.</summary>
    public static bool IsChance(string? place) =>
        place is not null && Chances.Any(chance => place.Contains(chance, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether pressing this was a part of the bet that an order on the same panel has taken along.</summary>
    public static bool IsOfBet(string? place, string? order) =>
        place is not null && order is not null && (IsPick(place) || PanelOf(place) == PanelOf(order));

    /// <summary>Whether pressing this chose what to bet on.</summary>
    public static bool IsPick(string? place) => place is not null && Picks.Any(place.Contains);

    /// <summary>The innermost part of the page that has a class of its own.</summary>
    private static string PanelOf(string place)
    {
        var end = place.IndexOf('/', place.LastIndexOf("/UI", StringComparison.Ordinal) + 1);
        return end < 0 ? place : place[..end];
    }

    /// <summary>Whether this is a bet that can't be placed at the moment, so that pressing it does nothing.</summary>
    public static bool IsOnHold(SceneObject? node) =>
        node?.Get<UITradeBettingItem>() is { IsSuspend: true }
        || node?.Name == "ChoseFiveMinute" && MatchTradeDataMgr.CheckIfMarketSuspend(GameRuleType.RuleType_NextPeriodToGoal);

    /// <summary>Whether what a place says is the same so many seconds later, but for what goes on without the player.</summary>
    public static bool Agree(string place, string one, string other, float seconds)
    {
        if (one == other)
            return true;
        var isFigure = place.Split('/', ' ').Any(Figures.Contains) || Reports.Any(place.StartsWith);
        if (isFigure && AreNear(one, other))
            return true;
        var (first, second) = (Clock().Matches(one), Clock().Matches(other));
        return first.Count > 0 && first.Count == second.Count && WithoutClocks(one) == WithoutClocks(other)
            && first.Zip(second).All(pair => Math.Abs(Seconds(pair.First) - Seconds(pair.Second)) <= seconds + SlackOf(pair.First));
    }

    /// <summary>Whether a clock on the page runs out within so many seconds.</summary>
    public static bool IsEnding(float seconds) => Reading.Take().Any(entry => entry.Value == "\"--:--\"" || EndsWithin(entry.Value, seconds)
        || entry.Key.Contains("countdownText") && AreNear(entry.Value, "\"0\"", (int)seconds)) || IsSaleEnding(seconds) || IsTaskEnding();

    /// <summary>Whether a task waits for a minute of play, which is over soon.</summary>
    private static bool IsTaskEnding() => UIPageManager.CurUIBaseChangePage is UITaskMainPage
        && MissionDataMgr.AllTasks.Any(static task => task.MissionItem is { Type: MissionType.Online, status: MissionStatus.Init });

    /// <summary>The same for the sale of a draw, whose hours, minutes and seconds stand apart.</summary>
    private static bool IsSaleEnding(float seconds)
    {
        string[] units = ["HourText", "MinuteText", "SecondText"];
        return new[] { "", "2" }.Any(kind =>
        {
            var clock = units.Select(unit => Nodes.Find(unit + kind)).ToList();
            return clock[2] is { } last && clock.Take(2).All(static node => node is null || Nodes.TextOf(node) is "00" or "0")
                && int.TryParse(Nodes.TextOf(last), out var left) && left <= seconds;
        });
    }

    /// <summary>Whether this is a clock that runs out within so many seconds.</summary>
    public static bool EndsWithin(string said, float seconds) =>
        Clock().Match(said) is { Success: true } clock && clock.Value.Trim() == said.Trim('"', ' ') && Seconds(clock) <= seconds;

    /// <summary>A text without what goes on from second to second.</summary>
    public static string WithoutClocks(string said) => Clock().Replace(said, "");

    /// <summary>By so many seconds a clock may jump: a minute if it shows none.</summary>
    private static int SlackOf(Match clock) =>
        clock.Value.IndexOfAny(['m', '分']) >= 0 && clock.Value.IndexOfAny(['s', '秒']) < 0 ? 60 : 3;

    /// <summary>Whether two texts differ only in figures, and those by little.</summary>
    private static bool AreNear(string one, string other, int least = 3)
    {
        if (Digits().Replace(one, "") != Digits().Replace(other, ""))
            return false;
        return Digits().Matches(one).Zip(Digits().Matches(other)).All(pair =>
        {
            var (first, second) = (Number(pair.First), Number(pair.Second));
            return Math.Abs(first - second) <= Math.Max(least, first / 4);
        });
    }

    private static double Number(Match figure) =>
        double.TryParse(figure.Value.Trim('.', ','), NumberStyles.Number, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>"1:30", "2h 5m" and "2 小時 5 分" as seconds.</summary>
    private static int Seconds(Match clock) => clock.Value.Contains(':')
        ? clock.Value.Split(':').Aggregate(0, static (sum, part) => sum * 60 + int.Parse(part, CultureInfo.InvariantCulture))
        : Parts().Matches(clock.Value).Sum(static part => int.Parse(part.Groups[1].Value, CultureInfo.InvariantCulture)
            * part.Groups[2].Value switch { "d" or "天" => 86400, "h" or "小" => 3600, "m" or "分" => 60, _ => 1 });

    [GeneratedRegex(@"\d+( ?: ?\d\d)+|(\d+ ?([dhms]\b|天|小[时時]|分|秒) ?)+")]
    private static partial Regex Clock();

    [GeneratedRegex("(\\d+) ?([dhms天小分秒])")]
    private static partial Regex Parts();

    [GeneratedRegex(@"[\d.,]+")]
    private static partial Regex Digits();
}
