namespace Qel.Brenlo;

/// <summary>What several pages of the account draw alike.</summary>
internal static class AccountViews
{
    private static readonly Color S_Ink = ColorExpand.ColorFromRGB(0x5A2900);

    /// <summary>What a guest is promised for signing up.</summary>
    public static string SignUpOffer => Say("@NewUser_Login", QelCommon.HandleCurrencyDisplay(CommonDataMgr.mLoginRewardMoney));

    /// <summary>Switches a button on and gold, or off and grey.</summary>
    public static void SetReady(this Button button, bool isReady, Image? face)
    {
        button.Interactable = isReady;
        if (face is null)
            return;
        face.ShowSprite(isReady ? SpritePathDefine.BigButton_jinseSpritePath : SpritePathDefine.ButtonHuiseSpritePath);
        button.Object.Below<Text>().First().Color = isReady ? S_Ink : Color.White;
    }

    /// <summary>Masks a password or shows it, with the icon that says which.</summary>
    public static void Mask(this InputField password, bool isHidden, SceneObject hiddenIcon, SceneObject shownIcon)
    {
        password.Kind = isHidden ? InputKind.Password : InputKind.Any;
        hiddenIcon.Active = isHidden;
        shownIcon.Active = !isHidden;
    }

    /// <summary>Shows a masked password, or masks it again. Typing goes on.</summary>
    public static void SwitchMask(this InputField password, SceneObject hiddenIcon, SceneObject shownIcon)
    {
        password.Mask(!hiddenIcon.Active, hiddenIcon, shownIcon);
        password.Focus();
    }
}
