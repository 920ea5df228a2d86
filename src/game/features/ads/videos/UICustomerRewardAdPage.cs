/*
 * Runs a window for one rewarded video: GetCustomerVideo opens it and starts the player, and each
 * update redraws the countdown from the time that AdvertVideo has counted. Until the showtime is
 * over, the tick button and the video area do nothing; after it both go through Leave, which
 * reports completion. Hiding on another path reports a close instead, as IsNeedDispatchCloseEvent
 * decides. A press on the finished video also reports a click and follows the link, if the advert
 * has one.
 */
namespace Qel.Brenlo;

/// <summary>Plays one of the app's own rewarded videos. Every way out reports one end: complete after the countdown, or closed.</summary>
public class UICustomerRewardAdPage : UIBasePopWindow
{
    private const float S_TipMargins = 40;

    [Element] private AdvertVideo m_Video = null!;
    [Element] private NetImage m_ShareIcon = null!;
    [Element] private LayoutRect m_RewardBg = null!;
    [Element] private Text m_RewardTickContent = null!;
    [Element] private Button m_CloseAudio = null!;
    [Element] private Image m_AudioState = null!;
    [Element] private Button m_TickButton = null!;
    [Element] private Image m_Tick = null!;
    [Element] private SceneObject m_Close = null!;
    [Element] private Text m_TickTimeText = null!;

    private AdvertResponseModel? mAdvertResponseModel;
    private int mLastShowSecond = -1;

    /// <summary>What the sound button shows. Every video begins muted all the same.</summary>
    private bool mIsAutioEnable = true;

    /// <summary>Whether hiding counts as closing it early.</summary>
    private bool IsNeedDispatchCloseEvent;

    private static string AdType => CustomerVideoAdParser.mInstance.CurAdTypeValStr;

    public static UICustomerRewardAdPage? GetCustomerVideo(AdvertResponseModel advert)
    {
        var window = UIPageManager.ShowPopWindow<UICustomerRewardAdPage>();
        window?.ShowCustomerVideo(advert);
        return window;
    }

    /// <summary>Whether a video is on the disk; with the flag one that is not is fetched.</summary>
    public static bool CheckIfReadyForShowLocalVideo(string? url, bool isAutoDownload, Action<bool, string>? downloadCallback)
    {
        if (TempVideoDownloadManager.IsAlreadyDownload(url))
            return true;
        if (isAutoDownload)
            TempVideoDownloadManager.DownloadVideo_TempCache(url, downloadCallback);
        // Also false when a download has just been started; its result comes only through the
        // callback.
        return false;
    }

    /// <summary>
    /// Asking has an effect: a missing video starts to download, so a later call may answer true.
    /// </summary>
    public static bool CheckIfCustomerAdIsReady(AdvertResponseModel? advert) =>
        advert is not null && CheckIfReadyForShowLocalVideo(advert.adUrl, true, null);

    public void ClosePage() => UIPageManager.HidePopwindow(this);

    protected override void RegisterButtonEvent()
    {
        m_TickButton.Clicked += OnTickClick;
        m_CloseAudio.Clicked += OnViedeoClick;
        m_Video.Object.Get<Button>()!.Clicked += OnAdContentAreaClick;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Leave clears the flag, so each showing has to set it again.
        IsNeedDispatchCloseEvent = true;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        ShowAudioState();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        if (IsNeedDispatchCloseEvent)
            AdCallbackCenter.Instance.OnRewardADLoadClose(AdType);
        mAdvertResponseModel = null;
        // Otherwise a next video that starts at the number where this one stopped would not write
        // its texts.
        mLastShowSecond = -1;
    }

    protected override void UpdateCall() => ShowTimeCountDown();

    private void ShowCustomerVideo(AdvertResponseModel advert)
    {
        mAdvertResponseModel = advert;
        mIsAutioEnable = AudioManager.mIsMusicOn;
        m_Video.InitialVideo(advert, m_ShareIcon);
        ShowTimeCountDown();
    }

    private void ShowTimeCountDown()
    {
        m_Close.Active = m_Video.IsOver;
        m_Tick.Object.Active = m_RewardBg.Object.Active = !m_Video.IsOver;
        if (m_Video.IsOver)
        {
            m_TickTimeText.Value = "";
            return;
        }
        // The divisor is above 0 here, since a showtime of 0 counts as over at once. With 7.5 of
        // 30 seconds shown the fill is 0.25 and 23 seconds are left.
        m_Tick.FillAmount = m_Video.mCurrentTime / m_Video.Duration;
        if (mLastShowSecond == m_Video.SecondsLeft)
            return;
        mLastShowSecond = m_Video.SecondsLeft;
        m_TickTimeText.Value = $"{mLastShowSecond}";
        m_RewardTickContent.Value = Say("@CustomerVideoRewardTip", mLastShowSecond);
        // The width is measured from the text just set, so this has to follow it; a text 200 wide
        // gives 240.
        m_RewardBg.SetSize(Axis.Horizontal, m_RewardTickContent.PreferredWidth + S_TipMargins);
    }

    private void OnTickClick()
    {
        if (m_Video.IsOver)
            Leave();
    }

    private void OnAdContentAreaClick()
    {
        // A press on a running video would only throw its reward away.
        if (!m_Video.IsOver)
            return;
        // Leave hides the window, and hiding clears the field, so the advert is kept here for the
        // jump.
        var advert = mAdvertResponseModel;
        Leave();
        if (advert is not { clickType: not ClickType.None })
            return;
        AdCallbackCenter.Instance.OnRewardClickAd(AdType);
        APPFunctionJumpManager.JumpTo(advert.clickType, advert.clickValue);
    }

    private void Leave()
    {
        // Has to be cleared before the window hides, or OnBeforeInVisible would report a close in
        // addition to the completion.
        IsNeedDispatchCloseEvent = false;
        ClosePage();
        AdCallbackCenter.Instance.OnRewardADComplete(AdType);
    }

    private void OnViedeoClick()
    {
        mIsAutioEnable = !mIsAutioEnable;
        m_Video.IsMuted = !mIsAutioEnable;
        ShowAudioState();
    }

    private void ShowAudioState() =>
        m_AudioState.ShowSprite(mIsAutioEnable ? SpritePathDefine.AdvertAudioOpenSpritePath : SpritePathDefine.AdvertAudioCloseSpritePath);
}
