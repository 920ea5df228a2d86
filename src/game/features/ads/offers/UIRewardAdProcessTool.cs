namespace Qel.Brenlo;

/// <summary>On the root of a page: plays a rewarded video that the player asked for there.</summary>
public class UIRewardAdProcessTool : Component
{
    private const float S_MaskDelay = 2;

    /// <summary>The mask's name in the log.</summary>
    private const string S_MaskLabel = "<<<>>>>主动看广告";

    /// <summary>The player has asked here, and nothing has come of it yet.</summary>
    private bool mIsUserRequestAd;
    private Action<AdvertType>? mBeforePlayAd;
    private bool mIsShowMask;

    /// <summary>The page's tool, made when it has none. The action runs before a video that was asked for here plays.</summary>
    public static UIRewardAdProcessTool? BindComponent(UIBasePage page, Action<AdvertType>? beforePlayAction = null)
    {
        var tool = page.transform.GetAddComponent<UIRewardAdProcessTool>();
        tool?.mBeforePlayAd = beforePlayAction;
        return tool;
    }

    public void OnUserTryPlayRewardAd(WatchType watchType, long adshieldBit)
    {
        ApplicationManager.LogDebug("用户点击看广告 {0}", watchType);
        mIsUserRequestAd = true;
        // A tool on a hidden page hears of no end, and would keep the mask.
        if (!mIsShowMask && IsActive)
        {
            mIsShowMask = true;
            UILoadingMaskPage.ShowUILoadingMask(S_MaskLabel, S_MaskDelay);
        }
        if (!APPFunctionJumpManager.S_Instance.PlayVideoAd(watchType, true, adshieldBit))
            EndRequest();
    }

    protected override void OnActivated()
    {
        EventTrigger.RegisterMessageHandler<AdvertType>((int)UIEventUsage.UINotifyBeforePlayRewardAd, OnUINotifyBeforePlayRewardAd);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyLoadRewardAdTimeOut, OnNoVideo);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyLoadReweardAdFail, OnNoVideo);
    }

    protected override void OnDeactivated()
    {
        EndRequest();
        EventTrigger.UnRegisterMessageHandler<AdvertType>((int)UIEventUsage.UINotifyBeforePlayRewardAd, OnUINotifyBeforePlayRewardAd);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.UINotifyLoadRewardAdTimeOut, OnNoVideo);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.UINotifyLoadReweardAdFail, OnNoVideo);
    }

    private void OnUINotifyBeforePlayRewardAd(int messageId, AdvertType type)
    {
        if (EndRequest())
            mBeforePlayAd?.Invoke(type);
    }

    private void OnNoVideo(int messageId)
    {
        ApplicationManager.LogDebug(messageId == (int)UIEventUsage.UINotifyLoadRewardAdTimeOut ? "加载广告超时 " : "加载广告失败 ");
        EndRequest();
    }

    /// <summary>Gives the mask back, and tells whether the player had asked here.</summary>
    private bool EndRequest()
    {
        var isAsked = mIsUserRequestAd;
        var isMasked = mIsShowMask;
        mIsUserRequestAd = mIsShowMask = false;
        if (isMasked)
            UILoadingMaskPage.HideUILoadingMask(S_MaskLabel, false);
        return isAsked;
    }
}
