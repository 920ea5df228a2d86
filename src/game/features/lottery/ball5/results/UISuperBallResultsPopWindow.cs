/*
 * Lists past draws page by page and leads on to the number check. Whoever opens the window calls
 * ShowListView, which restarts the pager; the pager calls Ask for a page, and the answer comes
 * back as a message that is handed to mPager.Take. Nothing is returned from the request itself.
 */
namespace Qel.Brenlo;

/// <summary>The past draws of Super 5 Ball.</summary>
public class UISuperBallResultsPopWindow() : UILotteryResultsPopWindow(AdvertHomeLocation.Ball5ResultBack)
{
    [Element] private Button m_CheckNumberBtn = null!;

    /// <summary>Asks for the first page.</summary>
    public void ShowListView() => mPager.Restart();

    protected override Pager<LotySimpleIssueModel> MakePager(RecyclingList list)
    {
        static void Ask(int page) => Super5BallModuleManager.RequestGetBallHistory(Pager.pageItemCount, page);
        // The issue number is what tells one draw from another here.
        return new Pager<LotySimpleIssueModel>(list, Ask) { Ahead = 2, IdOf = static draw => draw.issue }
            .WithRows<UISuperBallResultsItem>(static (row, draw) => row.InitInfo(draw));
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.ClickedAfterAdvert(AdvertHomeLocation.Ball5ResultSearch, UISuperBallCheckNumberPopWindow.Open);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfLotySimpleIssueModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetBallHistory,
            (_, reply, error) => mPager.Take(reply?.data, error));
        Listen<LotyIssueResponse, bool>(UIEventUsage.ResponseGetBallIssue, (_, issue, _) => Follow(issue));
    }
}
