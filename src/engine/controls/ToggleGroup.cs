namespace Engine;

/// <summary>Keeps at most one of the toggles below it on.</summary>
public sealed class ToggleGroup : Component
{
    private Toggle? chosen;

    internal void Choose(Toggle toggle)
    {
        var before = chosen.OrNull();
        chosen = toggle;
        if (before is not null && before != toggle)
            before.On = false;
    }
}
