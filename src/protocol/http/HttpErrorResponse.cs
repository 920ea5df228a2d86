namespace Qel.Protocol;

/// <summary>What a caller gets when its request failed.</summary>
public class HttpErrorResponse
{
    public long code { get; set; } // the server's own code, or the HTTP status when it gave none
    public string? message { get; set; } // shown to the user as it stands
    public string? error { get; set; }
}
