/*
 * Lets players list and wear avatar frames, and adds the worn frame to replies about them. Frames
 * decides who has which frame and until when; the number of the chosen one lies in the accounts
 * table. Wear checks the end time before it stores a choice, and Worn checks it again at each
 * reading, since a frame can run out in between.
 */
using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>Frames around avatars: some belong to everybody, others are won for some days.</summary>
internal sealed class FrameFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    private readonly Frames frames = services.Frames;

    /// <summary>
    /// Frames reads and writes this table. Its upserts rely on the key of player and frame, and a
    /// row with endsAt 0 only counts videos for a frame not yet won.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        """
        create table frames (uid integer not null, frame integer not null, endsAt integer not null, watched integer not null,
            primary key (uid, frame)) without rowid
        """,
    ];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetFramesUrl, request => frames.Of(request.Player).Select(frame => Describe(request.Player, frame)).ToList());
        api.Post(RequestPaths.SetFramesUrl, Wear);
        api.Fill<OauthResponseModel>((player, user) => (user.avatarFrameId, user.avatarFrame) = Worn(player));
        api.Fill<AccountCenterResponseModel>((player, center) => (center.avatarFrameId, center.avatarFrame) = Worn(player));
        api.Fill<RankInfo>((player, place) => place.avatarFrame = Worn(player).Picture);
        api.Fill<ResponseVirtualCupPlayerModel>((player, seated) => seated.avatarFrame = Worn(player).Picture);
    }

    private SetFramesInfo Wear(Request request)
    {
        var player = request.Player;
        var frame = FrameOf(request);
        // Frame 0 takes the frame off and needs no ownership. Frames that belong to everybody
        // pass, as EndOf gives int.MaxValue for them.
        if (frame != 0 && frames.EndOf(player, frame) <= services.Clock.Now)
            throw new Refusal("@Server_NotYourFrame");
        database.Run($"update accounts set frame = {frame} where uid = {player.Uid}");
        return new() { itemId = frame, itemPic = frames.Picture(frame) };
    }

    /// <summary>The home page takes a frame that was just won for a kind of item, and may name it so.</summary>
    private static int FrameOf(Request request) =>
        Enum.GetNames<BusiType>().Contains(request.Text("itemId")) ? (int)request.Choice<BusiType>("itemId") : request.Int("itemId");

    private FramesListInfo Describe(Player player, int frame)
    {
        // A time that is over is sent as 0, just like a frame never won.
        var end = frames.EndOf(player, frame);
        return new()
        {
            itemId = frame,
            itemPic = frames.Picture(frame),
            expireTime = end > services.Clock.Now ? end : 0,
            watchCount = frames.Watched(player, frame),
            needWatchCount = frames.ByVideos(frame)?.Videos ?? 0,
            expireDay = frames.ByVideos(frame)?.Days ?? 0,
        };
    }

    /// <summary>A frame whose time is over is not worn any more.</summary>
    private (int Frame, string Picture) Worn(Player player)
    {
        // The stored number outlasts the frame's time, so a frame that is won again shows again
        // without being chosen anew.
        var frame = database.One<int>($"select frame from accounts where uid = {player.Uid}");
        return frame != 0 && frames.EndOf(player, frame) > services.Clock.Now ? (frame, frames.Picture(frame)) : (0, "");
    }
}
