namespace Engine;

/// <summary>On the root of a sprite's template: the sprite itself.</summary>
public sealed class SpriteHolder : Component
{
    [Stored] public Sprite? Sprite { get; set; }
}
