using System.Numerics;

namespace Engine;

/// <summary>The surface that is drawn: always 750 units wide, as high as the window's shape makes it.</summary>
public static class Screen
{
    /// <summary>Units from the left to the right edge.</summary>
    public const float Width = 750;

    private static Vector2 size = new(Width, 1334);

    /// <summary>In layout units. The window sets it when its shape changes.</summary>
    public static Vector2 Size
    {
        get => size;
        set
        {
            if (size == value)
                return;
            size = value;
            Changed?.Invoke();
        }
    }

    /// <summary>Raised after the size changed.</summary>
    public static event Action? Changed;
}
