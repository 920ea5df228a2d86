/*
 * Shows the table of levels as a row of cards with a line of level marks above it, and lists the
 * ways to gain experience. Each time the page appears, ShowLevels first draws what AccountDataMgr
 * already holds, then RequestLevels asks for the table, the player's level and the ways. The first
 * two answers are counted and the second redraws the cards from AccountDataMgr, while the ways are
 * drawn on their own when they come. Drags and the tip both end in SlideBy, which changes
 * mBeginLineIndex and moves the card panel to match it.
 */
using System.Numerics;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The ladder of levels as cards to swipe through, and the ways to climb it.</summary>
public class UIMyLevelPage : UIBaseChangePage
{
    private const float S_NodePitch = 150;

    /// <summary>A drag of this length turns to the next card; a shorter one snaps back.</summary>
    private const float S_Swipe = 200;

    /// <summary>
    /// In panel units a second: a full turn of 680 takes about 1.05 seconds.
    /// </summary>
    private const float S_SlideSpeed = 650;

    /// <summary>The gap between two cards, and the size of one.</summary>
    private static readonly Vector2 mItemOffset = new(30, 0), mItemSizeOffset = new(650, 647);

    /// <summary>
    /// 30 + 650 = 680 from one card to the next. Static fields are set in the order they are
    /// written, so this must stay below the two vectors it adds.
    /// </summary>
    private static readonly float S_CardPitch = mItemOffset.X + mItemSizeOffset.X;

    /// <summary>
    /// Text keys, which OnRuleClick translates and joins in this order with nothing between them.
    /// </summary>
    private static readonly string[] S_Rules = ["@Level_Rule1", "@Level_Rule2", "@Level_Rule3", "@Level_Rule4", "@Level_Rule5"];

    private List<UIMyLevelProgressItem> mUIMyLevelItem = [];
    private List<UIMyLevelInfoItem> mUIMyLevelInfoItem = [];
    private List<UIMyLevelUpgradeStrategyItem> mUIMyLevelUpgradeStrategyItem = [];

    [Element] private SceneObject m_Levels = null!;
    [Element] private SceneObject m_LevelRewordPanel = null!;
    [Element] private LayoutRect m_LevelInfoPanel = null!;
    [Element] private LayoutRect m_ProgressPanel = null!;
    [Element] private ScrollView m_LevelProgressPanel = null!;
    [Element] private SceneObject m_LevelUpgradeStrategyContent = null!;
    [Element] private LayoutRect m_UpgradePanel = null!;
    [Element] private Text m_CurrentExpNumber = null!;
    [Element] private Button m_Tips = null!;
    [Element] private Button m_RulesBtn = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private SceneObject m_LoginPanel = null!;
    [Element] private Button m_LoginBtn = null!;
    [Element] private Text m_NewUserRecord = null!;
    [Element] private SceneObject m_LoginTips = null!;

    /// <summary>Answers since the page was shown; the cards need the table and the player's level.</summary>
    private int mInterfaceCallBack;

    /// <summary>The card in view.</summary>
    private int mBeginLineIndex;

    /// <summary>
    /// The player's level when its card was last brought into view. While the page shows and it stays the same, so do the cards.
    /// </summary>
    private int? mShownLevel;

    /// <summary>
    /// Stays put for the whole drag, so that OnEndDrag can measure its full length; mLastDragPos
    /// moves along and gives OnDrag its steps.
    /// </summary>
    private Vector2 mStartDragPos;
    private Vector2 mLastDragPos;
    private bool mIsDrag;
    private Tween? mSlide;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>
    /// Is 0 for an empty table as well as for a single level, so whoever divides by it must check
    /// first.
    /// </summary>
    private static int LastIndex => Math.Max(0, AccountDataMgr.userLevelConfigList.Count - 1);

    protected override void RegisterButtonEvent()
    {
        m_RulesBtn.Clicked += OnRuleClick;
        m_onClose.Clicked += OnBackMenuClickBackPage;
        m_Tips.Clicked += OnTipClick;
        m_LoginBtn.Clicked += OauthModuleManager.RequestLogoutOauth;
        m_ShareBtn.Clicked += OnShareClick;
        var listener = EventTriggerListener.Get(m_LevelRewordPanel);
        listener.onBeginDrag = OnBeginDrag;
        listener.onDrag = OnDrag;
        listener.onEndDrag = OnEndDrag;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<UserLevelConfigModel>>(UIEventUsage.ResponseLevelConfig, OnResponseLevelConfig);
        Listen<UserLevelModel>(UIEventUsage.ResponseMyLevel, OnResponseGetMyLevel);
        Listen<LevelUpResponse>(UIEventUsage.ResponseLevelUpRecommend, OnResponseLevelUpRecommend);
    }

