/*
 * Opens for one issue, asks for the details of its draw and lists the orders behind it.
 * ShowDrawResultsView keeps the id in a static field, OnAfterVisible sends the request with it,
 * and the answer comes back as a message to OnResponseTreasureOpenDetail. That handler replaces
 * mOrders and then reloads the scroller, which reads the list through that field.
 */
namespace Qel.Brenlo;

/// <summary>All that a winning number was worked out from: the outside value, and the time of every purchase.</summary>
public class UIDrawResultsPage() : UIOnePushchaseSidePage("BackBtn")
{
    private static int s_IssuseId;

    [Element] private SceneObject m_Draw = null!;
    [Element] private Text m_TimeText = null!;
    [Element] private Text m_IndexText = null!;
    [Element] private Text m_SourceText = null!;
    [Element] private Text m_Nasdaq = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    private List<TreasureOpenDetailOrder> mOrders = [];

    static UIDrawResultsPage() => PlayerEnd.Resets(typeof(UIDrawResultsPage));

    public override bool mIsPageBlockAnyWherePopWindow { get; set; }

    public static void ShowDrawResultsView(int issuseId)
    {
        // Set before the page opens, because the request reads it as soon as the page has become
        // visible.
        s_IssuseId = issuseId;
        UIPageManager.OpenChangePage<UIDrawResultsPage>();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mOrders = [];
        m_Scroller.Reload();
        m_Draw.FillFrom(static () => TreasureModuleManager.RequestOpenDetail(s_IssuseId));
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The function reads the field anew, so mOrders may be replaced as long as a Reload
        // follows. With three orders the first two rows get a line and the last gets none.
        m_Scroller.Show<UIDrawResultsItem, TreasureOpenDetailOrder>(() => mOrders,
            (row, order) => row.ShowItemView(order, order != mOrders[^1]));
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfTreasureOpenDetailResponse?, HttpErrorResponse?>(UIEventUsage.ResponseTreasureOpenDetail,
            OnResponseTreasureOpenDetail);
    }

    private void OnResponseTreasureOpenDetail(int messageId, ResponseModelOfTreasureOpenDetailResponse? response, HttpErrorResponse? error)
    {
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        // An answer with neither error nor data is shown as a new, default draw.
        var draw = response?.data ?? new();
        m_Nasdaq.Value = draw.openSeedTitle ?? "";
        m_IndexText.Value = draw.openSeedValue ?? "";
        m_TimeText.Value = QelCommon.DataTimeFormat(draw.openSeedTime);
        m_SourceText.Value = draw.openSeedFrom ?? "";
        mOrders = draw.orders;
        m_Scroller.Object.Active = mOrders.Count > 0;
        ShowNoData(m_NoDataContent, mOrders.Count == 0);
        m_Scroller.Reload(keepPosition: true);
    }
}
