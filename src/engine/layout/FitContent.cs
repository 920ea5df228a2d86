namespace Engine;

/// <summary>Gives its rectangle the size that the group, text or picture beside it wishes.</summary>
public sealed class FitContent : Component
{
    private bool width, height;

    [Stored] public bool Width { get => width; set => Change(ref width, value); }

    [Stored] public bool Height { get => height; set => Change(ref height, value); }

    private void Change(ref bool field, bool value)
    {
        field = value;
        if (Object is not null)
            Layout.Changed(Rect);
    }
}
