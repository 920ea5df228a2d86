/*
 * Draws the tabs of games from a CommonIndexModel and keeps their cards, carousel and dots.
 * ShowGameType is the way in: it sets up the tabs, then the carousel from the first game type,
 * then the cards of types 0, 1 and 2. The position in gameTypes ties a type to its tab, panel and
 * scroll view. FillPanels has to run before a tab is chosen, because panels are switched through
 * mGamePanel, which is emptied when the page hides. Cards stay in their lists between answers,
 * whereas the dots are destroyed on hiding and on a change of language.
 */
namespace Qel.Brenlo;

/// <summary>The tabs with their games, and the carousel over the first of them. Cards are made once and used again.</summary>
public partial class UIHomePage
{
    private const int S_ReviewTabs = 2;
    private const float S_CarouselHeight = 434;
    private const float S_CarouselHeightWithDots = 491;

    /// <summary>The tab that was last asked for, and the one that shows. The player finds it again after a long game.</summary>
    private static int mHomeMenuItemIndex;
    /// <summary>
    /// Static like the one above, so both outlive the page object. FillPanels applies this value to
    /// a new page, since OnMenuItemClick does nothing for a tab that is already current.
    /// </summary>
    private static int mCurMenuItemIndex;

    private readonly List<UIHomeMenuItem> mHomeMenuItems = [];
    /// <summary>
    /// Shares its order with mHomeScrollRectList and the game types: 0 hot, 1 PVP, 2 gambling.
    /// ShowUnlockingGuide picks its scroll view by the same number.
    /// </summary>
    private readonly List<SceneObject> mGamePanel = [];
    private readonly List<ScrollView> mHomeScrollRectList = [];
    private readonly List<SceneObject> m_OtherInfoGo = [];

    [Element] private SceneObject m_Menu = null!;
    [Element] private SceneObject m_HotPanel = null!;
    [Element] private SceneObject m_PVPPanel = null!;
    [Element] private SceneObject m_GamblingPanel = null!;
    [Element] private LayoutRect m_Carousel = null!;
    [Element] private SceneObject m_OtherInfor = null!;
    [Element] private SceneObject m_Panel = null!;
    [Element] private LayoutRect m_HotTwoHalfWidthPanel = null!;
    [Element] private LayoutRect m_HotThreeHalfWidthPanel = null!;
    [Element] private LayoutRect m_HotMoreHalfWidthPanel = null!;
    [Element] private LayoutRect m_PVPTwoHalfWidthPanel = null!;
    [Element] private LayoutRect m_PVPThreeHalfWidthPanel = null!;
    [Element] private LayoutRect m_PVPMoreHalfWidthPanel = null!;
    [Element] private LayoutRect m_BoCaiTwoHalfWidthPanel = null!;
    [Element] private LayoutRect m_BoCaiThreeHalfWidthPanel = null!;
    [Element] private LayoutRect m_BoCaiMoreHalfWidthPanel = null!;

    private UISimpleHorzontialCarouselLayoutController mTopProductIconLayoutController = null!;
    private ScrollView m_HotScrollRect = null!;
    private ScrollView m_PVPScrollRect = null!;
    private ScrollView m_BoCaiScrollRect = null!;

    // The templates of a banner, of its dot and of the other dots.
    private SceneObject? mUIHomeTopGameIconItem;
    private SceneObject? mUIOtherInfo1;
    private SceneObject? mUIOtherInfo2;

    /// <summary>The dot of the banner that shows.</summary>
    private SceneObject? m_UIOtherInfo;

    // The cards, by tab: large, small, and the small ones at the end.
    public List<UIOneGameItem> HotTwoItems { get; } = [];
    public List<UISecondGameItem> HotSecondItems { get; } = [];
    public List<UISecondGameItem> HotThirdItems { get; } = [];
    public List<UIOneGameItem> PVPTwoItems { get; } = [];
    public List<UISecondGameItem> PVPSecondItems { get; } = [];
    public List<UISecondGameItem> PVPThirdItems { get; } = [];
    public List<UIOneGameItem> BoCaiTwoItems { get; } = [];
    public List<UISecondGameItem> BoCaiSecondItems { get; } = [];
    public List<UISecondGameItem> BoCaiThirdItems { get; } = [];

    /// <summary>Chooses a tab.</summary>
    public void OnMenuItemClick(int index)
    {
        mHomeMenuItemIndex = index;
        // Choosing the current tab changes nothing on screen, so ShowTabs can call this after each
        // answer without disturbing the page.
        if (index == mCurMenuItemIndex)
            return;
        mCurMenuItemIndex = index;
        mHomeMenuItems.ForEach(item => item.OnSelectItem(index));
        InitShowGamePanel(index);
    }

