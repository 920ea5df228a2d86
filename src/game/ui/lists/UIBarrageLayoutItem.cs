namespace Corvane.UI;

/// <summary>An object in a column of news.</summary>
public abstract class UIBarrageLayoutItem : Component
{
    /// <summary>The entry that it shows, counted without end.</summary>
    public int ItemIndex { get; protected set; }

    public object? Content { get; protected set; }

    public abstract void SetLayoutHeight(float height);

    public abstract void SetAlphaEffect(float alpha);

    /// <summary>Draws an entry.</summary>
    public virtual void ShowView(int index, object? content)
    {
        ItemIndex = index;
        Content = content;
    }
}
