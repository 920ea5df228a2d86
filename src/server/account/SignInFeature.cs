using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>Signing in and out, and the record of the signed-in user.</summary>
internal sealed class SignInFeature(Services services) : Feature
{
    readonly Accounts accounts = services.Accounts;

    public override void Open(Api api)
    {
        api.Post(RequestPaths.LoginOauthUrl, SignIn);
        api.Get(RequestPaths.GetTokenUrl, request => Describe(request.Player, accounts.Show(request.Token)));
        api.Get(RequestPaths.LogoutOauthUrl, request => accounts.SignOut(request.Token));
        api.Get(RequestPaths.GetDeviceOauthUrl, _ => new DeviceOauthModel { code = "" });
    }

    OauthResponseModel SignIn(Request request) => request.Choice<LoginType>("userType") switch
    {
        LoginType.LOGIN_TYPE_TOURISTS => SignInGuest(request),
        _ => throw new Refusal("@Server_NoSuchLogin"),
    };

    /// <summary>A guest has no secret but the device that he plays on; on another one he begins anew.</summary>
    OauthResponseModel SignInGuest(Request request)
    {
        var known = accounts.Find(request.Long("account", 0));
        return known is { IsGuest: true } && accounts.Knows(known, request.Device)
            ? Describe(known, accounts.SignIn(known, request.Device))
            : Welcome(accounts.Create(LoginType.LOGIN_TYPE_TOURISTS, request.Language), request);
    }

    /// <summary>The first sign-in. The app sets the balance to the gifts that it lists, so they are the opening balance.</summary>
    OauthResponseModel Welcome(Player player, Request request)
    {
        var user = Describe(player, accounts.SignIn(player, request.Device));
        user.newUser = 1;
        user.newRegisterItems = [services.Items.Show(Amount.Coins(player.Coins), player.Language)];
        return user;
    }

    OauthResponseModel Describe(Player player, OauthTokenInfo token) => services.Fill(player, new OauthResponseModel
    {
        uid = player.Uid,
        username = player.Profile.Name,
        goBit = services.Switches.FeatureMask,
        editNameNum = 1,
        mobile = "",
        money = player.Cents / 100.0,
        diamond = player.Balance(BusiType.Diamond),
        coin = player.Coins,
        ticket = player.Balance(BusiType.Ticket),
        coupon = player.Balance(BusiType.Coupon),
        avatar = player.Profile.Avatar,
        email = "",
        myInviteCode = "",
        avatarFrame = "",
        CreatedAt = player.Profile.CreatedAt,
        userIdentity = player.Profile.IsVip ? UserIdentity.Vip : UserIdentity.General,
        paypalAccount = "",
        token = token,
    });
}
