namespace Qel.Brenlo;

/// <summary>The sections of the login page.</summary>
public enum LoginPageContentEnum
{
    None = -1,
    BaseInfor = 0,
    ProgressChange = 1,
    LanguageSelect = 2,
    LoginInfor = 3,
}
