/*
 * Runs the home wheel from the choice of a spin to its prize. The counts in CommonDataMgr decide
 * which kind of spin is offered, and ShowStartButton sets the button, the texts and the kind that
 * RequestDraw later sends. Meanwhile the update call counts down to the next spin that time earns
 * and then offers it. A press either spins at once, plays a video whose completion event spins, or
 * tells why there is no spin. Doubling by a share runs beside this: its record is static, and the
 * claim is made when the share completes and tried again on app resume.
 */
namespace Qel.Brenlo;

/// <summary>The wheel of the home page: one spin a day is free, time in the app earns more, and so do videos.</summary>
public class UIHomeTurntablePage : UITurntablePage
{
    /// <summary>No spin of the same day is so many seconds away.</summary>
    private const float S_LongestCountdown = 3600;

    /// <summary>The prize of this record has been shared and is still to be doubled, even if the player has left the page since.</summary>
    private static bool IsNeedRequestDouble;
    /// <summary>
    /// 0 means that no record waits to be doubled; a successful claim sets it back to 0.
    /// </summary>
    private static int RecordID;

    [Element] private Text m_RemindTimeText = null!;
    [Element] private Button m_StartButton = null!;
    [Element] private Image m_StartImage = null!;
    [Element] private Text m_StartButtonText = null!;
    [Element] private Text m_LucySpinText = null!;
    [Element] private SceneObject m_AdIcon = null!;

    /// <summary>
    /// The whole reply is kept because the base page holds only sector, prizes and balances, while
    /// ShowPrizes also needs the record, the doubling flag and the wheel that may follow.
    /// </summary>
    private NewMissionWithMemberResponse? ResultInfor;
    /// <summary>
    /// The kind sent with the next draw. While no spin is offered it keeps its last value, so read
    /// it together with IsCanRunTurnable.
    /// </summary>
    private OpenTurnableType mTurnableType = OpenTurnableType.Online;
    private bool IsCanRunTurnable;
    private bool IsRequesting;

    /// <summary>The seconds that the countdown shows, if it does.</summary>
    private int? mShownSeconds;

    static UIHomeTurntablePage() => PlayerEnd.Resets(typeof(UIHomeTurntablePage));

    /// <summary>Whether time in the app earns no more spins today, so that a countdown would run to midnight.</summary>
    public static bool IsOnlineSpinTomorrow => AppOnlineStateController.S_Instance.mOnLineTimeTicked > S_LongestCountdown;

    /// <summary>
    /// Null is possible, and each reader allows for it: no spin is offered and no countdown runs.
    /// </summary>
    private static CommonIndexModel? Counts => CommonDataMgr.mCommonIndexModel;

    /// <summary>Opens the wheel with this picture and so many sectors.</summary>
    public static UIHomeTurntablePage? ShowHomeTurntablePage(string? itemsPic, int itemCount)
    {
        var page = UIPageManager.OpenChangePage<UIHomeTurntablePage>();
        page?.ShowTurntableView(itemsPic, itemCount);
        return page;
    }

