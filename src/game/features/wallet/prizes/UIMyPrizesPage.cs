/*
 * Lists the player's prizes page by page and loads them anew after a prize has been set or
 * confirmed. GetUIComponentReference builds the pager; showing the page restarts it, RequestPage
 * asks for each page, and the answer goes back through Take. The rows and this page share
 * AccountModuleManager.m_CurPrizes: a row sets it when a step begins, and the page reads it when
 * the step is answered and clears it on the back button.
 */
namespace Qel.Brenlo;

/// <summary>What the player has won or redeemed, and what each thing still needs from him.</summary>
public class UIMyPrizesPage : UIBaseChangePage
{
    [Element] private Button m_BackBtn = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;
    [Element] private SceneObject m_Scenery = null!;
    [Element] private SceneObject m_Ruler = null!;

    private Pager<MyPrizeResponse> mPager = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override void GetUIComponentReference()
    {
        // A row that nobody sees is filled with each prize in turn, to learn how high the real one will be.
        var ruler = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIUIAllMyPrizesItemPath, m_Ruler)
            ?.GetOrAdd<UIAllMyPrizesItem>();
        // The ruler sits below this object and is still filled while hidden. If its template could
        // not be created, each row gets a height of 0.
        m_Ruler.Active = false;
        mPager = new Pager<MyPrizeResponse>(m_Scroller, RequestPage) { IdOf = static prize => prize.id }
            .WithRows<UIAllMyPrizesItem>(PathDefine.UIUIAllMyPrizesItemPath, static (row, prize) => row.ShowItemView(prize),
                prize => ruler?.HeightOf(prize) ?? 0)
            .WithNoData(isEmpty =>
            {
                m_NoDataContent.Active = isEmpty;
                m_Scenery.Active = !isEmpty;
            });
    }

    protected override void RegisterButtonEvent() => m_BackBtn.ClickedAfterDraw(AdvertHomeLocation.MyPrizesBack, static () =>
    {
        // Once this is null, no row matches it by id, so an address chosen earlier is no longer
        // shown for a prize.
        AccountModuleManager.m_CurPrizes = null;
        AccountModuleManager._isMaterialPopEntry = false;
        UIPageManager.BackPage();
    });

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfMyPrizeResponse?, HttpErrorResponse?>(UIEventUsage.ResponseMyPrizes, OnResponseGetMyPrizesRecord);
        Listen(UIEventUsage.ResponseSetMyPrizes, OnResponseSetMyPrizes);
        Listen(UIEventUsage.ResponseConfirmMyPrizes, OnResponseSetMyPrizes);
        // A loaded video changes what PrizeOrders.IsVideoFirst says, so the rows are drawn again
        // to bring their icons and stored flags up to date, without moving the list.
        Listen<AdvertType>(UIEventUsage.UINotifyLoadReweardAdSuccee, (_, _) => m_Scroller.Reload(keepPosition: true));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Starts over at each showing, as hiding the page clears the pager.
        mPager.Restart();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMyPrizesPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        mPager.Clear();
        base.OnBeforeInVisible();
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    private static void RequestPage(int page) => AccountModuleManager.RequestMyPrizes(Pager.pageItemCount, page, true);

    private void OnResponseSetMyPrizes(int messageId)
    {
        // Status, texts and row heights may all differ after the step, so the list is requested
        // again and not patched in place.
        mPager.Restart();
        WalletParts.Chime();
        // The answer has no balances, and a prize of cash has changed them.
        if (AccountModuleManager.m_CurPrizes is { itemId: BusiType.Dollar })
            AccountModuleManager.RequestUserCenter(false);
    }

    /// <summary>
    /// A missing reply is passed on as null data together with the error, which leaves a failed
    /// page to the pager.
    /// </summary>
    private void OnResponseGetMyPrizesRecord(int messageId, ResponseModelOfListOfMyPrizeResponse? reply, HttpErrorResponse? error) =>
        mPager.Take(reply?.data, error);
}
