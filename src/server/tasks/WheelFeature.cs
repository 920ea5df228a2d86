/*
 * Decides who may spin which of three wheels, and what follows a spin; the Wheel itself draws and
 * pays. Home and sign-in spins go through Turn, which counts them and records an offered doubling
 * or surprise. The right to spin is checked before the wheel turns, so a refused request pays
 * nothing. The state lies in the tally and in each wheel's last spin, apart from the queue of
 * ordered results, which is held in memory.
 */
using System.Collections.Concurrent;
using Qel.Protocol.Http;
using Server.Home;

namespace Server.Tasks;

/// <summary>The wheels of the home page and the sign-in, and the surprise wheel that may follow either. A spin pays at once.</summary>
internal sealed class WheelFeature(Services services) : Feature
{
    /// <summary>
    /// Needed beside the last spin, because a player who was never offered a surprise has no spin
    /// on that wheel either.
    /// </summary>
    private const string Offered = "Surprises offered";

    private readonly WheelsSettings settings = services.Settings.Get<WheelsSettings>();
    private readonly Wheel home = new(services, "Home", services.Settings.Get<WheelsSettings>().Home, WheelPicture.Violet);
    private readonly Wheel signIn = new(services, "SignIn", services.Settings.Get<WheelsSettings>().SignIn, WheelPicture.Rose);
    private readonly Wheel surprise = new(services, "Surprise", services.Settings.Get<WheelsSettings>().Surprise, WheelPicture.Surprise);
    private readonly Tally tally = new(services);
    private readonly Doubles doubles = new(services);
    private readonly SignIns signIns = new(services);
    private readonly OnlineTime online = new(services);
    /// <summary>
    /// Shared by all players and wheels: the oldest order goes to whoever spins next.
    /// </summary>
    private readonly ConcurrentQueue<(int, SpinBonus)> ordered = [];

