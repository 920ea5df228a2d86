/*
 * Shows the featured products as carousel cards with dots and the others as rows, all within one
 * scrolling page. OnInitialed wires up the list and the carousel; OnAfterVisible draws what State
 * already holds and requests the list, and the answer arrives through the listeners set in
 * RegistEventMessage. ShowProducts rebuilds the carousel, the rows and the height in that order,
 * while smaller changes redraw the existing cards and rows. On leaving, the scroll position and
 * the front card are saved, and OnBackPageProcessCallback puts them back.
 */
using System.Numerics;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The shop window of the draws: featured products in a carousel, all others in a list below.</summary>
public class UIOnePushchaseProductListPage : UIBaseChangePage
{
    private const string TopSelectPointColor = "#bc91f4FF";
    private const string TopNormalPointColor = "#564674ff";

    /// <summary>What is kept for coming back: how far the page is scrolled, and the card in front.</summary>
    private const string Place = "place", Card = "card";

    /// <summary>Stands above the list when nothing is featured.</summary>
    private const float HeadSpace = 95;

    [Element] private ScrollView m_ProductDetailContent = null!;
    [Element] private SceneObject m_TopProductListScroller = null!;
    [Element] private SceneObject m_TopProductList = null!;
    [Element] private SceneObject m_TopProductPointParent = null!;
    [Element] private SceneObject m_HeadSpaceOnly = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_UIEnhancedScroller2 = null!;

    private List<UIPointItem> AllPointItems = [];
    private SimpleHorizontialDragLoopCircle mCarousel = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>
    /// Read from State at each use, so the page holds no copy that could lag behind a new response.
    /// Before the first response it is an empty list.
    /// </summary>
    private static List<TreasureProductListItemResponse> Featured => State.TreasureProductListResponse?.Top ?? [];

    private static List<TreasureProductListItemResponse> Others => State.TreasureProductListResponse?.List ?? [];

    public static UIOnePushchaseProductListPage? ShowProductListView() => GetProductListPage();

    public static UIOnePushchaseProductListPage? GetProductListPage() =>
        UIPageManager.OpenChangePage<UIOnePushchaseProductListPage>();

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The list is given a function rather than the products themselves, so that a reload reads
        // the rows of the newest response.
        m_Scroller.Show<UIOnePushchaseProductListItem, TreasureProductListItemResponse>(static () => Others,
            static (row, product) => row.ReflushView(product));
        _ = new NestedDrag(m_Scroller) { Page = m_ProductDetailContent };

