/*
 * Follows the linking of a mail address after the mail has gone out. InitView fills in the address
 * and starts the wait before another mail; a resend comes back through ResponseSetEmail and runs
 * InitView again. The other button asks the server for the state of the address, and
 * OnResponseBindEmail either tells the player to confirm first or stores the account and shows the
 * prize.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>Waits until the player has opened the link in his mail, and then shows the reward.</summary>
public class UIBindEmailPopup : UIBasePopWindowTweenEffect
{
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_CancelButton = null!;
    [Element] private Button m_VerificationButton = null!;
    [Element] private Text m_VerificationText = null!;
    [Element] private Text m_Tips01Text = null!;
    [Element] private Button m_onClose = null!;

    private ResendCountdown mCountdown = null!;

    public override bool mIsPopWindowBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>A mail has gone to this address; another can be asked for after so many seconds.</summary>
    public void InitView(int seconds, string email)
    {
        mCountdown.Start(seconds);
        m_EmailInputField.Value = email;
        // With no reward in the log-in data the tip keeps its text.
        if (CommonDataMgr.loginTipsResponseInfo?.VfEmailItem is { } reward)
            m_Tips01Text.Value = Say("@Email_VerificaionReward", Plain(reward.ItemNum),
                Say(reward.ItemId == BusiType.Dollar ? "@User_conter_Cash" : "@coinsDescTitle"));
    }

    protected override void RegisterButtonEvent()
    {
        mCountdown = new(m_VerificationButton, m_VerificationText);
        m_VerificationButton.Clicked += () => AccountModuleManager.RequestSetEmail(m_EmailInputField.Value);
        // Despite its name this button cancels nothing: it asks whether the link was opened, and
        // ResponseBindEmail brings the answer.
        m_CancelButton.Clicked += static () => AccountModuleManager.RequestCheckEmail(1);
        m_onClose.Clicked += () => AfterDraw(AdvertHomeLocation.UserCenterBindEamilRewarkTipClose, () => HidePopWindow());
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The reply is used only for its seconds, so the address is taken from the field again.
        Listen<EmailInfo>(UIEventUsage.ResponseSetEmail, (_, sent) => InitView(sent.timeLeft, m_EmailInputField.Value));
        Listen<EmailStatus>(UIEventUsage.ResponseBindEmail, OnResponseBindEmail);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Otherwise the countdown would go on behind a hidden window.
        mCountdown.Stop();
    }

    private void OnResponseBindEmail(int messageId, EmailStatus status)
    {
        if (status.emailVfStatus != (int)EmailVfStatus.Verified)
        {
            Tell("@Email_NotConfirmedYet");
            return;
        }
        OauthDataMgr.UpdateAccount(status.memberInfo, false, true);
        OauthDataMgr.UpdateEmail(status.email);
        // Cash is left out when IsVerify holds: of 500 coins and 2 dollars only the coins are then
        // shown. Without member data the list is null.
        var items = status.memberInfo?.items.FindAll(static item => item.ItemId != BusiType.Dollar || !CommonDataMgr.IsVerify());
        var place = AdvertHomeLocation.UserCenterBindEamilRewarkTipClose;
        // The window closes only if the prize view was really opened.
        if (APPFunctionJumpManager.S_Instance.EntryMultiplePrize(items, null, true, place, false) is not null)
            HidePopWindow();
    }
}
