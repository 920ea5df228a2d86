namespace Qel.Brenlo;

/// <summary>What the server has said about Super 5 Ball, and how its lines are written.</summary>
public static class Super5BallDataMgr
{
    /// <summary>Numbers go from 1 to this one.</summary>
    public const int HighestNumber = 11;

    static Super5BallDataMgr() => PlayerEnd.Resets(typeof(Super5BallDataMgr));

    /// <summary>The play types in the order of every list; the code of a type is its place here, counted from 1.</summary>
    public static IReadOnlyList<SuperBallType> PlayTypes { get; } =
        [SuperBallType.Lucky5, SuperBallType.Straight2, SuperBallType.Straight3];

    /// <summary>The issue whose draw the page waits for.</summary>
    public static long LastIssue { get; set; }

    public static LotyIssueResponse? IssueInfo { get; private set; }

    /// <summary>Hot and cold numbers, which are asked for once a run.</summary>
    public static Ball5TipsResponse? BallTipsInfo { get; private set; }

    /// <summary>A visit begins, and what the last one has shown counts no more.</summary>
    public static void ForgetIssue()
    {
        IssueInfo = null;
        LastIssue = 0;
    }

    /// <summary>The flag tells the first answer of a visit from those of the waiting for a draw.</summary>
    public static void SaveBallIssueInfo(LotyIssueResponse issue, bool isStart)
    {
        IssueInfo = issue;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallIssue, issue, isStart);
    }

    public static void SaveBallTipsInfo(Ball5TipsResponse tips)
    {
        BallTipsInfo = tips;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallTips, tips);
    }

    public static void SaveBallRuleInfo(List<LotteryConfigModel> rules) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRule, rules);

    public static void SaveBallHistoryInfo(ResponseModelOfListOfLotySimpleIssueModel? reply, HttpErrorResponse? error) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetBallHistory, reply, error);

    public static void SaveDayLastIssueInfo(List<LotySimpleIssueModel> draws) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetDayLastIssue, draws);

    public static void SaveBallCheckNumsInfo(LotyCheckResponse check) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCheckNumber, check);

    public static void SaveBallPlaceOrderInfo(LotyOrderResponse order) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetPlaceOrder, order);

    /// <summary>The code of a line, as "3,7|2".</summary>
    public static string GetLineCode(SuperBallType type, IEnumerable<int> numbers) =>
        $"{string.Join(',', numbers)}|{(type == SuperBallType.Lucky5 ? 1 : (int)type)}";

    public static string GetTypeName(SuperBallType type) => Say(type switch
    {
        SuperBallType.Lucky5 => "@ball_5_lucky_5",
        SuperBallType.Straight2 => "@ball_5_straight_2",
        _ => "@ball_5_straight_3",
    });

    /// <summary>The name of the play type whose code stands behind the bar of a line; empty for an unknown one.</summary>
    public static string GetTypeName(int playCode) =>
        playCode >= 1 && playCode <= PlayTypes.Count ? GetTypeName(PlayTypes[playCode - 1]) : "";

    /// <summary>The same for the whole code of a line.</summary>
    public static string GetTypeName(string? lineCode) =>
        SuperPickDataMgr.GetSupePickCodeType(lineCode, out var playCode) ? GetTypeName(playCode) : "";

    /// <summary>The first pair or number of a black list that the line holds; none when it may be ordered.</summary>
    public static string? FindBlocked(IEnumerable<string>? codeBlack, List<int> line) => codeBlack?
        .Where(static entry => !string.IsNullOrEmpty(entry))
        .Select(static entry => entry.Split(',') is { Length: not 2 } parts ? parts[0] : entry)
        .FirstOrDefault(entry => entry.Split(',').All(part => int.TryParse(part, out var number) && line.Contains(number)));
}
