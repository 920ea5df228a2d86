namespace Qel.Brenlo;

/// <summary>The addresses of the HTTP servers, and the signed URLs of requests.</summary>
public static class HttpProtocolUrls
{
    /// <summary>Chooses the servers; called once at the start.</summary>
    public static void InitailedHttpServerUrl() { }
}
