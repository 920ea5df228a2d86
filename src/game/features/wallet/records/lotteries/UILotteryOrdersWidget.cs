namespace Qel.Brenlo;

/// <summary>A list of lottery orders whose rows unfold to show all their lines.</summary>
public abstract class UILotteryOrdersWidget : UIPagedTransactionWidget<TranscaletionSuperPickRecordItemInfor>
{
    /// <summary>The message by which its pages come.</summary>
    protected abstract UIEventUsage Answer { get; }

    /// <summary>The height of an order's row, reckoned without making one.</summary>
    protected abstract float HeightOf(TranscaletionSuperPickRecordItemInfor order);

    /// <summary>A row of the kind that suits the order, filled by the action.</summary>
    protected abstract UILotteryOrderItem? RowFor(TranscaletionSuperPickRecordItemInfor order, Action<UILotteryOrderItem> show);

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        m_Scroller.SizeOf = index => HeightOf(mPager.Items[index]);
        m_Scroller.RowFor = index => RowFor(mPager.Items[index], row => row.ShowOrder(mPager.Items[index], OnClickMoreClick));
    }

    protected override object? IdOf(TranscaletionSuperPickRecordItemInfor record) => record.mLotyProjectResponse.projectNo;

    protected override void RegistEventMessage() =>
        Listen<TradeTransactionTypeEnum, ResponseModelGetLottoProjects?, HttpErrorResponse?>(
            Answer, (_, tab, reply, error) => Take(tab, reply?.data?.ConvertAll(ToRow), error));

    /// <summary>An order that is looked at again stays unfolded.</summary>
    private TranscaletionSuperPickRecordItemInfor ToRow(LotyProjectResponse order) => new(order)
    {
        mIsExpandAllReocord = order.projectNo is { } number
            && mPager.Items.Exists(row => row.mIsExpandAllReocord && row.mLotyProjectResponse.projectNo == number),
    };

    private void OnClickMoreClick(int dataIndex)
    {
        mPager.Items[dataIndex].mIsExpandAllReocord = true;
        m_Scroller.Reload(keepPosition: true);
    }
}
