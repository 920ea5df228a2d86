namespace Engine;

/// <summary>A switch that is on or off; in a group one on turns the others off.</summary>
public sealed class Toggle : Component, IPointerTarget
{
    private ToggleGroup? group;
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
            ShowMark();
            if (on)
                Ruler?.Choose(this);
            Changed?.Invoke(value);
        }
    }

    /// <summary>The group it belongs to; without one it is the nearest above.</summary>
    [Stored]
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group = value;
            if (on && IsCreated)
                Ruler?.Choose(this);
        }
    }

    /// <summary>What shows while it is on: a tick, a lit background.</summary>
    [Stored] public SceneObject? Mark { get; set; }

    /// <summary>Raised by touch and by code, when the value differs.</summary>
    public event Action<bool>? Changed;

    private ToggleGroup? Ruler => Group.OrNull() ?? Object?.Above<ToggleGroup>();

    public PointerAction Handles => PointerAction.Down | PointerAction.Click;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        // The chosen one of a group is only turned off by choosing another.
        if (action == PointerAction.Click && !(on && Ruler is not null))
            On = !on;
    }

    protected override void OnCreated()
    {
        ShowMark();
        if (on)
            Ruler?.Choose(this);
    }

    private void ShowMark()
    {
        if (Mark.Alive())
            Mark.Active = on;
    }
}
