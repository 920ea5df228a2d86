using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The earlier issues of the product on the screen, page by page or one by its number.</summary>
public class UIOnePushchaseBetHistoryPage() : UIOnePushchaseSidePage("BackButton")
{
    private const int mLimitPerPage = 20;

    /// <summary>How near to the end, in rows, the next page is asked for.</summary>
    private const int Ahead = 7;

    private const float BelowSearch = 196;

    private static int s_PubId;

    [Element] private InputField m_NumberInputField = null!;
    [Element] private Button m_ClearButton = null!;
    [Element] private Button m_SearchButton = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private SceneObject m_SearchContent = null!;
    [Element] private SceneObject m_UIEnhancedScroller = null!;

    private readonly List<TreasureHistoryResponse> mAllHistoryData = [];

    /// <summary>The rows that the list was last given: those of a search, or all.</summary>
    private List<TreasureHistoryResponse> mShown = [];

    /// <summary>The page that is asked for next.</summary>
    private int mNextPageIndex;

    private bool mIsFinishLoadAllData;
    private bool mIsRequestingData;
    private bool mIsSearchResult;

    static UIOnePushchaseBetHistoryPage() => PlayerEnd.Resets(typeof(UIOnePushchaseBetHistoryPage));

    public static UIOnePushchaseBetHistoryPage? ShowHistotyView()
    {
        s_PubId = Record?.pubId ?? 0;
        return UIPageManager.OpenChangePage<UIOnePushchaseBetHistoryPage>();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        m_Scroller.Show<UIOnePushChaseBetHistoryItem, TreasureHistoryResponse>(() => mShown,
            static (row, issue) => row.ShowItemView(issue));
        m_Scroller.Scrolled += (_, _, _) => RequestMore();
        // After an absence the first page may have new rows, whichever was asked for last.
        m_Content.GetOrAdd<RequestedContent>().Refreshes = () =>
        {
            if (!mIsSearchResult)
                ShowBetHistory();
        };
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_SearchButton.Clicked += OnSearchClick;
        m_ClearButton.Clicked += OnClearClick;
        m_NumberInputField.Changed += text => m_ClearButton.Object.Active = text.Length > 0;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        OnClearClick();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowBetHistory();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, List<TreasureHistoryResponse>?>(UIEventUsage.ResponseGetOnePushHistory, OnResponseGetOnePushHistory);
        Listen<string>(UIEventUsage.UINotifyNeedShowIssuseAnimation, (_, _) => RequestNewest());
        Listen<bool>(UIEventUsage.ResponseGetOnePushIssuse, (_, _) => RequestNewest());
        Listen(UIEventUsage.UINotifyOnepushIssuseChange, _ => RequestNewest());
        Listen(UIEventUsage.UINotifyOnepushIssuseStateChange, _ => RequestNewest());
    }

    private void ShowBetHistory()
    {
        mAllHistoryData.Clear();
        mShown = [];
        mNextPageIndex = 0;
        mIsFinishLoadAllData = false;
        m_Scroller.Reload();
        RequestNextPage();
    }

    private void RequestMore()
    {
        var isAsking = mIsRequestingData || mIsFinishLoadAllData || mIsSearchResult;
        if (!isAsking && mShown == mAllHistoryData && mShown.Count > 0 && m_Scroller.RowCount - m_Scroller.LastVisible <= Ahead)
            RequestNextPage();
    }

    /// <summary>A draw has ended, and stands above the others now.</summary>
    private void RequestNewest()
    {
        if (mIsSearchResult || mShown != mAllHistoryData)
            return;
        mNextPageIndex = 0;
        RequestNextPage(isQuiet: true);
    }

    private void RequestNextPage(bool isQuiet = false)
    {
        var page = mNextPageIndex;
        Ask(() => TreasureModuleManager.RequestHistory(s_PubId, mLimitPerPage, page), isQuiet);
    }

    private void Ask(Action request, bool isQuiet = false)
    {
        mIsRequestingData = true;
        m_Content.GetOrAdd<RequestedContent>().Ask(request, () => mAllHistoryData.Count > 0, isQuiet);
    }

    /// <summary>An answer that is still to come belongs to what was asked for before.</summary>
    private void StopWaiting()
    {
        mIsRequestingData = false;
        m_Content.Get<RequestedContent>()?.Forget();
    }

    private void OnSearchClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_HistorySearch);
        StopWaiting();
        mIsSearchResult = m_NumberInputField.Value.Length > 0;
        if (mIsSearchResult && int.TryParse(m_NumberInputField.Value, out var issue))
            Ask(() => TreasureModuleManager.RequestHistory_Search(s_PubId, issue));
        else if (mIsSearchResult)
            Show([]);
        else
            ShowBetHistory();
    }

    /// <summary>What was found stays until an empty search brings all back.</summary>
    private void OnClearClick()
    {
        if (mIsRequestingData)
            StopWaiting();
        m_NumberInputField.Value = "";
        m_ClearButton.Object.Active = false;
        mIsSearchResult = false;
    }

    private void OnResponseGetOnePushHistory(int messageId, HttpErrorResponse? error, List<TreasureHistoryResponse>? rows)
    {
        if (m_Content.Get<RequestedContent>()!.IsAnswerOfOther)
            return;
        mIsRequestingData = false;
        // The page says by itself what is wrong, and asks again.
        if (error is not null)
            return;
        if (mIsSearchResult)
        {
            Show(rows ?? []);
            return;
        }
        mIsFinishLoadAllData = (rows?.Count ?? 0) < mLimitPerPage;
        var newest = mAllHistoryData.FirstOrDefault()?.issue ?? int.MaxValue;
        // A draw between two pages pushes a row of the first onto the second.
        mAllHistoryData.AddRange((rows ?? []).ExceptBy(mAllHistoryData.ConvertAll(static known => known.issue), static row => row.issue));
        mAllHistoryData.Sort(static (one, other) => other.issue.CompareTo(one.issue));
        mNextPageIndex = mNextPageIndex == 0 ? Math.Max(1, mAllHistoryData.Count / mLimitPerPage) : mNextPageIndex + 1;
        Show(mAllHistoryData, newBefore: mAllHistoryData.Count(row => row.issue > newest));
    }

    private void Show(List<TreasureHistoryResponse> rows, int newBefore = 0)
    {
        mShown = rows;
        m_SearchContent.Active = mIsSearchResult || rows.Count > 0;
        m_UIEnhancedScroller.Active = rows.Count > 0;
        ShowNoData(m_Content, rows.Count == 0, mIsSearchResult ? BelowSearch : 0);
        m_Scroller.Reload(keepPosition: rows.Count > mLimitPerPage, newBefore);
    }
}
