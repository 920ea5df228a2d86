using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Offers a reward for a video.</summary>
public static class UIAdRewardPopupPage
{
    /// <summary>Shows it; the cancel button starts the video.</summary>
    public static void ShowAdRewardPop(PromptType type, bool isBelongCurPage, string title, string message, string confimBtnTxt, string cancelBtnTxt,
        Action? confirmAction, Action? cancelAction, float timeInterval, PromptButtonStateEnum buttonStateEnum, long adshieldBit) =>
        UIPageHelpUtility.PushGeneralPromptPage(type, isBelongCurPage, title, message, timeInterval, confimBtnTxt, cancelBtnTxt, buttonStateEnum, confirmAction, cancelAction, true);
}
