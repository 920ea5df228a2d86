using System.Numerics;

namespace Engine;

/// <summary>A sprite that is only a look: whatever shows it is drawn as a box of that look, at any size.</summary>
internal sealed class LookSprite(string look) : Sprite(SizeOf(look))
{
    private static readonly Dictionary<string, LookSprite> Made = [];

    public string Look => look;

    /// <summary>The one sprite of this look.</summary>
    public static LookSprite Of(string look) => Made.TryGetValue(look, out var sprite) ? sprite : Made[look] = new LookSprite(look);

    private static Vector2 SizeOf(string look)
    {
        var size = Looks.Read(look).Size;
        return new Vector2(float.IsNaN(size.X) ? 100 : size.X, float.IsNaN(size.Y) ? 100 : size.Y);
    }
}
