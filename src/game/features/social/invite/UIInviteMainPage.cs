/*
 * Shows the invite code, the running messages and the conditions for earning by invitations. Each
 * opening first empties the tip texts and asks for the tips; their event then fills the messages,
 * the texts and the invite view. Rules are requested by a click and open as a help page when their
 * event arrives. Guests see a login button in place of the code.
 */
namespace Qel.Brenlo;

/// <summary>The player's invite code, and what a friend who joins with it earns him.</summary>
public class UIInviteMainPage : UIBaseChangePage
{
    [Element] private Button m_BackButton = null!;
    [Element] private Button m_RuleBtn = null!;
    [Element] private SceneObject m_InviteContent = null!;
    [Element] private Text m_InviteCode = null!;
    [Element] private Button m_CopyButton = null!;
    [Element] private Button m_ViewMyInviteButton = null!;
    [Element] private Button m_LoginContinueButton = null!;
    [Element] private UIHeadBrocastController m_MessageContent = null!;
    [Element] private UIInviteNowView m_InviteNow = null!;
    [Element] private Text m_InviteTip2Text = null!;
    [Element] private Text m_Condition = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public static UIInviteMainPage? ShowInviteView() => UIPageManager.OpenChangePage<UIInviteMainPage>();

    /// <summary>Shares the player's code, and says what his friends earn him.</summary>
    public static void OnInviteNowClick() => APPFunctionJumpManager.S_Instance.ShareText(
        Say("@InviteShareText", ApplicationManager.AppDynamicConfigure.InviteMoney, OauthDataMgr.UserInviteCode, Invitation.Link, true),
        false, ShareType.CommonShare);

    protected override void RegisterButtonEvent()
    {
        m_BackButton.Clicked += OnBackMenuClickBackPage;
        m_RuleBtn.Clicked += InviteModuleManager.RequestInviteRules;
        m_CopyButton.Clicked += OnCopyClick;
        m_LoginContinueButton.Clicked += OnLoginContinueClick;
        // The invite view only reports the click; the sharing itself is the static method above,
        // which needs no open page.
        m_InviteNow.Invites += OnInviteNowClick;
        m_ViewMyInviteButton.Clicked += OnViewMyInviteClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<InviteTipResponse?>(UIEventUsage.ResponseInviteTips, OnResponseInviteTipsData);
        Listen<InviteRulesModel?>(UIEventUsage.ResponseInviteRules, OnResponseInviteRulesData);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
        ShowInviteContent();
        m_InviteTip2Text.Object.FillFrom(InviteModuleManager.RequestInviteTips, static () => true);
        // Added at each opening and removed in OnBeforeInVisible. Without that pair, every
        // reopening would add another handler and each message would be queued several times.
        m_MessageContent.OnCompleteTweenCallback += OnUIHeadBrocastControllerCompleteShowItem;
        m_InviteNow.ShowView(null);
        // Blank until the tips arrive, so texts from an earlier visit do not show as current.
        m_InviteTip2Text.Value = m_Condition.Value = "";
        // The switches say what is disabled, hence the negation here and below.
        m_ViewMyInviteButton.Object.Active = !UIEntryConfig.DisableViewMyInviteSwitch();
        m_RuleBtn.Object.Active = !UIEntryConfig.DisableInviteRuleSwitch();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIInviteMainPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        m_MessageContent.OnCompleteTweenCallback -= OnUIHeadBrocastControllerCompleteShowItem;
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    /// <summary>
    /// A guest is already in a session, so logging in with an account starts by leaving it.
    /// </summary>
    private static void OnLoginContinueClick() => UISettingPopWindow.OnLogOutClick();

    private static void OnViewMyInviteClick() => UIMyInvitationInforPage.ShowMyInviteInforPage(MyInviteMenuEnum.TotalReward);

    private static void OnCopyClick()
    {
        APPFunctionJumpManager.S_Instance.CopyText(OauthDataMgr.UserInviteCode);
        Tell("@CopySuccse");
    }

    /// <summary>
    /// Both "||" and "&amp;&amp;" stand for a line break: "A||B&amp;&amp;C" becomes three lines.
    /// Missing rules open the help page with empty text.
    /// </summary>
    private static void OnResponseInviteRulesData(int messageId, InviteRulesModel? rules) =>
        APPFunctionJumpManager.S_Instance.EntryHelp(rules?.rules?.Replace("||", "\n").Replace("&&", "\n") ?? "", Say("@rulesTxt"));

    private void ShowInviteContent()
    {
        // Exactly one of the two parts shows. The code is written in both cases, but for a guest
        // it lies in the hidden part.
        var isGuest = OauthDataMgr.CheckIsVisitor();
        m_InviteContent.Active = !isGuest;
        m_LoginContinueButton.Object.Active = isGuest;
        // The translated label may end in blanks; trimming leaves exactly one space before the
        // code.
        m_InviteCode.Value = $"{Say("@InvitationCode").TrimEnd()} <color=#ffffff>{OauthDataMgr.UserInviteCode}</color>";
    }

    private void OnResponseInviteTipsData(int messageId, InviteTipResponse? tips)
    {
        // Without tips the page keeps the blank state set at opening.
        if (tips is null)
            return;
        // The amount gets its own colour within the text, so each message can be handed over as a
        // single string.
        m_MessageContent.ShowInTurn(tips.tips.ConvertAll(static tip => $"{tip.tip} <color=#FACE03>{tip.money}</color>"));
        m_InviteTip2Text.Value = Say("@Invite_InvieFriendTip2", QelCommon.HandleCurrencyDisplay(tips.money, 0));
        m_Condition.Value = tips.condition ?? "";
        m_InviteNow.ShowView(tips);
    }

    /// <summary>
    /// A message that has finished is handed in again, which keeps the messages going round without
    /// a new request.
    /// </summary>
    private void OnUIHeadBrocastControllerCompleteShowItem(UILanternMessageItem item) =>
        m_MessageContent.ShowMessage(item.mInforData, false);
}
