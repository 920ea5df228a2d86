namespace Qel.Brenlo;

/// <summary>A step of a room's tutorial: a frame on its target, and a tip that goes with it.</summary>
public abstract class UIRoomGuideStep : UIGuideStep
{
    private const float FullHeight = 1334;

    [Element] private LayoutRect m_SelectMatchItem = null!;
    [Element] private Text m_Tips = null!;

    /// <summary>What the step says.</summary>
    protected Text Tips => m_Tips;

    /// <summary>How much smaller a low screen shows all of it.</summary>
    private float Share => Math.Min(1, rectTransform!.Size.Y / FullHeight);

    public override void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
    {
        base.SetFocusTarget(focusTarget, focusIndex);
        Tips.Rect.Scale = new(Share);
        if (focusTarget is not null && FrameOf(focusIndex) is { } frame)
            Arrange(focusIndex, frame.Position.Y, frame.Size.Y);
    }

    protected override LayoutRect? FrameOf(int focusIndex) => focusIndex == 0 ? m_SelectMatchItem : null;

    /// <summary>Places what belongs to a frame, whose middle and height are given.</summary>
    protected virtual void Arrange(int focusIndex, float y, float height) { }

    /// <summary>Puts a part so far above a height, or below it. On a low screen both shrink with the page.</summary>
    protected void Put(LayoutRect part, float y, float distance)
    {
        part.Position = part.Position with { Y = y + distance * Share };
        part.Scale = new(Share);
    }
}
