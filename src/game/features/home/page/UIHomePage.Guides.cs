using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// The first two steps of the tutorial, the hint at a game that has just opened, and the explanation of one that is locked.
/// </summary>
public partial class UIHomePage
{
    /// <summary>Seconds in which a step ignores taps that were meant for the page.</summary>
    private const float S_ClickDelay = 0.2f;

    private static readonly string[] S_UnlockBystanders = [NameDefine.UIHeadInforPopupName, NameDefine.UIOnePurchaesWinningPrizeName];

    private static readonly UIAutoPopupMarkInfor S_NamePopup = new(
        NameDefine.UIChangeUserNamePopupName, PathDefine.UIChangeUserNamePopupPath, 0, (int)HomeAutoPopWindoeWidgetUsage.SetUserName, null);

    /// <summary>Looks for a game that has just opened.</summary>
    private SuperCoroutine? mLoopShowUnlockMask;

    /// <summary>Whether a new member is yet to be asked for his name, or is choosing it now.</summary>
    private static bool IsNamePending => OauthDataMgr.IsShowChangeUserNamePopup
        && (UIHomeAutoPopupManager.IsContainPopupInfor(S_NamePopup)
            || UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIChangeUserNamePopupName, 1) is not null);

    /// <summary>The first step, with the flag for guests only.</summary>
    public IEnumerator ShowGuideStep1(bool isCheckVisitor)
    {
        if (!UIHomeModule_Guide.CheckIfNeedShowGuide() || (isCheckVisitor && !OauthDataMgr.CheckIsVisitor()))
            yield break;
        yield return AsyncManager.WaitFor_Null;
        LayoutRect? coins = null;
        UIHeadInforPopup.TryGetUIHeadInforPopup()?.Guide_GetHeadContentItem(HeadContentMenuEnum.Gold, out coins);
        ShowGuideStep(0, coins, Vector2.Zero, ShowGuideStep2);
    }

    /// <summary>Points at a game whose prize waits, once no window is in the way.</summary>
    public IEnumerator IsShowUnlockMask()
    {
        do
            yield return AsyncManager.WaitFor_Second_1;
        while (UIPageManager.IsShowingPopWindow(S_UnlockBystanders));
        UnLockGame();
        ApplicationManager.LogDebug("停止新游戏解锁遮罩");
    }

    /// <summary>Brings a card into view and shows what waits behind it.</summary>
    public void ShowUnlockingGuide(SceneObject pos, string tips, GameTipModel gameModel, int index)
    {
        var scroll = mHomeScrollRectList[index];
        scroll.Position = scroll.Position with { Y = 1 };
        scroll.Position = QelCommon.CenterPoint(scroll, pos.Rect);
        if (UIHomeUnlocking_Guide.Instance?.IsRunningGuide() == true || CommonDataMgr.IsVerify())
            return;
        if (UIHomeUnlocking_Guide.Show(this) is { } step)
            StartCoroutine(DelayShowUnlockGuide(step, pos, tips, gameModel));
    }

    /// <summary>The same for a banner of the carousel, which stands still meanwhile.</summary>
    public IEnumerator DelayShowTopGameUnLockGuide(string tips, GameTipModel gameModel, int index)
    {
        mTopProductIconLayoutController.MoveIndexView(index);
        yield return Wait.Seconds(S_ClickDelay);
        mTopProductIconLayoutController.mIsAutoPlay = false;
        ShowUnlockingGuide(m_Carousel.Object, tips, gameModel, 0);
    }

    private static void ShowGuideStep3() => UITaskMainPage.ShowTaskView(TaskMenuEnum.Novice);

    private void ShowGuideStep2()
    {
        UIHomeNormalWidget ??= UIHomeNormalWidget.GetUIHomeNormalWidget(this, m_Bottom.Object);
        LayoutRect? tasks = null;
        UIHomeNormalWidget?.GetGuideTaskEntry(out tasks);
        ShowGuideStep(1, tasks, Vector2.One, ShowGuideStep3);
    }

    private void ShowGuideStep(int number, LayoutRect? target, Vector2 sizeOffset, Action next)
    {
        var step = UIHomeModule_Guide.ShowStep(number, this, target);
        step?.AddRectHighLightArea(target, sizeOffset);
        step?.SetClickCallbackDelay(S_ClickDelay, () =>
        {
            step.HidePage(true);
            next();
        });
    }

    /// <summary>Asks the cards tab by tab, and the carousel last.</summary>
    private void UnLockGame()
    {
        List<UIGameTile>[] tabs =
        [
            [.. HotSecondItems, .. HotThirdItems, .. HotTwoItems],
            [.. PVPSecondItems, .. PVPThirdItems, .. PVPTwoItems],
            [.. BoCaiSecondItems, .. BoCaiThirdItems, .. BoCaiTwoItems],
        ];
        if (tabs.Index().Any(static tab => tab.Item.Exists(tile => tile.OnCheckGameLockInfo(tab.Index))))
            return;
        var banners = CommonDataMgr.mCommonIndexModel?.gameTypes?.FirstOrDefault()?.topGames;
        if (banners?.Find(static game => game.unlock == 1) is not { } banner)
            return;
        if (CommonDataMgr.CheckGameLock(banner) is not { Length: > 0 } prizes)
            return;
        OnMenuItemClick(0);
        StartCoroutine(DelayShowTopGameUnLockGuide(prizes, banner, 0));
    }

    private IEnumerator DelayShowUnlockGuide(UIGuideStep step, SceneObject pos, string tips, GameTipModel gameModel)
    {
        yield return AsyncManager.WaitFor_Null;
        UIHomeUnlocking_Guide.Instance?.SetFocusTarget(pos.Rect, Vector2.Zero, 0, tips);
        step.SetClickCallbackDelay(S_ClickDelay, () =>
        {
            // He sees the coins come before the game opens, or home would tell of them once more.
            CommonMuduleManager.RequestGetGameUnLock($"{(int)gameModel.gameId}", false, _ =>
            {
                if (mIsActivite)
                    APPFunctionJumpManager.S_Instance.GameEntry(gameModel);
            });
            // Or the next look would point at it again, should the game not open at once.
            gameModel.unlock = 0;
            mTopProductIconLayoutController.mIsAutoPlay = true;
            UIHomeUnlocking_Guide.Instance?.CompleteShowAllGuide();
        });
    }

    /// <summary>Tells how a locked game opens. One whose time is over needs only a fresh list of games.</summary>
    private void OnResponseGameLockInfo(int messageId, GameLockInfoResponse? infor, string gameId)
    {
        if (infor is { lockType: GameLockType.Time } && infor.unLockTime <= DateTime_Ex.UtcNowToTimestamp_Second())
            CommonMuduleManager.RequestGetCommonIndex(S_InApp, true);
        else
            UIGameLockPrompt.Show(infor, gameId, isTask: false);
    }
}
