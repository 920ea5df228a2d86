/*
 * Shows one issue of a product and keeps the screen in step with the messages about it. Enter puts
 * the ids in State and sends the request; ShowIssuse and the other handlers then redraw from
 * Record. A redraw turns the status into an OnePushChaseState, hides the parts noted earlier, and
 * lets ShowParts fetch and stack the ones that the state calls for. The scroll area is sized last,
 * since its height depends on which bottom part is active. IsAddPubid is static and is carried
 * through back navigation together with the ids.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// One issue of a product. Below its pictures stand the parts that its state calls for.
/// All of them read the record in <see cref="TreasureDataMgr"/>.
/// </summary>
public partial class UIOnePushchasePage : UIBaseChangePage
{
    private static bool IsAddPubid;
    private static bool IsPushchaseEntry;

    [Element] private ScrollView m_ProductDetailContent = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private SceneObject m_BgImage = null!;
    [Element] private SceneObject m_ProductExtraContent = null!;
    [Element] private SceneObject m_ProductBaseInforContent = null!;
    [Element] private SceneObject m_CurIssuseStateContent = null!;
    [Element] private SceneObject m_BarrageContent = null!;
    [Element] private SceneObject m_BottomContentArea = null!;

    /// <summary>
    /// A part stays in its list after it is hidden, so a rebuild can hide whatever an earlier one
    /// showed without knowing which state that was.
    /// </summary>
    private readonly List<UIHeightLayoutBaseSubWidget> mAllBottomSubWidgets = [];
    private readonly List<UIBaseWidget> mAllMiddleSubWidgets = [];
    private OnePushChaseState mOnePushChaseState;

    static UIOnePushchasePage() => PlayerEnd.Resets(typeof(UIOnePushchasePage));

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>
    /// Worked out anew at each read, so it can't lag behind the record. Without a record it is
    /// None, for which no parts are shown. A status of Normal gives NotJoin while myBuy is null or
    /// empty, and Join from the first purchase on.
    /// </summary>
    private static OnePushChaseState CurState => Record is { } record ? TransferState(record.status) : OnePushChaseState.None;

    private UIOnepushChaseBarrageWidget? Barrage => UIOnepushChaseBarrageWidget.GetBarrageWidget(m_BarrageContent, this);

    /// <summary>Opens an issue by its own id, or the current one of a product.</summary>
    public static UIOnePushchasePage? ShowOnePushMainView(int issuseId, int pubId, bool isAddPubid, bool isPushchaseEntry)
    {
        if (!UIPageManager.IsCurPageMatch(NameDefine.UIOnePushchasePageName))
            State.DropIssuseBut(issuseId);
        // Comes before the page opens, because OnAfterVisible draws from State and Record at once.
        Enter(issuseId, pubId, isAddPubid, isPushchaseEntry);
        return UIPageManager.OpenChangePage<UIOnePushchasePage>();
    }

    /// <summary>What the status of the issue on the screen means for this player.</summary>
    public static OnePushChaseState TransferState(LotyIssueStatus status) => status switch
    {
        LotyIssueStatus.Normal => Record?.myBuy is [_, ..] ? OnePushChaseState.Join : OnePushChaseState.NotJoin,
        LotyIssueStatus.Close => OnePushChaseState.Opening,
        LotyIssueStatus.Reward => Record?.isWinner == 1 ? OnePushChaseState.Win : OnePushChaseState.NotWin,
        LotyIssueStatus.Cancel => OnePushChaseState.CancelIssuse,
        LotyIssueStatus.WaitUse => OnePushChaseState.PreSell,
        _ => OnePushChaseState.None,
    };

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<bool>(UIEventUsage.ResponseGetOnePushIssuse, (_, isSuccess) => ShowIssuse(isSuccess));
        Listen(UIEventUsage.UINotifyOnepushIssuseChange, _ => ShowIssuse(true));
        Listen(UIEventUsage.UINotifyOnepushIssuseStateChange, _ => ShowOnePushStatueView(CurState));
        Listen<bool, string, long>(UIEventUsage.ResponseOnePushSelfBuy, OnResponseOnePushSelfBuy);
        Listen(UIEventUsage.ResponseOnePushSelfBuyTimeOut, OnResponseOnePushSelfBuyTimeOut);
        // Parts raise this through NotifyHeightChange, and only the two rects are set again, so no
        // part is rebuilt.
        Listen(UIEventUsage.UINotifyOnePushMiddleContentHeightChange, _ => UpdateMiddleScrollRectHeight());
        Listen<string>(UIEventUsage.UINotifyNeedShowIssuseAnimation,
            static (_, number) => UIOnePushchaseOpeningAnimationPopwindow.ShowOpeningAnimation(number));
        Listen(UIEventUsage.ResponseDrawIsOver, static _ => State.GetCacheIssuseData());
        Listen(UIEventUsage.NotifyGetTreasureBarrage_Full, OnNotifyGetTreasureBarrage_Full);
        Listen(UIEventUsage.NotifyGetTreasureBarrage_Change, OnNotifyGetTreasureBarrage_Change);
        ListenToOffers();
        // The event holds the page through this delegate, so UnRegistEventMessage must take the
        // same method off again; otherwise a page that has gone would still be laid out.
        Screen.Changed += UpdateMiddleScrollRectHeight;
    }

    protected override void UnRegistEventMessage()
    {
        base.UnRegistEventMessage();
        Screen.Changed -= UpdateMiddleScrollRectHeight;
    }

    /// <summary>
    /// On the very first entry the how-to-play page opens instead, and this call draws nothing.
    /// Otherwise it draws from whatever record is at hand, and ShowIssuse draws again when the
    /// answer comes.
    /// </summary>
    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (UIOnePushchaseHowToPlayPage.CheckIsFirstEntryOnePush())
        {
            UIOnePushchaseHowToPlayPage.ShowHowToPlay();
            return;
        }
        ShowHeadBar();
        ShowPictures();
        ShowOnePushStatueView(CurState);
        m_FreeIcon.Object.Active = false;
        State.mIsRequestingPlayerData = true;
    }

    /// <summary>Coming back enters the issue that was on the screen, which need not be the one that the page was opened with.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        UIHeadInforPopup.UnBindHeadMenuCallbackWithPage(HeadContentMenuEnum.Money, this);
        ResourcesManagerUtility.UnloadAllUnusedAssets();
        // The keys and value types here must match the casts in OnBackPageProcessCallback: int,
        // int and bool.
        AddBackPageParameters("issuseId", State.mCurIssuseId);
        AddBackPageParameters("pubId", State.mCurpubId);
        AddBackPageParameters("isAddPubid", IsAddPubid);
        RegisterBackPageProcess();
        mRenewal.Stop();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The dictionary indexer throws on a missing key and the casts throw on null or another
        // type, so all three values have to be present. The entry flag isn't carried over and is
        // true on every return.
        Enter((int)parameters["issuseId"]!, (int)parameters["pubId"]!, (bool)parameters["isAddPubid"]!, true);
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private static void Enter(int issuseId, int pubId, bool isAddPubid, bool isPushchaseEntry)
    {
        // The request is given no ids, so they have to be in State before it is sent.
        State.UpdateIssuseAndPubid(issuseId, pubId);
        IsAddPubid = isAddPubid;
        IsPushchaseEntry = isPushchaseEntry;
        TreasureSocketClient.Instance.RequestEntryTreasureMainPage(isAddPubid, true);
    }

    /// <summary>Back never leads to the pages of the start, nor into a video.</summary>
    private static bool DoBackPageOperate()
    {
        string[] passed =
        [
            NameDefine.UILoginBasePageName, NameDefine.UIAdvertStartupAdpageName,
            NameDefine.UIStartUpAdFullScreenTexturePageName, NameDefine.UICustomerRewardAdPageName,
        ];
        if (passed.Any(UIPageManager.IsPreviousPageMatch))
            APPFunctionJumpManager.JumpToHomePage();
        else
            UIPageManager.BackPage();
        return false;
    }

    /// <summary>The page tells how a purchase went, since the bar that sent it is gone when the issue has closed meanwhile.</summary>
    private void OnResponseOnePushSelfBuy(int messageId, bool isSuccess, string errorMessage, long frozenTime)
    {
        if (!isSuccess)
        {
            UIOnePushBetFailPopwindow.ShowBetFailView(errorMessage);
            return;
        }
        // Written before the rebuild, because the purchase bar is given record.frozenTime there.
        // Without a record the assignment is skipped.
        Record?.frozenTime = frozenTime;
        ShowOnePushStatueView(CurState);
        UIOnePushBetSuccessPopwindow.ShowBetSuccssView();
    }

    /// <summary>
    /// A timeout leaves it open whether the purchase went through, so the record isn't touched and
    /// the player is offered the way to the trade records instead.
    /// </summary>
    private static void OnResponseOnePushSelfBuyTimeOut(int messageId) =>
        UIPageHelpUtility.PushSpecialPromptPage_SureButton(
            true, "@NetworkError_Timeout", "@OnePushcha_BetTimeoutTip", "@OnePushcha_BetTimeoutGoTip", "",
            static () => JumpToRecords(TradeTransactionTypeEnum.All), null, true);

    private void OnNotifyGetTreasureBarrage_Full(int messageId)
    {
        if (State.AllProductBarrageItemResponse.Count > 0)
            Barrage?.ShowBarrageView();
    }

    /// <summary>A barrage that runs takes the new line by itself.</summary>
    private void OnNotifyGetTreasureBarrage_Change(int messageId)
    {
        // The pattern fails for a widget that is missing as well as for one that is hidden, and in
        // both cases the barrage is shown. FindWidget is asked first, so the check itself doesn't
        // go through the getter of Barrage.
        if (FindWidget(NameDefine.UIOnepushChaseBarrageWidgetName) is not { mIsActivite: true })
            Barrage?.ShowBarrageView();
    }

    private void ShowIssuse(bool isSuccess)
    {
        // Cleared before the check, since a failed answer ends the request just as a good one
        // does.
        State.mIsRequestingPlayerData = false;
        if (!isSuccess)
            return;
        InitFreeOrder();
        UpdateRemindEntryView();
        ShowOnePushStatueView(CurState);
        ShowPictures();
    }

    private void ShowPictures()
    {
        var pictures = UIOnepushProductIconImageWidget.GetProductIconView(m_Content, this);
        pictures?.ShowProductIconView(m_ProductDetailContent, Record?.banner);
        pictures?.SetAsFirstSibling();
    }

    /// <summary>Builds the stack of parts anew.</summary>
    private void ShowOnePushStatueView(OnePushChaseState state)
    {
        mOnePushChaseState = state;
        m_ProductInforContent.Object.Active = m_DrawHistoryButton.Object.Active = Record is not null;
        var heading = UIOnePushchaseProductBaseInforWidget.GetProductBaseInforWidget(m_ProductBaseInforContent, this);
        heading?.ShowProductBaseInfor(state, Record?.title ?? "", Record?.issue ?? 0);
        // All parts are hidden first, so that those of the last state don't remain; ShowParts then
        // shows the ones it needs. Without a record the stack stays empty under a heading with an
        // empty title and issue 0.
        HideAllBottomWidget();
        HideAllMiddleWidget();
        if (Record is { } record)
            ShowParts(state, record);
        // Has to follow ShowParts, because the height comes from the bottom part that is active by
        // now.
        UpdateMiddleScrollRectHeight();
    }

    private void HideAllBottomWidget() => mAllBottomSubWidgets.ForEach(static part => part.HidePage());

    private void HideAllMiddleWidget() => mAllMiddleSubWidgets.ForEach(static part => part.HidePage());

    /// <summary>
    /// The order of the calls is the order on the screen among parts with the same parent, since
    /// Stack moves each one to the end. Cases that break go on to the PlayerBuy widget after the
    /// switch; PreSell, CancelIssuse and None return without it.
    /// </summary>
    private void ShowParts(OnePushChaseState state, TreasureDetailResponse record)
    {
        switch (state)
        {
            case OnePushChaseState.PreSell:
                ShowSale(state, record);
                Middle(UIOnePushchasePreViewWidget.GetRemaindView(m_ProductExtraContent, this))?.ShowRemaind();
                ShowBottom(ShowBanner);
                // A drawn number goes before the status: a last issue with a non-empty openNo
                // shows its winner, one without a number but with status Cancel shows the
                // cancellation, and anything else shows neither.
                if (record.lastIssue is { openNo.Length: > 0 } last)
                    Middle(UIOnePushchaseLastIssuseWinnerWidget.GetLastWinnerView(m_BgImage, this))?.ShowWinner(last);
                else if (record.lastIssue?.status == LotyIssueStatus.Cancel)
                    Middle(UIOnePushchaseCancelWidget.GetCancelView(m_BgImage, this));
                return;
            case OnePushChaseState.NotJoin or OnePushChaseState.Join:
                ShowSale(state, record);
                ShowOwnNumbers(OnePushStatus.None);
                ShowBottom(() => ShowPurchaseBar(record.frozenTime));
                break;
            case OnePushChaseState.Opening:
                Middle(UIOnePushchaseLotteryWidget.GetLotteryView(m_ProductExtraContent, this))?.ShowLotteryView(record.openTime);
                ShowOwnNumbers(OnePushStatus.None);
                ShowBottom(ShowBanner);
                break;
            case OnePushChaseState.Win or OnePushChaseState.NotWin:
                Middle(UIOnePushchaseWinnerWidget.GetWinnerView(m_ProductExtraContent, this))?.ShowWinner();
                ShowOwnNumbers(state == OnePushChaseState.Win ? OnePushStatus.Win : OnePushStatus.NoWin);
                if (state == OnePushChaseState.Win)
                    Middle(UIOnePushchaseSendPrizeWidget.GetSendPrizeView(m_ProductExtraContent, this));
                // Goes straight to Bottom instead of through ShowBottom, so guests get it too and
                // aren't asked to log in.
                ShowNextIssuse();
                break;
            case OnePushChaseState.CancelIssuse:
                ShowSale(state, record);
                ShowOwnNumbers(OnePushStatus.Cash);
                ShowNextIssuse();
                Middle(UIOnePushchaseCurIssuseWidget.GetCurIssuseCancelWidget(m_CurIssuseStateContent, this))?.SetParentFirstIndex();
                Middle(UIOnePushchaseCancelWidget.GetCancelView(m_BgImage, this));
                return;
            default:
                return;
        }
        Middle(UIOnePushchasePlayerBuyWidget.GetPlayerBuyWidget(m_BgImage, this))?.ShowProductView(m_ProductDetailContent);
    }

    /// <summary>The countdown above everything, and how many units are gone.</summary>
    private void ShowSale(OnePushChaseState state, TreasureDetailResponse record)
    {
        var countdown = Middle(UIOnePushchaseTimeTickWidget.GetTimeTickWidget(m_BgImage, this));
        countdown?.SetAsFirstSibling();
        countdown?.ShowTimerView(state);
        var progress = Middle(UIOnePushchaseProgressWidget.GetProcessView(m_ProductExtraContent, this));
        var isOff = state is OnePushChaseState.PreSell or OnePushChaseState.CancelIssuse;
        progress?.ShowProcess(record.totalUnit, record.leftUnit, isNormalBar: isOff);
    }

    private void ShowOwnNumbers(OnePushStatus status)
    {
        // The total decides, not the state, so a NotWin issue in which the player bought nothing
        // shows the plain notice, and the status is not used.
        if (State.TotalMyBuyCount < 1)
            Middle(UIOnePushchaseNoParticipatedWidget.GetNoPaticipateTipView(m_ProductExtraContent, this));
        else
            Middle(UIOnePushchaseParticipatedWidget.GetParticipateView(m_ProductExtraContent, this))?.ShowParticipate(status);
    }

    private void ShowPurchaseBar(long frozenTime) =>
        Bottom(UIOnePushchase_BetWidget.GetBetView(m_BottomContentArea, this))?.ShowHideUnlockView(frozenTime);

    private void ShowNextIssuse() => Bottom(UIOnePushchase_NextIssuesWidget.GetNextIssuseView(m_BottomContentArea, this))?.ShowIssuse();

    /// <summary>A guest is asked to log in instead.</summary>
    private void ShowBottom(Action forMembers)
    {
        if (OauthDataMgr.CheckIsVisitor())
            Bottom(UIOnePushchase_LoginWidget.GetLoginView(m_BottomContentArea, this));
        else
            forMembers();
    }

    /// <summary>
    /// Stack works on the list's element type, so its result is cast back; it is the same object,
    /// and null passes through.
    /// </summary>
    private T? Middle<T>(T? part) where T : UIBaseWidget => Stack(mAllMiddleSubWidgets, part) as T;

    private T? Bottom<T>(T? part) where T : UIHeightLayoutBaseSubWidget => Stack(mAllBottomSubWidgets, part) as T;

    /// <summary>Shows a part after its siblings, and notes it for the next change of state.</summary>
    private static T? Stack<T>(List<T> parts, T? part) where T : UIBaseWidget
    {
        if (part is null)
            return null;
        parts.AddUnique(part);
        part.ShowPage();
        part.SetAsLastSibling();
        return part;
    }

    /// <summary>What scrolls ends where the part at the bottom begins.</summary>
    private void UpdateMiddleScrollRectHeight()
    {
        // With a bar of 120 in a view 800 high, the scroll area ends 120 above the bottom and the
        // bottom area starts at 680. With no active part the height is 0 and the scroll area gets
        // the whole view.
        var height = mAllBottomSubWidgets.Find(static part => part.mIsActivite)?.GetWidgetHeight() ?? 0;
        m_ProductDetailContent.Rect.SetBottom(height);
        m_BottomContentArea.Rect.SetTop(UIPageManager.GetUIViewSize().Y - height);
    }
}
