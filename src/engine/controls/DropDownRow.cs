namespace Engine;

/// <summary>An option in the open list of a <see cref="DropDown"/>.</summary>
internal sealed class DropDownRow : ListRow, IPointerTarget
{
    public DropDown? Owner { get; set; }

    public PointerAction Handles => PointerAction.Down | PointerAction.Click;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.Click)
            Owner?.Choose(Index);
    }
}

/// <summary>Lies behind the open list and closes it when pressed, or by Escape.</summary>
internal sealed class DropDownCover : Component, IPointerTarget, IKeyTarget
{
    public DropDown? Owner { get; set; }

    public PointerAction Handles => PointerAction.Down;

    public void OnPointer(PointerAction action, PointerEvent e) => Owner?.Close();

    public bool Strike(Key key)
    {
        if (key == Key.Escape)
            Owner?.Close();
        return key == Key.Escape;
    }
}
