/*
 * Fills a row with one lottery order. The list's row action calls ShowOrder, which writes the
 * fields common to both games and leaves the draw time, the drawn numbers and the lines to the
 * abstract methods of the game's own row. The row does not unfold by itself: its button reports
 * its place to the list, which marks the order as expanded and reloads.
 */
namespace Qel.Brenlo;

/// <summary>An order of Super Lotto or Super Pick: its lines with their hits, its stake and its prize.</summary>
public abstract class UILotteryOrderItem : EnhancedScrollerCellView
{
    [Element("Card/TimePanel/Time")] private Text m_txtTime = null!;
    [Element("Card/TimePanel/StateText")] private Text m_txtStateText = null!;
    [Element("Card/Content/TypePanel/WinningNumber")] private Text m_txtWinningNumber = null!;
    [Element("Card/Content/NumberPanel/RecordLineNumberParent")] private SceneObject m_rtfRecordLineNumberParent = null!;
    [Element("Card/Content/NumberPanel/ViewMoreArea")] private SceneObject m_goViewMoreArea = null!;
    [Element("Card/Content/NumberPanel/ViewMoreArea/ViewMoreButton")] private Button m_btnViewMoreButton = null!;
    [Element("Card/Content/DrawPanel/DrawDateText")] private Text m_txtDrawDateText = null!;
    [Element("Card/Content/PrizePanel/TotalText")] private Text m_txtTotalText = null!;
    [Element("Card/Content/PrizePanel/PrizeText")] private Text m_txtPrizeText = null!;
    [Element("Image/StateIcon")] private Image m_imgStateIcon = null!;

    private Action<int>? mClickMoreCallback;

    /// <summary>The action hears the row's place in the list when the player wants to see all lines.</summary>
    public virtual void ShowOrder(TranscaletionSuperPickRecordItemInfor infor, Action<int> clickMoreCallback)
    {
        mClickMoreCallback = clickMoreCallback;
        var order = infor.mLotyProjectResponse;
        var isDrawn = infor.mIsSettlemented;
        m_txtTime.Value = QelCommon.DataTimeFormat(order.createdAt);
        m_txtStateText.Value = isDrawn ? "" : Say("@unsettledTxt");
        m_txtDrawDateText.Value = Say("@super_lotto_play_success_open_time") + DrawTime(order.openTime);
        var stake = $"{QelCommon.ConverDoubleToIntN0(order.amount)} ({RecordViews.Lines(order.lines)} * {order.multiple}X )";
        m_txtTotalText.Value = Say("@super_lotto_transaction_total") + stake;
        m_txtPrizeText.Value = isDrawn ? $"{Say("@lotto_dialog_prize_text")}<color=#ffd200>{Coins(order.bonus)}</color>" : "";
        m_txtWinningNumber.Object.Active = isDrawn;
        m_txtWinningNumber.Value = Say("@super_lotto_transaction_number_title") + DrawnNumbers(order.openCode);
        // Three outcomes: null while the order waits, true for a drawn order with a bonus above 0,
        // false for a drawn one without.
        m_imgStateIcon.ShowStamp(isDrawn ? order.bonus > 0 : null);
        m_goViewMoreArea.Active = infor.IsFolded;
        // ShownLines must not exceed the number of orders, as slicing a list past its end throws.
        ShowLines(m_rtfRecordLineNumberParent, order.orders[..infor.ShownLines], order.openCode);
    }

    protected abstract string DrawTime(long openTime);

    protected abstract string DrawnNumbers(string? openCode);

    protected abstract void ShowLines(SceneObject parent, List<LotyProOrderViewModel> lines, string? openCode);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Reads dataIndex at the click, not when the handler is added, so a row that has been
        // given another order reports its present place.
        m_btnViewMoreButton.Clicked += () => mClickMoreCallback?.Invoke(dataIndex);
    }
}
