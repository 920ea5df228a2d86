/*
 * Fills the row of an order that runs over several draws. InitShowView writes the state, the
 * progress, the stake and the prize, and lets the inherited ShowLine show the numbers. It also
 * keeps the order, from which the details button takes the id and the two draw counts for the
 * history window.
 */
namespace Qel.Brenlo;

/// <summary>A Super 5 Ball order that runs for several draws; its button lists them.</summary>
public class UIAllSuper5BallAddItem : UISuper5BallRecordItem
{
    /// <summary>The kind that plays all its draws, whatever it wins.</summary>
    private const int S_NeverStops = 1;

    [Element] private Text m_DrawNumber = null!;
    [Element] private Button m_Details = null!;
    [Element("StopText")] private SceneObject m_WinStop = null!;

    private LotyMultiDrawResponse m_MultiRecordIModel = new();

    public void InitShowView(LotyMultiDrawResponse order)
    {
        m_MultiRecordIModel = order;
        var state = (SuperAutoType)order.status;
        m_TimeText.Value = QelCommon.DataTimeFormat(order.createdAt);
        // The cast accepts any number, so a status without a name in SuperAutoType is caught here
        // and leaves the text empty. A known one becomes the end of the text's key.
        m_StateText.Value = Enum.IsDefined(state) ? Say($"@ball_5_record_multi_draw_state_{order.status}") : "";
        m_StateText.Color = ColorExpand.ColorFromRGB(state == SuperAutoType.UnSettlemented ? 0xDEC8FF : 0x0AFF0A);
        m_DrawNumber.Value = Say("@SuperBallAdd",
            "<color=#dec8ff>", "<color=#7eff7e>", order.curCount, "<color=#dec8ff>", "<color=#ffffff>", order.issueCount);
        m_TotalNumber.Value = RecordViews.Stake(order.amount, order.lines, order.multiple, $" *{order.issueCount}{Say("@ballMulti")}");
        m_PrizeNumber.Value = Coins(order.bonus);
        m_WinStop.Active = order.type != S_NeverStops;
        // Only the first bet code is shown; a null or empty list passes null on.
        ShowLine(order.betCodes?.FirstOrDefault(), order.openCode);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_Details.Clicked += OnAutoDetailsClick;
    }

    private void OnAutoDetailsClick() => UIPageManager.ShowPopWindow<UISuperAutoHistoryPage>()
        ?.ShowListView(m_MultiRecordIModel.id, m_MultiRecordIModel.curCount, m_MultiRecordIModel.issueCount);
}
