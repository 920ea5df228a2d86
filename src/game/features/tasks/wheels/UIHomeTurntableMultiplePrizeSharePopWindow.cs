/*
 * Shows the prizes a wheel has paid out and offers to double them, either by a share or by a
 * video. ShowMultiplePrizeView opens the window and hands it the record, the callback and the kind
 * of wheel, which the button handlers read later. Sharing is left wholly to the callback, while
 * the video is started here. The window then hides when the player closes it or when an answer to
 * a doubling arrives.
 */
namespace Qel.Brenlo;

/// <summary>The prize of a wheel that can be doubled: by sharing it, or by a video.</summary>
public class UIHomeTurntableMultiplePrizeSharePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private SceneObject m_PrizeContainer = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_onWatch = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Text m_watchText = null!;

    /// <summary>
    /// It can be called more than once for one window: true at each press of share, false when a
    /// video is chosen, and false again on closing.
    /// </summary>
    private Action<bool>? mCompleteCallback;
    private int mRecordId;
    private long mShieldBit;
    private TurntableType mTurntableType;

    /// <summary>
    /// Shows the prizes of a record. The callback hears whether the player wants to share them. Without prizes nothing shows.
    /// </summary>
    public static UIHomeTurntableMultiplePrizeSharePopWindow? ShowMultiplePrizeView(
        List<UIShowPrizeInfor>? prizeInfors, int recordId, Action<bool>? completeCallback,
        bool isShowWatch, TurntableType type, bool isBelongPage, long shieldBit)
    {
        if (prizeInfors is not { Count: > 0 })
            return null;
        var window = UIPageManager.ShowPopWindow<UIHomeTurntableMultiplePrizeSharePopWindow>(
            NameDefine.UIHomeTurntableMultiplePrizeSharePopWindowName,
            PathDefine.UIHomeTurntableMultiplePrizeSharePopWindowPath,
            isBelongPage);
        window?.ShowMultiplePrizeViewShare(prizeInfors, recordId, completeCallback, type, isShowWatch, shieldBit);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        m_onShare.Clicked += () => mCompleteCallback?.Invoke(true);
        m_onConfirm.Clicked += OnCloseClick;
        m_CloseButton.Clicked += OnCloseClick;
        m_onWatch.Clicked += OnWatchClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // An answer for the sign-in hides the window even if it carries an error.
        Listen<AccountMemberInfo?, HttpErrorResponse?>(UIEventUsage.ResponseSignReceiveDouble, (_, _, _) => HidePopWindow());
        // Here an error leaves the window open, so the player can try again.
        Listen<AccountMemberInfo?, HttpErrorResponse?>(UIEventUsage.ResponseOnlineReceiveDouble, (_, _, error) =>
        {
            if (error is null)
                HidePopWindow();
        });
    }

    private void ShowMultiplePrizeViewShare(
        List<UIShowPrizeInfor> prizeInfors, int recordId, Action<bool>? completeCallback,
        TurntableType type, bool isShowWatch, long shieldBit)
    {
        mRecordId = recordId;
        mCompleteCallback = completeCallback;
        mTurntableType = type;
        mShieldBit = shieldBit;
        // Just one of the two ways to double is offered, so isShowWatch false means the share
        // button.
        m_onWatch.Object.Active = isShowWatch;
        m_onShare.Object.Active = !isShowWatch;
        m_watchText.Value = Say("@TaskDoubleWatchAD") + " X2";
        UIMultiplePrizeItem.ShowAll(m_PrizeContainer, prizeInfors, false);
    }

    private void OnCloseClick()
    {
        // Every type but TaskSignInTurntable, HomeTurntable included, uses the place of the online
        // wheel.
        var isSignIn = mTurntableType == TurntableType.TaskSignInTurntable;
        var place = isSignIn ? AdvertHomeLocation.SignSpinRewardTipClose : AdvertHomeLocation.OnlineSpinRewardTipClose;
        AdvertGate.AfterDraw(place, Close);
    }

    /// <summary>The window stays until the server has answered the video; likewise a share that is given up can be tried again.</summary>
    private void OnWatchClick()
    {
        mCompleteCallback?.Invoke(false);
        // PlayVideoAd is not told which record to double, so the record is set before the video
        // starts.
        WatchAdvertDataMgr.S_Instance.SetRecordId(mRecordId, mTurntableType);
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.TaskReceiveDouble, true, mShieldBit);
    }

    private void Close()
    {
        // An answer may have hidden the window before this runs; then the callback must not hear a
        // second ending.
        if (!IsOpen)
            return;
        mCompleteCallback?.Invoke(false);
        HidePopWindow();
    }
}
