namespace Qel.Brenlo;

/// <summary>The two chests of the home page.</summary>
public static class TreasureBoxDataMgr
{
    static TreasureBoxDataMgr() => PlayerEnd.Resets(typeof(TreasureBoxDataMgr));

    /// <summary>Their last known state.</summary>
    public static TreasureBoxResponse? TreasureBoxResponseInfo { get; private set; }

    public static void SaveLuckDrawInfo(TreasureBoxResponse? boxes)
    {
        if (boxes is null)
            return;
        TreasureBoxResponseInfo = boxes;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseLuckDrawInfo, boxes);
    }
}