    public override IReadOnlyList<string> Tables => [Wheel.Table];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.MissionTurnReceive, request => SpinHome(request.Player, request.Choice<OpenTurnableType>("type")));
        api.Get(RequestPaths.MissionOnlineTimeReceive, request => SpinHome(request.Player, OpenTurnableType.Online));
        api.Get(RequestPaths.UserSignTurnDrawUrl, request => SpinSignIn(request.Player));
        api.Get(RequestPaths.UserTurnDrawUrl, request => SpinSurprise(request.Player));
        api.Get(RequestPaths.MissionSignInReceiveDoubleUrl, doubles.Take);
        api.Fill<CommonIndexModel>(CountSpins);
        api.Fill<LoginSignInfo>((player, info) =>
        {
            info.ItemsPic = signIn.Picture;
            info.ItemCount = signIn.SectorCount;
            info.todayTurnDraw = HasSpunToday(player) ? 1 : 0;
        });
        // A check-in that was left before its spin.
        api.Fill<BadgeModel>((player, badge) =>
            badge.NewMissionNum += signIns.IsSignedToday(player) && !HasSpunToday(player) && !services.Switches.IsInReview ? 1 : 0);
        api.Control("wheel", "SECTOR [double|surprise]: where the next spin of any wheel stops, from 1, and what follows it", Order);
    }

    private void CountSpins(Player player, CommonIndexModel index)
    {
        var free = Left(player, OpenTurnableType.Free);
        var video = Left(player, OpenTurnableType.Advert);
        index.onlineTurntablePic = home.Picture;
        index.onlineTurntableCount = home.SectorCount;
        index.freeReceiveCount = free;
        index.advertReceiveCount = video;
        // The app refuses every spin while this count is 0.
        index.onlineReceiveCount = Math.Max(online.Left(player), Math.Sign(free + video));
        // This has to come before the free spins are added, or they alone would clear the waiting
        // time.
        if (index.onlineReward > 0)
            index.OnlineReceiveTime = 0;
        index.onlineReward += free;
    }

    /// <summary>
    /// Any kind but Free is held against VideoSpins, so Online must not be passed; OnlineTime
    /// answers for it. The name must match the one that UseSpin counts.
    /// </summary>
    private int Left(Player player, OpenTurnableType kind) =>
        (kind == OpenTurnableType.Free ? settings.FreeSpins : settings.VideoSpins) - (int)tally.Today(player, $"Spins {kind}");

    private NewMissionWithMemberResponse SpinHome(Player player, OpenTurnableType kind)
    {
        UseSpin(player, kind);
        var spin = Turn(player, home, Doubles.HomeWheel);
        var (picture, count) = SurpriseAfter(spin);
        return services.Fill(player, new NewMissionWithMemberResponse
        {
            recordId = Doubles.HomeWheel,
            memberInfo = Balances(player, spin),
            isDouble = spin.Bonus == SpinBonus.Double ? 1 : 0,
            multiple = 2,
            ItemsPic = picture,
            ItemCount = count,
        });
    }

    /// <summary>
    /// Refuses or uses up one spin. The video is dealt with before the count, so if that throws,
    /// the day's number is untouched.
    /// </summary>
    private void UseSpin(Player player, OpenTurnableType kind)
    {
        var isOnline = kind == OpenTurnableType.Online;
        if (isOnline && !online.Claim(player))
            throw new Refusal(online.Left(player) > 0 ? "@Server_Wheel_NotYet" : "@TurnableNoTimeTip");
        if (!isOnline && Left(player, kind) < 1)
            throw new Refusal("@TurnableNoTimeTip");
        if (kind == OpenTurnableType.Advert)
            services.Videos.Watched(player);
        tally.Add(player.Uid, $"Spins {kind}");
    }

    private bool HasSpunToday(Player player) => signIn.LastDay(player) == services.Clock.Today;

    /// <summary>A spin signs the day in too.</summary>
    private SignResponseInfo SpinSignIn(Player player)
    {
        if (HasSpunToday(player))
            throw new Refusal("@TodayAlreadySign");
        // Signing comes first. If the spin then fails before it is stored, the day is signed
        // without a spin, which the badge shows as still to be done.
        signIns.SignToday(player);
        var spin = Turn(player, signIn, Doubles.SignInWheel);
        var prize = spin.Prize;
        var (picture, count) = SurpriseAfter(spin);
        return new()
        {
            recordId = Doubles.SignInWheel,
            memberInfo = Balances(player, spin),
            itemIndex = spin.Sector,
            gifts = [new() { giftItemId = prize.Kind, giftItemNum = prize.Number, giftItemPic = services.Items.Picture(prize.Kind) }],
            signInfo = signIns.Show(player),
            isDouble = spin.Bonus == SpinBonus.Double ? 1 : 0,
            ItemsPic = picture,
            ItemCount = count,
        };
    }

    private AccountMemberInfo SpinSurprise(Player player)
    {
        // Open while an offer has been made and no spin is stored. The first offer opens it, the
        // spin closes it, and the next offer opens it again by forgetting that spin. Two offers in
        // a row still give one spin.
        if (surprise.LastDay(player) is not null || tally.Total(player, Offered) == 0)
            throw new Refusal("@TurnableNoTimeTip");
        services.Videos.Watched(player);
        tally.Add(player.Uid, Goal.Spins);
        // Calls the wheel directly and not the Turn below, so neither a doubling nor another
        // surprise follows.
        return Balances(player, surprise.Turn(player, Ordered()));
    }

    /// <summary>
    /// The doubling is offered under the record number that the answer carries as recordId. The
    /// prize's number can be passed on as coins, because Wheel lets a double stand only on coins.
    /// </summary>
    private Spin Turn(Player player, Wheel wheel, int record)
    {
        var spin = wheel.Turn(player, Ordered());
        tally.Add(player.Uid, Goal.Spins);
        if (spin.Bonus == SpinBonus.Double)
            doubles.Offer(player, record, spin.Prize.Number, wheel.Reason);
        else if (spin.Bonus == SpinBonus.Surprise)
        {
            tally.Add(player.Uid, Offered);
            surprise.Forget(player);
        }
        return spin;
    }

    private (string Picture, int SectorCount) SurpriseAfter(Spin spin) =>
        spin.Bonus == SpinBonus.Surprise ? (surprise.Picture, surprise.SectorCount) : ("", 0);

    private AccountMemberInfo Balances(Player player, Spin spin)
    {
        var balances = player.Balances(services.Items.Show(spin.Prize, player.Language));
        balances.itemIndex = spin.Sector;
        return balances;
    }

    /// <summary>
    /// Null leaves the draw to the wheel.
    /// </summary>
    private (int, SpinBonus)? Ordered() => ordered.TryDequeue(out var next) ? next : null;

    /// <summary>
    /// "3 double" orders sector 3 with a doubling; "3" alone orders it with no bonus, not with a
    /// drawn one. There is no upper limit, as the wheel that will take the order is not yet known;
    /// Wheel.Turn wraps the number.
    /// </summary>
    private void Order(string[] words)
    {
        var isBonus = Enum.TryParse<SpinBonus>(words.ElementAtOrDefault(1) ?? "none", true, out var bonus);
        if (!int.TryParse(words.FirstOrDefault(), out var sector) || sector < 1 || !isBonus)
            throw new ArgumentException("Say a sector from 1 on, and perhaps double or surprise.");
        ordered.Enqueue((sector, bonus));
    }
}
