namespace Qel.Brenlo;

/// <summary>The wheel with larger prizes that now and then follows one of the others. Its one spin costs a video.</summary>
public class UISurpriseTurntablePage : UITurntablePage
{
    [Element] private Button m_StartButton = null!;

    private string? PicturePath;
    private Action? BackOperateAct;

    /// <summary>The player went to share his prize; when he is back, the page is over.</summary>
    private bool IsShare;

    /// <summary>Opens the wheel with so many sectors and this picture. The action leaves the page.</summary>
    public static UISurpriseTurntablePage? ShowHomeSurpriseTurntablePage(int itemCount, string? itemPic, Action? backOperate)
    {
        var page = UIPageManager.OpenChangePage<UISurpriseTurntablePage>();
        page?.ShowTurntableView(itemCount, itemPic, backOperate);
        return page;
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_StartButton.Clicked += OnStartButtonClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        IsShare = false;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.UINotifyCompleteWatchVideoAd, _ => Spin());
        Listen<bool>(UIEventUsage.NotifyAppFocusChange, OnNotifyAppFocusChange);
        // The one spin is used up, and home tells of it.
        ListenToAllLateOrders(() => BackOperateAct?.Invoke(), RequestPaths.UserTurnDrawUrl);
    }

    protected override void OnBeforeInVisible()
    {
        AddBackPageParameters("ItemCoutnt", ItemCount);
        AddBackPageParameters(nameof(PicturePath), PicturePath);
        AddBackPageParameters(nameof(BackOperateAct), BackOperateAct);
        RegisterBackPageProcess();
        base.OnBeforeInVisible();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // Read first: the base forgets them.
        var count = (int)parameters["ItemCoutnt"]!;
        var picture = (string?)parameters[nameof(PicturePath)];
        var back = (Action?)parameters[nameof(BackOperateAct)];
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UISurpriseTurntablePage)?.ShowTurntableView(count, picture, back);
    }

    protected override UITurntableBaseWidget? GetWheel(UITurntableType type, SceneObject parent) => type == UITurntableType.Cell12
        ? UISurpriseTurntableWidget12_1.GetUISurpriseTurntableWidget12_1(this, parent)
        : UISurpriseTurntableWidget8_1.GetUISurpriseTurntableWidget8_1(this, parent);

    /// <summary>Its picture has the first sector at the bottom.</summary>
    protected override float GetFinalAngle() => base.GetFinalAngle() - 180;

    protected override void RequestDraw(Action<Result?, HttpErrorResponse?> answer) =>
        MissionMuduleManager.RequestTurnDraw((member, error) => answer(Result.Of(member), error));

    protected override UIBasePopWindow? ShowPrizes(List<UIShowPrizeInfor> prizes)
    {
        void Share()
        {
            UIHomeTurntablePage.HomeTurableShareView(false, 0);
            IsShare = true;
        }

        return UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(
            prizes, true, BackOperateAct, Share, true, AdvertHomeLocation.None, false);
    }

    protected override void OnBackButtonClick() => BackOperateAct?.Invoke();

    /// <summary>The offer does not come again, so a slip on the back key must not end it.</summary>
    protected override void OnBackMenuClickBackPage() { }

    private void ShowTurntableView(int itemCount, string? itemPic, Action? backOperate)
    {
        PicturePath = itemPic;
        BackOperateAct = backOperate;
        ShowWheel(itemCount, itemPic, 0);
    }

    private void OnStartButtonClick()
    {
        if (!IsRuning)
            APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.HomeSurpriseWatchAd, true, WatchAdvertDataMgr.SurpriseTurn);
    }

    private void OnNotifyAppFocusChange(int messageId, bool isFocus)
    {
        if (isFocus && IsShare)
            BackOperateAct?.Invoke();
    }
}
