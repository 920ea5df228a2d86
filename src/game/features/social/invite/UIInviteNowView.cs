namespace Qel.Brenlo;

/// <summary>The large button that invites, with the badge of its reward. A guest is led to sign in instead.</summary>
public class UIInviteNowView : Component
{
    [Element] private Button m_InviteNowButton = null!;
    [Element] private Text m_InviteNowButtonText = null!;
    [Element] private SceneObject m_InviteRewardContent = null!;
    [Element] private Text m_InviteRewardText = null!;

    /// <summary>A member has pressed the button.</summary>
    public event Action? Invites;

    /// <summary>The badge shows what the tips promise, if anything.</summary>
    public void ShowView(InviteTipResponse? tips)
    {
        var isGuest = OauthDataMgr.CheckIsVisitor();
        m_InviteNowButtonText.Value = Say(isGuest ? "@JumpLogin" : "@InviteNow");
        m_InviteRewardContent.Active = tips is not null && (isGuest || tips.firstMoney > 0);
        m_InviteRewardText.Value = isGuest
            ? Say("@Invite_firstLoginMaxReward", QelCommon.HandleCurrencyDisplay(CommonDataMgr.mLoginRewardMoney, 0))
            : Say("@Invite_FirstInviteExtraReward", QelCommon.HandleCurrencyDisplay(tips?.firstMoney ?? 0, 2));
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_InviteNowButton.Clicked += OnInviteNowClick;
    }

    private void OnInviteNowClick()
    {
        if (OauthDataMgr.CheckIsVisitor())
            OauthModuleManager.RequestLogoutOauth();
        else
            Invites?.Invoke();
    }
}
