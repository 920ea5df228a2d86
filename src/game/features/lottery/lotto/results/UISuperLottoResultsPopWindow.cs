/*
 * Pages through the past Super Lotto draws and leads to the number check. The pager asks for a
 * page by its number, and the answer returns as a message that is handed back to it. ShowListView
 * starts again from the first page.
 */
namespace Qel.Brenlo;

/// <summary>The past draws of Super Lotto.</summary>
public class UISuperLottoResultsPopWindow() : UILotteryResultsPopWindow(AdvertHomeLocation.LottoResultBack)
{
    [Element] private Button m_CheckNumberBtn = null!;

    /// <summary>Asks for the first page.</summary>
    public void ShowListView() => mPager.Restart();

    protected override Pager<LotySimpleIssueModel> MakePager(RecyclingList list)
    {
        static void Ask(int page) => LottoModuleManager.RequestGetLottoHistory(Pager.pageItemCount, page);
        // Draws are told apart by their issue. The first item held when a row is filled counts as
        // the newest, and only its row gets the weekday format.
        return new Pager<LotySimpleIssueModel>(list, Ask) { IdOf = static draw => draw.issue }
            .WithRows<UISuperLottoResultsItem>((row, draw) => row.InitInfo(draw, isNewest: draw == mPager.Items[0]));
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.ClickedAfterAdvert(AdvertHomeLocation.LottoResultSearch, UISuperLottoCheckNumberPopWindow.Open,
            AppsFlyerEventDefine.On_the_prize_list_page_click_on_Winning_PrizeEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // A failed request may bring no reply, so the pager gets null data together with the
        // error.
        Listen<ResponseModelGetLottoHistory?, HttpErrorResponse?>(UIEventUsage.ResponseGetLottoHistory,
            (_, reply, error) => mPager.Take(reply?.data, error));
        Listen<LotyIssueResponse>(UIEventUsage.ResponseGetLottoIssue, (_, issue) => Follow(issue));
    }
}
