/*
 * Shows a coin reward and reports its confirmation: ShowCompleteGuideView stores the callback and
 * text, and a confirm click, which the back key also raises, ends in OnComfirmClick.
 */
namespace Qel.Brenlo;

/// <summary>The reward for the last tutorial.</summary>
public class UIGuideCompleteRewardPopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_RewardText = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Button m_onShare = null!;

    /// <summary>Run when the player confirms.</summary>
    public Action? mConfirmClickCallback { get; set; }

    /// <summary>
    /// Replaces the callback of an earlier call; with null, confirming only hides the window.
    /// </summary>
    public void ShowCompleteGuideView(Action? completCallback, double coins)
    {
        mConfirmClickCallback = completCallback;
        m_RewardText.Value = Say("@Guide_RewardText", Coins(coins));
    }

    /// <summary>It has no cross, so the back key confirms.</summary>
    protected override void OnBackMenuClickClosePopWindow() => m_onConfirm.Click();

    protected override void RegisterButtonEvent()
    {
        mIsOpenBackCloseBit = true;
        m_onConfirm.Clicked += OnComfirmClick;
        m_onShare.Clicked += OnShareClick;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Set again at each showing, so the share button is hidden whenever IsVerify is true by
        // then.
        m_onShare.Object.Active = !CommonDataMgr.IsVerify();
    }

    private void OnComfirmClick()
    {
        // Runs before the hiding, so a callback that throws leaves the window open.
        mConfirmClickCallback?.Invoke();
        HidePopWindow();
    }

    private static void OnShareClick() => AccountModuleManager.ShareInvitation();
}
