using Corvane;
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Pictures from the net whose proportions are only known once they have come.</summary>
public static class NetImageSizing
{
    /// <summary>Shows the picture at the address in this width, and as high as its proportions make it.</summary>
    public static void ShowInWidth(this NetImage image, string? url, float width) => image.SetSpriteFromUrl(url, (isSuccess, sprite) =>
    {
        if (isSuccess && sprite is not null)
            image.Rect.SetSizeDataXY(width, width * sprite.Size.Y / sprite.Size.X);
    }, true, SpritePathDefine.DefaultNetDownloadSpritePath);
}
