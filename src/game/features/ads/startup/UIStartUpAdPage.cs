namespace Qel.Brenlo;

/// <summary>An advert before the login page. The start goes on when it has closed.</summary>
public abstract class UIStartUpAdPage : UIBaseChangePage
{
    [Element] private Button m_CloseButton = null!;

    private Action? mCompleteCallback;

    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    protected AdvertResponseModel mAdvertResponseModel { get; private set; } = new();

    /// <summary>
    /// Web pages open at once; everything else waits for the home page, and needs a player who will get there by himself.
    /// </summary>
    public static void StartUpJump(ClickType clickType, string clickValue)
    {
        if (clickType is ClickType.Webview or ClickType.Browser)
            APPFunctionJumpManager.JumpTo(clickType, clickValue);
        else if (OauthDataMgr.IsSaveUserLoginInfo)
            UIHomePage.RecordAppJump(clickType, clickValue, AppFucJumFromEntry.StartUpAd);
    }

    protected override void RegisterButtonEvent() => m_CloseButton.Clicked += Close;

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCompleteCallback?.Invoke();
        mCompleteCallback = null;
    }

    /// <summary>Takes the advert, which does not show again in this run.</summary>
    protected void Begin(AdvertResponseModel advert, Action completeCallback)
    {
        mAdvertResponseModel = advert;
        mCompleteCallback = completeCallback;
        AdvertDataMgr.S_Instance.RemoveLocationAdvert_StartUp(advert);
    }

    protected void Follow()
    {
        StartUpJump(mAdvertResponseModel.clickType, mAdvertResponseModel.clickValue ?? "");
        Close();
    }

    protected void Close()
    {
        if (mIsActivite)
            UIPageManager.BackPage();
    }
}
