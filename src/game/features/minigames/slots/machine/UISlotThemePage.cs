/*
 * Dresses the common slot machine page in the theme that a subclass names by its type. The
 * constructor takes the names and paths of the win windows from the theme, and the base page
 * reaches them through the overridden properties. Changes of the play button's state and changes
 * of language both end in ShowPlayButton, which draws from the stored state alone.
 */
namespace Qel.Brenlo;

/// <summary>A slot machine in one of its themes.</summary>
public abstract class UISlotThemePage : UISlotMachineBasePage
{
    private readonly SlotTheme mTheme;
    private Outline mPlayText1OutLine = null!;

    protected UISlotThemePage(SlotMachineType type)
    {
        mTheme = SlotTheme.Of(type)!;
        (UISlotMachineSmallWinPopBaseWindowName, UISlotMachineSmallWinPopBaseWindowPath) = mTheme.SmallWin;
        (UISlotMachineBigWinBasePopWindowName, UISlotMachineBigWinBasePopWindowPath) = mTheme.BigWin;
    }

    protected sealed override string UISlotMachineBigWinBasePopWindowName { get; set; }

    protected sealed override string UISlotMachineBigWinBasePopWindowPath { get; set; }

    protected sealed override string UISlotMachineSmallWinPopBaseWindowName { get; set; }

    protected sealed override string UISlotMachineSmallWinPopBaseWindowPath { get; set; }

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        mPlayText1OutLine = m_PlayText1.Object.Get<Outline>()!;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_OnSlotHelp.Object.Active = !UIEntryConfig.DisableSlotMachineRuleSwitch();
    }

    protected override void OnTranslationLocalizationComponent()
    {
        base.OnTranslationLocalizationComponent();
        // ShowPlayButton uses the state as an index, so a value outside the enum must not reach
        // it. It is called directly because SetPlayButtonStateAndView would return early on an
        // unchanged state and leave the old language standing.
        if (Enum.IsDefined(mSlotchPlayButtonState))
            ShowPlayButton();
    }

    protected override void SetPlayButtonStateAndView(SlotchPlayButtonState state)
    {
        if (mSlotMachineEnum != mTheme.Type || mSlotchPlayButtonState == state)
            return;
        // The state is stored first, since ShowPlayButton reads the field and takes no argument.
        mSlotchPlayButtonState = state;
        ShowPlayButton();
    }

    private void ShowPlayButton()
    {
        var (text, hint) = mSlotchPlayButtonState switch
        {
            SlotchPlayButtonState.None => ("@slotSpinText", "@slotAutoPlay"),
            SlotchPlayButtonState.AutoPlay => ("@autoSpin", "@autoSpinHint"),
            _ => ("@stop", null),
        };
        // The state's number picks the look, so the theme needs an entry for each state, in the
        // order of the enum's values.
        var look = mTheme.PlayButton[(int)mSlotchPlayButtonState];
        var colour = ColorExpand.HtmToColor(look.Colour);
        m_PlayText1.Value = Say(text);
        m_PlayText2.Object.Active = hint is not null;
        if (hint is not null)
            m_PlayText2.Value = Say(hint);
        mPlayText1OutLine.Color = colour;
        m_PlayText2.Color = colour;
        m_OnPlay.ShowSprite(look.PicturePath);
    }
}
