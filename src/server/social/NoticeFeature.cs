/*
 * Holds the notice names in a list and takes a name's position, counted from 1, as the notice's
 * id; a table records which ids a player has opened. The badge counts the ids without such a
 * record, the list shows all ids newest first, and only fetching a notice's detail marks it read.
 */
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>Notices to everybody, and what other features fill in: the red dots, and the wins that a player has not seen yet.</summary>
internal sealed class NoticeFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    /// <summary>
    /// A copy, so that names appended by the control command stay out of the settings object.
    /// </summary>
    private readonly List<string> notices = [.. services.Settings.Get<NoticesSettings>().Names];

    public override IReadOnlyList<string> Tables =>
        ["create table noticesRead (uid integer not null, id integer not null, primary key (uid, id)) without rowid"];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetNoticeBadgeUrl, request =>
        {
            var unread = Ids().Except(ReadBy(request.Player)).Count();
            return services.Fill(request.Player, new BadgeModel { noticeNum = unread, praiseUrl = "" });
        });
        api.Get(RequestPaths.GetNoticeAwardUrl, request =>
        {
            services.News.DropShown(request);
            return services.Fill(request.Player, new MatchAwards { ball5OpenCode = "", lottoOpenCode = "", pickOpenCode = "" });
        });
        api.Get(RequestPaths.GetNoticeListUrl, List);
        api.Get(RequestPaths.GetNoticeDetailUrl, Read);
        // Copies go to the end, so existing ids and read marks keep their meaning: with 5 notices,
        // "3" adds ids 6 to 8, unread for everybody.
        api.Control("notices", "NUMBER: repeats the first notice so often", words =>
            database.Do(() => notices.AddRange(Enumerable.Repeat(notices[0], int.Parse(words.FirstOrDefault("1"))))));
    }

    /// <summary>Without their texts, so that the app must fetch one to show it.</summary>
    private List<NoticeInfoModel> List(Request request)
    {
        var (limit, offset) = request.Page;
        var read = ReadBy(request.Player);
        // With 5 notices, offset 2 and limit 2 give ids 3 and 2.
        return [.. Ids().Reverse().Skip(offset).Take(limit).Select(id => Show(request, id, read.Contains(id), ""))];
    }

    private NoticeInfoModel Read(Request request)
    {
        // The bounds matter because id - 1 indexes the list below.
        var id = request.Int("id", min: 1, max: notices.Count);
        // Opening a notice again hits the primary key and changes nothing.
        database.Run($"insert into noticesRead values ({request.Player.Uid}, {id}) on conflict do nothing");
        return Show(request, id, isRead: true, request.Say($"@Notice_{notices[id - 1]}Text"));
    }

    private NoticeInfoModel Show(Request request, int id, bool isRead, string text) => new()
    {
        id = id,
        type = NoticeType.Notice,
        status = isRead ? UserMsgStatus.Readed : UserMsgStatus.Unread,
        description = request.Say($"@Notice_{notices[id - 1]}"),
        content = text,
        img = "",
        createdAt = request.Player.Profile.CreatedAt,
    };

    private IEnumerable<int> Ids() => Enumerable.Range(1, notices.Count);

    private List<int> ReadBy(Player player) => database.All<int>($"select id from noticesRead where uid = {player.Uid}");
}
