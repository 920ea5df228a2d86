using System.Numerics;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>
/// Shows up to three prizes, and on closing lets coins and cash fly to their balances.
/// For some places the server may want a video to play before it closes.
/// </summary>
public class UIMultiplePrizeConfirmPage : UIBasePopWindowTweenEffect
{
    private const float S_FlayDelay = -0.2f;

    private readonly List<UIShowPrizeInfor> mPrizeInfors = [];

    [Element] private SceneObject m_PrizeContainer = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private LayoutRect m_RewardMsgContainer = null!;
    [Element] private LayoutRect m_MoneyRect = null!;
    [Element] private LayoutRect m_CoinRect = null!;

    /// <summary>What follows when the player closes it, also if it shows other prizes by then, such as that of a share.</summary>
    private Action? mCompleteCallback;
    private Action? mShareCallback;
    private bool mIsShowShareBtn;
    private bool mIsDouble;

    /// <summary>Where a video may play before the window closes.</summary>
    private AdvertHomeLocation mAdvertHomeLocation = AdvertHomeLocation.None;

    /// <summary>Shows one prize. The second action runs instead of the usual sharing.</summary>
    public static UIMultiplePrizeConfirmPage? ShowMultiplePrizeView(
        UIShowPrizeInfor? prizeInfor, bool isShowShare, Action? completeCallback, Action? shareCallback,
        bool isBelongPage, AdvertHomeLocation advertHomeLocation)
    {
        List<UIShowPrizeInfor> prizes = prizeInfor is null ? [] : [prizeInfor];
        return ShowMultiplePrizeView(prizes, isShowShare, completeCallback, shareCallback, isBelongPage, advertHomeLocation, false);
    }

    /// <summary>Shows the prizes; doubled amounts count up to twice their value. Without prizes nothing shows.</summary>
    public static UIMultiplePrizeConfirmPage? ShowMultiplePrizeView(
        List<UIShowPrizeInfor>? prizeInfors, bool isShowShare, Action? completeCallback, Action? shareCallback,
        bool isBelongPage, AdvertHomeLocation advertHomeLocation, bool isDouble)
    {
        if (prizeInfors is not { Count: > 0 })
            return null;
        // One that still folds away would take the new prizes along.
        if (UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIMultiplePrizeConfirmPageName, 1)
            is UIMultiplePrizeConfirmPage { mEffectState: PopWindowEffectState.HideEffect } folding)
            UIPageManager.HidePopwindow(folding);
        var window = UIPageManager.ShowPopWindow<UIMultiplePrizeConfirmPage>(
            NameDefine.UIMultiplePrizeConfirmPageName, PathDefine.UIMultiplePrizeConfirmPagePath, isBelongPage);
        window?.ShowPrizes(prizeInfors, isShowShare, completeCallback, shareCallback, advertHomeLocation, isDouble);
        Orders.TellBy(window);
        return window;
    }

    /// <summary>What the first tutorial points at.</summary>
    public void GetHomeGuideTarget(out LayoutRect viewTarget, out LayoutRect cancelTarget)
    {
        viewTarget = m_RewardMsgContainer;
        cancelTarget = m_onCancel.Rect;
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_onConfirm.Clicked += OnCloseAdvert;
        m_onCancel.Clicked += OnCencelAdvert;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCompleteCallback = null;
    }

    private void ShowPrizes(
        List<UIShowPrizeInfor> prizeInfors, bool isShowShare, Action? completeCallback, Action? shareCallback,
        AdvertHomeLocation advertHomeLocation, bool isDouble)
    {
        mIsShowShareBtn = isShowShare;
        mCompleteCallback += completeCallback;
        mShareCallback = shareCallback;
        mAdvertHomeLocation = advertHomeLocation;
        mIsDouble = isDouble;
        mPrizeInfors.Clear();
        mPrizeInfors.AddRange(prizeInfors);

        UIMultiplePrizeItem.ShowAll(m_PrizeContainer, mPrizeInfors, mIsDouble);

        m_confirmTxt.Value = Say(ConfirmPlace() is null ? "@shareBtnTxt" : "@confirm");
        if (!CommonDataMgr.IsVerify())
            m_onConfirm.Object.Active = mIsShowShareBtn;
        else if (mShareCallback is null)
            m_onConfirm.Object.Active = false;
    }

    private void OnCloseAdvert()
    {
        LogPlace("Confirm");
        if (ConfirmPlace() is { } place)
        {
            CloseAfterDraw(place);
            return;
        }
        mAdvertHomeLocation = AdvertHomeLocation.None;
        CountAsRead();
        if (mShareCallback is not null)
            mShareCallback();
        else
            APPFunctionJumpManager.S_Instance.ShareText("", true, ShareType.CommonShare);
    }

    private void OnCencelAdvert()
    {
        LogPlace("Cancel");
        if (ConfirmPlace() is null)
            OnCancelClick();
        else
            CloseAfterDraw(mAdvertHomeLocation);
    }

    private void OnCancelClick()
    {
        // A second press, or one while the window still opens, must not pay out what the action does.
        if (!IsOpen)
            return;
        // First, as the action may lead to another page.
        CountAsRead();
        mCompleteCallback?.Invoke();
        // Read now: the window may be gone when the coins start.
        var coins = ScreenPoint(m_CoinRect);
        var money = ScreenPoint(m_MoneyRect);
        HidePopWindow();
        mAdvertHomeLocation = AdvertHomeLocation.None;
        foreach (var prize in mPrizeInfors.ToArray())
            if (prize.mType is BusiType.Coin or BusiType.Dollar)
                Flay(prize.mType == BusiType.Coin, prize.mType == BusiType.Coin ? coins : money);
    }

    private static void Flay(bool isCoin, Vector2 start)
    {
        if (!UIPageManager.IsCurPageMatch(NameDefine.UIUserInfoChangePageName))
        {
            if (isCoin)
                UIHeadInforPopup.ShowCoinFlayEffect(1, start, S_FlayDelay);
            else
                UIHeadInforPopup.ShowMoneyFlayEffect(1, start, S_FlayDelay);
        }
        else if (WatchAdvertDataMgr.S_Instance.mAdvertHomeLocation != AdvertHomeLocation.HomeAvatar)
            UIUserInfoChangePage.ShowEffect(start, isCoin);
    }

    /// <summary>The place of the left button where a video may play before the window closes; none where the button shares.</summary>
    private AdvertHomeLocation? ConfirmPlace() => mAdvertHomeLocation switch
    {
        AdvertHomeLocation.TreasureBoxRewardTipClose => AdvertHomeLocation.TreasureBoxRewardTipConfirm,
        AdvertHomeLocation.UserCenterBindEamilRewarkTipClose => AdvertHomeLocation.UserCenterBindEamilRewarkTipConfirm,
        AdvertHomeLocation.UserCenterBindPaypalRewarkTipClose => AdvertHomeLocation.UserCenterBindPaypalRewarkTipConfirm,
        AdvertHomeLocation.UserCenterInviteCodeRewarkTipClose => AdvertHomeLocation.UserCenterInviteCodeRewarkTipConfirm,
        _ => null,
    };

    private void CloseAfterDraw(AdvertHomeLocation place)
    {
        // First, as the video's prize shows in this window.
        CountAsRead();
        AfterDraw(place, () => HidePopWindow());
    }

    private static Vector2 ScreenPoint(LayoutRect rect) => Camera.Main!.ToScreen(rect.WorldPosition);

    private void LogPlace(string button) => ApplicationManager.LogDebugError($"MultipPrize Popup {button}:{mAdvertHomeLocation}");
}
