using System.Globalization;
using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>What several pages of the account draw alike.</summary>
internal static class AccountViews
{
    /// <summary>Switches a button on and gold, or off and grey.</summary>
    public static void SetReady(this Button button, bool isReady, Image? face)
    {
        button.Interactable = isReady;
        if (face is not null)
            ResourcesManagerUtility.LoadSpriteAssetSync(isReady ? SpritePathDefine.BigButton_jinseSpritePath : SpritePathDefine.ButtonHuiseSpritePath, face);
    }

    /// <summary>Masks a password or shows it, with the icon that says which.</summary>
    public static void Mask(this InputField password, bool isHidden, SceneObject hiddenIcon, SceneObject shownIcon)
    {
        password.Kind = isHidden ? InputKind.Password : InputKind.Any;
        (hiddenIcon.Active, shownIcon.Active) = (isHidden, !isHidden);
    }

    /// <summary>The badge of a level; level 0 has none.</summary>
    public static void ShowLevel(this Image badge, int level)
    {
        badge.Object.Active = level >= 1;
        if (level >= 1)
            ResourcesManagerUtility.LoadSpriteAssetSync(string.Format(CultureInfo.InvariantCulture, SpritePathDefine.LevelPath, level), badge);
    }

    /// <summary>Gets a picture, and gives it this width and the height that goes with it.</summary>
    public static void ShowAtWidth(this NetImage image, string? url, float width) => image.SetSpriteFromUrl(url, (isSuccess, sprite) =>
    {
        if (isSuccess && sprite is { Size.X: > 0 })
            image.Rect.SetSizeDataXY(width, width * sprite.Size.Y / sprite.Size.X);
    }, true, SpritePathDefine.DefaultNetDownloadSpritePath);
}
