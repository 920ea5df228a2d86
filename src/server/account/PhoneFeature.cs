using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>Links a phone number: the player types a code that he gets, or sends one from his phone, as the settings say.</summary>
internal sealed class PhoneFeature(Services services) : Feature
{
    // The app asks for the code that went to the phone.
    private const int CodeIsUnderway = 302;

    private readonly Codes codes = services.Codes;
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();
    private volatile bool playerSendsCode = services.Settings.Get<LoginSettings>().PlayerSendsCode;

    public override void Open(Api api)
    {
        api.Control("texting", "on|off: to link a phone the player sends a code in place of getting one",
            words => playerSendsCode = words is ["on"]);
        api.Get(RequestPaths.GetCodeUrl, SendCode);
        api.Post(RequestPaths.GetCheckPhoneCodeUrl, request => new PhoneCodeModel { status = Check(request) });
        api.Post(RequestPaths.AccountBindMobileUrl, request =>
        {
            // The number comes without a hyphen here. The one counts that the code went to.
            var phone = codes.AskedFor(CodeUse.BindsPhone, request.Device) ?? "";
            codes.Use(CodeUse.BindsPhone, phone, request.Device, request.Text("code"));
            services.Logins.Add(request.Member, LoginType.LOGIN_TYPE_DEFAULT, phone);
        });
    }

    private OauthSendCodeResponse SendCode(Request request)
    {
        var phone = services.Logins.PhoneOf(request.Text("phone"));
        _ = request.Member;
        codes.UsePicture(request);
        if (services.Logins.Find(LoginType.LOGIN_TYPE_DEFAULT, phone) is not null)
            throw new Refusal("@Server_LinkedElsewhere") { Keeps = true };
        if (playerSendsCode)
        {
            services.Inbox.Newest = null;
            var code = codes.Issue(CodeUse.SendsFromPhone, phone, request.Device);
            return new() { timeLeft = settings.ResendSeconds, code = code, toPhone = settings.CodePhone };
        }
        codes.Send(CodeUse.BindsPhone, phone, request);
        var answer = new OauthSendCodeResponse { timeLeft = settings.ResendSeconds, code = "", toPhone = "" };
        throw new Refusal("") { Status = 200, Code = CodeIsUnderway, Keeps = true, Answer = answer };
    }

    /// <summary>Looks whether the player's message has arrived, and links the number then.</summary>
    private PhoneCodeStatus Check(Request request)
    {
        var phone = services.Logins.PhoneOf(request.Text("phone"));
        var code = request.Text("code");
        if (codes.Waiting(CodeUse.SendsFromPhone, phone) != code)
            return PhoneCodeStatus.CodeError;
        if (services.Inbox.Newest is not { } message)
            return PhoneCodeStatus.CodeNotReceived;
        if (message != code)
            return PhoneCodeStatus.CodeInaccurate;
        codes.Use(CodeUse.SendsFromPhone, phone, request.Device, code);
        services.Logins.Add(request.Member, LoginType.LOGIN_TYPE_DEFAULT, phone);
        return PhoneCodeStatus.CodeSuccess;
    }
}
