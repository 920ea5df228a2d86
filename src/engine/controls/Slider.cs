namespace Engine;

/// <summary>A bar with a marker that code moves from left to right; it is not dragged.</summary>
public sealed class Slider : Component
{
    private float value;
    private LayoutRect? marker;

    /// <summary>0 to 1.</summary>
    [Stored]
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            PlaceMarker();
        }
    }

    /// <summary>The first child, unless another one is set.</summary>
    [Stored]
    public LayoutRect? Marker
    {
        get => marker.OrNull() ?? (Object is { Children: [var first, ..] } ? first.Rect : null);
        set => marker = value;
    }

    protected override void OnCreated() => PlaceMarker();

    private void PlaceMarker()
    {
        if (Marker is not { } mark)
            return;
        mark.AnchorMin = mark.AnchorMin with { X = value };
        mark.AnchorMax = mark.AnchorMax with { X = value };
        mark.Position = mark.Position with { X = 0 };
    }
}
