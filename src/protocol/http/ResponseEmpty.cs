namespace Qel.Protocol;

/// <summary>The reply of requests that return nothing.</summary>
public class ResponseEmpty : Reply<ResponseEmptyData>
{
    public string? error { get; set; } // a second text for the user
}
