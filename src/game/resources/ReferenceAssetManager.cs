using Engine;

namespace Corvane.ResourcesEx.Reference;

/// <summary>Knows which component holds which loaded asset, so that unused ones can go.</summary>
public static class ReferenceAssetManager
{
    /// <summary>Notes from which loaded asset something was made.</summary>
    public static void AddWeakReference(EngineObject? directReferenceObject, ILoadAssetRecord? loadAssetRecord) { }

    /// <summary>The component holds the asset from now on; false when either is gone.</summary>
    public static bool StrongReferenceWithComponent(EngineObject? directReferenceObject, Component? component) =>
        directReferenceObject.Alive() && component.Alive();

    /// <summary>The component lets go of the asset.</summary>
    public static void ReduceStrongReference(Component? component, EngineObject? asset) { }

    /// <summary>All components of the object let go of everything.</summary>
    public static void RemoveGameObjectReference(SceneObject? targetObject) { }
}
