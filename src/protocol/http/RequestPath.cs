namespace Qel.Protocol.Http;

/// <summary>One path of the HTTP API and what may be asked of it.</summary>
public class RequestPath
{
    private readonly List<Request> requests = [];

    internal RequestPath(string path, HostRole? role)
    {
        Path = path;
        Role = role;
    }

    /// <summary>What follows the host base.</summary>
    public string Path { get; }

    /// <summary>The server that answers it; none when nobody asks.</summary>
    public HostRole? Role { get; }

    public IReadOnlyList<Request> Requests => requests;

    /// <summary>Whether asking so costs or gives something.</summary>
    public bool IsOrder(HttpMethod method) => requests.Exists(request => request.IsOrder && request.Method == method);

    internal RequestPath Get<TReply>(string fields = "") => Add<TReply>(HttpMethod.Get, fields);

    internal RequestPath Post<TReply>(string fields = "") => Add<TReply>(HttpMethod.Post, fields);

    internal RequestPath OrderByGet<TReply>(string fields = "") => Add<TReply>(HttpMethod.Get, fields, isOrder: true);

    internal RequestPath OrderByPost<TReply>(string fields = "") => Add<TReply>(HttpMethod.Post, fields, isOrder: true);

    private RequestPath Add<TReply>(HttpMethod method, string fields, bool isOrder = false)
    {
        requests.Add(new(method, typeof(TReply), fields.Split(' ', StringSplitOptions.RemoveEmptyEntries), isOrder));
        return this;
    }

    /// <summary>One way to ask: its method, the envelope of its reply, and the names of the fields sent along.</summary>
    /// <param name="IsOrder">It costs or gives something, so it carries a number in the field "order".</param>
    public record Request(HttpMethod Method, Type Reply, IReadOnlyList<string> Fields, bool IsOrder);
}
