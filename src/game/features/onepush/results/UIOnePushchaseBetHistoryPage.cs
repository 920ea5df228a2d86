/*
 * Keeps two lists side by side: mPager feeds the full history, and mFound holds the result of a
 * search, shown in m_Found. Whether m_Found is active tells which of them is on the screen, and
 * ShowContent derives the rest from it. Both requests are answered by the same message, which
 * OnResponseGetOnePushHistory sorts by the RequestedContent on m_Found. Each time the page shows,
 * it first goes back to the full list and then restarts the pager, which is cleared again on
 * leaving.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// The earlier issues of the product on the screen, page by page or one by its number. What was found lies over the list, which stays as
/// it was left.
/// </summary>
public class UIOnePushchaseBetHistoryPage() : UIOnePushchaseSidePage("BackButton")
{
    private const float BelowSearch = 196;

    private static int s_PubId;

    [Element] private InputField m_NumberInputField = null!;
    [Element] private Button m_ClearButton = null!;
    [Element] private Button m_SearchButton = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private SceneObject m_SearchContent = null!;
    [Element] private SceneObject m_UIEnhancedScroller = null!;
    [Element] private SceneObject m_Found = null!;
    [Element] private RecyclingList m_FoundScroller = null!;

    private Pager<TreasureHistoryResponse> mPager = null!;
    /// <summary>
    /// What the pager has last told about its own list. It is kept because ShowContent also runs
    /// when a search begins or ends, without the pager.
    /// </summary>
    private bool mIsEmpty;

    /// <summary>What the last search has brought; none while it is on its way.</summary>
    private List<TreasureHistoryResponse>? mFound;

    static UIOnePushchaseBetHistoryPage() => PlayerEnd.Resets(typeof(UIOnePushchaseBetHistoryPage));

    public static UIOnePushchaseBetHistoryPage? ShowHistotyView()
    {
        // Without a current record the id is 0, and the page opens all the same.
        s_PubId = Record?.pubId ?? 0;
        return UIPageManager.OpenChangePage<UIOnePushchaseBetHistoryPage>();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        static void Ask(int page) => TreasureModuleManager.RequestHistory(s_PubId, Pager.pageItemCount, page);
        mPager = new Pager<TreasureHistoryResponse>(m_Scroller, Ask) { Ahead = 7, IdOf = static issue => issue.issue }
            .WithRows<UIOnePushChaseBetHistoryItem>(static (row, issue) => row.ShowItemView(issue))
            .WithNoData(isEmpty =>
            {
                mIsEmpty = isEmpty;
                ShowContent();
            });
        m_FoundScroller.Show<UIOnePushChaseBetHistoryItem, TreasureHistoryResponse>(() => mFound ?? [],
            static (row, issue) => row.ShowItemView(issue));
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
        // Clearing brings the list back only while mFound is null. A result left from an earlier
        // visit would keep the search open, hence the second call.
        OnClearClick();
        ShowBetHistory();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mPager.Restart();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, List<TreasureHistoryResponse>?>(UIEventUsage.ResponseGetOnePushHistory, OnResponseGetOnePushHistory);
        // There is no reveal here that a drawn issue would have to wait for, and what follows it is only told once it shows.
        Listen<string>(UIEventUsage.UINotifyNeedShowIssuseAnimation, static (_, _) => TreasureDataMgr.S_Instance.GetCacheIssuseData());
        Listen<bool>(UIEventUsage.ResponseGetOnePushIssuse, (_, _) => mPager.Refresh());
        Listen(UIEventUsage.UINotifyOnepushIssuseChange, _ => mPager.Refresh());
        Listen(UIEventUsage.UINotifyOnepushIssuseStateChange, _ => mPager.Refresh());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mPager.Clear();
    }

    /// <summary>Brings the list back in place of what was searched for.</summary>
    private void ShowBetHistory()
    {
        m_Found.GetOrAdd<RequestedContent>().Forget();
        // Must come before ShowContent, which reads this flag to choose between the list and the
        // search.
        m_Found.Active = false;
        ShowContent();
    }

    private void OnSearchClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_HistorySearch);
        if (m_NumberInputField.Value.Length == 0)
        {
            ShowBetHistory();
            return;
        }
        // Switched on before ShowFound, whose call of ShowContent would otherwise still lay out
        // the full list.
        m_Found.Active = true;
        // Text that is no int, such as "12a" or the too large "3000000000", is not sent at all: it
        // is shown at once as a search that found nothing.
        if (int.TryParse(m_NumberInputField.Value, out var issue))
        {
            // Null and not an empty list, so that the notice of nothing found does not appear
            // before the answer does.
            ShowFound(null);
            m_Found.FillFrom(() => TreasureModuleManager.RequestHistory_Search(s_PubId, issue));
        }
        else
        {
            // Lets go of a search still on its way, whose answer would otherwise take the place of
            // this empty result.
            m_Found.GetOrAdd<RequestedContent>().Forget();
            ShowFound([]);
        }
    }

    /// <summary>What was found stays until an empty search brings all back.</summary>
    private void OnClearClick()
    {
        m_NumberInputField.Value = "";
        m_ClearButton.Object.Active = false;
        // Null means that no search has brought a result yet, so clearing also gives up one that
        // is on its way. Once there is a result, even an empty one, only the input is cleared.
        if (mFound is null)
            ShowBetHistory();
    }

    private void OnResponseGetOnePushHistory(int messageId, HttpErrorResponse? error, List<TreasureHistoryResponse>? rows)
    {
        // The component is sure to be there: ShowBetHistory adds it before the page shows, and the
        // pager asks only afterwards. A failed search leaves mFound null, so it is not shown as
        // one without results.
        if (m_Found.Get<RequestedContent>()!.IsAnswerOfOther)
            mPager.Take(rows, error);
        else if (error is null)
            ShowFound(rows ?? []);
    }

    private void ShowFound(List<TreasureHistoryResponse>? found)
    {
        mFound = found;
        m_FoundScroller.Reload();
        ShowContent();
    }

    private void ShowContent()
    {
        var isSearch = m_Found.Active;
        // Hidden only when the full list is empty and no search is open.
        m_SearchContent.Active = isSearch || !mIsEmpty;
        m_UIEnhancedScroller.Active = !isSearch;
        if (isSearch)
            ShowNoData(m_Content, mFound is { Count: 0 }, BelowSearch, "@OnePushcha_NotFound");
        else
            ShowNoData(m_Content, mIsEmpty);
    }
}
