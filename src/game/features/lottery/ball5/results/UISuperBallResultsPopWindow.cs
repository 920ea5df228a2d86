namespace Qel.Brenlo;

/// <summary>The past draws of Super 5 Ball.</summary>
public class UISuperBallResultsPopWindow() : UILotteryListPopWindow<LotySimpleIssueModel>(AdvertHomeLocation.Ball5ResultBack)
{
    [Element] private Button m_CheckNumberBtn = null!;

    /// <summary>Asks for the first page.</summary>
    public void ShowListView() => mPager.Restart();

    protected override Pager<LotySimpleIssueModel> MakePager(RecyclingList list) =>
        new Pager<LotySimpleIssueModel>(list, static page => Super5BallModuleManager.RequestGetBallHistory(Pager.pageItemCount, page)) { Ahead = 2 }
            .WithRows<UISuperBallResultsItem>(PathDefine.UISuper5BallResultsItemPath, static (row, draw) => row.InitInfo(draw));

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.ClickedAfterAdvert(AdvertHomeLocation.Ball5ResultSearch, UISuperBallCheckNumberPopWindow.Open);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfLotySimpleIssueModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetBallHistory, (_, reply, error) => mPager.Take(reply?.data, error));
    }
}
