using Corvane.UI;
using Engine;

namespace Game.Samples;

/// <summary>A line of news with its entry's number on it.</summary>
public sealed class NumberedNews : UIBarrageLayoutItem
{
    public override void SetLayoutHeight(float height) => Rect.SizeDelta = Rect.SizeDelta with { Y = height };

    public override void SetAlphaEffect(float alpha) => Object.GetOrAdd<CanvasGroup>().Alpha = alpha;

    public override void ShowView(int index, object? content)
    {
        base.ShowView(index, content);
        Sample.Number(Object, index);
    }
}
