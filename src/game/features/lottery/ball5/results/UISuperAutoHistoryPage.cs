/*
 * Lists the draws of one order page by page. ShowListView stores the order's id and restarts the
 * pager, whose Ask requests a page; the reply comes back as a message and goes to mPager.Take.
 */
namespace Qel.Brenlo;

/// <summary>The single draws of a Super 5 Ball order for several.</summary>
public class UISuperAutoHistoryPage : UILotteryListPopWindow<IssueOrderViewModel>
{
    private const string Label = "<color=#8a74b7>";
    private const string Figure = "<color=#ffffff>";

    [Element] private Text m_DrawNumber = null!;

    private int m_IssueOrderId;

    /// <summary>Shows an order of which so many draws of so many are done.</summary>
    public void ShowListView(int id, int curCount, int issueCount)
    {
        // Set before Restart, because Ask reads this field whenever a page is requested, and an
        // old id would load another order's draws.
        m_IssueOrderId = id;
        m_DrawNumber.Value = Say("@SuperBallAdd", Label, Figure, curCount, Label, Figure, issueCount);
        mPager.Restart();
    }

    protected override Pager<IssueOrderViewModel> MakePager(RecyclingList list)
    {
        void Ask(int page) => Super5BallModuleManager.RequestGetMultiDetail(m_IssueOrderId, Pager.pageItemCount, page);
        return new Pager<IssueOrderViewModel>(list, Ask) { Ahead = 8, IdOf = static draw => draw.issue }
            .WithRows<UISuperAutoItem>(static (row, draw) => row.InitShowView(draw));
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfIssueOrderViewModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetMultiDateil,
            (_, reply, error) => mPager.Take(reply?.data, error));
    }
}
