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
}
