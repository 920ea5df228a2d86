/*
 * Lets the player pick a play type and a draw, enter lines and send them to be checked. Opening
 * empties the number field and asks for the last draw of each day; the answer fills the draw
 * dropdown and, unless something was typed, the field. The field, not the dropdown, decides which
 * draw is checked. The answer to the check closes this window and opens the one with the results.
 */
namespace Qel.Brenlo;

/// <summary>The number check of Super 5 Ball. A day brings its last draw; any other one can be typed.</summary>
public class UISuperBallCheckNumberPopWindow()
    : UILotteryCheckPopWindow(PathDefine.UISuperBallCheckNumberInputItemPath, AdvertHomeLocation.Ball5ResultSearchTipClose)
{
    private const int DaysOnOffer = 30;

    [Element] private DropDown m_TypeDropdown = null!;
    [Element] private InputField m_DrawNumberInputField = null!;

    /// <summary>The number of the draw that was last chosen. What is typed in its place stays until another one is.</summary>
    private string mOfferedNumber = "";

    /// <summary>
    /// The enum's values are the line lengths themselves, so Straight3 asks for 3 numbers.
    /// </summary>
    protected override int NumbersPerLine => (int)m_CurrentType;

    /// <summary>
    /// Null when the field is empty, holds no whole number or overflows an int.
    /// </summary>
    protected override int? ChosenIssue => int.TryParse(m_DrawNumberInputField.Value, out var issue) ? issue : null;

    /// <summary>
    /// The dropdown's index is used directly on PlayTypes, so its options must stay in the order of
    /// that list.
    /// </summary>
    private SuperBallType m_CurrentType => Super5BallDataMgr.PlayTypes[m_TypeDropdown.Index];

    public static void Open() =>
        UIPageManager.ShowPopWindow<UISuperBallCheckNumberPopWindow>();

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_AddLineBtn.ClickedAfterAdvert(AdvertHomeLocation.Ball5ResultSearchTipAdd, () => AddLine());
        m_TypeDropdown.Changed += _ => BeginLines();
        m_DrawDataDropdown.Changed += _ => ShowChosenDraw();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_TypeDropdown.Clear();
        // Added after a Clear, since the window can be shown again and the types would otherwise
        // pile up.
        m_TypeDropdown.Add(Super5BallDataMgr.PlayTypes.Select(Super5BallDataMgr.GetTypeName));
        m_DrawNumberInputField.Value = mOfferedNumber = "";
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<LotySimpleIssueModel>>(UIEventUsage.ResponseGetDayLastIssue, (_, draws) => ShowCheckNumberView(draws));
        Listen<LotyCheckResponse>(UIEventUsage.ResponseGetCheckNumber, OnResponseGetCheckNumber);
        Listen(UIEventUsage.ResponseGetAddCheckNumber, _ => UpdateAddButton());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        RequestLastDraws();
    }

    protected override void RequestLastDraws() => RequestDraws(static () =>
        Super5BallModuleManager.RequestDayLastIssue($"{LotteryTimes.Now - DaysOnOffer * DateTime_Ex.DaySecondCount}"));

    protected override void ShowCheckNumberView(List<LotySimpleIssueModel> draws)
    {
        // An untouched field still equals mOfferedNumber, both being empty after opening, and so
        // follows the new draws. A typed 1234 against an offered 1200 differs, and is left as it
        // is.
        var isTyped = m_DrawNumberInputField.Value != mOfferedNumber;
        base.ShowCheckNumberView(draws);
        if (!isTyped)
            ShowChosenDraw();
    }

    protected override void Check(int issue, List<List<int>> lines) =>
        Super5BallModuleManager.RequestBallCheckNums($"{issue}",
            LotteryRequests.CodeList(lines.Select(line => Super5BallDataMgr.GetLineCode(m_CurrentType, line))));

    private void ShowChosenDraw()
    {
        // Reads the base's choice, because the override would only read back the field that is
        // being filled. Choosing the draw that was offered last changes nothing, so text typed
        // over it survives.
        if (base.ChosenIssue is { } issue && mOfferedNumber != $"{issue}")
            m_DrawNumberInputField.Value = mOfferedNumber = $"{issue}";
    }

    private void OnResponseGetCheckNumber(int messageId, LotyCheckResponse check)
    {
        Close();
        // The play type is read from the dropdown after Close, so closing must not reset its
        // index.
        UIPageManager.ShowPopWindow<UISuperBallWinPrizePopWindow>()?.InitView(m_CurrentType, check);
    }
}