    /// <summary>Shows the games of this tab alone.</summary>
    public void InitShowGamePanel(int index)
    {
        // An index outside the list hides all panels. While the list is empty nothing happens
        // here, and FillPanels applies the current tab later.
        for (var i = 0; i < mGamePanel.Count; i++)
            mGamePanel[i].Active = i == index;
    }

    /// <summary>Gets the pictures of the carousel as the last start knew it, for a home page that is about to open.</summary>
    public static void FetchBanners()
    {
        foreach (var game in CommonDataMgr.mCommonIndexModel?.gameTypes.FirstOrDefault()?.topGames ?? [])
            RealtimeImageTempDownloadHelper.DownloadTexturePro_TempCache(game.icon, static (_, _, _, _) => { }); // only then it is fetched
    }

    private void InitialCarousel()
    {
        // The template is kept for later use; if it can't be loaded, the layout is not set up.
        // GetUIComponentReference must have found the controller by now.
        if ((mUIHomeTopGameIconItem ??= Template(PathDefine.UIHomeTopGameIcontemPath)) is { } banner)
            mTopProductIconLayoutController.InitialedCarouseLayout(banner, 1);
        mTopProductIconLayoutController.mOnMiddleItemShow = OnMiddleItemShow;
    }

    private void OnMiddleItemShow(int middleIndex, int dataIndex)
    {
        // The marked dot changes its place among its siblings: for dataIndex 2 of four banners it
        // becomes the third child, and the plain dots close up around it. After the dots are
        // destroyed the count is 0 and nothing is moved.
        if (m_OtherInfoGo.Count > 0 && m_UIOtherInfo.Alive())
            m_UIOtherInfo.SiblingIndex = dataIndex;
    }

    private void FillPanels()
    {
        // OnBeforeInVisible empties this list, so the next showing sets the panels to the current
        // tab again. The scroll views below are added once and stay.
        if (mGamePanel.Count == 0)
        {
            mGamePanel.AddRange([m_HotPanel, m_PVPPanel, m_GamblingPanel]);
            InitShowGamePanel(mCurMenuItemIndex);
        }
        if (mHomeScrollRectList.Count == 0)
            mHomeScrollRectList.AddRange([m_HotScrollRect, m_PVPScrollRect, m_BoCaiScrollRect]);
    }

    private void ShowGameType(CommonIndexModel index)
    {
        // OnBeforeVisible takes an active default view to mean that no games have been drawn yet,
        // so it has to be turned off here.
        m_HomeDefaultStyle.Active = false;
        ShowTabs(index.gameTypes);
        if (index.gameTypes.Count == 0)
            return;
        // The carousel belongs to the first type alone. A missing list counts as empty and hides
        // it.
        ShowCarousel(index.gameTypes[0].topGames ?? []);
        ShowTab(index, 0,
            (m_HotTwoHalfWidthPanel, HotTwoItems),
            (m_HotThreeHalfWidthPanel, HotSecondItems),
            (m_HotMoreHalfWidthPanel, HotThirdItems));
        ShowTab(index, 1,
            (m_PVPTwoHalfWidthPanel, PVPTwoItems),
            (m_PVPThreeHalfWidthPanel, PVPSecondItems),
            (m_PVPMoreHalfWidthPanel, PVPThirdItems));
        ShowTab(index, 2,
            (m_BoCaiTwoHalfWidthPanel, BoCaiTwoItems),
            (m_BoCaiThreeHalfWidthPanel, BoCaiSecondItems),
            (m_BoCaiMoreHalfWidthPanel, BoCaiThirdItems));
    }

    private void ShowTabs(List<UnityGameType> gameTypes)
    {
        // In review mode two tabs are made however many types the server lists, so the loop below
        // stops at the smaller of the two counts.
        var count = CommonDataMgr.IsVerify() ? S_ReviewTabs : gameTypes.Count;
        UIDynamicListHelper.GetMatchUIItems(m_Menu, count, PathDefine.UIHomeMenuItemPath,
            item => mHomeMenuItems.Add(item.GetOrAdd<UIHomeMenuItem>()));
        for (var i = 0; i < Math.Min(mHomeMenuItems.Count, gameTypes.Count); i++)
            mHomeMenuItems[i].ShowItemView(i, gameTypes[i].typeName ?? "", i == mCurMenuItemIndex, OnMenuItemClick);
        // With three tabs a remembered tab 2 is kept; with two, 2 < 2 fails and tab 0 is chosen.
        OnMenuItemClick(mHomeMenuItemIndex < count ? mHomeMenuItemIndex : 0); // the chosen tab may be gone
    }

