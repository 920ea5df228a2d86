/*
 * Lists the routes that Desk still answers when a request's token yields no player; on any other
 * route it throws Refusal.Unauthorized. The signature and clock checks come earlier and apply here
 * too.
 */
using Qel.Protocol.Http;

namespace Server;

/// <summary>What may be asked without signing in. An old token that comes along does no harm there.</summary>
internal static class OpenPaths
{
    /// <summary>
    /// A handler for a path added here must cope with a null KnownPlayer, as VersionFeature does.
    /// </summary>
    private static readonly HashSet<RequestPath> Paths =
    [
        RequestPaths.ServerAddressConfigureUrl,
        RequestPaths.GetLoginTipsUrl,
        RequestPaths.GetCommonVersionUrl,
        RequestPaths.GetCommonTimeUrl,
        RequestPaths.GetCommonCountryCodeUrl,
        RequestPaths.GetAdvertUrl,
        RequestPaths.GetAdvertDrawUrl,
        RequestPaths.TrackAdvertUrl,
        RequestPaths.LoginOauthUrl,
        RequestPaths.GetCaptchaUrl,
        RequestPaths.SendLoginCodeUrl,
        RequestPaths.GetCodeUrl,
        RequestPaths.GetCheckPhoneCodeUrl,
        RequestPaths.GetResendDeviceAuthUrl,
        RequestPaths.SendEmailUrl,
        RequestPaths.CheckCodeUrl,
        RequestPaths.FindPwdUrl,
    ];

    public static bool Contains(RequestPath path) => Paths.Contains(path);
}
