using System.Globalization;
using System.Text.RegularExpressions;
using Corvane.UI;
using Engine;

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
        "UIMatchFootballSystemPage", "MatchTime", "matchTime", "JackpotValueContentParent",
        "UIVirtualCupMatchSliderItem", "scoreBG", "TimeGo",
        // Reels stand as they stopped, beside what they have won; new ones begin anywhere.
        "UISlotMachineWheelItem", "TotalWonAmount",
        // Chips that others throw onto the table.
        "SicboBetCoinParent", "UINFLBetShowCoin",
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
        "CurentText", "CurrentCount", // tickets that are left
        "homeTotalAmountText", "awayTotalAmountText", // stakes of all players
        "MinuteText1", "MinuteText2", "SecondText1", "SecondText2", // a clock whose digits stand apart
    ];

    /// <summary>Windows in which all figures follow the play.</summary>
    private static readonly string[] Reports = ["UIMatchLiveStatPopWindow/", "UIMatchSummaryPopWindow/"];

    /// <summary>Parts in which a player may see the names of others.</summary>
    private static readonly HashSet<string> Company =
    [
        "ParticipantsList", "UIMatchRankingItem", "UIRankingContentItem", "MessageContentMask", "BarrageContent",
    ];

    /// <summary>Presses whose outcome is up to chance.</summary>
    private static readonly string[] Chances = ["LuckyDip", "QuickPick"];

    /// <summary>Whether a draw is being revealed, after which the page looks different.</summary>
    public static bool IsRevealing => Nodes.Find("StartsPanel") is not null;

    /// <summary>Whether a node moves by itself, or shows others.</summary>
    public static bool Has(SceneObject node) =>
        Moving.Contains(node.Name)
        || node.Get<UILanternController>() is not null
        || node.Get<UIBarrageVerticalLayoutController>() is not null
        || node.Get<UISimpleHorzontialCarouselLayoutController>() is not null;

    /// <summary>Whether a node tells of other players.</summary>
    public static bool IsOfOthers(SceneObject node)
    {
        for (SceneObject? at = node; at is not null; at = at.Parent)
            if (Company.Contains(at.Name))
                return true;
        return false;
    }

    /// <summary>Whether pressing this leads somewhere else each time.</summary>
    public static bool IsChance(string? place) =>
        place is not null && Chances.Any(chance => place.Contains(chance, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether what a place says is the same so many seconds later, but for what goes on without the player.</summary>
    public static bool Agree(string place, string one, string other, float seconds)
    {
        if (one == other)
            return true;
        var isFigure = Figures.Contains(place.Split('/')[^1].Split(' ')[0]) || Reports.Any(place.StartsWith);
        if (isFigure && AreNear(one, other))
            return true;
        var (first, second) = (Clock().Matches(one), Clock().Matches(other));
        return first.Count > 0 && first.Count == second.Count && Clock().Replace(one, "") == Clock().Replace(other, "")
            && first.Zip(second).All(pair => Math.Abs(Seconds(pair.First) - Seconds(pair.Second)) <= seconds + SlackOf(pair.First));
    }

    /// <summary>By so many seconds a clock may jump: a minute if it shows none.</summary>
    private static int SlackOf(Match clock) => clock.Value.Contains('m') && !clock.Value.Contains('s') ? 60 : 3;

    /// <summary>Whether two texts differ only in figures, and those by little.</summary>
    private static bool AreNear(string one, string other)
    {
        if (Digits().Replace(one, "") != Digits().Replace(other, ""))
            return false;
        return Digits().Matches(one).Zip(Digits().Matches(other)).All(static pair =>
        {
            var (first, second) = (Number(pair.First), Number(pair.Second));
            return Math.Abs(first - second) <= Math.Max(3, first / 4);
        });
    }

    private static double Number(Match figure) =>
        double.TryParse(figure.Value.Trim('.', ','), NumberStyles.Number, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>"1:30" and "2h 5m" as seconds.</summary>
    private static int Seconds(Match clock) => clock.Value.Contains(':')
        ? clock.Value.Split(':').Aggregate(0, static (sum, part) => sum * 60 + int.Parse(part, CultureInfo.InvariantCulture))
        : Parts().Matches(clock.Value).Sum(static part => int.Parse(part.Groups[1].Value, CultureInfo.InvariantCulture)
            * part.Groups[2].Value switch { "d" => 86400, "h" => 3600, "m" => 60, _ => 1 });

    [GeneratedRegex(@"\d+(:\d\d)+|(\d+ ?[dhms]\b ?)+")]
    private static partial Regex Clock();

    [GeneratedRegex("(\\d+) ?([dhms])")]
    private static partial Regex Parts();

    [GeneratedRegex(@"[\d.,]+")]
    private static partial Regex Digits();
}
