namespace Qel.Brenlo;

/// <summary>
/// What the three pages with a wheel share. The server pays when it draws, twelve seconds before the player sees it:
/// if he leaves in between, the prize is shown on the page that he goes to.
/// </summary>
public abstract class UITurntablePage : UIBaseChangePage
{
    [Element] private SceneObject m_TurntableParent = null!;
    [Element] private Button m_BackButton = null!;

    private UITurntableBaseWidget? mWheel;

    /// <summary>What has been drawn and not yet shown.</summary>
    private Result? mResult;

    /// <summary>The spin that has drawn it, until it is told.</summary>
    private Order? mOrder;

    /// <summary>The page was left since the last spin was asked for.</summary>
    private bool mIsLeft;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>The number of sectors.</summary>
    protected int ItemCount { get; private set; }

    /// <summary>From the asking for a result until the wheel rests.</summary>
    protected bool IsRuning { get; private set; }

    /// <summary>The wheel for so many sectors.</summary>
    public static UITurntableType GetUITurntableType(int itemCount) => itemCount > 11 ? UITurntableType.Cell12 : UITurntableType.Cell8;

    /// <summary>Where a sector, counted from 1, lies on a wheel of so many.</summary>
    public static float GetAngle(int wheelCount, int resultWheelIndex) => (resultWheelIndex - 1) * -360f / wheelCount;

    /// <summary>The prizes to show for a spin whose balances carry them. With dealDollar cash is given in cents.</summary>
    protected static List<UIShowPrizeInfor> GetShowTurableResult(AccountMemberInfo resultInfor, bool dealDollar) =>
        TaskPrizes.Of(resultInfor.items, dealDollar);

    /// <summary>The same for the gifts of the sign-in.</summary>
    protected static List<UIShowPrizeInfor> GetShowTurableResult(List<SignGiftInfo> resultInfor, bool dealDollar) =>
        TaskPrizes.Shown(resultInfor.Select(gift => APPFunctionJumpManager.S_Instance.GetUIShowPrizeInfor_SignGiftInfo(gift, dealDollar)!));

    /// <summary>A title in the capitals that English has and Chinese has not.</summary>
    protected static string Title(string key) => Say(key).ToUpperInvariant();

    /// <summary>Shows the wheel at rest.</summary>
    protected void ShowWheel(int itemCount, string? picture, float angleOffsetZ)
    {
        var wheel = GetWheel(GetUITurntableType(itemCount), m_TurntableParent);
        if (wheel != mWheel && mWheel is { mIsActivite: true })
            mWheel.HidePage();
        mWheel = wheel;
        ItemCount = itemCount;
        mWheel?.ShowTurnableView(isSupportAutoPlay: false, angleOffsetZ, GetFinalAngle, GetRequestReward);
        mWheel?.ShowTurtableImage(picture);
    }

    /// <summary>Has the server draw, and turns the wheel there; not while it turns already.</summary>
    protected void Spin()
    {
        if (IsRuning)
            return;
        IsRuning = true;
        mIsLeft = false;
        mWheel?.BegingTrunabltPlay();
    }

    /// <summary>The page's wheel of this kind.</summary>
    protected virtual UITurntableBaseWidget? GetWheel(UITurntableType type, SceneObject parent) => type == UITurntableType.Cell12
        ? UIGoldenTurntableWidget12_1.GetUIGoldenTurntableWidget12_1(this, parent)
        : UIGoldenTurntableWidget8_1.GetUIGoldenTurntableWidget8_1(this, parent);

    /// <summary>The angle of the sector that was drawn.</summary>
    protected virtual float GetFinalAngle() => mResult is { Sector: > 0 } result && ItemCount > 0 ? GetAngle(ItemCount, result.Sector) : 0;

    /// <summary>Asks the server to draw, and answers once.</summary>
    protected abstract void RequestDraw(Action<Result?, HttpErrorResponse?> answer);

    /// <summary>The wheel rests and the balances are new: time to show the prizes. Gives the window that does.</summary>
    protected abstract UIBasePopWindow? ShowPrizes(List<UIShowPrizeInfor> prizes);

    /// <summary>The back button was pressed.</summary>
    protected abstract void OnBackButtonClick();

    protected override void RegisterButtonEvent() => m_BackButton.Clicked += OnBackButtonClick;

    protected override void OnBackMenuClickBackPage() => OnBackButtonClick();

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.UINotifyAfterRunTurnable, OnUINotifyAfterRunTurnable);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        IsRuning = false;
        mIsLeft = true;
        ShowResultElsewhere();
    }

    private void GetRequestReward(Action<bool> completion) => RequestDraw((result, error) =>
    {
        Tell(error?.message);
        mResult = result;
        // Home tells what an answer has brought whose page has gone.
        if (mIsLeft)
            TakeResult();
        IsRuning = mResult is not null;
        mOrder = IsRuning ? Orders.BeginTelling() : null;
        completion(IsRuning);
    });

    private void OnUINotifyAfterRunTurnable(int messageId)
    {
        IsRuning = false;
        if (TakeResult() is not { } prizes)
            return;
        mAudioController.PlayNormalAudioSync(TaskSounds.Reward, TaskSounds.Volume, true);
        Orders.TellBy(ShowPrizes(prizes), mOrder);
    }

    private void ShowResultElsewhere()
    {
        if (TakeResult() is not { } prizes || !OauthDataMgr.IsLogin)
            return;
        var order = mOrder;
        // A frame later the next page stands, and the window belongs to it.
        AsyncManager.Invoke(AsyncManager.WaitFor_Null, () => Orders.TellBy(
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(prizes, false, null, AdvertHomeLocation.None, false), order));
    }

    private List<UIShowPrizeInfor>? TakeResult()
    {
        var result = mResult;
        mResult = null;
        OauthDataMgr.UpdateAccount(result?.Balances, false, true);
        return result?.Prizes;
    }

    /// <summary>What the server has drawn: the sector from 1, what stands on it, and the balances with it.</summary>
    protected sealed record Result(int Sector, List<UIShowPrizeInfor> Prizes, AccountMemberInfo? Balances)
    {
        /// <summary>The result of a reply whose balances carry sector and prizes.</summary>
        public static Result? Of(AccountMemberInfo? member) =>
            member is null ? null : new(member.itemIndex, GetShowTurableResult(member, dealDollar: true), member);
    }
}
