using System.Numerics;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The balances in the bar, and what a tap on one does. The lock and the taps of single pages outlive the bar.</summary>
public partial class UIHeadInforPopup
{
    private static readonly Dictionary<HeadContentMenuEnum, List<ExtraBindFunction>> mAllExtraBindFuctions = [];

    private readonly List<UIHeadContentItem> mAllContentMenuItems = [];
    private List<HeadContentMenuEnum> mAllShowContentMenuEnums = [];

    [Element] private LayoutRect m_ContentParent = null!;

    /// <summary>Whether the numbers stay as they are, because a game still shows how the new ones come about.</summary>
    public static bool m_IsDlayRefreshView { get; private set; }

    public static void LockReflushAccountInfor() => m_IsDlayRefreshView = true;

    /// <summary>Ends any number of locks; with the flag the numbers are brought up to date at once.</summary>
    public static void UnLockReflushAccountInfor(bool isReflushView)
    {
        m_IsDlayRefreshView = false;
        if (!isReflushView)
            return;
        TryGetUIHeadInforPopup()?.ShowContentMenuItems();
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_AccountReflush);
    }

    /// <summary>While the page shows, a tap on the balance does this instead of the usual.</summary>
    public static void BindHeadMenuCallbackWithPage(HeadContentMenuEnum menu, UIBaseChangePage page, Action? callback)
    {
        if (!mAllExtraBindFuctions.TryGetValue(menu, out var bindings))
            mAllExtraBindFuctions[menu] = bindings = [];
        bindings.RemoveAll(static binding => binding.mBindPage.mUIPageState == UIPageStateEnum.Destroyed);
        if (bindings.FindLast(binding => binding.mBindPage == page) is { } known)
            known.mBindCallback = callback;
        else
            bindings.Add(new ExtraBindFunction(page, callback));
    }

    public static void UnBindHeadMenuCallbackWithPage(HeadContentMenuEnum menu, UIBaseChangePage page)
    {
        var bindings = mAllExtraBindFuctions.GetValueOrDefault(menu);
        if (bindings?.FindLast(binding => binding.mBindPage == page) is { } known)
            bindings.Remove(known);
    }

    /// <summary>Where on the screen the balance's icon is; without it another one's, or the bar's.</summary>
    public Vector2 GetMenuIconScreenPoint(HeadContentMenuEnum menu)
    {
        var item = mAllContentMenuItems.Find(item => item.Object.Active && item.mContentMenu == menu)
            ?? mAllContentMenuItems.FirstOrDefault();
        return Camera.Main!.ToScreen((item?.GetMenuIconTrans() ?? rectTransform!).WorldPosition);
    }

    /// <summary>The balance that a tutorial points at.</summary>
    public void Guide_GetHeadContentItem(HeadContentMenuEnum menu, out LayoutRect? target) =>
        target = (mAllContentMenuItems.Find(item => item.mContentMenu == menu) ?? mAllContentMenuItems.FirstOrDefault())?.Rect;

    private void ShowContentMenuItems()
    {
        if (m_IsDlayRefreshView)
        {
            ApplicationManager.LogDebugError("界面刷新逻辑被锁定，确认是否配对使用接口 LockReflushAccountInfor/UnLockReflushAccountInfor");
            return;
        }
        UIDynamicListHelper.GetMatchUIItems(m_ContentParent.Object, mAllShowContentMenuEnums.Count, PathDefine.UIHeadContentItemPath,
            item => mAllContentMenuItems.Add(item.GetAddComponentEx<UIHeadContentItem>()!));
        for (var i = 0; i < mAllShowContentMenuEnums.Count; i++)
            mAllContentMenuItems[i].ShowHeadContentView(mAllShowContentMenuEnums[i], OnHeadContentMenuClick);
    }

    private void OnNotify_AccountReflush(int messageId)
    {
        if (!m_IsDlayRefreshView)
            mAllContentMenuItems.ForEach(static item => item.ReflushMenuNumberView());
    }

    /// <summary>A bet may win after its room was left. Where no room tells of that, the bar finds out once a minute.</summary>
    private static void OnAppOnlineTimeline(int messageId)
    {
        if (!MatchInforSocketClient.IsOnItsPage && !RoomSocketClient.IsOnItsPage)
            Inquiry.SendQuietly(static () => AccountModuleManager.RequestUserCenter(isShowMask: false));
    }

    private void OnResponseGetCommonIndex(int messageId, CommonIndexModel index) =>
        mAllContentMenuItems.ForEach(static item => item.ReflushMenuButtonView());

    private static void OnHeadContentMenuClick(UIHeadContentItem item)
    {
        var bindings = mAllExtraBindFuctions.GetValueOrDefault(item.mContentMenu);
        if (bindings?.Find(static binding => binding.mBindPage == UIPageManager.CurUIBaseChangePage) is { } binding)
        {
            binding.mBindCallback?.Invoke();
            return;
        }
        switch (item.mContentMenu)
        {
            case HeadContentMenuEnum.Gold:
                AfterDraw(AdvertHomeLocation.HomeCoin, static () => APPFunctionJumpManager.JumpTo(ClickType.Recharge));
                break;
            case HeadContentMenuEnum.Diamond:
                APPFunctionJumpManager.JumpTo(ClickType.Recharge);
                break;
            case HeadContentMenuEnum.Money:
                AfterDraw(AdvertHomeLocation.HomeCash, static () => UIGetVouchersPopupPage.TellWaysToCash(isOnePush: false));
                break;
        }
    }
}
