namespace Qel.Brenlo;

/// <summary>Announces a new level and what it has brought.</summary>
public class UILevelUpPopupPage : UIBasePopWindow
{
    [Element] private Text m_Level = null!;
    [Element] private SceneObject m_Money = null!;
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private SceneObject m_Withdrawal = null!;
    [Element] private Text m_WithdrawalTips = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Button m_onConfirm = null!;

    private int m_UpLevel;

    public void ShowView(LevelUpNoticeResponse model)
    {
        m_UpLevel = model.level;
        m_Level.Value = $"Lv{model.level}";
        m_Money.Active = model.cashReward != 0 && !CommonDataMgr.IsVerify();
        m_MoneyNumber.Value = "+" + Cash(model.cashReward);
        m_CoinNumber.Value = $"+{model.goldReward}";
        m_WithdrawalTips.Value = $"{model.withdrawalChargeRate}%";
    }

    protected override void RegisterButtonEvent()
    {
        m_onCloseButton.Clicked += () => UIPageManager.HidePopwindow(this);
        m_onCancel.Clicked += OnViewClick;
        m_onConfirm.Clicked += () => UIUserLevelShareView.ShareNewUserRegisterView(UISharePoster.ShareAsTask, m_UpLevel, true);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Withdrawal.Active = m_onConfirm.Object.Active = !CommonDataMgr.IsVerify();
        // The news brings no balances, and its rewards are paid.
        AccountModuleManager.RequestUserCenter(false);
    }

    /// <summary>It hides only when the home page has gone: there the next window in line would open, and be swept away unseen.</summary>
    private void OnViewClick()
    {
        ChangeBelongChangePage(null);
        APPFunctionJumpManager.JumpTo(ClickType.MyLevel);
        UIPageManager.HidePopwindow(this);
    }
}
