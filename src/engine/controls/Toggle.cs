namespace Engine;

/// <summary>A switch that is on or off; in a group one on turns the others off.</summary>
public sealed class Toggle : Component
{
    private bool on;

    [Stored]
    public bool On
    {
        get => on;
        set
        {
            if (on == value)
                return;
            on = value;
            Changed?.Invoke(value);
        }
    }

    [Stored] public ToggleGroup? Group { get; set; }

    /// <summary>Raised by touch and by code, when the value differs.</summary>
    public event Action<bool>? Changed;
}
