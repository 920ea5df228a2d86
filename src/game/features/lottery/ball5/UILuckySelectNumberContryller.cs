/*
 * Keeps one line of picked numbers with its draws and multiplier, and redraws the panel from these
 * after a change. Initialize must run first, because it binds the controls and collects the balls
 * and cells that Redraw walks through. Ball taps, the lucky dip and the clear button change
 * m_InputNumber, while draws, multiplier and the win tick come back from the keyboard through its
 * event. The play button checks the issue, the coins, the line and the blocked numbers, in that
 * order, before it sends an order.
 */
namespace Qel.Brenlo;

/// <summary>
/// The picker of one play type: eleven balls, the line picked from them, its draws and multiplier, and the button that orders it.
/// </summary>
public class UILuckySelectNumberContryller : Component
{
    /// <summary>What a line costs in the tutorial, and until the server has told.</summary>
    private const int GuideLinePrice = 10;

    /// <summary>Types of an order: it plays all its draws, or stops after a win.</summary>
    private const int EveryDraw = 1, UntilWin = 2;

    /// <summary>
    /// Kept in the order of picking, which the cells show, so sorting it would change what the
    /// player sees.
    /// </summary>
    private readonly List<int> m_InputNumber = [];

    [Element] private LayoutRect m_LuckyYourNumberPanel = null!;
    [Element] private SceneObject m_LuckyMultiStakePanel = null!;
    [Element] private SceneObject m_WinTopPanel = null!;
    [Element] private Toggle m_WinTopTg = null!;
    [Element] private Text m_LuckyTodayNumber = null!;
    [Element] private Text m_DrawNumberText = null!;
    [Element] private Text m_StakeNumberText = null!;
    [Element] private Button m_TipsBtn = null!;
    [Element] private Button m_TipsPopHideBtn = null!;
    [Element] private Button m_LuckyDipBtn = null!;
    [Element] private Button m_EmptyBtn = null!;
    [Element] private Button m_MultiDrawBtn = null!;
    [Element] private Button m_StakeBtn = null!;
    [Element] private Button m_PlayBtn = null!;

    private List<UINumberItem> m_NumberItenBtns = [];
    private List<UIShowSelectNumber> m_ShowNumberText = [];
    private UIKeyboard m_KeyboardScript = null!;
    private int m_DrawNumber = 1;
    private int m_StakeNumber = 1;

    [Stored] public SuperBallType m_SuperBallType { get; set; }

    /// <summary>
    /// Read anew each time, so the cost follows a new issue: 10 in the tutorial even if an issue is
    /// known, otherwise the issue's price, and 10 again while there is none.
    /// </summary>
    private static int LinePrice =>
        UISuper5BallModule_Guide.CheckIfNeedShowGuide() ? GuideLinePrice : Super5BallDataMgr.IssueInfo?.linePrice ?? GuideLinePrice;

    /// <summary>
    /// The numeric value of the play type is the length of its line, so renumbering SuperBallType
    /// would change how many balls a line needs.
    /// </summary>
    private int m_NumberCount => (int)m_SuperBallType;

    private bool m_IsTickWinTop { get => m_WinTopTg.On; set => m_WinTopTg.On = value; }

    private bool IsComplete => m_InputNumber.Count == m_NumberCount;

    /// <summary>
    /// 3 draws at multiplier 2 and a line price of 10 cost 3 * 2 * 10 = 60.
    /// </summary>
    private int Cost => m_DrawNumber * m_StakeNumber * LinePrice;

    /// <summary>Called once by the page, whether the picker shows or not.</summary>
    public void Initialize(UIKeyboard keyboard)
    {
        ElementAttribute.Bind(this);
        m_KeyboardScript = keyboard;
        m_NumberItenBtns = [.. Object.Below<UINumberItem>()];
        m_ShowNumberText = [.. Object.Below<UIShowSelectNumber>()];
        keyboard.onUpdateDrawStakeInfo += UpdateDrawStakeInfo;
        m_LuckyDipBtn.ClickedAndTraced(LuckyRandowSelectClick, AppsFlyerEventDefine.super_5_ball_Use_lucky_machine_selectionEvent);
        m_EmptyBtn.ClickedAndTraced(() => Pick([]), AppsFlyerEventDefine.Clear_betting_contentEvent);
        m_MultiDrawBtn.ClickedAndTraced(() => OpenKeyboard(KeyBoardType.MultiDraw), AppsFlyerEventDefine.Click_on_the_chase_buttonEvent);
        m_StakeBtn.ClickedAndTraced(() => OpenKeyboard(KeyBoardType.Stake), AppsFlyerEventDefine.Click_on_the_betting_multiplierEvent);
        m_TipsBtn.ClickedAfterAdvert(AdvertHomeLocation.Ball5FriendTip, () => m_TipsPopHideBtn.Object.Active = true,
            AppsFlyerEventDefine.Click_on_the_hint_to_see_the_hot_cold_numbersEvent);
        m_TipsPopHideBtn.Clicked += () => m_TipsPopHideBtn.Object.Active = false;
        m_PlayBtn.Clicked += OnPlayClick;
        ClearInfo();
    }

