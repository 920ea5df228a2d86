namespace Qel.Brenlo;

/// <summary>What a tap on a balance does while a certain page shows; without an action it does nothing.</summary>
public sealed class ExtraBindFunction(UIBaseChangePage bindPage, Action? bindCallback)
{
    public UIBaseChangePage mBindPage { get; } = bindPage;

    public Action? mBindCallback { get; set; } = bindCallback;
}
