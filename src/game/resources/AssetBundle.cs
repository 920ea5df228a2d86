using Engine;

namespace Corvane.ResourcesEx;

/// <summary>An open file of downloaded assets.</summary>
public class AssetBundle : EngineObject
{
    /// <summary>Closes the file, with or without what was loaded from it.</summary>
    public virtual void Unload(bool isUnloadAllLoadedObjects) => DestroyNow();
}
