using Qel.Protocol.Http;

namespace Server;

/// <summary>Where features say what they answer.</summary>
internal sealed class Api(Services services, Controls controls)
{
    private readonly Dictionary<(RequestPath Path, HttpMethod Method), Func<Request, object?>> answers = [];
    private readonly Dictionary<RoomId, Room> rooms = [];
    private readonly HashSet<string> claimed = [];

    /// <summary>The rooms that features have opened.</summary>
    public IReadOnlyDictionary<RoomId, Room> Rooms => rooms;

    /// <summary>Answers a GET with the data of its reply. Whatever the handler does in the database happens whole or not at all.</summary>
    public void Get<T>(RequestPath path, Func<Request, T> answer) => Add(HttpMethod.Get, path, typeof(T), request => answer(request));

    /// <summary>Answers a GET that returns nothing.</summary>
    public void Get(RequestPath path, Action<Request> answer) => Add(HttpMethod.Get, path, answer);

    /// <summary>Answers a POST with the data of its reply.</summary>
    public void Post<T>(RequestPath path, Func<Request, T> answer) => Add(HttpMethod.Post, path, typeof(T), request => answer(request));

    /// <summary>Answers a POST that returns nothing.</summary>
    public void Post(RequestPath path, Action<Request> answer) => Add(HttpMethod.Post, path, answer);

    /// <summary>
    /// Adds what this feature knows to a record that another one answers with, or to the balances:
    /// <c>api.Fill&lt;BadgeModel&gt;((player, badge) => badge.messageNum = Unread(player))</c>.
    /// </summary>
    public void Fill<T>(Action<Player, T> fill) where T : class => services.Fillers.Add((player, record) =>
    {
        if (record is T known)
            fill(player, known);
    });

    /// <summary>
    /// Hears of all deeds of a kind, wherever they happen: <c>api.On&lt;Played&gt;((player, played) => Count(player, played.Game))</c>.
    /// </summary>
    public void On<T>(Action<Player, T> hear) where T : Deed => services.Listeners.Add((player, deed) =>
    {
        if (deed is T known)
            hear(player, known);
    });

    /// <summary>
    /// Settles what time has decided for a player, before each of his requests and commands.
    /// Mostly there is nothing: finding that out must be quick.
    /// </summary>
    public void CatchUp(Action<Player> settle) => services.Arrears.Add(settle);

    /// <summary>Opens a game room at its port.</summary>
    public void Room(RoomId id, Room room)
    {
        Claim($"The room {id}");
        rooms[id] = room;
    }

    /// <summary>Adds a control for tests and the pilot, as <see cref="Controls.Add"/>.</summary>
    public void Control(string name, string help, Action<string[]> action) => controls.Add(name, help, action);

    /// <summary>Lets the features that a test brings take the place of real ones.</summary>
    public void AdmitStandIns() => claimed.Clear();

    /// <summary>The answer to a request; null for a path that the app never sends.</summary>
    public Func<Request, object?>? Find(RequestPath path, HttpMethod method) => answers.GetValueOrDefault((path, method));

    private void Add(HttpMethod method, RequestPath path, Action<Request> answer) => Add(method, path, null, request =>
    {
        answer(request);
        return null;
    });

    // A wrong record would reach the app as an empty one, so it is an error at the start.
    private void Add(HttpMethod method, RequestPath path, Type? data, Func<Request, object?> answer)
    {
        var reply = path.Requests.FirstOrDefault(request => request.Method == method)?.Reply
            ?? throw new ArgumentException($"The app never sends {method} {path.Path}.");
        var expected = reply == typeof(ResponseEmpty) ? null : reply.GetProperty("data")?.PropertyType;
        if (expected != data)
            throw new ArgumentException($"{method} {path.Path} answers with {NameOf(expected)}, not {NameOf(data)}.");
        Claim($"{method} {path.Role} {path.Path}");
        answers[(path, method)] = answer;
    }

    private static string NameOf(Type? data) => data?.ToString() ?? "nothing";

    private void Claim(string what)
    {
        if (!claimed.Add(what))
            throw new ArgumentException($"{what} is opened twice.");
    }
}
