/*
 * Answers which adverts the app shows at a place, hands out and pays the videos drawn before a
 * button press, and lets tests force either. A request for a place runs through Adverts, which
 * filters the configured list with IsOffered, notes the alerts it is about to send and turns each
 * advert into a response. Drawn videos are left to DrawnVideos, which counts presses only after a
 * signed-in player's app has asked for the HomeTrigger adverts. The forced kinds are shared: Force
 * sets them, IsOffered lets them past its conditions, and Describe drops their interval.
 */
using System.Collections.Concurrent;
using Qel.Protocol.Http;

namespace Server.Ads;

/// <summary>The adverts of each place in the app. Those that interrupt spare new players, and come seldom.</summary>
internal sealed class AdvertFeature(Services services) : Feature
{
    private const int ShowSeconds = 5;
    private const int BannerHeight = 130;

    private readonly AdsSettings settings = services.Settings.Get<AdsSettings>();
    private readonly DrawnVideos drawn = new(services);
    /// <summary>
    /// Used as a set: only the presence of a kind counts, and the value is always true.
    /// </summary>
    private readonly ConcurrentDictionary<AdvertKind, bool> forced = [];

    /// <summary>
    /// DrawnVideos is no Feature itself, so its table is passed on from here.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        .. DrawnVideos.Tables,
        """
        create table alerts (uid integer not null, advert integer not null, at integer not null, primary key (uid, advert)) without rowid
        """,
    ];

    public override void Open(Api api)
    {
        // A sign-in stops the counting of presses until the player's app asks for the HomeTrigger
        // adverts again.
        services.Accounts.SignedIn += drawn.ForgetNetworks;
        api.Get(RequestPaths.GetAdvertUrl, Adverts);
        api.Get(RequestPaths.GetAdvertDrawUrl, request => new AdvertDrawResponse
        {
            recordId = request.KnownPlayer is { } player ? drawn.Draw(player, request.Int("location", min: -1)) : 0,
        });
        api.Post(RequestPaths.GetAdvertReceiveUrl, drawn.Claim);
        // Nobody pays for our own adverts, so what the app reports of them is only acknowledged.
        api.Post(RequestPaths.TrackAdvertUrl, static _ => { });
        api.Post(RequestPaths.TrackAdvertNewUrl, static _ => { });
        api.Control("advert",
            "draw | video | kit | banner | guest | alert | anywhere | startUp | startUpVideo | off: "
            + "the next press draws a video; adverts of a kind come at every chance",
            Force);
    }

    private List<AdvertResponseModel> Adverts(Request request)
    {
        var location = request.Choice<AdvertLocation>("location");
        var player = request.KnownPlayer;
        // Each such request starts the LoadSeconds wait anew: with 30, a list fetched at 1000 lets
        // presses count from 1030.
        if (location == AdvertLocation.HomeTrigger && player is not null)
            drawn.NoteNetworks(player);
        var offered = settings.Adverts.FindAll(advert => advert.Locations.Contains(location) && IsOffered(advert, player));
        // FindAll has already finished the list, so noting an alert now cannot make IsDue drop it
        // from this very answer.
        if (player is not null)
            foreach (var alert in offered.Where(static advert => advert.Kind == AdvertKind.Alert))
                NoteAlert(alert, player);
        return [.. offered.Select(advert => Describe(advert, location, request))];
    }

    /// <summary>
    /// A forced kind skips all these conditions, even that of a known player, but its place must
    /// still match.
    /// </summary>
    private bool IsOffered(Advert advert, Player? player) => forced.ContainsKey(advert.Kind) || advert.Kind switch
    {
        AdvertKind.Network => true,
        AdvertKind.Kit => false, // the phone has them switched off
        AdvertKind.Video or AdvertKind.Banner => !services.Switches.IsSettled,
        AdvertKind.Guest => player is { IsGuest: true } && services.Videos.MayInterrupt(player),
        AdvertKind.Alert => player is not null && services.Videos.MayInterrupt(player) && IsDue(advert, player),
        _ => player is not null && services.Videos.MayInterrupt(player),
    };

    /// <summary>The app keeps the intervals of the other kinds itself, but shows an alert whenever it gets one.</summary>
    private bool IsDue(Advert alert, Player player) => !services.Database.One<bool>($"""
        select exists (select 1 from alerts where uid = {player.Uid} and advert = {alert.Id}
        and at between {services.Clock.Now - alert.Interval + 1} and {services.Clock.Now})
        """);

    /// <summary>
    /// The key of player and advert leaves only the latest showing. With an interval of 60 and a
    /// showing at 1000, IsDue still finds the row at 1059 and no longer at 1060; an interval of 0
    /// makes an empty range, so the alert is always due.
    /// </summary>
    private void NoteAlert(Advert alert, Player player) =>
        services.Database.Run($"insert or replace into alerts values ({player.Uid}, {alert.Id}, {services.Clock.Now})");

    /// <summary>
    /// Forced kinds add up until "off", which leaves a pending "draw" in place; that one is used up
    /// by the next press of any known player.
    /// </summary>
    private void Force(string[] words)
    {
        if (words is ["draw"])
            drawn.IsForced = true;
        else if (words is ["off"])
            forced.Clear();
        else if (words is [var name] && Enum.TryParse<AdvertKind>(name, true, out var kind))
            forced[kind] = true;
        else
            throw new ArgumentException("Name a kind of advert, such as banner.");
    }

    private AdvertResponseModel Describe(Advert advert, AdvertLocation location, Request request) => new()
    {
        id = advert.Id,
        title = advert.Title == "" ? "" : request.Say(advert.Title),
        type = advert.Type,
        location = location,
        position = advert.Position,
        adUrl = services.Url(advert.File),
        adIdentifier = advert.Network,
        adFooter = "",
        clickType = advert.Opens,
        clickValue = "",
        showtime = ShowSeconds,
        startTime = (int)(services.Clock.Now - Clock.Day),
        endTime = (int)(services.Clock.Now + Clock.Day),
        interval = forced.ContainsKey(advert.Kind) ? 0 : advert.Interval,
        gotag = "",
        height = advert.Kind == AdvertKind.Banner ? BannerHeight : 0,
    };
}
