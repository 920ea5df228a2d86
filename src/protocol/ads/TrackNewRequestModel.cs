namespace Qel.Protocol;

/// <summary>A list of tracking records as text.</summary>
public class TrackNewRequestModel
{
    public string? list { get; set; }
}