    /// <summary>Shares a picture of the player's earnings: to double the prize of a record, or else as a task.</summary>
    public static void HomeTurableShareView(bool isDouble, int recordId) => UIInviteWithDrawShareView.ShareInviteWithDrawView(path =>
    {
        // Any other share leaves a doubling alone that still waits for its answer.
        if (isDouble)
            RecordID = recordId;
        // OnNotifySystemShareComplete tells a doubling from other shares by this type. A doubling
        // also asks for no task reward, as its own request follows.
        var shareType = isDouble ? ShareType.DoublePrizeShare : ShareType.CommonShare;
        APPFunctionJumpManager.S_Instance.ShareImage(path, isRequestMissionShare: !isDouble, isGetReward: true, shareType);
    }, OauthDataMgr.UserMoney);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_StartButton.Clicked += OnStartButtonClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_LucySpinText.Value = Title("@TurntableHomeLucySpinTitle");
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The button on the wheel's hub takes the same path as the start button.
        Listen(UIEventUsage.UINotifyTurnableOperateButtonClick, _ => OnStartButtonClick());
        Listen<CommonIndexModel>(UIEventUsage.ResponseGetCommonIndex, (_, _) => ShowRemindTime());
        Listen<AdvertType>(UIEventUsage.ResponseLoadRewardAdSuccss, (_, _) => OnVideoLoaded());
        Listen(UIEventUsage.ResponseWatchHomeTurntable, OnResponseWatchHomeTurntable);
        Listen<OrderWay, long>(UIEventUsage.NotifyLateOrder, static (_, _, _) => RequestCounts());
        // This is the retry for a doubling whose request has failed.
        Listen(UIEventUsage.NotifyAppResume, _ => CheckDoubleShare());
        Listen(UIEventUsage.NotifySystemShareComplete, OnNotifySystemShareComplete);
    }

    protected override void OnAfterVisible() => RegisterUpdateCallback(UpdateCallbackUsage.Update, false);

    protected override void OnBeforeInVisible()
    {
        RegisterBackPageProcess();
        base.OnBeforeInVisible();
    }

    /// <summary>
    /// The picture and sector count come from the current counts, so nothing is stored on leaving.
    /// Without counts the page falls back to 0 sectors, which picks the wheel with eight.
    /// </summary>
    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UIHomeTurntablePage)?.ShowTurntableView(Counts?.onlineTurntablePic, Counts?.onlineTurntableCount ?? 0);
    }

    protected override void UpdateCall() => UpdateRemindTime();

    protected override void OnBackButtonClick() =>
        AdvertGate.AfterDraw(AdvertHomeLocation.OnlineSpinBack, static () => UIPageManager.BackPage());

    protected override void RequestDraw(Action<Result?, HttpErrorResponse?> answer) =>
        MissionMuduleManager.RequestTurnReceive(mTurnableType, (reply, error) =>
        {
            // Set before the answer, since the answer starts the turn that ends in ShowPrizes.
            ResultInfor = reply?.data;
            answer(Result.Of(ResultInfor?.memberInfo), error);
        });

    protected override UIBasePopWindow? ShowPrizes(List<UIShowPrizeInfor> prizes)
    {
        // Never null here: the base calls this only with a result, and Result.Of gives one only if
        // the reply had a memberInfo. The local copy ties the callbacks below to this record, even
        // if a later draw replaces the field.
        var result = ResultInfor!;
        UIBasePopWindow? window = result.isDouble == 1
            ? UIHomeTurntableMultiplePrizeSharePopWindow.ShowMultiplePrizeView(prizes, result.recordId, isSharing =>
            {
                if (isSharing)
                    HomeTurableShareView(true, result.recordId);
            }, isShowWatch: false, TurntableType.HomeTurntable, true, 0)
            : UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(
                prizes, true, () => GoOn(result), static () => HomeTurableShareView(false, 0), true, AdvertHomeLocation.None, false);
        // The spin has changed what is left, so the counts are asked for again; their event then
        // sets the button anew.
        RequestCounts();
        return window;
    }

    private static void RequestCounts() => CommonMuduleManager.RequestGetCommonIndex("1", true);

    private static void GoOn(NewMissionWithMemberResponse result)
    {
        // The surprise wheel's spin costs a video, so it follows only if the reply names sectors
        // for it and a video is ready. Otherwise confirming the prize leaves the page.
        if (result.ItemCount > 0 && WatchAdvertDataMgr.S_Instance.CheckCurAdReady())
            UISurpriseTurntablePage.ShowHomeSurpriseTurntablePage(result.ItemCount, result.ItemsPic, APPFunctionJumpManager.JumpToHomePage);
        else
            UIPageManager.BackPage();
    }

    private void ShowTurntableView(string? itemsPic, int itemCount)
    {
        ShowWheel(itemCount, itemsPic, 0);
        ShowRemindTime();
    }

    /// <summary>Chooses the kind of the next spin: a free one, one that time has earned, or one for a video.</summary>
    private void ShowRemindTime()
    {
        // The first matching arm wins, so a free spin comes before one earned by time, and a video
        // is offered only while that time still runs. With free 0, online 2, OnlineReceiveTime 300
        // and advert 3, the kind is Advert if a video is ready, else null. An online count below 1
        // ends the search before the videos are looked at.
        OpenTurnableType? kind = Counts switch
        {
            { freeReceiveCount: >= 1 } => OpenTurnableType.Free,
            null or { onlineReceiveCount: < 1 } => null,
            { OnlineReceiveTime: < 1 } => OpenTurnableType.Online,
            { advertReceiveCount: >= 1 } when WatchAdvertDataMgr.S_Instance.CheckCurAdReady() => OpenTurnableType.Advert,
            _ => null,
        };
        ShowStartButton(kind);
    }

    private void ShowStartButton(OpenTurnableType? kind)
    {
        mTurnableType = kind ?? mTurnableType;
        // The texts are rewritten below, so forgetting the shown second makes the next update draw
        // the countdown again. It also tells OnStartButtonClick that no countdown is on show.
        mShownSeconds = null;
        IsCanRunTurnable = m_StartButton.Interactable = kind is not null;
        m_AdIcon.Active = kind == OpenTurnableType.Advert;
        m_StartImage.ShowSprite(IsCanRunTurnable ? SpritePathDefine.Turnable_huangSpritePath : SpritePathDefine.Turnable_huiSpritePath);
        m_StartButtonText.Value = Say(kind switch
        {
            null => "@TurnableTomorrow",
            OpenTurnableType.Advert => "@TurnableExtraSpins",
            _ => "@TurnableSpin",
        });
        // Left empty when there is no spin; UpdateRemindTime fills it if a countdown applies.
        m_RemindTimeText.Value = IsCanRunTurnable && Counts is { } counts ? Say("@TurnableRemindTimeTip", $"{SpinsLeft(counts)}") : "";
    }

    /// <summary>
    /// With free 1, advert 2 and online 1 it gives 4, or 3 once time earns no more today.
    /// </summary>
    private static int SpinsLeft(CommonIndexModel counts)
    {
        // The server never counts the spins for time below one while others are left.
        var forTime = IsOnlineSpinTomorrow ? 0 : counts.onlineReceiveCount;
        return counts.freeReceiveCount + counts.advertReceiveCount + forTime;
    }

    /// <summary>Counts down to the next spin that time earns.</summary>
    private void UpdateRemindTime()
    {
        // No countdown touches the texts during a spin, when the wait exceeds S_LongestCountdown,
        // when the counts are missing or allow no spin for time, or while onlineReward is 1 or
        // more.
        if (IsRuning || IsOnlineSpinTomorrow || Counts is not { onlineReceiveCount: >= 1, onlineReward: < 1 })
            return;
        // This runs on every update, but the text changes only with the whole second: 59.9 and
        // 59.2 both show 59.
        var left = AppOnlineStateController.S_Instance.mOnLineTimeTicked;
        if (left <= 0)
            SetIsCanReceiveAward();
        else if ((int)left != mShownSeconds)
            ShowCountdown((int)left);
    }

    private void ShowCountdown(int seconds)
    {
        mShownSeconds = seconds;
        var countdown = Minutes(seconds, " :");
        m_RemindTimeText.Value = Say("@FreeSpin", countdown);
        // If a video or free spin is on offer, the button keeps its own text and only the reminder
        // counts down.
        if (!IsCanRunTurnable)
            m_StartButtonText.Value = countdown;
    }

    private void SetIsCanReceiveAward()
    {
        // Once the time is up, each update comes here, so the check keeps the button from being
        // set again every time. It lets an Advert offer through, which becomes Online, so the
        // player needs no video for a spin that time has earned.
        if (!IsCanRunTurnable || mTurnableType != OpenTurnableType.Online)
            ShowStartButton(OpenTurnableType.Online);
    }

    private void OnVideoLoaded()
    {
        // A new video matters only to a blocked button; a spin already offered keeps its kind.
        if (!IsCanRunTurnable)
            ShowRemindTime();
    }

    private void OnStartButtonClick()
    {
        if (IsRuning)
            return;
        // The hub's button is not disabled along with the start button, so a press can arrive when
        // no spin is possible. A running countdown is checked first, to name the wait instead of
        // the general message that there are no spins.
        if (!IsCanRunTurnable && mShownSeconds is { } wait)
            Tell(Say("@FreeSpin", Minutes(wait)));
        else if (!IsCanRunTurnable || Counts is { onlineReceiveCount: < 1 })
            UIPageHelpUtility.PushErrorMessage("@TurnableNoTimeTip", true, 3);
        else if (mTurnableType == OpenTurnableType.Advert)
            APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.HomeTurntableWatch, true, 0);
        else
            Spin();
    }

    private void OnResponseWatchHomeTurntable(int messageId)
    {
        // Set again because the counts or the countdown may have changed the kind since the video
        // was started, and the draw must be sent as Advert. Spin does nothing if the wheel already
        // turns.
        mTurnableType = OpenTurnableType.Advert;
        Spin();
    }

    private void OnNotifySystemShareComplete(int messageId)
    {
        if (MissionDataMgr.mCulShareType != ShareType.DoublePrizeShare || RecordID == 0)
            return;
        // Set before the request, so that the claim survives a failure or the player leaving the
        // page.
        IsNeedRequestDouble = true;
        CheckDoubleShare();
    }

    /// <summary>After a failure the doubling waits for the player's next return.</summary>
    private void CheckDoubleShare()
    {
        // The completed share and the app's resume can both lead here in quick succession;
        // IsRequesting keeps them from claiming the same record twice.
        if (!IsNeedRequestDouble || IsRequesting)
            return;
        IsRequesting = true;
        MissionMuduleManager.RequestReceiveDouble(RecordID, (member, error) =>
        {
            IsRequesting = false;
            // An error keeps both the flag and RecordID, so the next resume repeats the same
            // claim; success clears both.
            IsNeedRequestDouble = error is not null;
            if (error is null)
                RecordID = 0;
            Tell(error?.message);
            OauthDataMgr.UpdateAccount(member, false, true);
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(member?.items, null, true, AdvertHomeLocation.None, isDouble: true);
        });
    }
}
