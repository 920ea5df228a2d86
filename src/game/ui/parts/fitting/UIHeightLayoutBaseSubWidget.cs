namespace Qel.Brenlo;

/// <summary>A widget in a stack: its layout item says how high it wants to be.</summary>
public abstract class UIHeightLayoutBaseSubWidget : UIBaseWidget
{
    public LayoutItem? mLayoutElement { get; private set; }

    public virtual float GetWidgetHeight() => mLayoutElement?.Preferred.Y ?? 0;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mLayoutElement = transform?.Get<LayoutItem>();
    }
}