    /// <summary>
    /// Clearing mShownLevel makes the next ShowLevels go back to the player's own card, and
    /// clearing mIsDrag keeps a drag cut short by hiding the page from going on.
    /// </summary>
    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
        mIsDrag = false;
        mShownLevel = null;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_LoginTips.Active = m_RulesBtn.Object.Active = m_ShareBtn.Object.Active = !CommonDataMgr.IsVerify();
        m_LoginPanel.Active = OauthDataMgr.CheckIsVisitor();
        // Reads the state set just above: with the login panel showing, the bottom edge of the
        // upgrade panel rises by that panel's height.
        m_UpgradePanel.OffsetMin = new Vector2(0, m_LoginPanel.Active ? m_LoginPanel.Rect.Size.Y : 0);
        m_Tips.Object.Active = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.IsCloseMyLevelTips, "").Length == 0;
        m_NewUserRecord.Value = AccountViews.SignUpOffer;
        ShowLevels();
        m_Levels.FillFrom(RequestLevels, static () => AreLevelsKnown);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMyLevelPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // A slide holds the mask.
        mSlide?.Complete();
    }

    protected override void OnBackMenuClickBackPage() => AfterDraw(AdvertHomeLocation.MyLevelBack, static () => UIPageManager.BackPage());

    /// <summary>
    /// The same condition under which ShowLevels draws, so the two must change together.
    /// </summary>
    private static bool AreLevelsKnown => AccountDataMgr.userLevelModelInfo is not null && AccountDataMgr.userLevelConfigList.Count > 0;

    /// <summary>
    /// The panel moves left to bring later cards into view: card 2 needs x = -1360.
    /// </summary>
    private static float GetEndPosX(int index) => -S_CardPitch * index;

    private static void OnRuleClick() => AfterDraw(AdvertHomeLocation.MyLevelRule, static () =>
        APPFunctionJumpManager.S_Instance.EntryHelp(string.Concat(S_Rules.Select(static rule => Say(rule))), Say("@Level_Account")));

    private static void OnShareClick()
    {
        // The account centre's level stands in while the level model has not been loaded. With no
        // level from either, or a level of 0, the plain invitation is shared instead.
        if ((AccountDataMgr.userLevelModelInfo?.level ?? AccountDataMgr.accountCenterResponseModelInfo?.level) is { } level and not 0)
            UIUserLevelShareView.ShareNewUserRegisterView(UISharePoster.ShareForReward, level, false);
        else
            AccountModuleManager.ShareInvitation(isGetReward: false);
    }

    /// <summary>The server lists the ways in a fixed order, so their place tells which feature they need.</summary>
    private static bool IsOffered(LevelUpModel way, int place) => place switch
    {
        0 or 4 => !UIEntryConfig.DisableRechargeSwitch(),
        1 => !CommonDataMgr.IsVerify() && !UIEntryConfig.DisablenviteSwitch(),
        2 => !UIEntryConfig.DisableTaskSwitch(),
        _ => true,
    };

    private void RequestLevels()
    {
        // CountAnswer acts when the count is exactly 2. Without this reset a second round would
        // count 3 and 4 and draw nothing.
        mInterfaceCallBack = 0;
        AccountModuleManager.RequestLevelList();
        AccountModuleManager.RequestMyLevel();
        // Its answer is not counted, because OnResponseLevelUpRecommend draws the ways without
        // needing the other two.
        AccountModuleManager.ReuqestLevelUpRecommend();
    }

    private void OnResponseLevelConfig(int messageId, List<UserLevelConfigModel> levels) => CountAnswer();

    private void OnResponseGetMyLevel(int messageId, UserLevelModel level) => CountAnswer();

    /// <summary>
    /// The answers may come in either order, as it is their number that counts and not their kind.
    /// The models they carry are not used here; ShowLevels reads AccountDataMgr.
    /// </summary>
    private void CountAnswer()
    {
        if (++mInterfaceCallBack == 2)
            ShowLevels();
    }

    /// <summary>
    /// Runs both before and after the answers, so it leaves everything as it is while the player's
    /// level or the table is missing.
    /// </summary>
    private void ShowLevels()
    {
        var levels = AccountDataMgr.userLevelConfigList;
        if (AccountDataMgr.userLevelModelInfo is not { } player || levels.Count == 0)
            return;
        m_CurrentExpNumber.Value = Say("@My_Level_Current_Exp", player.exper);
        mUIMyLevelInfoItem = m_LevelInfoPanel.Object.Items<UIMyLevelInfoItem>(levels.Count, PathDefine.UIMyLevelInfoItemPath);
        mUIMyLevelItem = m_ProgressPanel.Object.Items<UIMyLevelProgressItem>(levels.Count, PathDefine.UIMyLevelProgressItemPath);
        foreach (var (index, level) in levels.Index())
        {
            // The last card has no level after it and gets null for the next one.
            mUIMyLevelInfoItem[index].ShowItemView(level, levels.ElementAtOrDefault(index + 1), player);
            mUIMyLevelInfoItem[index].Rect.SetAnchorPosX(S_CardPitch * index);
            // With five levels the kinds are 1, 2, 2, 2, 3.
            mUIMyLevelItem[index].ShowItemView(index == 0 ? 1 : index == LastIndex ? 3 : 2, level.level, player);
        }
        // After the page is shown mShownLevel is null, which differs from any level, so the
        // player's card is picked. Later redraws keep the card swiped to unless the level has
        // changed. A level missing from the table gives -1, which becomes the first card.
        if (player.level != mShownLevel)
            mBeginLineIndex = Math.Max(0, levels.FindIndex(level => level.level == player.level));
        mShownLevel = player.level;
        // Both panels jump without a slide, each by its own pitch: for index 2 the cards go to
        // -1360 and the line to -300.
        m_LevelInfoPanel.SetAnchorPosX(GetEndPosX(mBeginLineIndex));
        m_ProgressPanel.SetAnchorPosX(-S_NodePitch * mBeginLineIndex);
    }

    private void OnResponseLevelUpRecommend(int messageId, LevelUpResponse response)
    {
        // IsOffered gets the place in the server's full list, not in the filtered one. Leaving out
        // place 2 does not shift the test of place 3, but filtering or sorting before this step
        // would.
        var ways = response.list.Where(IsOffered).ToList();
        mUIMyLevelUpgradeStrategyItem = m_LevelUpgradeStrategyContent.Items<UIMyLevelUpgradeStrategyItem>(ways.Count,
            PathDefine.UIMyLevelUpgradeStrategyItemPath);
        foreach (var (row, way) in mUIMyLevelUpgradeStrategyItem.Zip(ways))
            row.ShowItemView(way);
    }

    private void OnBeginDrag(SceneObject _, PointerEvent e)
    {
        mStartDragPos = e.Position;
        mLastDragPos = e.Position;
        // Without cards the drag is not taken up, and OnDrag and OnEndDrag then ignore it.
        mIsDrag = mUIMyLevelInfoItem.Count > 0;
    }

    private void OnDrag(SceneObject _, PointerEvent e)
    {
        var way = e.Position.X - mLastDragPos.X;
        // A move of 1 or less leaves mLastDragPos alone, so slow steps add up until they are large
        // enough to count.
        if (!mIsDrag || Math.Abs(way) <= 1)
            return;
        // The panel can't be pulled past either end: with five cards x stays between -2720 and 0.
        m_LevelInfoPanel.SetAnchorPosX(Math.Clamp(m_LevelInfoPanel.Position.X + way, GetEndPosX(LastIndex), 0));
        mLastDragPos = e.Position;
    }

    private void OnEndDrag(SceneObject _, PointerEvent e)
    {
        if (!mIsDrag)
            return;
        mIsDrag = false;
        var way = e.Position.X - mStartDragPos.X;
        var isSwipe = Math.Abs(way) >= S_Swipe;
        if (isSwipe)
            CloseTip();
        // Dragging left gives a negative way and so the next card: -250 becomes +1. A drag of 120
        // becomes 0, which slides the current card back into place.
        SlideBy(isSwipe ? -Math.Sign(way) : 0);
        // The scroll position runs from 0 to 1, so card 2 of indexes 0 to 4 gives 0.5. SlideBy has
        // to come first, because it sets the new index.
        m_LevelProgressPanel.Position = m_LevelProgressPanel.Position with { X = LastIndex == 0 ? 0 : (float)mBeginLineIndex / LastIndex };
    }

    private void OnTipClick()
    {
        SlideBy(1);
        CloseTip();
    }

    private void CloseTip()
    {
        // OnAfterVisible looks at the length of this text and not at its wording.
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.IsCloseMyLevelTips, "Close");
        m_Tips.Object.Active = false;
    }

    /// <summary>Brings the card so many places further into view; nothing can be touched meanwhile.</summary>
    private void SlideBy(int cards)
    {
        // The index changes at once, ahead of the slide. At the first or last card the clamp keeps
        // it, so a swipe outward turns nothing.
        mBeginLineIndex = Math.Clamp(mBeginLineIndex + cards, 0, LastIndex);
        // Measured from where the drag left the panel: after a swipe of 250 about 430 remain,
        // which take 0.66 seconds.
        var way = Math.Abs(GetEndPosX(mBeginLineIndex) - m_LevelInfoPanel.Position.X);
        // Already in place, so neither a mask nor a slide is started.
        if (way < 0.01f)
            return;
        // The mask goes up before the slide, whose OnDone takes it down; OnBeforeInVisible
        // completes the slide through mSlide for the same reason.
        UILoadingMaskPage.ShowMask(10);
        mSlide = m_LevelInfoPanel.MoveXTo(GetEndPosX(mBeginLineIndex), way / S_SlideSpeed)
            .OnDone(static () => UILoadingMaskPage.HideMask(false));
    }
}
