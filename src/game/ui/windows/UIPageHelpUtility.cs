using Corvane.Localization;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// Short messages and questions over the current page, and the way to the login pages. Texts that begin with "@" are keys.
/// </summary>
public static class UIPageHelpUtility
{
    /// <summary>
    /// Shows a message for some seconds. One that belongs to the current page hides with it. It does nothing for a failure that the page
    /// itself shows in place of what it has asked for.
    /// </summary>
    public static void PushErrorMessage(string? message, bool isBelongCurPage = true, float timeInterval = 2)
    {
        if (!string.IsNullOrEmpty(message) && !Inquiry.IsToldElsewhere)
            UIGenerateTextPopWindow.ShowGenerateTextTip(isBelongCurPage, message, null, timeInterval);
    }

    /// <summary>Shows a tip that fades in and out.</summary>
    public static void ShowTipMessage(string message) =>
        UIPageManager.ShowPopWindow<UIGeneralTipPopWindow>(NameDefine.UIGeneralTipPopWindowName, PathDefine.UIGeneralTipPopWindowPath,
            isBelongCurPage: false, isCreateInstanceIfIsShowing: true)?.ShowTipMessage(message);

    /// <summary>
    /// Shows a message alone, for some seconds, or a question above all others. An empty title or button text is given a usual one.
    /// </summary>
    public static UIGeneratePopupPage? PushGeneralPromptPage(
        PromptType type, bool isBelongCurPage, string? title, string? message, float timeInterval,
        string? confimBtnTxt, string? cancelBtnTxt, PromptButtonStateEnum buttonStateEnum,
        Action? confirmAction, Action? cancelAction, bool isShowClose, bool isCancelWanted = false)
    {
        if (string.IsNullOrEmpty(message))
            return null;
        message = TextOf(message);
        if (type == PromptType.PROMPT_OnlyText)
        {
            UIGenerateTextPopWindow.ShowGenerateTextTip(isBelongCurPage, message, null, timeInterval);
            return null;
        }
        var window = UIPageManager.ShowPopWindow<UIGeneratePopupPage>(
            NameDefine.UIGeneratePopupPageName, PathDefine.UIGeneratePopupPagePath, isBelongCurPage, isCreateInstanceIfIsShowing: true);
        window?.SetMessage(type, TitleOf(title), message, TextOf(confimBtnTxt, "@confirm"), TextOf(cancelBtnTxt, "@confirm"),
            buttonStateEnum, isShowClose, confirmAction, cancelAction, isCancelWanted);
        return window;
    }

    /// <summary>Asks something with one button.</summary>
    public static void PushSpecialPromptPage(bool isBelongCurPage, string? title, string? message, string? buttonText,
        PromptButtonStateEnum buttonStateEnum, Action? operateCallback, bool isShowClose)
    {
        if (buttonStateEnum == PromptButtonStateEnum.OnlySureButton)
            PushGeneralPromptPage(PromptType.PROMPT_HAVE_TITLE, isBelongCurPage, title, message, 0, buttonText, "", buttonStateEnum,
                operateCallback, null, isShowClose);
        else if (buttonStateEnum == PromptButtonStateEnum.OnlyCancelButton)
            PushGeneralPromptPage(PromptType.PROMPT_HAVE_TITLE, isBelongCurPage, title, message, 0, "", buttonText, buttonStateEnum, null,
                operateCallback, isShowClose);
    }

    /// <summary>Asks something with two buttons. The gold one is for what most players want.</summary>
    public static void PushSpecialPromptPage_DoubleButton(bool isBelongCurPage, string? title, string? message, string? confimBtnTxt,
        string? cancelBtnTxt, Action? confirmAction, Action? cancelAction, bool isShowClose, bool isCancelWanted = false) =>
        PushGeneralPromptPage(PromptType.PROMPT_HAVE_TITLE, isBelongCurPage, title, message, 0, confimBtnTxt, cancelBtnTxt,
            PromptButtonStateEnum.DoubleButton, confirmAction, cancelAction, isShowClose, isCancelWanted);

    /// <summary>Tells something with one button in the middle.</summary>
    public static UIGeneratePopupPage? PushSpecialPromptPage_SureButton(bool isBelongCurPage, string? title, string? message,
        string? confimBtnTxt, string? cancelBtnTxt, Action? confirmAction, Action? cancelAction, bool isShowClose) =>
        PushGeneralPromptPage(PromptType.PROMPT_OnlyMiddleBtn_AndClose, isBelongCurPage, title, message, 0, confimBtnTxt, cancelBtnTxt,
            PromptButtonStateEnum.OnlySureButton, confirmAction, cancelAction, isShowClose);

    /// <summary>Offers to try again what failed.</summary>
    public static UIGeneratePopupPage? PushErrorRetryView(Action? confirmAction, bool isShowClose, bool isBelongCurPage, string? title,
        string? message, string? sureBtnText) =>
        PushGeneralPromptPage(PromptType.PROMPT_HAVE_TITLE, isBelongCurPage, title, message, 0, sureBtnText, "",
            PromptButtonStateEnum.OnlySureButton, confirmAction, null, isShowClose);

    /// <summary>Opens the login page on one of its sections.</summary>
    public static void ShowLoginPageView(LoginPageContentEnum contentEnum) =>
        UIPageManager.OpenChangePage<UILoginBasePage>()?.ShowWindowView(contentEnum);

    /// <summary>Opens the phone log-in page on one of its sections.</summary>
    public static void ShowPhonePageView(PhoneLoginContentEnum contentEnum) =>
        UIPageManager.OpenChangePage<UIPhoneLoginBasePage>()?.ShowWindowView(contentEnum);

    /// <summary>The title of a prompt, or the usual one.</summary>
    internal static string TitleOf(string? title) => TextOf(title, "@titleTxt");

    /// <summary>A text, the text of its key, or the usual text in place of none. An "@" alone is no key.</summary>
    internal static string TextOf(string? text, string usual = "")
    {
        var wanted = string.IsNullOrEmpty(text) ? usual : text;
        return wanted.Length > 1 ? LocalizationManager.LocalizationStringCheck(wanted) : wanted;
    }
}
