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
        var (half, edge) = (m_Content.Size.Y / 2, rectTransform!.Size.Y / 2);
        m_Content.SetAnchorPosY(Math.Clamp(frame.Center.Y >= -half ? frame.Y - S_Gap - half : frame.Top + S_Gap + half, half - edge, edge - half));
    }
}
