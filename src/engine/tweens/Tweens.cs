/*
 * Builds tweens that carry a property of a layout rectangle, graphic, canvas group or image to an
 * end value within the given seconds. Each method hands Tween the object, a function that reads
 * the property, one that writes it, the end value and the time, and returns the resulting Tween;
 * no state is kept here. TurnTo alone goes through Tween.Lead with its own blend. Its short way
 * cuts the difference to at most half a turn, so from 350 to 10 it adds 20 and ends at 370.
 */
using System.Numerics;

namespace Engine;

/// <summary>Tweens of rectangles and graphics.</summary>
public static class Tweens
{
    public static Tween MoveTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.Position, value => rect.Position = value, to, seconds);
    /// <summary>
    /// The setter reads the position afresh on each call and replaces X alone, so a Y changed
    /// meanwhile, by MoveYTo for instance, is kept.
    /// </summary>
    public static Tween MoveXTo(this LayoutRect rect, float to, float seconds) =>
        Tween.To(rect, () => rect.Position.X, value => rect.Position = rect.Position with { X = (float)value }, to, seconds);
    public static Tween MoveYTo(this LayoutRect rect, float to, float seconds) =>
        Tween.To(rect, () => rect.Position.Y, value => rect.Position = rect.Position with { Y = (float)value }, to, seconds);
    public static Tween MoveLocalTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.LocalPosition, value => rect.LocalPosition = value, to, seconds);
    public static Tween MoveWorldTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.WorldPosition, value => rect.WorldPosition = value, to, seconds);
    public static Tween SizeTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.SizeDelta, value => rect.SizeDelta = value, to, seconds);
    public static Tween OffsetMaxTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.OffsetMax, value => rect.OffsetMax = value, to, seconds);
    public static Tween ScaleTo(this LayoutRect rect, Vector2 to, float seconds) =>
        Tween.To(rect, () => rect.Scale, value => rect.Scale = value, to, seconds);

    /// <summary>The short way, or the full way by number: from 0 to -720 is two turns clockwise.</summary>
    public static Tween TurnTo(this LayoutRect rect, float angle, float seconds, bool shortWay = true) =>
        Tween.Lead(rect, () => (double)rect.Angle, value => rect.Angle = (float)value, angle, seconds,
            (from, to, share) => from + (shortWay ? Math.IEEERemainder(to - from, 360) : to - from) * share);

    public static Tween ColorTo(this Graphic graphic, Color to, float seconds) =>
        Tween.To(graphic, () => graphic.Color, value => graphic.Color = value, to, seconds);
    /// <summary>
    /// Red, green and blue come from the colour of the moment, so they may change during the fade.
    /// ColorTo writes the whole colour, so running both on one graphic makes them compete for the
    /// alpha.
    /// </summary>
    public static Tween FadeTo(this Graphic graphic, float alpha, float seconds) =>
        Tween.To(graphic, () => graphic.Color.A, value => graphic.Color = graphic.Color.WithAlpha((float)value), alpha, seconds);
    public static Tween FadeTo(this CanvasGroup group, float alpha, float seconds) =>
        Tween.To(group, () => group.Alpha, value => group.Alpha = (float)value, alpha, seconds);
    public static Tween FillTo(this Image image, float share, float seconds) =>
        Tween.To(image, () => image.FillAmount, value => image.FillAmount = (float)value, share, seconds);
}
