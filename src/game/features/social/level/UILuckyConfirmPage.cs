/*
 * Serves two messages with one window, chosen by PopType: the news of becoming lucky, or the sum
 * of a dividend. Show opens the window and fills it through ShowView, which also keeps type and
 * sum for the share button to choose its poster later. The balances are requested whenever the
 * window has become visible.
 */
namespace Qel.Brenlo;

/// <summary>Tells the player that he has become lucky, or what that earned him yesterday.</summary>
public class UILuckyConfirmPage : UIBasePopWindowTweenEffect
{
    [Element] private Image m_Icon = null!;
    [Element] private Text m_SlotCoinRewardTitle = null!;
    [Element] private Text m_Content = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Button m_onView = null!;
    [Element] private Button m_onClose = null!;

    private PopType m_Type = PopType.Bonus;
    private double m_EarningsMoney;

    /// <summary>Opens the window over the current page.</summary>
    public static UILuckyConfirmPage? Show(PopType type, double money)
    {
        // When no window comes back, nothing is filled and the caller gets null.
        var window = UIPageManager.ShowPopWindow<UILuckyConfirmPage>();
        window?.ShowView(type, money);
        return window;
    }

    /// <summary>The dollars count only for a dividend.</summary>
    public void ShowView(PopType type, double money)
    {
        m_Type = type;
        m_EarningsMoney = money;
        var isLucky = type == PopType.Lucky;
        m_Icon.ShowSprite(isLucky ? SpritePathDefine.LuckypritePath : SpritePathDefine.BonuspritePath);
        // Follows ShowSprite, because the native size is that of the picture now set.
        m_Icon.UseNativeSize();
        m_SlotCoinRewardTitle.Value = Say(isLucky ? "@User_Lucky" : "@User_Earnings");
        m_Content.Value = isLucky ? Say("@User_LuckyContent") : Cash(money);
        m_Content.Look = isLucky ? "message" : "headline won; font: 72";
    }

    protected override void RegisterButtonEvent()
    {
        m_onShare.Clicked += OnShareClick;
        // The jump is handed to HidePopWindow as an action, not made here beforehand.
        m_onView.Clicked += () => HidePopWindow(APPFunctionJumpManager.S_Instance.EntryMyDividends);
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // The news of a dividend brings no balances.
        AccountModuleManager.RequestUserCenter(false);
    }

    private void OnShareClick()
    {
        // The poster of earnings needs the sum; the lucky one takes none.
        if (m_Type == PopType.Bonus)
            UIUserEarningsShareView.ShareNewUserRegisterView(UISharePoster.ShareAsTask, m_EarningsMoney, true);
        else
            UIUserLuckyShareView.ShareNewUserRegisterView(UISharePoster.ShareAsTask);
    }
}
