using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>What the server has said about Super Lotto, and the lines that the player fills: six red numbers, then the blue one.</summary>
public sealed class LottoDataMgr : Single<LottoDataMgr>
{
    public const int mPickMaxInputNumber = LotteryHits.Reds + 1;

    static LottoDataMgr() => PlayerEnd.Resets(typeof(LottoDataMgr));

    public LottoDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The red numbers.</summary>
    public static IReadOnlyList<int> mAllnputNumbers { get; } = [.. Enumerable.Range(1, 33)];

    /// <summary>The blue numbers.</summary>
    public static IReadOnlyList<int> mAlSpeciallnputNumbers { get; } = [.. Enumerable.Range(1, 16)];

    public static LineTables mAllStraightTables_LineNumbers { get; } = new(mPickMaxInputNumber);

    /// <summary>None until the page has asked for it, and again when the page is left.</summary>
    public static LotyIssueResponse? m_IssueInfo { get; private set; }

    public int mCurSuperLottoTableIndex { get; private set; }

    public int CurLinesCount => LineTables.LineCounts[mCurSuperLottoTableIndex];

    public static void SaveLottoIssueInfo(LotyIssueResponse issue)
    {
        m_IssueInfo = issue;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoIssue, issue);
    }

    public static void SaveBallHistoryInfo(ResponseModelGetLottoHistory? reply, HttpErrorResponse? error) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoHistory, reply, error);

    public static void SaveLottoCheckNumsInfo(LotyCheckResponse check) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoCheckNumber, check);

    public static void SaveLottoRuleInfo(List<LotteryConfigModel> rules) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoRule, rules);

    public static void SaveLottoPlaceOrderInfo(LotyOrderResponse order) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoPlaceOrder, order);

    public static void ClearData() => m_IssueInfo = null;

    public void UpdateSelectTableIndex(int tableIndex) => mCurSuperLottoTableIndex = tableIndex;

    public static void ResetSuperLottoSelectNumberRecord() => mAllStraightTables_LineNumbers.Clear();

    /// <summary>So many different red numbers, in the order in which chance gave them.</summary>
    public static List<int> GetLuckyDipNumber(int count) => [.. Randow_Ex.GetRandoms(count, 1, mAllnputNumbers.Count + 1)];

    /// <summary>A blue number by chance.</summary>
    public static int GetSignalLuckyDipNumber() => Chance.Between(1, mAlSpeciallnputNumbers.Count + 1);

    /// <summary>A whole line by chance.</summary>
    public static List<int> GetLuckyDipLine() => [.. GetLuckyDipNumber(LotteryHits.Reds), GetSignalLuckyDipNumber()];

    public static string GetBetCodeString(IEnumerable<List<int>> lines) =>
        LotteryRequests.CodeList(lines.Select(GetLineCode));

    /// <summary>Reads a code as "01,05,12,20,28,33|09"; the type is its blue number.</summary>
    public static bool GetSupePickCodeTypeAndNumber(string? opencode, out int type, out List<int> numbers) =>
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(opencode, out type, out numbers);

    /// <summary>The red numbers of a code and then its blue one; empty when it can't be read.</summary>
    public static List<int> NumbersOf(string? code) =>
        GetSupePickCodeTypeAndNumber(code, out var blue, out var reds) ? [.. reds, blue] : [];

    private static string GetLineCode(List<int> line)
    {
        var reds = line[..^1].Select(static red => $"{red:00}");
        return $"{string.Join(',', reds)}|{line[^1]:00}";
    }
}
