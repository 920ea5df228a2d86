namespace Engine;

/// <summary>An asset on its way; it is there one frame later at the earliest.</summary>
public sealed class AssetRequest(string path) : IOperation
{
    private readonly int frame = Clock.Frame;
    private bool isRead;
    private EngineObject? asset;

    /// <summary>0 to 1.</summary>
    public float Progress => IsDone ? 1 : 0;

    public bool IsDone => isRead || Clock.Frame > frame;

    /// <summary>None until it is done, and when there is nothing at the path.</summary>
    public EngineObject? Asset
    {
        get
        {
            if (!isRead && IsDone)
            {
                isRead = true;
                asset = Assets.Load(path);
            }
            return asset.OrNull();
        }
    }
}
