/*
 * Offers the store rating, the feedback window or plain closing, and hides itself after each of
 * them. Becoming visible is what counts as having asked: OnAfterVisible stores the app's version,
 * so a player who just closes the window is recorded like one who rates. ShowStarsRatingView does
 * not check that version; it shows the window whenever it is called.
 */
namespace Qel.Brenlo;

/// <summary>Asks for a rating in the store or for feedback, once for each version of the app.</summary>
public class UIStarsRatingPage : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onStarsRating = null!;
    [Element] private Button m_onFeedback = null!;
    [Element] private Button m_onClose = null!;

    public static UIStarsRatingPage? ShowStarsRatingView() => UIPageManager.ShowPopWindow<UIStarsRatingPage>();

    protected override void RegisterButtonEvent()
    {
        m_onStarsRating.ClickedWhileOpen(this, OnStarsRatingClick);
        m_onFeedback.ClickedWhileOpen(this, OnFeedbackClick);
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastShowStarsRatingVersion, ApplicationManager.mAppVersion);
    }

    private void OnStarsRatingClick()
    {
        APPFunctionJumpManager.S_Instance.ZuvatoJumpStarsRating();
        HidePopWindow();
    }

    private void OnFeedbackClick()
    {
        UIFeedbackPopWindow.Open();
        HidePopWindow();
    }
}
