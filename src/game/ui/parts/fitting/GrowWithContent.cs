namespace Corvane.UI;

/// <summary>
/// On a scroll view whose height fits: it is as high as its content, and only what is longer than a limit has to be scrolled.
/// </summary>
public class GrowWithContent : Component, IWishSize
{
    /// <summary>The height at which it stops growing.</summary>
    [Stored] public float Most { get; set; }

    public float WishWidth => float.NaN;

    public float WishHeight(float width) =>
        Object.Get<ScrollView>()?.Content.OrNull()?.Object.Get<IWishSize>() is { } content
            ? Math.Min(content.WishHeight(width), Most)
            : float.NaN;

    /// <summary>A window that is used again begins at the top of its new text.</summary>
    protected override void OnActivated() => Object.Get<ScrollView>()?.Position = new(0, 1);
}
