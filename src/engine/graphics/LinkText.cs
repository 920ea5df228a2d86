using System.Numerics;

namespace Engine;

/// <summary>A text with links: [-1#terms] shows "terms" and reports it with the number 1.</summary>
public sealed class LinkText : Text, IPointerTarget
{
    /// <summary>Units around a link that still belong to it, so that a finger hits it.</summary>
    private const float Reach = 12;

    private List<Color> linkColors = [];

    public LinkText() => HitTarget = true;

    /// <summary>The colours of the links, in the order of their numbers.</summary>
    [Stored] public List<Color> LinkColors { get => linkColors; set => Change(ref linkColors, value); }

    /// <summary>Gives the link's text and number.</summary>
    public event Action<string, int>? LinkClicked;

    public PointerAction Handles => PointerAction.Click;

    private protected override bool HasLinks => true;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (action == PointerAction.Click && LinkAt(e.Position, e.PressCamera) is (var text, var number))
            LinkClicked?.Invoke(text, number);
    }

    /// <summary>Touches beside the links go on to what lies below.</summary>
    protected internal override bool Accepts(Vector2 screen, Camera? camera) => LinkAt(screen, camera) is not null;

    internal override Color? ColorOf(Stretch stretch) =>
        stretch.Link > 0 && stretch.Link <= linkColors.Count ? linkColors[stretch.Link - 1] : base.ColorOf(stretch);

    /// <summary>The link nearest to a point of the screen, if one is in reach.</summary>
    private (string Text, int Number)? LinkAt(Vector2 screen, Camera? camera)
    {
        if ((camera.OrNull() ?? Camera.Main) is not { } seen || !seen.ToLocal(screen, Rect, out var local))
            return null;
        var placed = Placed;
        var point = placed.FromOwn(local);
        var text = placed.Lines.Text;
        (string, int)? nearest = null;
        var least = Reach;
        foreach (var link in text.Stretches.Where(static stretch => stretch.Link > 0))
            foreach (var area in placed.Areas(link.Start, link.End))
            {
                var away = Math.Max(Math.Max(area.Left - point.X, point.X - area.Right),
                    Math.Max(area.Top - point.Y, point.Y - area.Bottom));
                if (away > least)
                    continue;
                least = away;
                nearest = (text.Plain[link.Start..link.End], link.Link);
            }
        return nearest;
    }
}
