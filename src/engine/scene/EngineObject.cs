namespace Engine;

/// <summary>Whatever can be destroyed and then counts as missing: scene objects, components and every kind of asset.</summary>
public abstract class EngineObject
{
    private static int lastId;
    private bool isDying;

    /// <summary>Unique among all things of a run; never 0 or -1.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);

    /// <summary>A component answers with its object's name.</summary>
    public virtual string Name { get; set; } = "";

    internal bool IsDestroyed { get; private set; }

    /// <summary>Destroys this at the end of the frame; until then it stays alive, active and among the children.</summary>
    public void Destroy() => Scene.DestroyAtFrameEnd(this);

    /// <summary>Destroys this inside the call.</summary>
    public void DestroyNow()
    {
        // A last hook may ask for it again.
        if (isDying)
            return;
        isDying = true;
        BeforeDestroyed();
        IsDestroyed = true;
        Release();
    }

    /// <summary>The last moment in which this still counts as alive.</summary>
    private protected virtual void BeforeDestroyed() { }

    /// <summary>Gives back what it holds: memory, files, list entries.</summary>
    protected virtual void Release() { }
}
