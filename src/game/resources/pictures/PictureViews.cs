using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What the pages of all features do with their pictures.</summary>
internal static class PictureViews
{
    /// <summary>Gives a button or a picture another sprite.</summary>
    public static void ShowSprite(this Component target, string path) =>
        ResourcesManagerUtility.LoadSpriteAssetSync(path, target.Object.Get<Image>());

    /// <summary>The same with one of a set of sprites, whose path has a hole for its number or name.</summary>
    public static void ShowSprite(this Component target, string path, object? which) =>
        target.ShowSprite(string.Format(CultureInfo.InvariantCulture, path, which));

    /// <summary>Becomes so wide, and as high as the shape of the picture asks.</summary>
    public static void TakeShapeOf(this LayoutRect rect, Sprite picture, float width) =>
        rect.SetSizeDataXY(width, width * picture.Size.Y / picture.Size.X);

    /// <summary>The badge of a player's level; level 0 has none.</summary>
    public static void ShowLevel(this Image badge, int level)
    {
        badge.Object.Active = level >= 1;
        if (level >= 1)
            badge.ShowSprite(SpritePathDefine.LevelPath, level);
    }

    /// <summary>A player's picture and its frame, with the usual ones until they have come.</summary>
    public static void ShowAvatar(this INetImage avatar, string? avatarUrl, INetImage frame, string? frameUrl)
    {
        avatar.SetSpriteFromUrl(avatarUrl, null, true, SpritePathDefine.DefaultAvaterIconPath);
        frame.SetSpriteFromUrl(frameUrl, null, true, SpritePathDefine.AvatarAddPath);
    }

    /// <summary>
    /// Loads a picture, which then is so wide and as high as its shape asks. Without a stand-in it is hidden until it has come.
    /// </summary>
    public static void ShowPicture(this NetImage image, string? url, float width, bool hasStandIn = true)
    {
        image.Object.Active = hasStandIn && !string.IsNullOrEmpty(url);
        if (string.IsNullOrEmpty(url))
        {
            // The row may be used again while the picture of its last entry is still on its way.
            image.ReleaseTexture2d();
            return;
        }
        image.SetSpriteFromUrl(url, (isLoaded, sprite) =>
        {
            if (!isLoaded || sprite is not { Size.X: > 0 } || !image.Alive())
                return;
            image.Rect.TakeShapeOf(sprite, width);
            image.Object.Active = true;
        }, hasStandIn, SpritePathDefine.DefaultNetDownloadSpritePath);
    }
}
