using Engine;

namespace Corvane;

/// <summary>What came of a request.</summary>
/// <param name="Status">The HTTP status; 408 when the answer came late, 0 when none came.</param>
/// <param name="Text">The body; none when it came late.</param>
public readonly record struct WebAnswer(string Url, bool IsSuccess, long Status, string? Text)
{
    private const int Late = 408;

    /// <summary>The answer to a request that has ended. One that took as long as its time-out counts as late, even if it is there.</summary>
    public static WebAnswer Of(WebRequest request)
    {
        if (request.Duration.TotalSeconds >= request.TimeoutSeconds)
            return new(request.Url, false, Late, null);
        return request.NetworkError
            ? new(request.Url, false, 0, "")
            : new(request.Url, !request.HttpError, request.Status, request.Text);
    }
}
