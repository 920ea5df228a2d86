using System.Globalization;

namespace Qel.Brenlo;

/// <summary>The list of matches and those that the player has bet on; how a match's clock and score are read.</summary>
public static class MatchInforDataMgr
{
    /// <summary>Follows the minute on a running clock.</summary>
    public const string MinuteMark = "′";

    static MatchInforDataMgr() => PlayerEnd.Resets(typeof(MatchInforDataMgr));

    /// <summary>The tab of the list page, which outlives the page.</summary>
    public static MatchInforTypeEum mCurMatchInforType { get; private set; } = MatchInforTypeEum.None;

    public static MatchTypeEnum mCurMatchType { get; set; } = MatchTypeEnum.SinglePlayer;

    /// <summary>In the server's order.</summary>
    public static List<MatchModelResponce> mAllMatchInforModels { get; } = [];

    public static List<MatchModelMyTradeInfor> mAllMyTradeMathInfors { get; } = [];

    public static void ClearMathInforListInfor() => mAllMatchInforModels.Clear();

    /// <summary>False when this tab is current already.</summary>
    public static bool SetMatchInforTypeEum(MatchInforTypeEum tab)
    {
        var isNew = tab != mCurMatchInforType;
        mCurMatchInforType = tab;
        return isNew;
    }

    /// <summary>A full list replaces the stored one; any other is merged into it.</summary>
    public static void SaveMatchInforList(List<MatchModelResponce>? matches, MatchInforTypeEum tab, bool isFullData)
    {
        if (!isFullData)
        {
            UpdateMatchInforList(matches);
            return;
        }

        MatchInforListFullData(mAllMatchInforModels, matches);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMatchInforList, tab);
    }

    public static void MatchInforListFullData(List<MatchModelResponce> target, List<MatchModelResponce>? incoming)
    {
        target.Clear();
        target.AddRange(incoming ?? []);
    }

    /// <summary>Merges news into the stored list. What has kicked off goes to its top, where a full list has it too.</summary>
    public static void UpdateMatchInforList(List<MatchModelResponce>? matches)
    {
        var coming = mAllMatchInforModels.FindAll(static match => match.state == MatchState.Open).ConvertAll(static match => match.matchId);
        MatchInforListUpdate(mAllMatchInforModels, matches);
        var begun = mAllMatchInforModels.FindAll(match => match.state == MatchState.Running && coming.Contains(match.matchId));
        mAllMatchInforModels.RemoveAll(begun.Contains);
        mAllMatchInforModels.InsertRange(0, begun);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchInforListReflush);
    }

    /// <summary>Known matches are replaced where they stand and new ones follow at the end; none leaves. False when nothing came.</summary>
    public static bool MatchInforListUpdate(List<MatchModelResponce> target, List<MatchModelResponce>? incoming)
    {
        if (incoming is not { Count: > 0 })
            return false;

        for (var index = incoming.Count - 1; index >= 0; index--)
        {
            var place = target.FindIndex(match => match.matchId == incoming[index].matchId);
            if (place < 0)
                continue;

            target[place] = incoming[index];
            incoming.RemoveAt(index);
        }

        target.AddRange(incoming);
        return true;
    }

    public static bool IsContainInplayGames() => mAllMatchInforModels.Exists(static match => match.state == MatchState.Running);

    public static void SaveMyTradeMathInfor(ResponseModelOfMyTradeMatch? response)
    {
        mAllMyTradeMathInfors.Clear();
        mAllMyTradeMathInfors.AddRange(response?.data ?? []);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAllMyTradeMatch);
    }

    public static bool CheckIfMyTradeMatch(int matchId) => mAllMyTradeMathInfors.Exists(match => match.matchId == matchId);

    public static bool IsMyTradeMatch(int matchId) => CheckIfMyTradeMatch(matchId);

    public static MatchModelResponce? GetMatchModelResponceByID(int matchId) =>
        mAllMatchInforModels.Find(match => match.matchId == matchId);

    /// <summary>False when there is no score to show. A running match without one stands at 0:0.</summary>
    public static bool GetMatchScore(MatchModelResponce? match, out int homeScore, out int guestScore)
    {
        homeScore = 0;
        guestScore = 0;
        if (string.IsNullOrEmpty(match?.score))
            return match is null or { state: MatchState.Running };

        var goals = match.score.Split(':', 2);
        return goals.Length == 2
            && int.TryParse(goals[0], CultureInfo.InvariantCulture, out homeScore)
            && int.TryParse(goals[1], CultureInfo.InvariantCulture, out guestScore);
    }

    /// <summary>
    /// What the clock says: the kick-off, the minute, or the name of a break. <paramref name="isTicked"/> tells whether it runs.
    /// </summary>
    public static string CaculateMatchTimeView(long startTime, long matchTime, int matchStage, out bool isTicked)
    {
        var elapsed = DateTime_Ex.UtcNowToTimestamp_Second() - startTime;
        var stage = (MatchStage)matchStage;
        isTicked = stage is MatchStage.RegularTimeFirstHalf or MatchStage.RegularTimeSecondHalf
            or MatchStage.OverTimeFirstHalf or MatchStage.OverTimeSecondHalf;
        return stage switch
        {
            MatchStage.None or MatchStage.NotStarted => QelCommon.LocalTime(matchTime, "HH:mm"),
            MatchStage.RegularTimeFirstHalf => Minute(0, 45),
            MatchStage.RegularTimeSecondHalf => Minute(45, 90),
            MatchStage.OverTimeFirstHalf or MatchStage.OverTimeSecondHalf => Minute(90, 120),
            MatchStage.RegularTimeHalfTime or MatchStage.OverTimeHalfTime => Say("@HTTxt"),
            MatchStage.RegularTimeFinished => Say("@RegularTimeFinished"),
            MatchStage.OverTimeFinished => Say("@OverTimeFinished"),
            MatchStage.PenaltyShootout => Say("@PenTxt"),
            _ => Say("@FTTxt"),
        };

        string Minute(int before, int last)
        {
            var minute = before + elapsed / 60 + 1;
            return minute <= last ? $"{minute}{MinuteMark}" : $"{last}{MinuteMark}+";
        }
    }

    /// <summary>The clock of a match, with or without the mark that blinks.</summary>
    public static string CaculateMatchTimeView(MatchModelResponce match, bool isShowMark = true)
    {
        var clock = CaculateMatchTimeView(match.startTime, match.matchTime, (int)match.stage, out _);
        return isShowMark ? clock : clock.Replace(MinuteMark, " ");
    }
}
