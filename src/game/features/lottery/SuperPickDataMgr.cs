using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>The issue of Super Pick, the lines of its three play types, and the readers of the codes of all lotteries.</summary>
public sealed class SuperPickDataMgr : Single<SuperPickDataMgr>
{
    private static readonly LineTables mAllStraightTables_LineNumbers = new(GetPickNumber(SuperPickMenu.Straight));
    private static readonly LineTables mAllWayBox3Tables_LineNumbers = new(GetPickNumber(SuperPickMenu.WayBox3));
    private static readonly LineTables mAllWayBox6Tables_LineNumbers = new(GetPickNumber(SuperPickMenu.WayBox6));

    static SuperPickDataMgr() => PlayerEnd.Resets(typeof(SuperPickDataMgr));

    public SuperPickDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The digits.</summary>
    public static IReadOnlyList<int> mAllnputNumbers { get; } = [.. Enumerable.Range(0, 10)];

    public static SuperPickMenu mCurSuperPickMenu { get; private set; }

    public static int GetCurPickNumber => GetPickNumber(mCurSuperPickMenu);

    /// <summary>The tables of the current play type; each type keeps its own.</summary>
    public static LineTables CurTables => TablesOf(mCurSuperPickMenu);

    public int mCurSuperPickTableIndex { get; private set; }

    /// <summary>None before the first answer, after a failed request and when the page is left.</summary>
    public LotyIssueResponse? mCurLotyIssueResponse { get; private set; }

    public int CurLinesCount => LineTables.LineCounts[mCurSuperPickTableIndex];

    /// <summary>The digits of a line.</summary>
    public static int GetPickNumber(SuperPickMenu menu) => menu == SuperPickMenu.WayBox3 ? 2 : 3;

    /// <summary>How many times the price of a line a line of this play type costs.</summary>
    public static int StakesPerLine(SuperPickMenu menu) => menu == SuperPickMenu.WayBox3 ? 2 : 1;

    /// <summary>Whether the play type has changed.</summary>
    public static bool UpdateSuperPickMenu(SuperPickMenu menu)
    {
        var isOther = menu != mCurSuperPickMenu;
        mCurSuperPickMenu = menu;
        return isOther;
    }

    public void UpdateSelectTableIndex(int tableIndex) => mCurSuperPickTableIndex = tableIndex;

    public static void ResetSuperPickSelectNumberRecord(SuperPickMenu menu) => TablesOf(menu).Clear();

    public static void ResetSuperPickSelectNumberAllRecords() =>
        Array.ForEach([SuperPickMenu.Straight, SuperPickMenu.WayBox3, SuperPickMenu.WayBox6], ResetSuperPickSelectNumberRecord);

    public void ClearData() => mCurLotyIssueResponse = null;

    public void SaveSuperPickIssue(int issue, HttpErrorResponse? error, LotyIssueResponse? record)
    {
        mCurLotyIssueResponse = error is null ? record : null;
        if (error is null)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetPickIssue, record, issue);
        else
            Tell(error.message);
    }

    /// <summary>So many different digits, in the order in which chance gave them.</summary>
    public static List<int> GetLuckyDipNumber(int count) => [.. Randow_Ex.GetRandoms(count, 0, mAllnputNumbers.Count)];

    public static string GetBetCodeString(SuperPickMenu menu, IEnumerable<List<int>> lines) =>
        LotteryRequests.CodeList(lines.Select(line => $"{string.Join(',', line)}|{(int)menu}"));

    /// <summary>Reads a code as "3,0,7|1". What is no number before the bar is passed over.</summary>
    public static bool GetSupePickCodeTypeAndNumber(string? code, out int type, out List<int> numbers)
    {
        var isCode = GetSupePickCodeType(code, out type);
        numbers = isCode ? StringUtility.SplitStringToIntList(code!.Split('|')[0]) : [];
        return isCode;
    }

    /// <summary>Reads the number behind the only bar of a code.</summary>
    public static bool GetSupePickCodeType(string? code, out int type)
    {
        type = 0;
        return code?.Split('|') is [_, var last] && int.TryParse(last, out type);
    }

    /// <summary>Reads a draw, which has no bar.</summary>
    public static bool GetSupePickCodeNumbers(string? code, out List<int> numbers)
    {
        numbers = NumbersOf(code);
        return !string.IsNullOrEmpty(code);
    }

    /// <summary>The numbers of a draw; empty when there is none.</summary>
    public static List<int> NumbersOf(string? code) => string.IsNullOrEmpty(code) ? [] : StringUtility.SplitStringToIntList(code);

    /// <summary>The places of a line that the draw has hit.</summary>
    public static List<int> CheckSuperPickWinRule(SuperPickMenu menu, List<int> numbers, List<int> draw) =>
        LotteryHits.Pick((int)menu, numbers, draw);

    /// <summary>The name of a play type.</summary>
    public static string GetSuperPickTypeString(SuperPickMenu menu) => (menu switch
    {
        SuperPickMenu.Straight => "@super_pick_type_straight",
        SuperPickMenu.WayBox3 => "@super_pick_type_box_1",
        SuperPickMenu.WayBox6 => "@super_pick_type_box_2",
        _ => "",
    }).Format_Localization();

    public static string GetSuperPickTypeString(int type) => GetSuperPickTypeString((SuperPickMenu)type);

    public static string GetSuperPickTypeString(string? type) => int.TryParse(type, out var number) ? GetSuperPickTypeString(number) : "";

    private static LineTables TablesOf(SuperPickMenu menu) => menu switch
    {
        SuperPickMenu.WayBox3 => mAllWayBox3Tables_LineNumbers,
        SuperPickMenu.WayBox6 => mAllWayBox6Tables_LineNumbers,
        _ => mAllStraightTables_LineNumbers,
    };
}