    private void ShowCarousel(List<GameTipModel> games)
    {
        m_Carousel.Object.Active = games.Count > 0;
        if (games.Count == 0)
            return;
        // A single banner needs no dots. Dots that exist are left alone, so their number is
        // settled when they are made, and the list must be emptied before it can be counted anew.
        if (games.Count == 1)
            ShowDots(false);
        else if (m_OtherInfoGo.Count == 0)
            CreateDots(games.Count);
        // The callback holds on to this list of games and looks a banner up by dataIndex whenever
        // the controller asks for one.
        mTopProductIconLayoutController.FillDataToView(games.Count, (item, _, dataIndex) =>
            (item as UIHomeTopGameIcontem)?.ShowProductIcon(games[dataIndex].icon, games[dataIndex], this, dataIndex), 0);
    }

    private void CreateDots(int count)
    {
        ShowDots(true);
        mUIOtherInfo1 ??= Template(PathDefine.UIUIOtherInfo1Path);
        mUIOtherInfo2 ??= Template(PathDefine.UIUIOtherInfo2Path);
        // The first dot comes from the marked template and the others from the plain one: four
        // banners give one marked dot and three plain. A dot that can't be made is left out.
        for (var i = 0; i < count; i++)
            if (ResourcesManagerUtility.Instantiate(i == 0 ? mUIOtherInfo1 : mUIOtherInfo2, m_Panel, worldPositionStays: false) is { } dot)
                m_OtherInfoGo.Add(dot);
        m_UIOtherInfo = m_OtherInfoGo.FirstOrDefault();
    }

    private void ShowDots(bool isShown)
    {
        m_OtherInfor.Active = isShown;
        // The row of dots takes up 57 units: the carousel is 491 high with it and 434 without.
        m_Carousel.SetSizeDataY(isShown ? S_CarouselHeightWithDots : S_CarouselHeight);
    }

    /// <summary>Takes the dots away; the next answer brings them back in the right number.</summary>
    private void UpdateGameEntryView()
    {
        m_OtherInfoGo.ForEach(ResourcesManagerUtility.Destroy);
        // Destroying the dots is not enough, because ShowCarousel makes new ones only when the
        // list is empty.
        m_OtherInfoGo.Clear();
    }

    private void ShowTab(
        CommonIndexModel index, int tab,
        (LayoutRect Panel, List<UIOneGameItem> Items) second,
        (LayoutRect Panel, List<UISecondGameItem> Items) third,
        (LayoutRect Panel, List<UISecondGameItem> Items) more)
    {
        void ShowLarge(UIOneGameItem item, GameTipModel game) => item.ShowItemView(game, this, tab);
        void ShowSmall(UISecondGameItem item, GameTipModel game) => item.ShowItemView(game, this, tab);

        // A tab that the index lacks keeps the cards it had.
        if (index.gameTypes.GetItemByIndex(tab) is not { } games)
            return;
        ShowCards(games.secondGames, second, PathDefine.UIOneGameItemPath, ShowLarge);
        ShowCards(games.thirdGames, third, PathDefine.UISecondGameItemPath, ShowSmall);
        ShowCards(games.moreGames, more, PathDefine.UISecondGameItemPath, ShowSmall);
    }

    private static void ShowCards<T>(
        List<GameTipModel>? games, (LayoutRect Panel, List<T> Items) cards, string template, Action<T, GameTipModel> show)
        where T : Component, new()
    {
        // A missing list counts as empty, so the panel is still matched to 0 cards and doesn't go
        // on showing games that are gone.
        games ??= [];
        UIDynamicListHelper.GetMatchUIItems(cards.Panel.Object, games.Count, template, item => cards.Items.Add(item.GetOrAdd<T>()));
        // Cards from earlier answers stay in the list, so it can be longer than the games: with
        // five cards and three games, the first three are filled again and the loop ends.
        for (var i = 0; i < Math.Min(games.Count, cards.Items.Count); i++)
            show(cards.Items[i], games[i]);
    }

    /// <summary>
    /// Gives null when the asset can't be loaded. The callers store the result with ??=, so a
    /// failed load is tried again the next time it is needed.
    /// </summary>
    private SceneObject? Template(string path) =>
        ResourcesManagerUtility.LoadAssetSync<SceneObject>(path, rectTransform, null)?.mLoadAssetInstance;
}
