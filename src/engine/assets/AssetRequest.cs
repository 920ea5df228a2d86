namespace Engine;

/// <summary>An asset on its way.</summary>
public sealed class AssetRequest
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    /// <summary>None until it is done, and when there is nothing at the path.</summary>
    public EngineObject? Asset { get; internal set; }
}
