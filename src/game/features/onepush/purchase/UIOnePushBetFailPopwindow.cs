/*
 * Turns a failure state into a reason and a button label on a sheet that is 342 high, or 482 with
 * a banner. Both ShowBetFailView overloads pass through ShowBetFail, which stores the state,
 * writes the texts and slides the sheet in. The state is kept because a press on the button later
 * decides by it whether the way to get money opens.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Says why a purchase has not worked.</summary>
public class UIOnePushBetFailPopwindow() : UIOnePushBetResultPopwindow(342, -600, "AdViewAreaParent")
{
    [Element] private Text m_FailText = null!;
    [Element] private Button m_NextButton = null!;
    [Element] private Text m_NextTimeText = null!;

    private OnePushchaseBetFailState mOnePushchaseBetFailState;

    /// <summary>For what the app has noticed itself.</summary>
    public static UIOnePushBetFailPopwindow? ShowBetFailView(OnePushchaseBetFailState failState) => Open()?.ShowBetFail(failState, "");

    /// <summary>For what the server has refused.</summary>
    public static UIOnePushBetFailPopwindow? ShowBetFailView(string errorMessage) =>
        Open()?.ShowBetFail(OnePushchaseBetFailState.ServerError, errorMessage);

    protected override void RegisterButtonEvent() => m_NextButton.Clicked += OnNextButtonClick;

    private static UIOnePushBetFailPopwindow? Open() =>
        UIPageManager.ShowPopWindow<UIOnePushBetFailPopwindow>();

    private UIOnePushBetFailPopwindow ShowBetFail(OnePushchaseBetFailState failState, string errorMessage)
    {
        // Stored first, since the texts are chosen from the field and not from a parameter.
        mOnePushchaseBetFailState = failState;
        ShowBeiFailReason(errorMessage);
        SlideIn();
        return this;
    }

    private void ShowBeiFailReason(string errorMessage)
    {
        // A blank record stands in when no product is loaded, so the texts can still be made.
        var record = Record ?? new();
        // With a limit of 10 and 7 bought, 3 are left and the text names them; at 10 bought the
        // result is 0 and the arm without a number applies, which is why it stands before the
        // general one.
        var left = record.userLimit - record.buyNum;
        m_FailText.Value = mOnePushchaseBetFailState switch
        {
            OnePushchaseBetFailState.MoneyNotEnough => Say("@OnePushcha_BetFail_MoneyNot"),
            OnePushchaseBetFailState.CurIssuseIsCutOff => Say("@OnePushcha_BetFail_CurIssCutOff"),
            OnePushchaseBetFailState.MaxBetAmount => Say("@OnePushcha_MaxBetAmount", record.singleLimit),
            OnePushchaseBetFailState.MaxBetCountPer when left == 0 => Say("@OnePushcha_BetFail_MaxJoinTime2"),
            OnePushchaseBetFailState.MaxBetCountPer => Say("@OnePushcha_BetFail_MaxJoinTime", left),
            OnePushchaseBetFailState.MaxPlayerJoin => Say("@OnePushcha_BetFail_MaxJoinPlayer"),
            OnePushchaseBetFailState.NoEnoughtTimes => Say("@OnePushcha_NotEnoughTime", record.leftUnit),
            _ => errorMessage.Length > 0 ? errorMessage : Say("@SystemBusy"),
        };
        // The label says what the press is for; states with no step of their own just get a
        // confirmation.
        m_NextTimeText.Value = Say(mOnePushchaseBetFailState switch
        {
            OnePushchaseBetFailState.MoneyNotEnough => "@OnePushcha_BetFail_MoneyNot_Get",
            OnePushchaseBetFailState.CurIssuseIsCutOff => "@OnePushcha_BetFail_CurIssCutOff_ReTry",
            OnePushchaseBetFailState.ServerError => "@ReTry",
            _ => "@Sure",
        });
    }

    /// <summary>
    /// The money step starts at once and does not wait for the slide to end. The back key and the
    /// banner go through OnLeave, which here only slides out, so they do not lead to it.
    /// </summary>
    private void OnNextButtonClick()
    {
        SlideOut();
        if (mOnePushchaseBetFailState == OnePushchaseBetFailState.MoneyNotEnough)
            UIOnePushchasePage.OnHeadMoneyClickCallback();
    }
}
