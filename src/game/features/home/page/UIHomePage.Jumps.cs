namespace Qel.Brenlo;

/// <summary>
/// The one jump that waits: a tapped notification or start-up advert often comes while the player can't follow it. It runs once the
/// home page shows or the app comes back, and outlives the page.
/// </summary>
public partial class UIHomePage
{
    private static readonly string[] S_WaitingPages =
    [
        NameDefine.UILoginBasePageName, NameDefine.UIPhoneLoginBasePagePageName, NameDefine.UIEmailLoginPageName,
        NameDefine.UIAdvertStartupAdpageName, NameDefine.UIStartUpAdFullScreenTexturePageName,
    ];

    /// <summary>Its player may yet have to sign in again.</summary>
    [field: OfDevice]
    public static AppJumpParameter? mAppJumpParameter { get; private set; }

    /// <summary>Notes a jump in place of one that still waits.</summary>
    public static void RecordAppJump(ClickType clickType, string clickValue, AppFucJumFromEntry fucJumFromEntry)
    {
        if (clickType == ClickType.None)
            return;
        if (mAppJumpParameter is null)
            ApplicationManager.LogDebug("通知栏跳转  创建   AppJumpParameter ");
        mAppJumpParameter = new() { mClickType = clickType, mClickValue = clickValue, JumFromEntry = fucJumFromEntry };
    }

    /// <summary>Looks after the waiting jump once some time has passed, whatever page shows then.</summary>
    public static void DelayDoCheckJump(Wait? instruction) => AsyncManager.DelayDoActionAuto(instruction, DoCheckJump);

    /// <summary>Runs the waiting jump, leaves it for later, asks the player or drops it.</summary>
    public static void DoCheckJump()
    {
        ApplicationManager.LogDebug("通知栏跳转  查询   DoCheckJump ");
        if (mAppJumpParameter is not { } jump || (jump.JumFromEntry == AppFucJumFromEntry.NotifyBar && !MakeWayFor(jump)))
            return;
        if (jump is { JumFromEntry: AppFucJumFromEntry.StartUpAd, mClickType: ClickType.Login } && OauthDataMgr.IsSaveUserLoginInfo)
        {
            ApplicationManager.LogDebug($"启动广告跳转   忽略   mAppJumpParameter={jump}    ");
            mAppJumpParameter = null;
            return;
        }
        ApplicationManager.LogDebug($"跳转  mAppJumpParameter={jump}   ");
        APPFunctionJumpManager.S_Instance.Jump(jump);
        mAppJumpParameter = null;
    }

    /// <summary>False while a notification has to wait. One that leads nowhere is forgotten; a video is left only after a question.</summary>
    private static bool MakeWayFor(AppJumpParameter jump)
    {
        var page = UIPageManager.CurUIBaseChangePage?.PageName;
        if (jump.mClickType == ClickType.WithdrawRecord && !UIWithdrawPage.WithdrawType(jump.mClickType, jump.mClickValue ?? ""))
        {
            ApplicationManager.LogDebug($"通知栏跳转  忽略   mAppJumpParameter={jump}  ");
            mAppJumpParameter = null;
            return false;
        }
        if (S_WaitingPages.Contains(page))
        {
            ApplicationManager.LogDebug($"通知栏跳转  登录   mAppJumpParameter={jump}    page={page}");
            return false;
        }
        if (UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UICustomerRewardAdPageName, 1) is not { } video)
            return true;
        AskToLeaveVideo(video);
        return false;
    }

    /// <summary>Leaving a video early costs its reward, so the player decides. Closing the question puts the decision off.</summary>
    private static void AskToLeaveVideo(UIBasePopWindow video)
    {
        void Leave()
        {
            UIPageManager.HidePopwindow(video);
            DoCheckJump();
        }

        static void Stay()
        {
            var page = UIPageManager.CurUIBaseChangePage?.PageName;
            ApplicationManager.LogDebug($"通知栏跳转  视频广告中   mAppJumpParameter={mAppJumpParameter}  page={page}");
            mAppJumpParameter = null;
        }

        UITipsPopupPage.ShowTipsPop(
            "@CloseAdTitle", "", "@CloseAdMessage", "@CloseAdCloseBtn", "@CloseAdResumeBtn", true, Leave, Stay, isCancelWanted: true);
    }
}
