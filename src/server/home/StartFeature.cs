using Qel.Protocol.Http;
using QRCoder;

namespace Server.Home;

/// <summary>What the app asks before and right after the login: addresses, the time, countries.</summary>
internal sealed class StartFeature(Services services) : Feature
{
    private readonly HomeSettings settings = services.Settings.Get<HomeSettings>();

    public override void Open(Api api)
    {
        api.Get(RequestPaths.ServerAddressConfigureUrl, _ => Hosts());
        api.Get(RequestPaths.GetLoginTipsUrl, LoginTips);
        api.Get(RequestPaths.GetCommonTimeUrl, _ => new CommonTime { time = services.Clock.Now });
        api.Get(RequestPaths.GetCommonCountryCodeUrl, request => services.Countries.List(request.Language));
        api.Get(RequestPaths.GetShareQRCodeUrl, ShareCodes);
        api.Get(RequestPaths.ReportTokenUrl, static _ => { });
    }

    private ConfigHostsConfigHosts Hosts()
    {
        var bases = services.Addresses.Bases;
        var rooms = services.Addresses.Rooms;
        return new()
        {
            configHost = bases[HostRole.Configuration],
            tradeHost = bases[HostRole.Trading],
            infoHost = bases[HostRole.Information],
            partyHost = bases[HostRole.Payment],
            matchHost = rooms[RoomId.Match],
            infoServerHost = rooms[RoomId.Information],
            simulateCupHost = rooms[RoomId.VirtualCup],
            sicBoHost = rooms[RoomId.SicBo],
            treasureHost = rooms[RoomId.Treasure],
        };
    }

    private LoginTipsResponse LoginTips(Request request) => new()
    {
        loginRewardMoney = services.Settings.Get<AccountSettings>().StartCents / 100.0,
        guestRegisterShowCount = settings.SignUpOffersPerDay,
        inviteCoinRange = "",
        bindPaypalItem = services.Items.Count(Amount.Coins(settings.LinkReward), request.Language),
        VfEmailItem = services.Items.Count(Amount.Coins(settings.LinkReward), request.Language),
        loginTypes = [LoginType.LOGIN_TYPE_FACEBOOK, LoginType.LOGIN_TYPE_APPLE, LoginType.LOGIN_TYPE_Google, LoginType.LOGIN_TYPE_Email],
        refusePhoneLoginTime = services.Logins.PhoneLoginEnd,
    };

    /// <summary>
    /// The codes on the player's posters: the first one invites in his name, the second one leads to the game.
    /// The app shows them the other way round.
    /// </summary>
    private List<ShareQRCodeResponse> ShareCodes(Request request)
    {
        var invitation = services.Page("invite", request.Language);
        if (request.KnownPlayer is { IsGuest: false } player)
            invitation += $"?inviteCode={Social.InviteCode.Of(player.Uid)}";
        return
        [
            new() { qrCodeType = 1, qrCodeBase64 = QRCode(invitation) },
            new() { qrCodeType = 2, qrCodeBase64 = QRCode(services.Page("app", request.Language)) },
        ];
    }

    /// <summary>With the fewest dots: they are small enough on a poster that was sent about.</summary>
    private static string QRCode(string address)
    {
        using var data = QRCodeGenerator.GenerateQrCode(address, QRCodeGenerator.ECCLevel.L);
        return Convert.ToBase64String(new PngByteQRCode(data).GetGraphic(8));
    }
}
