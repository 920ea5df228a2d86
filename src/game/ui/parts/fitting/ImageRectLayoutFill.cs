using System.Numerics;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Gives a picture a size in its parent by a rule that keeps its shape, once.</summary>
public sealed class ImageRectLayoutFill : Component
{
    [Stored] public Image? Target;
    [Stored] public LayoutRect? ParentTarget;
    [Stored] public ImageRectFillType FillType = ImageRectFillType.KeepAspect_LimitToParentFull;

    public enum ImageRectFillType
    {
        /// <summary>Its own size, or smaller to fit.</summary>
        KeepAspect_LimitToParentRect = 0,

        /// <summary>Covers the parent.</summary>
        KeepAspect_LimitToParentFull = 1,

        /// <summary>As large as fits.</summary>
        KeepAspect_LimitToParentScale = 2,
    }

    public void AutoFill()
    {
        if (!Target.Alive() || Target.Sprite is not { } sprite || !ParentTarget.Alive())
            return;
        var size = sprite.Size;
        var room = ParentTarget.Size;
        Target.Rect.SizeDelta = FillType switch
        {
            ImageRectFillType.KeepAspect_LimitToParentRect => QelCommon.GetPerfectSizeForView(size.Y, size.X, room.Y, room.X),
            ImageRectFillType.KeepAspect_LimitToParentScale => QelCommon.GetPerfectSizeStrecthBorder(size.Y, size.X, room.Y, room.X),
            _ => QelCommon.GetStretchingSize(size, room),
        };
    }

    /// <summary>Takes the picture beside it and its parent, where the template names no others.</summary>
    public void AttachTarget()
    {
        Target = Target.OrNull() ?? Object.Get<Image>();
        if (!Target.Alive())
            return;
        Target.Rect.AnchorMin = Target.Rect.AnchorMax = new Vector2(0.5f);
        ParentTarget = ParentTarget.OrNull() ?? Target.Object.Parent?.Rect;
    }

    protected override void OnCreated()
    {
        AttachTarget();
        AutoFill();
    }
}
