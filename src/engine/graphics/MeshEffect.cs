namespace Engine;

/// <summary>Changes the mesh of the graphic beside it each time it is rebuilt.</summary>
public abstract class MeshEffect : Component
{
    public abstract void Change(Mesh mesh);
}
