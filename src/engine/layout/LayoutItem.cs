using System.Numerics;

namespace Engine;

/// <summary>What a child asks of the group it stands in; -1 is not set.</summary>
public sealed class LayoutItem : Component
{
    private Vector2 min = new(-1), max = new(-1), preferred = new(-1), grow;
    private bool ignore;

    /// <summary>Never smaller than this.</summary>
    [Stored] public Vector2 Min { get => min; set => Change(ref min, value); }

    /// <summary>Never larger than this.</summary>
    [Stored] public Vector2 Max { get => max; set => Change(ref max, value); }

    /// <summary>The size it gets before what is left over is shared.</summary>
    [Stored] public Vector2 Preferred { get => preferred; set => Change(ref preferred, value); }

    /// <summary>Its weight in sharing what is left over, and in giving way when there is too little.</summary>
    [Stored] public Vector2 Grow { get => grow; set => Change(ref grow, value); }

    /// <summary>The group passes over it, so it stands by its own anchors.</summary>
    [Stored] public bool Ignore { get => ignore; set => Change(ref ignore, value); }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        if (Object is not null)
            Layout.Changed(Rect);
    }
}
