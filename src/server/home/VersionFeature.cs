using System.Security.Cryptography;
using Qel.Protocol.Http;

namespace Server.Home;

/// <summary>Whether the app is up to date: a newer app that it may or must get, and the resource package that it lacks.</summary>
internal sealed class VersionFeature(Services services) : Feature
{
    private const string TooNew = "99.0.0";
    private const int OfferSeconds = (int)Clock.Day;

    /// <summary>No video comes before the steps that bring a won prize.</summary>
    private const long PrizesWithoutVideos = 1 << 2;

    private readonly HomeSettings settings = services.Settings.Get<HomeSettings>();

    private bool isNewerOffered, hasPicture;

    /// <summary>The digest of the package as it was at a time; working it out again for every start would be slow.</summary>
    private (DateTimeOffset Written, string Md5) known;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetCommonVersionUrl, Version);
        api.Control("newer", "on|off: there is a newer app, which players are offered once a day",
            words => isNewerOffered = words is ["on"]);
        api.Control("upgrade-picture", "on|off: a newer app is announced by a picture", words => hasPicture = words is ["on"]);
    }

    private CommonVersionInfo Version(Request request)
    {
        var isForced = services.Switches.NeedsUpgrade;
        return new()
        {
            goBit = services.Switches.FeatureMask,
            goBitEx = request.KnownPlayer is { } player && services.Videos.MayInterrupt(player) ? 0 : PrizesWithoutVideos,
            serverTime = (int)services.Clock.Now,
            version = isForced || isNewerOffered ? TooNew : request.AppVersion,
            forceVersion = isForced ? TooNew : request.AppVersion,
            interval = OfferSeconds,
            url = services.Page("app", request.Language),
            title = request.Say("@Server_UpgradeTitle"),
            description = request.Say(isForced ? "@Server_Upgrade" : "@Server_UpgradeOffer"),
            imageUrl = hasPicture ? services.Url("banners/upgrade.png") : "",
            protocolVersion = settings.TermsVersion,
            dataCheck = Lacking(request) ?? new() { url = "", fileName = "", version = "", md5 = "" },
        };
    }

    /// <summary>The app fetches whatever is named, so the package is named only to one that has another.</summary>
    private CommonDataCheck? Lacking(Request request)
    {
        if (services.Files.GetFileInfo(ServedFiles.Package) is not { Exists: true } package)
            return null;
        if (known.Written != package.LastModified)
        {
            var digest = request.Aside("package", () => Convert.ToHexString(MD5.HashData(File.ReadAllBytes(package.PhysicalPath!))));
            known = (package.LastModified, digest);
        }
        return known.Md5.Equals(request.Text("packetMd5"), StringComparison.OrdinalIgnoreCase)
            ? null
            : new() { url = services.Url(ServedFiles.Package), fileName = package.Name, version = request.AppVersion, md5 = known.Md5 };
    }
}
