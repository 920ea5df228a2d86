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
    public static UIOnePushBetFailPopwindow? ShowBetFailView(string errorMessage) => Open()?.ShowBetFail(OnePushchaseBetFailState.ServerError, errorMessage);

    protected override void RegisterButtonEvent() => m_NextButton.Clicked += OnNextButtonClick;

    private static UIOnePushBetFailPopwindow? Open() =>
        UIPageManager.ShowPopWindow<UIOnePushBetFailPopwindow>();

    private UIOnePushBetFailPopwindow ShowBetFail(OnePushchaseBetFailState failState, string errorMessage)
    {
        mOnePushchaseBetFailState = failState;
        ShowBeiFailReason(errorMessage);
        SlideIn();
        return this;
    }

    private void ShowBeiFailReason(string errorMessage)
    {
        var record = Record ?? new();
        var (reason, answer) = mOnePushchaseBetFailState switch
        {
            OnePushchaseBetFailState.MoneyNotEnough => (Say("@OnePushcha_BetFail_MoneyNot"), "@OnePushcha_BetFail_MoneyNot_Get"),
            OnePushchaseBetFailState.CurIssuseIsCutOff => (Say("@OnePushcha_BetFail_CurIssCutOff"), "@OnePushcha_BetFail_CurIssCutOff_ReTry"),
            OnePushchaseBetFailState.MaxBetAmount => (Say("@OnePushcha_MaxBetAmount", record.singleLimit), "@Sure"),
            OnePushchaseBetFailState.MaxBetCountPer when record.userLimit == record.buyNum => (Say("@OnePushcha_BetFail_MaxJoinTime2"), "@Sure"),
            OnePushchaseBetFailState.MaxBetCountPer => (Say("@OnePushcha_BetFail_MaxJoinTime", record.userLimit - record.buyNum), "@Sure"),
            OnePushchaseBetFailState.MaxPlayerJoin => (Say("@OnePushcha_BetFail_MaxJoinPlayer"), "@Sure"),
            OnePushchaseBetFailState.NoEnoughtTimes => (Say("@OnePushcha_NotEnoughTime", record.leftUnit), "@Sure"),
            _ => (errorMessage.Length > 0 ? errorMessage : Say("@SystemBusy"), "@ReTry"),
        };
        (m_FailText.Value, m_NextTimeText.Value) = (reason, Say(answer));
    }

    private void OnNextButtonClick()
    {
        SlideOut();
        if (mOnePushchaseBetFailState == OnePushchaseBetFailState.MoneyNotEnough)
            UIOnePushchasePage.OnHeadMoneyClickCallback();
    }
}
