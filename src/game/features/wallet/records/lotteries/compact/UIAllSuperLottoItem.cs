/*
 * Shows one Super Lotto order and builds its lines as children of the number panel. InitShowView
 * fills the texts, clears the old lines and adds the first ones; if there are more, a button
 * follows whose click appends the rest from the stored order. Two separate facts steer the view: a
 * non-empty openCode decides the prize parts and the kind of line, while status decides the state
 * text and the stamp.
 */
namespace Qel.Brenlo;

/// <summary>
/// A Super Lotto order for a plain column of rows: unlike those of the records page, it grows by itself when it is unfolded.
/// </summary>
public class UIAllSuperLottoItem : EnhancedScrollerCellView
{
    private const int S_FirstLines = TranscaletionSuperPickRecordItemInfor.S_FirstLines;

    [Element("TimePanel/Time")] private Text m_TimeText = null!;
    [Element("TimePanel/StateText")] private Text m_StateText = null!;
    [Element] private SceneObject m_TypePanel = null!;
    [Element] private Text m_WinningNumber = null!;
    [Element] private Image m_StateIcon = null!;
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Text m_DrawDateNumber = null!;
    [Element] private Text m_TotalNumber = null!;
    [Element] private SceneObject m_PrizeText = null!;
    [Element] private Text m_PrizeNumber = null!;

    private LotyProjectResponse m_ProjectModel = new();

    private bool m_IsDrawPrize => !string.IsNullOrEmpty(m_ProjectModel.openCode);

    public static float GetSuperLottoRecordItemHeight(TranscaletionSuperPickRecordItemInfor infor) => infor.HeightFrom(274);

    /// <summary>Shows an order with its first lines, in place of the one before.</summary>
    public void InitShowView(LotyProjectResponse order)
    {
        // Has to be stored before the rest runs: m_IsDrawPrize, AddLines and OnMore read the order
        // from this field.
        m_ProjectModel = order;
        var state = (SuperAutoType)order.status;
        m_TimeText.Value = QelCommon.DataTimeFormat(order.createdAt);
        m_DrawDateNumber.Value = LotteryTimes.DrawTime(order.openTime);
        m_TotalNumber.Value = RecordViews.Stake(order.amount, order.lines, order.multiple);
        m_PrizeNumber.Value = Coins(order.bonus);
        m_TypePanel.Active = m_PrizeText.Active = m_PrizeNumber.Object.Active = m_IsDrawPrize;
        SetNumberColor(order.openCode);
        m_StateText.Value = state == SuperAutoType.UnSettlemented ? Say("@unsettledTxt") : "";
        // A status that is neither settled nor unsettled leaves the state text empty and passes
        // null here.
        m_StateIcon.ShowStamp(state == SuperAutoType.Settlemented ? order.bonus != 0 : null);
        // Walks a copy of the children, so that destroying one can't disturb the loop. Each is
        // hidden first and so is out of sight whenever its destruction takes effect.
        foreach (var part in m_NumberPanel.Children.ToList())
        {
            part.Active = false;
            ResourcesManagerUtility.Destroy(part);
        }
        AddLines(order.orders.Take(S_FirstLines));
        if (order.orders.Count > S_FirstLines)
            Add<UILottoNumberPanelViewMore>(PathDefine.UILottoNumberPanelViewMorePath)?.InitEvent(OnMore);
    }

    /// <summary>
    /// The last number is the blue one. A list of 3, 9, 12 and 7 gives 3-9-12- in the drawn colour
    /// and then 7 in blue; an empty list doesn't match the pattern and gives an empty text.
    /// </summary>
    private void SetNumberColor(string? openCode) => m_WinningNumber.Value = String_Ex.OpenCodeList(openCode) is [.. var reds, var blue]
        ? $"<color={RecordViews.Drawn}>{string.Join('-', reds)}-</color><color={RecordViews.Blue}>{blue}</color>"
        : "";

    /// <summary>
    /// Skips just as many lines as InitShowView took, so that none is missed or shown twice.
    /// </summary>
    private void OnMore() => AddLines(m_ProjectModel.orders.Skip(S_FirstLines));

    private void AddLines(IEnumerable<LotyProOrderViewModel> lines)
    {
        var draw = String_Ex.OpenCodeList(m_ProjectModel.openCode);
        foreach (var line in lines)
            if (m_IsDrawPrize)
                Add<UIAllSuperLottoSettled>(PathDefine.UIAllSuperLottoSettledItemPath)
                    ?.InitShowView(String_Ex.OpenCodeList(line.betCode), draw, Plain(line.bonus));
            else
                Add<UIAllSuperLottoUnsettled>(PathDefine.UIAllSupperLottoUnsettledItemPath)
                    ?.InitShowView(String_Ex.OpenCodeList(line.betCode));
    }

    /// <summary>
    /// Gives null when no object could be made; the callers then leave that part out and go on.
    /// </summary>
    private T? Add<T>(string path) where T : Component, new() =>
        ResourcesManagerUtility.InstantiateAssetSync(path, m_NumberPanel)?.GetOrAdd<T>();
}
