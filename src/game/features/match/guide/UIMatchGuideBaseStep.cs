namespace Qel.Brenlo;

/// <summary>
/// A step of the football tutorial. Each of its frames has a tip that goes along with it, above or below as the template says.
/// </summary>
/// <param name="parts">The names of frame and tip, by the index of the focus.</param>
public abstract class UIMatchGuideBaseStep(params (string Frame, string Tip)[] parts) : UIGuideStep
{
    public override void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
    {
        base.SetFocusTarget(focusTarget, focusIndex);
        var frame = FrameOf(focusIndex);
        var tip = GetGameObjectByName(parts[focusIndex].Tip);
        tip.Active = frame.Object.Active;

        // The tip's node is as high as the frame and as wide as the screen.
        var place = frame.GetCanvasRect(mCanvas);
        tip.Rect.SetSizeDataY(place.Height);
        tip.Rect.SetAnchorPosY(place.Center.Y - rectTransform!.GetCanvasRect(mCanvas).Center.Y);
    }

    protected override LayoutRect FrameOf(int focusIndex) => GetGameObjectByName(parts[focusIndex].Frame).Rect;
}
