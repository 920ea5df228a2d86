namespace Qel.Brenlo;

/// <summary>Signs up with an address and a new password; the account is made once the mailed code is entered.</summary>
public class UIEmailRegisterWidget : UIEmailFormWidget
{
    protected override void RegistEventMessage() =>
        Listen<ResponseModelOfOauthSendCodeResponse>(UIEventUsage.ResponseSendEmailRegister, OnResponseSendEmailRegister);

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        Email = "";
    }

    protected override void Submit()
    {
        if (!AccountDataMgr.CheckInputPassword(Password))
        {
            Tell("@InputPasswordTIps");
            return;
        }
        // What the server may refuse now is the address alone.
        TypeEmail();
        AccountModuleManager.RequestSendEmail(Email, (int)SendEmailType.Register);
    }

    private void OnResponseSendEmailRegister(int messageId, ResponseModelOfOauthSendCodeResponse reply) =>
        UIVerificationEmailPopup.Show(reply, Email, Password, SendEmailType.Register);
}
