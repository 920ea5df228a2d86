/*
 * Connects a Pager to the league's messages and to the window's visibility. The pager asks for a
 * page through the request delegate, and the reply comes back separately as a History message that
 * is handed to Take. Showing the window restarts the pager, hiding it clears the pager, and a
 * Round message refreshes it.
 */
namespace Qel.Brenlo;

/// <summary>The champions of past issues, the newest first, fetched page by page.</summary>
/// <param name="request">Asks for so many rows of a page, with the loading mask or without.</param>
public abstract class UILeagueHistoryPopWindow<TRow>(LeagueDataMgr league, string rowPath, Action<int, int, bool> request)
    : UIBasePopWindowTweenEffect
    where TRow : UILeagueHistoryItem, new()
{
    [Element] private Button m_CloseButton = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    /// <summary>
    /// Null until OnInitialed has run, so the message handlers and both visibility hooks depend on
    /// that call coming first.
    /// </summary>
    private Pager<SimulateCupIssueHistory> mPager = null!;

    protected virtual void OnCloseButtonClick() => HidePopWindow();

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // Pages are asked for without the loading mask.
        void Ask(int page) => request(Pager.pageItemCount, page, false);
        mPager = new Pager<SimulateCupIssueHistory>(m_Scroller, Ask) { Ahead = 7, IdOf = static champion => champion.issue }
            .WithRows<TRow>(rowPath, static (row, history) => row.ShowItemView(history))
            .WithNoData(this, m_NoDataContent);
    }

    protected override void RegisterButtonEvent() => m_CloseButton.Clicked += OnCloseButtonClick;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // A failed request may bring no reply; Take then gets null rows along with the error.
        Listen<ResponseModelOfListOfSimulateCupIssueHistory?, HttpErrorResponse?>(
            league.Messages.History, (_, reply, error) => mPager.Take(reply?.data, error));
        Listen(league.Messages.Round, _ => mPager.Refresh());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mPager.Restart();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mPager.Clear();
    }
}
