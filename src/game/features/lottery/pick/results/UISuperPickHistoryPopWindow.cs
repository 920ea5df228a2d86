/*
 * Pages through past draws with a pager that MakePager builds and OnAfterVisible restarts at each
 * showing. Replies to page requests come back as UI events, which RegistEventMessage passes on to
 * the pager. The check button hands loaded draws to the number check and closes this window.
 */
namespace Qel.Brenlo;

/// <summary>The past draws of Super Pick.</summary>
public class UISuperPickHistoryPopWindow() : UILotteryResultsPopWindow(AdvertHomeLocation.PickResultBack)
{
    private const int pageItemCount = 30;

    [Element] private Button m_CheckNumberBtn = null!;

    protected override Pager<LotySimpleIssueModel> MakePager(RecyclingList list)
    {
        // Only sends the request; the rows arrive through the ResponseGetPickHistory listener.
        static void Ask(int page) => SuperPickModuleManager.S_Instance.RequestGetSuperPickHistory(page, pageItemCount);
        return new Pager<LotySimpleIssueModel>(list, Ask) { Ahead = 7, PageSize = pageItemCount, IdOf = static draw => draw.issue }
            .WithRows<UISuperPickHistoryItem>(static (row, draw) => row.Show(draw));
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.ClickedAfterAdvert(AdvertHomeLocation.PickResultSearch, OnCheckClick,
            AppsFlyerEventDefine.In_the_lottery_list_page_click_on_Winning_LotteryEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, ResponseModelGetLottoHistory?, int>(UIEventUsage.ResponseGetPickHistory,
            (_, error, reply, _) => mPager.Take(reply?.data, error));
        Listen<LotyIssueResponse?, int>(UIEventUsage.ResponseGetPickIssue, (_, issue, _) => Follow(issue));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mPager.Restart();
    }

    private void OnCheckClick()
    {
        // With nothing loaded yet, page 0 is requested here, and the check opens only from that
        // reply.
        if (mPager.Items.Count > 0)
            OpenPickCheckPopWindow(mPager.Items);
        else
            SuperPickModuleManager.S_Instance.RequestGetSuperPickHistory(0, pageItemCount,
                (reply, error, _) => Answers.Take(reply?.data, error, OpenPickCheckPopWindow));
    }

    private void OpenPickCheckPopWindow(List<LotySimpleIssueModel> draws)
    {
        // The pager may hold several pages, but only the first 30 draws go on. They are copied
        // before Close, since hiding the window clears the pager.
        UISuperPickCheckNumberPopWindow.Open([.. draws.Take(pageItemCount)]);
        Close();
    }
}