    /// <summary>Picks a number, if the line has room.</summary>
    public void OnLuckyNumberClick(int number)
    {
        // A tap on a full line adds nothing. Repeats are not tested here, as a marked ball sends
        // its tap to OnLuckyDeleteNumberClick instead.
        if (!IsComplete)
            m_InputNumber.Add(number);
        Redraw();
    }

    public void OnLuckyDeleteNumberClick(int number)
    {
        // Later numbers move up a place: 3, 7, 9 without 7 becomes 3, 9, and the next pick goes
        // last.
        m_InputNumber.Remove(number);
        Redraw();
    }

    public void LuckyRandowSelectClick()
    {
        LotterySounds.Tumble();
        Pick(Randow_Ex.GetRandoms(m_NumberCount, 1, Super5BallDataMgr.HighestNumber + 1));
    }

    /// <summary>Empties the line, and goes back to one draw at multiplier 1.</summary>
    public void ClearInfo()
    {
        // The draws, the multiplier and the tick are reset before Pick, whose Redraw writes them
        // to the panel.
        m_DrawNumber = 1;
        m_StakeNumber = 1;
        m_IsTickWinTop = false;
        m_TipsPopHideBtn.Object.Active = false;
        Pick([]);
    }

    /// <summary>The issue has come, and perhaps another price than was shown.</summary>
    public void ShowCost() => m_LuckyTodayNumber.Value = Coins(Cost);

    private static void Prompt(string message) =>
        UIPageHelpUtility.PushSpecialPromptPage(true, "", message, "@confirm", PromptButtonStateEnum.OnlySureButton, null, true);

    private void Pick(int[] numbers)
    {
        m_InputNumber.Clear();
        m_InputNumber.AddRange(numbers);
        Redraw();
    }

    private void OpenKeyboard(KeyBoardType field)
    {
        m_KeyboardScript.SetInfo(m_DrawNumber, m_StakeNumber, m_IsTickWinTop, m_SuperBallType);
        m_KeyboardScript.ShowHideKeyboardPanel(true, field);
    }

    private void UpdateDrawStakeInfo(int draw, int stake, bool isShowWinTop, SuperBallType type)
    {
        // The pickers share one keyboard and hear its updates together, so an update for another
        // play type must be ignored.
        if (type != m_SuperBallType)
            return;
        m_DrawNumber = draw;
        m_StakeNumber = stake;
        m_IsTickWinTop = isShowWinTop;
        Redraw();
        // Has to follow Redraw, which sets the same panel by the tick alone: 3 draws without a
        // tick would leave it hidden.
        ShowWinTop(draw > 1);
    }

    private void Redraw()
    {
        foreach (var key in m_NumberItenBtns)
            key.UpdateState(m_InputNumber.Contains(key.m_Number));
        // Cells past the last pick are blanked: with 3 and 7 picked, places 0 and 1 show them and
        // the rest get an empty text.
        foreach (var (place, cell) in m_ShowNumberText.Index())
            cell.ShowHideSelImg(place < m_InputNumber.Count ? $"{m_InputNumber[place]}" : "", place < m_InputNumber.Count);
        m_EmptyBtn.Object.Active = m_InputNumber.Count > 0;
        m_LuckyMultiStakePanel.Active = IsComplete;
        m_DrawNumberText.Value = $"{m_DrawNumber}";
        m_StakeNumberText.Value = $"{m_StakeNumber} X";
        ShowCost();
        ShowWinTop(m_IsTickWinTop);
    }

    private void ShowWinTop(bool isShown)
    {
        m_WinTopPanel.Active = isShown;
        // An unfinished line has height 300 whatever isShown says; a full one takes 470, or 500
        // with the win panel.
        m_LuckyYourNumberPanel.SetSize(Axis.Vertical, !IsComplete ? 300 : isShown ? 500 : 470);
    }

    private void OnPlayClick()
    {
        if (Super5BallDataMgr.IssueInfo is not { } issue)
        {
            // The page says what is wrong if none comes. Nobody pays a price that he has not seen.
            var shownCost = Cost;
            Super5BallModuleManager.RequestGetIssue(0, isStart: true, () =>
            {
                // If a cost of 10 was shown and the issue makes it 20, nothing is ordered and the
                // player has to press again. The same holds if this picker is no longer active.
                if (Cost == shownCost && Object.ActiveInScene)
                    OnPlayClick();
            });
            return;
        }
        if (!OauthDataMgr.CheckUserCoinEnough(Cost))
            return;
        if (!IsComplete)
            Prompt(Say("@pick_empty_choose_nums_tips"));
        else if (Super5BallDataMgr.FindBlocked(issue.codeBlack, m_InputNumber) is { } blocked)
            Prompt($"<size=30>{Say("@ball_5_code_black_tips")}<color=#ffd200> {blocked}</color></size>");
        else
            Super5BallModuleManager.RequestPlaceOrder(issue.issue,
                LotteryRequests.CodeList([Super5BallDataMgr.GetLineCode(m_SuperBallType, m_InputNumber)]),
                m_StakeNumber, Cost, 1, m_DrawNumber, m_IsTickWinTop ? UntilWin : EveryDraw, LotteryRequests.PickedOnPage, ClearInfo);
    }
}
