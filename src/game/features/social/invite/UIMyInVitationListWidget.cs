namespace Qel.Brenlo;

/// <summary>
/// A list of the player's invitations, page by page, above two buttons. An empty one gives way to what its page shows instead.
/// </summary>
public abstract class UIMyInVitationListWidget<T> : UIBaseWidget
{
    [Element] protected RecyclingList m_Scroller = null!;
    [Element] protected Button m_SecondButton = null!;
    [Element] private Button m_FirstButton = null!;
    [Element] private SceneObject m_BottomArea = null!;

    private Action? mOnNodataFuc;

    protected Pager<T> mPager { get; private set; } = null!;

    /// <summary>Shows the list from its first page; the action runs when there is nothing on it.</summary>
    public void ShowList(Action onNoData)
    {
        mOnNodataFuc = onNoData;
        ShowPage();
        m_BottomArea.Active = m_Scroller.Object.Active = false;
        mPager.Restart();
    }

    protected abstract object? IdOf(T row);

    protected abstract void RequestPage(int page);

    protected override void GetUIComponentReference() => mPager = new Pager<T>(m_Scroller, RequestPage) { Ahead = 7, IdOf = IdOf };

    protected override void RegisterButtonEvent() =>
        m_FirstButton.Clicked += static () => UIInviteWithDrawShareView.Share(InviteDataMgr.S_Instance.mMyInviteResponse?.totalMoney ?? 0);

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mPager.Clear();
    }

    /// <summary>Takes the rows of an answer.</summary>
    protected void OnPage(List<T>? rows, HttpErrorResponse? error)
    {
        m_BottomArea.Active = m_Scroller.Object.Active = true;
        mPager.Take(rows, error);
        if (error is not null || mPager.Items.Count > 0)
            return;
        HidePage();
        mOnNodataFuc?.Invoke();
    }
}