        mCarousel = m_TopProductListScroller.Get<SimpleHorizontialDragLoopCircle>()!;
        mCarousel.Initailed(PathDefine.UIOnePushTopProductListItemPath, 1, 1);
        mCarousel.OnShowLayoutItemEvent += static (_, index) => Featured.GetItemByIndex(index);
        mCarousel.OnCurrentIndexChangeEvent += (_, _) => ColorPoints();
        // The three phases of a drag are passed on to the page's scroll view, so that a drag that
        // begins on the carousel can scroll the page as well.
        mCarousel.OnBeginDragEvent += e => m_ProductDetailContent.OnPointer(PointerAction.BeginDrag, e);
        mCarousel.OnDragEvent += e => m_ProductDetailContent.OnPointer(PointerAction.Drag, e);
        mCarousel.OnEndDragEvent += e => m_ProductDetailContent.OnPointer(PointerAction.EndDrag, e);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIOnePushProductListPage, false);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<bool>(UIEventUsage.ResponseGetTreasureProductList, OnResponseGetTreasureProductList);
        Listen<bool, bool, TreasureProductListItemResponse>(UIEventUsage.UINotidyOnepushProductChange, OnUINotidyOnepushProductChange);
        // Has to be paired with the removal in UnRegistEventMessage: the event holds on to the
        // page and would go on calling it after it has closed.
        Screen.Changed += SetProductListScrooHeight;
    }

    protected override void UnRegistEventMessage()
    {
        base.UnRegistEventMessage();
        Screen.Changed -= SetProductListScrooHeight;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // On a first entry the help opens instead and nothing below runs: no head bar, no drawing
        // and no request. That is left to a later showing.
        if (UIOnePushchaseHowToPlayPage.CheckIsFirstEntryOnePush())
        {
            OnHelpClick();
            return;
        }
        var bar = UIHeadInforPopup.ShowUIHeadInforPopup([HeadContentMenuEnum.Money], GoHome);
        bar?.MUIOnepushChaseHeadWidget?.ShowShareOrHelpView(OnHelpClick, OnShareClick);
        bar?.MUIOnepushChaseHeadWidget?.ShowRemindView(null);
        UIHeadInforPopup.BindHeadMenuCallbackWithPage(HeadContentMenuEnum.Money, this, UIOnePushchasePage.OnHeadMoneyClickCallback);
        // What is known already shows, and can be used, until the room has answered.
        ShowProducts(card: 0);
        // (0, 1) is the beginning of the page. The position saved for coming back is set in
        // OnBackPageProcessCallback.
        m_ProductDetailContent.Position = Vector2.UnitY;
        // The mask is asked for only while State holds no response at all; a response with empty
        // lists counts as known.
        TreasureSocketClient.Instance.RequestGetProductList(isShowMask: State.TreasureProductListResponse is null);
    }

    /// <summary>Who comes back from a draw finds the list where he has left it; who opens it anew, at its beginning.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        UIHeadInforPopup.UnBindHeadMenuCallbackWithPage(HeadContentMenuEnum.Money, this);
        // OnBackPageProcessCallback casts these values back, Place to Vector2 and Card to int, so
        // a type changed here must be changed there too, or the cast throws.
        AddBackPageParameters(Place, m_ProductDetailContent.Position);
        AddBackPageParameters(Card, mCarousel.CurItemViewIndex);
        RegisterBackPageProcess();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The saved values are applied to the page that is handed in, not to this instance.
        var page = (UIOnePushchaseProductListPage)uIBaseChange;
        // OnAfterVisible fills the carousel at card 0, so only another card needs a new fill. The
        // carousel comes before the position because ShowCarousel sets the height of the featured
        // block, and with it the length of the page.
        var card = (int)parameters[Card]!;
        if (card != 0)
            page.ShowCarousel(Featured.Count, card);
        page.m_ProductDetailContent.Position = (Vector2)parameters[Place]!;
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        AdvertDataMgr.S_Instance.RemoveNormalAd(AdvertLocation.UIOnePushProductListPage);
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private static bool GoHome()
    {
        APPFunctionJumpManager.JumpToHomePage();
        return false;
    }

    private static void OnHelpClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_Description);
        UIOnePushchaseHowToPlayPage.ShowHowToPlay();
    }

    private static void OnShareClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_Share);
        var text = Say("@OnePushcha_ProductListShare") + ApplicationManager.AppDynamicConfigure.StorePageUrl;
        APPFunctionJumpManager.S_Instance.ShareText(text, false, ShareType.CommonShare);
    }

    private static void SetHeight(SceneObject block, float height) => block.Get<LayoutItem>()!.Preferred = new Vector2(-1, height);

    /// <summary>An answer that changes no more than prices and numbers leaves cards and rows in place, also under a finger.</summary>
    private void OnResponseGetTreasureProductList(int messageId, bool isSuccess)
    {
        if (!isSuccess)
            return;
        // Only the counts are compared. With 3 cards and 20 rows both before and after, everything
        // is redrawn in place; if either number differs, cards and rows are built anew, beginning
        // with the card that is in front now.
        if (mCarousel.TotalDataCount != Featured.Count || m_Scroller.RowCount != Others.Count)
        {
            ShowProducts(mCarousel.CurItemViewIndex);
            return;
        }
        // Whole cards are drawn, pictures included, since equal counts do not prove that the
        // products are the same.
        mCarousel.ForeachLoopVisibleItem(static card => card.ShowLayoutItemView(Featured.GetItemByIndex(card.DataIndex)));
        UpdateRows();
    }

    private void OnUINotidyOnepushProductChange(
        int messageId, bool isTopChanged, bool isListChanged, TreasureProductListItemResponse product)
    {
        // The cards take their product from State and not from the message, so State must hold the
        // change before the message is sent. Only the state view is drawn, which leaves the
        // pictures where they are.
        if (isTopChanged)
            foreach (var card in mCarousel.AllInitialedLayoutItems.OfType<UIOnePushTopProductListItem>())
                card.ShowOrUpdateStateView(Featured.GetItemByIndex(card.DataIndex));
        if (isListChanged)
            UpdateRows();
    }

    private void UpdateRows()
    {
        // Rows are reused while scrolling, so each one looks up its product by the dataIndex it
        // has now.
        foreach (var row in m_Scroller.Rows.OfType<UIOnePushchaseProductListItem>())
            row.ReflushView(Others.GetItemByIndex(row.dataIndex));
    }

    /// <summary>
    /// The order matters: the height is worked out last because it depends on whether the featured
    /// block is active and on the content size of the reloaded list.
    /// </summary>
    private void ShowProducts(int card)
    {
        ShowCarousel(Featured.Count, card);
        m_Scroller.Reload(keepPosition: true);
        SetProductListScrooHeight();
    }

    private void ShowCarousel(int count, int card)
    {
        // Without featured products the whole block is hidden, and SetProductListScrooHeight puts
        // the head space in its place.
        m_TopProductList.Active = count > 0;
        // Filled before the dots are made, since their colouring reads the carousel's current
        // index.
        mCarousel.FillData(count, card);
        CreateAndShowPints(count);
    }

    /// <summary>A single product needs no dots.</summary>
    private void CreateAndShowPints(int count)
    {
        // A single card gives up the 50 that the dots take, so the block is 774 high instead of
        // 824.
        m_TopProductPointParent.Rect.SetSizeDataY(count == 1 ? 0 : 50);
        SetHeight(m_TopProductList, count == 1 ? 774 : 824);
        AllPointItems = m_TopProductPointParent.Items<UIPointItem>(count == 1 ? 0 : count, PathDefine.UIPointItemPath);
        ColorPoints();
    }

    /// <summary>
    /// Runs after the dots are made and whenever the front card changes. It compares with the data
    /// index, whereas the view index is what is saved for coming back.
    /// </summary>
    private void ColorPoints()
    {
        var normal = ColorExpand.HtmToColor(TopNormalPointColor);
        var selected = ColorExpand.HtmToColor(TopSelectPointColor);
        AllPointItems.ForEach(dot => dot.UpdateColor(normal, selected, mCarousel.CurItemDataIndex));
    }

    /// <summary>The list is as long as its rows, and at least fills the screen: what scrolls is the whole page.</summary>
    private void SetProductListScrooHeight()
    {
        SetHeight(m_HeadSpaceOnly, m_TopProductList.Active ? 0 : HeadSpace);
        // With a view 1920 high and a featured block of 824, the space left is 1920 - (824 + 55) =
        // 1041. Rows 600 long are given 1041, rows 3000 long their full 3000. With nothing
        // featured, the space left is 1920 - (95 + 55) = 1770.
        var above = m_TopProductList.Active ? m_TopProductList.Rect.Size.Y : HeadSpace;
        SetHeight(m_UIEnhancedScroller2, Math.Max(UIPageManager.GetUIViewSize().Y - (above + 55), m_Scroller.ContentSize));
    }
}
