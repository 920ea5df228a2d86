namespace Qel.Brenlo;

/// <summary>A step of the home page's tours: a frame, and a card with words below it, or above where it stands low.</summary>
public abstract class UIHomeGuideBaseStep : UIGuideStep
{
    /// <summary>Between the frame and the card; the finger stands there.</summary>
    private const float S_Gap = 130;

    [Element] private LayoutRect m_Content = null!;

    public override void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
    {
        base.SetFocusTarget(focusTarget, focusIndex);
        if (focusIndex != 0)
            return;
        m_Content.Object.Active = focusTarget.Alive();
        var frame = FrameOf(0)!.GetCanvasRect(mCanvas);
        var half = m_Content.Size.Y / 2;
        var edge = rectTransform!.Size.Y / 2;
        var isBelow = frame.Center.Y >= -half;
        var place = isBelow ? frame.Y - S_Gap - half : frame.Top + S_Gap + half;
        m_Content.SetAnchorPosY(Math.Clamp(place, half - edge, edge - half));
    }
}
