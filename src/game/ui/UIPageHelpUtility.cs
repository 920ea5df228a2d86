using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Short messages and questions over the current page, and the way to the login page.</summary>
public static class UIPageHelpUtility
{
    /// <summary>Shows a message for some seconds; one that begins with "@" is a key of the text tables.</summary>
    public static void PushErrorMessage(string message, bool isBelongCurPage, float timeInterval) { }

    /// <summary>Asks something with one button.</summary>
    public static void PushSpecialPromptPage(bool isBelongCurPage, string title, string message, string buttonText, PromptButtonStateEnum buttonStateEnum, Action? operateCallback, bool isShowClose) { }

    /// <summary>Opens the login page on one of its sections.</summary>
    public static void ShowLoginPageView(LoginPageContentEnum contentEnum) =>
        UIPageManager.OpenChangePage<UILoginBasePage>(NameDefine.UILoginBasePageName, PathDefine.UILoginBasePagePath)?.ShowWindowView(contentEnum);
}
