using System.Numerics;

namespace Engine;

/// <summary>Takes pictures of its own template's tree, centred on its node; one unit is one pixel.</summary>
public sealed class PictureCamera : Component
{
    /// <summary>Wins over the size that is asked for.</summary>
    [Stored] public Vector2? FixedSize { get; set; }

    /// <summary>Units shown; as many as pixels when not set.</summary>
    [Stored] public Vector2? View { get; set; }

    /// <summary>The picture as everything stands now.</summary>
    public Texture Take(int width, int height) => throw new NotImplementedException();
}
