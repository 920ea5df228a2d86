/*
 * Runs a task list that has a sign-in area above it and a button for tomorrow's gift. While the
 * list is visible it listens for server answers; the one about the gift sets the button's state,
 * label and motion, and a press on the button acts on that state. Reserving goes from the offer
 * through a video to the server, and success makes the list ask for the gift's details again,
 * which starts the countdown. When the countdown has run out, the button collects the gift.
 * Showing and hiding must stay in pairs, as the first adds a handler to the news strip and the
 * second removes it and stops the countdown.
 */
namespace Qel.Brenlo;

/// <summary>
/// A list of tasks below the sign-in, with the button that reserves tomorrow's gift. The other part says what the buttons of all tasks do.
/// </summary>
public abstract partial class UITaskDaily_NoviceBaseWidget(bool isNoviceWidget)
    : UITaskListWidget(isNoviceWidget ? TaskMenuEnum.Novice : TaskMenuEnum.Daily)
{
    [Element] private SceneObject m_SignInParent = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private Button m_ReserveBtn = null!;
    [Element] private Text m_ReserveText = null!;
    [Element("ReserveBtn")] private Motion m_Animator = null!;

    private UITaskSignInWidget? _taskSignInWidget;
    private SubscribeState m_CurState = SubscribeState.None;
    private readonly Countdown mCountdown = new();

    /// <summary>How far the player is with tomorrow's gift.</summary>
    private enum SubscribeState
    {
        None = -1,
        NoSubscribe = 0,
        Subscribe = 1,
        ReceivePrize = 2,
    }

    protected override RecyclingList TaskList => m_Scroller;
    protected override (float, float) ListTop => (350, 269);

    /// <summary>
    /// Made at first use and then kept. If none could be made, the next use tries again.
    /// </summary>
    private UITaskSignInWidget? TaskSignInWidget =>
        _taskSignInWidget ??= UITaskSignInWidget.GetUITaskSignInWidget(this, m_SignInParent);

    protected override void RegisterButtonEvent() => m_ReserveBtn.Clicked += OnReserveClick;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_ReserveBtn.Object.Parent!.FillFrom(static () => SubscribeModuleManager.RequestSubscribeInfo(false), static () => true);
        TaskSignInWidget?.ShowSignInView(isNoviceWidget);
        // Taken off again in OnBeforeInVisible. Without that, a second showing would add the
        // handler twice, and news that has passed would come back double.
        mUIHeadBrocastController.OnCompleteTweenCallback += OnUIHeadBrocastControllerCompleteShowItem;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<WatchAdvertResponse?, HttpErrorResponse?>(UIEventUsage.ResponseGetWatchAdvertAward, OnResponseGetWatchAdvertAward);
        Listen<GetSubscribeInfoResponse>(UIEventUsage.ResponseSubscribeInfo, OnResponseSubscribeInfo);
        Listen<ReceivePrizeResponse>(UIEventUsage.ResponseReceivePrize, OnResponsePrize);
        Listen<UserSubscribeResponse>(UIEventUsage.ResponseUserSubscribe, OnUISubscribeSuccessCallback);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mUIHeadBrocastController.OnCompleteTweenCallback -= OnUIHeadBrocastControllerCompleteShowItem;
        // Otherwise the ticks would go on changing the button of a hidden list.
        mCountdown.Stop();
    }

    protected override void ShowBrocastMessage()
    {
        // Passed news is queued again, so anything left from an earlier filling would keep going
        // round beside the new items. The strip is emptied first.
        mUIHeadBrocastController.ClearAllContentItem(false);
        base.ShowBrocastMessage();
    }

    private static void OnResponseGetWatchAdvertAward(int messageId, WatchAdvertResponse? reply, HttpErrorResponse? error)
    {
        // The list is fetched anew, so the progress after a video is the server's and is not
        // counted up here.
        if (error is null)
            MissionMuduleManager.RequestGetMissioinList(true);
        else
            Tell(error.message);
    }

    private static void OnUISubscribeSuccessCallback(int messageId, UserSubscribeResponse answer)
    {
        // The new details carry the subscribeId and its time, which move the button from the offer
        // to the countdown.
        if (answer.result == 1)
            SubscribeModuleManager.RequestSubscribeInfo(false);
    }

    private static void OnResponsePrize(int messageId, ReceivePrizeResponse gift)
    {
        // Asked for afterwards, or the offer of the next gift would cover this one.
        if (gift.result != 1 || !KeptNews.IsNew(gift, NewsKind.Reserved))
            return;
        // The account and the next gift are requested in the callback that is handed to the prize
        // window, not while it opens.
        var window = APPFunctionJumpManager.S_Instance.EntryMultiplePrize(gift.prizes, static () =>
        {
            AccountModuleManager.RequestUserCenter(false);
            SubscribeModuleManager.RequestSubscribeInfo(false);
        }, true);
        KeptNews.ToldBy(window, gift, NewsKind.Reserved);
    }

    /// <summary>
    /// Confirming only starts the video; nothing is reserved by this call itself.
    /// </summary>
    private static void UserSubscribe(GetSubscribeInfoResponse info) => UISubscribePopupPage.ShowSubscribePop(
        "@titleTxt", "@RewardsTomorrow", info.subtitleTip, "@TaskReserve", isShowAd: true, isConfimClose: false,
        static () => APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.Subscribe, true, WatchAdvertDataMgr.MissionReserve));

    /// <summary>Once a day the offer comes by itself, but not over a tutorial, nor over a page that was open before.</summary>
    private static void OfferByItself(GetSubscribeInfoResponse info, int dayOfMonth)
    {
        // These checks come before the day is noted, so an offer held back by a tutorial can still
        // appear later the same day.
        if (UIHomeModule_Guide.CheckIfNeedShowGuide() || UITaskCustomerGuideWidget.IsGuiding || Inquiry.Answering is { IsQuiet: true })
            return;
        // Days of the month run from 1 to 31, so the default of 0 matches none of them and the
        // first offer gets through.
        if (PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.SubscribeDay, 0) == dayOfMonth)
            return;
        UserSubscribe(info);
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.SubscribeDay, dayOfMonth);
    }

    private static DateTime LocalTime(long timestamp) => DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(timestamp));

    /// <summary>News that has passed comes again behind the others.</summary>
    private void OnUIHeadBrocastControllerCompleteShowItem(UILanternMessageItem item) =>
        mUIHeadBrocastController.ShowMessage(item.mInforData);

    private void OnResponseSubscribeInfo(int messageId, GetSubscribeInfoResponse info)
    {
        // In review mode the answer changes nothing: the button is not switched on and no offer
        // appears.
        if (CommonDataMgr.IsVerify())
            return;
        m_ReserveBtn.Object.Active = true;
        // A countdown from an earlier answer would write its time over the label that is set
        // below.
        mCountdown.Stop();
        var now = LocalTime(CommonDataMgr.GetServerTimeDiefference());
        // An id of 0 means that nothing is reserved, so there is no time to count down to.
        if (info.subscribeId == 0)
        {
            OfferByItself(info, now.Day);
            ShowReserveButton(SubscribeState.NoSubscribe, Say("@TaskReserve"));
            return;
        }
        // The gift is due at the local midnight after it was reserved, not 24 hours later.
        // Reserved at 15:00 on the 4th, it is due at 0:00 on the 5th; at 22:00 on the 4th 7200
        // seconds are left.
        var due = LocalTime(info.subscribeTime).Date.AddDays(1);
        var left = DateTime_Ex.ToTimestamp_Second(due) - DateTime_Ex.ToTimestamp_Second(now);
        if (left >= 1)
            mCountdown.Start(left, SendTimeEnd);
        // Called at once as well, so the label is right without waiting for a tick. When the time
        // has already passed, this call alone switches the button to collecting.
        SendTimeEnd(TimeSpan.FromSeconds(left));
    }

    /// <summary>
    /// Serves the countdown and the first display alike; zero or less makes the gift ready to
    /// collect.
    /// </summary>
    private void SendTimeEnd(TimeSpan left)
    {
        if (left > TimeSpan.Zero)
            ShowReserveButton(SubscribeState.Subscribe, DateTime_Ex.TimeSpanFormat_HMS(left, ":"));
        else
            ShowReserveButton(SubscribeState.ReceivePrize, Say("@collectTxt"));
    }

    private void ShowReserveButton(SubscribeState state, string label)
    {
        // OnReserveClick goes by this field, so it has to change together with the label, or a
        // press would do something other than the button says.
        m_CurState = state;
        m_ReserveText.Value = label;
        if (state == SubscribeState.NoSubscribe)
            m_Animator.Play();
        else
            m_Animator.Stop();
    }

    private void OnReserveClick()
    {
        // Until the details have arrived there is no subtitle to show, and a press is ignored.
        if (SubscribeDataMgr.m_SubscribeInfoModel is not { } info)
            return;
        if (m_CurState == SubscribeState.NoSubscribe)
            UserSubscribe(info);
        else if (m_CurState == SubscribeState.Subscribe)
            UISubscribePopupPage.ShowSubscribePop(
                "@titleTxt", "@ReceiveTomorrow", info.subtitleTip, "@Sure", isShowAd: false, isConfimClose: true, null);
        else if (m_CurState == SubscribeState.ReceivePrize)
            SubscribeModuleManager.RequestReceivePrize(false, "0");
    }
}
