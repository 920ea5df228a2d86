namespace Qel.Brenlo;

/// <summary>A part of the issue page's stack.</summary>
public abstract class UIOnePushchasePart : UIHeightLayoutBaseSubWidget
{
    /// <summary>The room that it takes.</summary>
    protected float Height
    {
        get => mLayoutElement!.Preferred.Y;
        set => mLayoutElement!.Preferred = mLayoutElement.Preferred with { Y = value };
    }

    /// <summary>Has the page lay its parts out again.</summary>
    protected static void NotifyHeightChange() => EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnePushMiddleContentHeightChange);

    /// <summary>A link is as broad as its words in this language.</summary>
    protected static void FitTo(LayoutRect rect, Text label, float margin = 0) => rect.SetSizeDataX(label.PreferredWidth + margin);
}
