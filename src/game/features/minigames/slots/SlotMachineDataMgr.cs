using System.Globalization;
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>What the server has said about the slot machine, and the strips of its reels.</summary>
public static class SlotMachineDataMgr
{
    public const int SlotMachineWheelCount = 3;

    /// <summary>Symbols on the strip of a reel. A reel at rest shows positions 1 to 3.</summary>
    public const int SlotMachineWheelItemCountPer = 20;

    private const int Rows = 3;

    /// <summary>A spin that wins more than so many times its stake is a big win.</summary>
    private const int MostOfSmallWin = 3;

    private const int DefaultStake = 100;

    static SlotMachineDataMgr() => PlayerEnd.Resets(typeof(SlotMachineDataMgr));

    /// <summary>The lines that win: 1 for each cell of the window that belongs to the line, row by row.</summary>
    public static List<List<int>> SlotMachineWinningLines { get; } = [.. SlotRules.Lines.Select(static rows => CellsOf(rows))];

    /// <summary>How many times the stake three equal symbols pay, from symbol 1 on.</summary>
    public static List<float> mSlotMachineWinAmount { get; } = [.. SlotRules.Multipliers];

    public static SlotsResponse? mCurSlotMachine { get; private set; }

    /// <summary>The last spin, until the next one.</summary>
    public static SlotsRequestResponse? mSlotResponse { get; private set; }

    /// <summary>The symbols of each reel, from the left.</summary>
    public static List<List<int>> mAllSlotMachineWheelItems { get; } = [];

    /// <summary>1 when the last spin was a big win.</summary>
    public static int BigWinLevel { get; private set; }

    /// <summary>Coins that the last spin has won.</summary>
    public static int WinAmount => mSlotResponse?.result?.bonus ?? 0;

    /// <summary>The lines that the last spin has won with: their rows from the left reel to the right one.</summary>
    public static List<List<int>>? SlotMachineHitInforWinningLines => mSlotResponse?.result?.hitInfo
        .Where(static hit => hit.type >= 1 && hit.type <= SlotMachineWinningLines.Count)
        .Select(static hit => GetWinLinePos(hit.type - 1))
        .ToList();

    public static void SaveSlotMachineData(ResponseModelOfSlotsResponse? response, HttpErrorResponse? errorResponse)
    {
        mCurSlotMachine = errorResponse is null ? response?.data : null;
        mAllSlotMachineWheelItems.Clear();
        InitialedSlotWheelItems();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetSlotMachineConfigure, response, errorResponse);
    }

    public static void SaveSlotMachineAward(int costCoin, ResponseModelOfSlotsRequestResponse? response, HttpErrorResponse? errorResponse)
    {
        mSlotResponse = errorResponse is null ? response?.data : null;
        BigWinLevel = costCoin > 0 && WinAmount / costCoin > MostOfSmallWin ? 1 : 0;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetSlotMachineAward, response, errorResponse);

        // The player may have left the machine, and an empty answer tells nothing of the stake: the server's balance counts.
        if (response?.data?.memberInfo is { } balances)
            OauthDataMgr.UpdateAccount(balances, false, true);
        else if (errorResponse is null)
            AccountModuleManager.RequestUserCenter(false);
    }

    /// <summary>Forgets what the server has said; the strips stay.</summary>
    public static void ClearData()
    {
        mCurSlotMachine = null;
        mSlotResponse = null;
    }

    /// <summary>Makes the strips: the first window, and chance everywhere else.</summary>
    public static void InitialedSlotWheelItems()
    {
        if (!IsWindow(mCurSlotMachine?.initItems))
            return;
        for (var wheel = 0; wheel < SlotMachineWheelCount; wheel++)
            mAllSlotMachineWheelItems.Add([.. Enumerable.Range(0, SlotMachineWheelItemCountPer).Select(static _ => AnySymbol())]);
        Write(mCurSlotMachine!.initItems);
    }

    /// <summary>Puts the window of the last spin into the strips.</summary>
    public static void UpdateSlotMachineWheelItems()
    {
        if (IsWindow(mSlotResponse?.result?.items))
            Write(mSlotResponse!.result!.items);
    }

    /// <summary>The same; false when there was no spin.</summary>
    public static bool UpdateDataWithTemp()
    {
        if (mSlotResponse is null)
            return false;
        UpdateSlotMachineWheelItems();
        return true;
    }

    public static SlotsItemResponse? GetSlotsItemResponseById(int id) => mCurSlotMachine?.itemList.Find(item => item.itemId == id);

    /// <summary>The symbol at a place of a reel, which counts on beyond the ends of its strip.</summary>
    public static SlotsItemResponse? GetSlotsItemResponseByIndex(int wheelIndex, int dataIndex)
    {
        if (wheelIndex < 0 || wheelIndex >= mAllSlotMachineWheelItems.Count)
            return null;
        return GetSlotsItemResponseById(mAllSlotMachineWheelItems[wheelIndex][GetStripPosition(dataIndex)]);
    }

    /// <summary>The position on a strip of a place that counts on beyond its ends.</summary>
    public static int GetStripPosition(int dataIndex) =>
        (dataIndex % SlotMachineWheelItemCountPer + SlotMachineWheelItemCountPer) % SlotMachineWheelItemCountPer;

    /// <summary>The rows of a line on the reels, from the left.</summary>
    public static List<int> GetWinLinePos(int winlineIndex)
    {
        var rows = new List<int> { 0, 0, 0 };
        var line = SlotMachineWinningLines[winlineIndex];
        for (var cell = 0; cell < line.Count; cell++)
            if (line[cell] != 0)
                rows[cell % SlotMachineWheelCount] = cell / SlotMachineWheelCount;
        return rows;
    }

    public static float GetSlotMachineWinAmount(int index) =>
        index >= 0 && index < mSlotMachineWinAmount.Count ? mSlotMachineWinAmount[index] : 0;

    /// <summary>The lowest stake.</summary>
    public static int GetDefaultSlotBettingAmount(SlotMachineType machineType) =>
        mCurSlotMachine?.betLevels is [var first, ..] ? first : DefaultStake;

    /// <summary>What the player has staked last on this machine; 0 for nothing.</summary>
    public static int GetLocalStoreSlotBettingAccount(SlotMachineType machineType) => PlayerPrefsManager.GetInt(StakeKey(machineType), 0);

    public static void SetLocalStoreSlotBettingAccount(SlotMachineType machineType, int value) =>
        Preferences.Set(StakeKey(machineType), value);

    private static int AnySymbol() => Chance.Between(1, mSlotMachineWinAmount.Count + 1);

    private static List<int> CellsOf(int[] rows)
    {
        var cells = Enumerable.Range(0, Rows * SlotMachineWheelCount);
        return [.. cells.Select(cell => rows[cell % SlotMachineWheelCount] == cell / SlotMachineWheelCount ? 1 : 0)];
    }

    private static string StakeKey(SlotMachineType machineType) =>
        string.Format(CultureInfo.InvariantCulture, PlayerPrefsKeyDefine.DefaultSlotMachineAccount, OauthDataMgr.Uid, (int)machineType);

    private static bool IsWindow(List<List<int>>? window) =>
        window is { Count: Rows } && window.TrueForAll(static row => row is { Count: SlotMachineWheelCount });

    private static void Write(List<List<int>> window)
    {
        for (var wheel = 0; wheel < mAllSlotMachineWheelItems.Count; wheel++)
            for (var row = 0; row < Rows; row++)
                mAllSlotMachineWheelItems[wheel][row + 1] = window[row][wheel];
    }
}
