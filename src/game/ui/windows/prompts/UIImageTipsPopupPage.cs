/*
 * Asks a question beside a picture loaded from a URL, with a cancel button that either runs an
 * action or plays a rewarded video. ShowTipsPop opens the window and passes its arguments to
 * SetMessage, which stores the actions and the ad settings, fills the texts and requests the
 * picture. ShowPicture turns the picture on once it has arrived. The buttons share Close, which
 * hides the window before it runs what was chosen.
 */
namespace Qel.Brenlo;

/// <summary>A picture from the net with a question about it; it may offer a rewarded video.</summary>
public class UIImageTipsPopupPage : UIBasePopWindowTweenEffect
{
    /// <summary>The width of the picture; its height follows.</summary>
    private const float S_PictureWidth = 176;

    [Element] private Text m_titleTxt = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private Text m_Time = null!;
    [Element] private NetImage m_Icon = null!;
    [Element] private SceneObject m_AdIcon = null!;

    private UIRewardAdProcessTool? mUIRewardAdProcessTool;
    private Action? confirmAction;
    private Action? cancelAction;
    private bool m_IsAd;
    private long adshieldBit;

    /// <summary>Shows it. With isAd the cancel button plays a video in place of the action. Closing calls nothing.</summary>
    public static void ShowTipsPop(string title, string imageUrl, string confimBtnTxt, string cancelBtnTxt, bool isAd, string dayNumber,
        Action? confirmAction, Action? cancelAction, Action? closeAction, long adshieldBit) =>
        UIPageManager.ShowPopWindow<UIImageTipsPopupPage>()
            ?.SetMessage(title, imageUrl, confimBtnTxt, cancelBtnTxt, isAd, dayNumber, confirmAction, cancelAction, adshieldBit);

    public void SetMessage(string title, string imageUrl, string confimBtnTxt, string cancelBtnTxt, bool isAd, string dayNumber,
        Action? confirmAction, Action? cancelAction, long adshieldBit)
    {
        this.confirmAction = confirmAction;
        this.cancelAction = cancelAction;
        m_IsAd = isAd;
        this.adshieldBit = adshieldBit;
        m_titleTxt.Value = UIPageHelpUtility.TitleOf(title);
        m_confirmTxt.Value = UIPageHelpUtility.TextOf(confimBtnTxt);
        m_cancelTxt.Value = UIPageHelpUtility.TextOf(cancelBtnTxt);
        m_Time.Value = dayNumber;
        // With a video the button is needed even if cancelAction is null, because PlayVideo takes
        // the place of the action.
        m_onCancel.Object.Active = isAd || cancelAction is not null;
        m_AdIcon.Active = isAd;
        m_Icon.SetSpriteFromUrl(imageUrl, ShowPicture, true, SpritePathDefine.DefaultNetDownloadSpritePath);
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mUIRewardAdProcessTool = UIRewardAdProcessTool.BindComponent(this);
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += () => Close(confirmAction);
        // The choice between video and action is made at the tap, from what the latest SetMessage
        // stored.
        m_onCancel.Clicked += () => Close(m_IsAd ? PlayVideo : cancelAction);
        m_onCloseButton.ClickedAfterDraw(AdvertHomeLocation.ShopAvatarRewardTipClose, () => Close(null));
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Turned off so that the next opening does not show the old picture while the new one is
        // still loading; ShowPicture turns it on again.
        m_Icon.Object.Active = false;
    }

    private void ShowPicture(bool isSuccess, Sprite? sprite)
    {
        // The picture may arrive after the window has closed, hence the look at mIsActivite. A
        // failed load, a null sprite or one without width, which has no shape to take, leaves the
        // picture as it is.
        if (!isSuccess || !mIsActivite || sprite is not { Size.X: > 0 })
            return;
        m_Icon.Rect.TakeShapeOf(sprite, S_PictureWidth);
        m_Icon.Object.Active = true;
    }

    /// <summary>
    /// Both the advert type and adshieldBit are read when the video is asked for, and without a
    /// bound tool nothing happens.
    /// </summary>
    private void PlayVideo() => mUIRewardAdProcessTool?.OnUserTryPlayRewardAd(WatchAdvertDataMgr.S_Instance.mCurrentType, adshieldBit);

    private void Close(Action? action)
    {
        // Hiding comes first, so that an action which opens this same window again does not have
        // it hidden right afterwards.
        UIPageManager.HidePopwindow(this);
        action?.Invoke();
    }
}
