/*
 * Lists recommended apps and opens an app's web address when its row asks for it. Before each
 * showing the page drops the old list and requests a new one; the reply arrives as
 * ResponseGetRecommendList, goes into mRecommendModel and reloads the list. The list gets its rows
 * from that field through a function, so the field must be set before Reload.
 */
namespace Qel.Brenlo;

/// <summary>Other apps that the player may like.</summary>
public class UIRecommendChangePage : UIBaseChangePage
{
    [Element] private Button m_BackButton = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;

    private ResponseModelOfListOfRecommendInfoModel? mRecommendModel;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public static UIRecommendChangePage? ShowRecommandView() =>
        UIPageManager.OpenChangePage<UIRecommendChangePage>();

    /// <summary>
    /// A missing model or missing data counts as an empty list, so the list can be drawn before a
    /// reply has come.
    /// </summary>
    protected override void GetUIComponentReference() => m_Scroller.Show<UIRecommendItem, RecommendInfoModel>(
        () => mRecommendModel?.data ?? [], static (row, app) => row.InitailedRecommandItem(app, OnRecommandItemClick));

    protected override void RegisterButtonEvent() => m_BackButton.Clicked += OnBackMenuClickBackPage;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfRecommendInfoModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetRecommendList, OnResponseGetRecommendList);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Cleared before Reload, or the apps of the last visit would stay on show while the
        // request runs.
        mRecommendModel = null;
        m_Scroller.Reload();
        UIHeadInforPopup.HideUIHeadInforPopup();
        // Hidden until a reply has come: zero rows now only means that the page is still waiting.
        m_NoDataContent.Active = false;
        m_Scroller.Object.FillFrom(RecommendModuleManager.RequestGetRecommend);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIRecommendChangePage, false);
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    private static void OnRecommandItemClick(object recommandItem, string? url) => APPFunctionJumpManager.OpenWebAddress(url);

    private void OnResponseGetRecommendList(int messageId, ResponseModelOfListOfRecommendInfoModel? response, HttpErrorResponse? error)
    {
        // An error leaves the rows and the no-data notice as they are, so a failed request does
        // not pass for an empty list.
        if (error is not null)
            return;
        mRecommendModel = response;
        ReflushOrShowListRecord();
    }

    private void ReflushOrShowListRecord()
    {
        // Reload goes first so that RowCount below reflects the new model.
        m_Scroller.Reload(keepPosition: true);
        m_NoDataContent.Active = m_Scroller.RowCount == 0;
        if (m_NoDataContent.Active)
            UINoDataTipWidget.GetNoDataWidget(m_NoDataContent, this)?.ShowNoDataContent(Say("@haveNoData"));
    }
}
