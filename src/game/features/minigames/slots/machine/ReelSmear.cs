using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Smears the symbols of a reel along its way, the more the faster it rolls.</summary>
public class ReelSmear : Component
{
    private const float S_Fastest = 5000;
    private const float S_Longest = 1.7f;

    private float mPlace;
    private float mShare;

    /// <summary>Holds the cells of the reel.</summary>
    [Stored] public LayoutRect? Content;

    protected override void OnLateFrame()
    {
        if (Clock.Delta <= 0 || !Content.Alive())
            return;
        var place = Content.Position.Y;
        var share = Math.Min(1, Math.Abs(place - mPlace) / Clock.Delta / S_Fastest);
        mPlace = place;
        if (share == mShare)
            return;
        mShare = share;
        foreach (var cell in Content.Object.Children)
            if (cell.FindBelow("SymbelImage")?.Get<Image>() is { } symbol)
            {
                symbol.Rect.Scale = Vector2.Lerp(Vector2.One, new Vector2(0.92f, S_Longest), share);
                symbol.Color = symbol.Color.WithAlpha(1 - share * 0.45f);
            }
    }
}
