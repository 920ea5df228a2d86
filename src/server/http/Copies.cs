namespace Server;

/// <summary>
/// Sees to it that a request which arrives again is not carried out again, even if it was refused the first time or the
/// server has started anew since. A signature is remembered for as long as its time would pass.
/// </summary>
internal sealed class Copies(Services services)
{
    internal static readonly string[] Tables =
    [
        """
        create table signatures (signature text primary key, at integer not null) without rowid;
        create index signaturesByTime on signatures (at);
        """,
    ];

    private const int TwinSeconds = 5;

    private readonly Database database = services.Database;
    private readonly long lifeSeconds = 2 * 60 * services.Settings.Get<HttpSettings>().ClockSlackMinutes;

    // Replies hold tokens and codes, so they never reach the disk.
    private readonly List<(string Signature, long Uid, long At, Reply Reply)> latest = [];

    /// <summary>
    /// The reply to a request; a copy is refused. The app may ask the same twice within a millisecond, so a GET's copy that
    /// follows at once shares its reply, and one that only reads can be repeated at will.
    /// </summary>
    public Reply Once(string signature, long uid, HttpMethod method, Func<Reply> answer) => database.Do(() =>
    {
        var now = services.Clock.Now;
        latest.RemoveAll(first => first.At < now - TwinSeconds);
        if (database.One<long>($"select count(*) from signatures where signature = {signature}") > 0)
            return latest.Find(first => first.Signature == signature && first.Uid == uid).Reply
                ?? throw new Refusal("@Server_DoneAlready") { Code = 409, Status = 409 };

        var changes = database.Changes;
        var reply = answer();
        if (method == HttpMethod.Get && !reply.IsRefusal && database.Changes == changes)
            return reply;
        database.Run($"delete from signatures where at < {now - lifeSeconds}");
        database.Run($"insert into signatures values ({signature}, {now})");
        if (method == HttpMethod.Get)
            latest.Add((signature, uid, now, reply));
        return reply;
    });
}
