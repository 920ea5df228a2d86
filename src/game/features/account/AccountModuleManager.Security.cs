using static Qel.Brenlo.Answers;

namespace Qel.Brenlo;

/// <summary>Codes, linked phones and mail addresses, new passwords, and devices that want to sign in.</summary>
public static partial class AccountModuleManager
{
    private const int S_MailTaken = 208;
    private const int S_CodeSent = 302;
    private const int S_DeviceCodeSent = 423;
    private const int S_PhoneCodeTimeOut = 6;

    /// <summary>Has a mail sent that confirms the address.</summary>
    public static void RequestSetEmail(string email) =>
        ServerRequests.Post(RequestPaths.SetEmailUrl, Taking<ResponseModelOfSetEamilResponseModel>(static reply =>
        {
            if (reply is { code: S_Success, data: { } info })
                AccountDataMgr.SaveEmailInfo(info);
        }), ("email", email));

    /// <summary>Asks whether the address has been confirmed.</summary>
    public static void RequestCheckEmail(int isNew) =>
        ServerRequests.Get(RequestPaths.CheckEmailUrl, Taking<ResponseModelOfCheckEmailResponseModel>(static reply =>
        {
            if (reply is not { code: S_Success, data: { } status })
                return;
            AccountDataMgr.SaveBindEmailInfo(status);
            Tell(reply.message);
        }), ("isNew", $"{isNew}"));

    /// <summary>
    /// Begins to link a phone. The server says whether the player gets a code or sends one; after a failure a new captcha comes.
    /// </summary>
    public static void RequestGetCode(string countryCode, string phone, string captcha, string captchaToken)
    {
        (string, string)[] fields = [("phone", $"{countryCode}-{phone}"), ("captcha", captcha), ("captchaToken", captchaToken)];
        ServerRequests.Get<ResponseModelOfOauthSendCodeResponse>(RequestPaths.GetCodeUrl, (reply, error) =>
        {
            if (error is not null)
            {
                Tell(error.message);
                OauthModuleManager.RequestGetCapthcha(isVeification: true);
            }
            else if (reply is { code: S_Success, data: { } code })
                APPFunctionJumpManager.S_Instance.EntryBindPhoneSendCode(code, countryCode, phone);
            else if (reply is { code: S_CodeSent })
                Raise(UIEventUsage.OnResponse_SendCapthcha, reply);
        }, fields);
    }

    /// <summary>Asks whether the player's text message has arrived.</summary>
    public static void RequestCheckPhoneCode(string phone, string code) =>
        ServerRequests.Post(RequestPaths.GetCheckPhoneCodeUrl,
            Taking<ResponseModelOfCheckPhoneCodeResponseModel>(static reply =>
            {
                if (reply is { code: S_Success, data: { } status })
                    Raise(UIEventUsage.ResponseBindPhoneSendCode, status);
            }), isShowMask: true, S_PhoneCodeTimeOut, ("phone", phone), ("code", code));

    public static void RequestBindMobile(string mobile, string code) =>
        ServerRequests.Post(RequestPaths.AccountBindMobileUrl, Taking<ResponseEmpty>(reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseBindMobile, mobile);
            else
                Tell(ErrorOf(reply));
        }), ("mobile", mobile), ("code", code));

    /// <summary>
    /// Has a code mailed, for signing up or for a new password. An address that has an account already leads to the log-in.
    /// </summary>
    public static void RequestSendEmail(string email, int type) =>
        ServerRequests.Post<ResponseModelOfOauthSendCodeResponse>(RequestPaths.SendEmailUrl,
            static (reply, error) =>
            {
                if (error is { code: S_MailTaken })
                    OfferLogin(error.message);
                else if (error is not null)
                    Tell(error.message);
                else if (reply is not null)
                    Raise(UIEventUsage.ResponseSendEmailRegister, reply);
            }, ("email", email), ("type", $"{type}"));

    /// <summary>An address that has an account already can't sign up, but its owner can log in.</summary>
    internal static void OfferLogin(string? message) =>
        UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", message, "@EmailLogin", "@cancel",
            static () => Raise(UIEventUsage.ResponseSwitchCreateAccount, EmailType.Login), null, true);

    public static void RequestCheckCode(string email, string code) =>
        ServerRequests.Post(RequestPaths.CheckCodeUrl, Taking<ResponseEmpty>(static reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseCheckCode);
            else
                Tell(reply.message);
        }), ("email", email), ("code", code));

    /// <summary>Sets a new password with the mailed code; the password is a digest.</summary>
    public static void RequestFindPassword(string account, string pwd, string code) =>
        ServerRequests.Post(RequestPaths.FindPwdUrl, Taking<ResponseEmpty>(static reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseEmailSetPasswordSuccess);
            else
                Tell(reply.message);
        }), ("account", account), ("pwd", pwd), ("code", code));

    /// <summary>
    /// Asks whether another device waits for a code that this one must show. Failures are not worth a word, but if the server no longer
    /// knows the player, his token is asked for, which leads him to the logins.
    /// </summary>
    public static void RequestDeviceOauth() =>
        ServerRequests.Get<ResponseModelOfDeviceOauthModel>(RequestPaths.GetDeviceOauthUrl, static (reply, error) =>
        {
            if (error is { code: OauthModuleManager.S_Unauthorized })
                OauthModuleManager.RequestGetToken(isShowMask: false, isUpdate: true, null);
            if (reply is { code: S_Success, data: { code.Length: > 0 } waiting })
                Raise(UIEventUsage.OnResponse_DeviceOauth, waiting);
        }, isShowMask: false);

    /// <summary>Asks for another code for this new device.</summary>
    public static void RequestReSendDeviceAuth(string account) =>
        ServerRequests.Get(RequestPaths.GetResendDeviceAuthUrl, Taking<ResponseModelOfOauthDeviceResponseModel>(static reply =>
        {
            if (reply is { code: S_DeviceCodeSent, data: { } code })
                Raise(UIEventUsage.OnResponse_ReSendDeviceAuth, code);
        }), isShowMask: false, 0, ("account", account));

    public static void OnDevoiceOauth(int messageId, DeviceOauthModel model) =>
        APPFunctionJumpManager.S_Instance.EntryVerificationCodePage(model.code ?? "");

    /// <summary>Takes its message; it is never given back.</summary>
    internal static void Listen() =>
        EventTrigger.RegisterMessageHandler<DeviceOauthModel>((int)UIEventUsage.OnResponse_DeviceOauth, OnDevoiceOauth);

    private static string? ErrorOf(ResponseEmpty reply) => string.IsNullOrEmpty(reply.error) ? reply.message : reply.error;
}
