/*
 * Edits two numbers, draws and multiplier, and reports them through onUpdateDrawStakeInfo only
 * when the player confirms. The page calls Initialize first, fills the quick buttons with
 * ShowPresets, loads the values with SetInfo and then shows the panel. Keys change whichever
 * number is being edited, while quick buttons name theirs. Each change ends in Redraw, which keeps
 * texts, toggle and panel height in step. Upper limits for typing come from
 * Super5BallDataMgr.IssueInfo.
 */
namespace Qel.Brenlo;

/// <summary>The keyboard that slides up to set for how many draws a line is played, and at which multiplier.</summary>
public class UIKeyboard : Component
{
    private const float Height = 660;
    /// <summary>
    /// Also the distance by which the panel is lowered before it slides in, so that even the taller
    /// form starts out fully shifted.
    /// </summary>
    private const float HeightWithToggle = 730;

    private readonly TypedNumber mDraws = new();
    private readonly TypedNumber mStake = new();

    [Element] private LayoutRect m_KeyboardPanel = null!;
    [Element] private SceneObject m_MultiBtns = null!;
    [Element] private SceneObject m_StakeBtns = null!;
    [Element] private SceneObject m_MultiSel = null!;
    [Element] private SceneObject m_StakeSel = null!;
    [Element] private Button m_Multi = null!;
    [Element] private Button m_Stake = null!;
    [Element] private Text m_DrawText = null!;
    [Element] private Text m_StakeText = null!;
    [Element] private Toggle m_Toggle = null!;

    /// <summary>
    /// Kept only to be handed back on confirming, so that the right picker takes the values.
    /// </summary>
    private SuperBallType m_CurrentType;

    /// <summary>The player has confirmed draws, multiplier and whether a win ends the order, for the picker of a play type.</summary>
    public event Action<int, int, bool, SuperBallType>? onUpdateDrawStakeInfo;

    // The text may begin with a blank, for the records, which join it to a number.
    private static string DrawsWord => Say("@ballMulti").TrimStart();

    /// <summary>
    /// The visible group of quick buttons is the only record of which number is being edited;
    /// hiding it elsewhere would redirect the keys.
    /// </summary>
    private bool IsEditingDraws => m_MultiBtns.Active;

    private TypedNumber Edited => IsEditingDraws ? mDraws : mStake;

    /// <summary>Called once by the page, while the keyboard is still hidden.</summary>
    public void Initialize()
    {
        // Must come first, as the element fields used below are null until they are bound. A
        // second call would attach the click handlers twice.
        ElementAttribute.Bind(this);
        // A click on the keyboard's own object closes it without reporting anything.
        Object.Get<Button>()!.Clicked += Hide;
        m_Multi.Clicked += OnMultiClick;
        m_Stake.Clicked += OnStakeClick;
        var keypad = Object.Add<UIKeypad>();
        keypad.Digit = InputKeyClick;
        keypad.Erase = InputKeyDeleteClick;
        // Confirm is a function that returns the action, so the method is handed over here and not
        // called.
        keypad.Confirm = () => InputKeySureClick;
    }

    /// <summary>Gives the quick buttons the numbers that an issue offers.</summary>
    public void ShowPresets(LotyIssueResponse issue)
    {
        // Zip stops at the shorter side: with four buttons and three offers, the fourth keeps what
        // it had. A missing list changes no button.
        foreach (var (button, draws) in m_MultiBtns.Below<UIMultiStakeItem>().Zip(issue.multiDrawList ?? []))
            button.SetNumber(draws, DrawsWord);
        foreach (var (button, stake) in m_StakeBtns.Below<UIMultiStakeItem>().Zip(issue.multipleList ?? []))
            button.SetNumber(stake, " X");
    }

    public void SetInfo(int draw, int stake, bool isShowWinTop, SuperBallType type)
    {
        // All values are set before Redraw, which turns the toggle off again when there is only
        // one draw.
        mDraws.Set(draw);
        mStake.Set(stake);
        m_Toggle.On = isShowWinTop;
        m_CurrentType = type;
        Redraw();
    }

    public void ShowHideKeyboardPanel(bool isShow, KeyBoardType type)
    {
        Object.Active = isShow;
        // Stops a slide still under way, which would otherwise go on moving the panel after it is
        // put back below.
        Tween.KillAll(m_KeyboardPanel.Object);
        m_KeyboardPanel.SetAnchorPosY(-HeightWithToggle);
        Edit(type);
        if (isShow)
        {
            m_KeyboardPanel.MoveYTo(0, 0.3f).By(Ease.OutQuart);
            return;
        }
        // Reached on every hiding, including the one that follows a confirmation.
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Close_the_number_chasing_pop_up_layerEvent);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Close_the_betting_pop_upEvent);
    }

    /// <summary>A quick button replaces the draws or the multiplier.</summary>
    public void MultiStakeItemNumber(int number, bool isMulti)
    {
        var field = isMulti ? mDraws : mStake;
        field.Set(number);
        Redraw();
    }

    public void InputKeyClick(int digit)
    {
        // Without an issue or a limit, and with a limit of 0, the most is 1; a maxDraw of 20 gives
        // 20.
        var most = Math.Max(1, (IsEditingDraws ? Super5BallDataMgr.IssueInfo?.maxDraw : Super5BallDataMgr.IssueInfo?.maxMultiple) ?? 1);
        Edited.Add(digit, most);
        Redraw();
    }

    public void InputKeyDeleteClick()
    {
        Edited.Erase();
        Redraw();
    }

    public void InputKeySureClick()
    {
        if (mDraws.IsTyped)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Fill_in_the_number_of_numbers_manuallyEvent);
        if (mStake.IsTyped)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Fill_in_the_number_of_bets_manuallyEvent);
        // Hiding resets which number is edited but not the numbers, so they can still be read for
        // the event. Listeners run with the keyboard already gone.
        Hide();
        // An empty or zero entry is reported as 1.
        onUpdateDrawStakeInfo?.Invoke(Math.Max(1, mDraws.Value), Math.Max(1, mStake.Value), m_Toggle.On, m_CurrentType);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Number_Search_Betting_Click_on_the_OK_buttonEvent);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Betting_Click_on_the_OK_buttonEvent);
    }

    private void Hide() => ShowHideKeyboardPanel(false, KeyBoardType.MultiDraw);

    private void OnMultiClick() => Edit(KeyBoardType.MultiDraw);

    private void OnStakeClick() => Edit(KeyBoardType.Stake);

    private void Edit(KeyBoardType field)
    {
        m_MultiBtns.Active = m_MultiSel.Active = field == KeyBoardType.MultiDraw;
        m_StakeBtns.Active = m_StakeSel.Active = field == KeyBoardType.Stake;
    }

    private void Redraw()
    {
        m_DrawText.Value = $"{mDraws.Digits} {(mDraws.Value == 1 ? Say("@Lottery_OneDraw") : DrawsWord)}";
        m_StakeText.Value = $"{mStake.Digits} X";
        var isForSeveral = mDraws.Value >= 2;
        m_Toggle.Object.Active = isForSeveral;
        // Going from 3 draws to 1 clears the choice, and going back to 3 does not restore it.
        m_Toggle.On &= isForSeveral;
        m_KeyboardPanel.SetSizeDataY(isForSeveral ? HeightWithToggle : Height);
    }
}
