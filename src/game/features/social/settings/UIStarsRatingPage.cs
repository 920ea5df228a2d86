using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>Asks for a rating in the store or for feedback, once for each version of the app.</summary>
public class UIStarsRatingPage : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onStarsRating = null!;
    [Element] private Button m_onFeedback = null!;
    [Element] private Button m_onClose = null!;

    public static UIStarsRatingPage? ShowStarsRatingView() => UIPageManager.ShowPopWindow<UIStarsRatingPage>(NameDefine.UIStarsRatingPageName, PathDefine.UIStarsRatingPagePath);

    protected override void RegisterButtonEvent()
    {
        m_onStarsRating.Clicked += APPFunctionJumpManager.S_Instance.ZuvatoJumpStarsRating;
        m_onFeedback.Clicked += static () => UIPageManager.ShowPopWindow<UIFeedbackPopWindow>(NameDefine.UIFeedbackPopWindowName, PathDefine.UIFeedbackPopWindowPath);
        foreach (var button in (Button[])[m_onStarsRating, m_onFeedback, m_onClose])
            button.Clicked += () => HidePopWindow();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastShowStarsRatingVersion, ApplicationManager.mAppVersion);
    }
}
