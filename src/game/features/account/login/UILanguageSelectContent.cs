namespace Qel.Brenlo;

/// <summary>Lets the player choose a language at the first start.</summary>
public class UILanguageSelectContent : UIBaseWidget
{
    [Element] private Button m_NextButton = null!;

    protected override void RegisterButtonEvent() => m_NextButton.Clicked += static () =>
    {
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.IsFirstTimeOpenClient, 1);
        UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);
    };
}
