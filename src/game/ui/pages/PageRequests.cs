namespace Qel.Brenlo;

/// <summary>How pages ask for what they show.</summary>
internal static class PageRequests
{
    /// <summary>
    /// Sends the request that fills this part of a page. If it fails, the part says so and offers to ask again; where something is known
    /// already, that stays and a message tells of it.
    /// </summary>
    public static void FillFrom(this SceneObject part, Action request, Func<bool>? isKnown = null) =>
        part.GetOrAdd<RequestedContent>().Ask(request, isKnown);
}
