/*
 * Runs the rule window as three tabs of which one is chosen at a time. ShowSlotMachineRule stores
 * the machine and the stake and opens the pay table; the buttons go through the same
 * SwitchSlotMenu, which traces the view, recolours the buttons and shows or hides the widgets.
 * Each widget is made when its tab is first chosen and kept in its field for later.
 */
namespace Qel.Brenlo;

/// <summary>Explains the slot machine on three tabs.</summary>
public class UISlotMachineRulePopWindow : UIBasePopWindowTweenEffect
{
    /// <summary>The tabs.</summary>
    public enum UISlotMachineRuleMenuEnum
    {
        None = 0,
        PlayerTable = 1,
        HowToPlay = 2,
        WinningLine = 3,
    }

    /// <summary>
    /// The two colours differ only in their last pair of digits, the alpha, so the image of a tab
    /// that is not chosen becomes fully transparent.
    /// </summary>
    private static readonly Color S_Chosen = ColorExpand.HtmToColor("#FFFFFFFF");
    private static readonly Color S_Other = ColorExpand.HtmToColor("#FFFFFF00");

    [Element] private Button m_onClose = null!;
    [Element] private Button m_PayTable = null!;
    [Element] private Button m_HowToPlay = null!;
    [Element] private Button m_PayLines = null!;
    [Element] private SceneObject m_ContentParent = null!;

    private UISlotMachinePayTableWidget? mUISlotMachinePayTableWidget;
    private UISlotMachinePlayTipWidget? mUISlotMachinePlayTipWidget;
    private UISlotMachineWinLineWidget? mUISlotMachineWinLineWidget;

    public SlotMachineType mCurSlotMachineType { get; private set; }

    /// <summary>The stake for which the pay table is reckoned.</summary>
    public int mMinAmount { get; private set; }

    public UISlotMachineRuleMenuEnum mCurUISlotMachineRuleMenu { get; private set; }

    public void ShowSlotMachineRule(SlotMachineType slotMachineType, int amount)
    {
        mCurSlotMachineType = slotMachineType;
        mMinAmount = amount;
        // None matches no tab, so the switch below cannot be taken for a repeat. If the window was
        // left on the pay table at a stake of 10 and opens again at 50, the table would otherwise
        // still show the wins for 10.
        mCurUISlotMachineRuleMenu = UISlotMachineRuleMenuEnum.None;
        SwitchSlotMenu(UISlotMachineRuleMenuEnum.PlayerTable);
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_onClose.Clicked += () => HidePopWindow();
        m_PayTable.Clicked += () => SwitchSlotMenu(UISlotMachineRuleMenuEnum.PlayerTable);
        m_HowToPlay.Clicked += () => SwitchSlotMenu(UISlotMachineRuleMenuEnum.HowToPlay);
        m_PayLines.Clicked += () => SwitchSlotMenu(UISlotMachineRuleMenuEnum.WinningLine);
    }

    private void SwitchSlotMenu(UISlotMachineRuleMenuEnum menu)
    {
        // A click on the open tab neither traces a second view nor fills the table again.
        if (menu == mCurUISlotMachineRuleMenu)
            return;
        mCurUISlotMachineRuleMenu = menu;
        AppsFlyerManager.AppsFlyCommonTrace(menu switch
        {
            UISlotMachineRuleMenuEnum.WinningLine => AppsFlyerEventDefine.Slot_ViewPayLines,
            UISlotMachineRuleMenuEnum.HowToPlay => AppsFlyerEventDefine.Slot_ViewHowToPlay,
            _ => AppsFlyerEventDefine.Slot_ViewPayTable,
        });
        ShowTab(ref mUISlotMachinePayTableWidget, m_PayTable, menu == UISlotMachineRuleMenuEnum.PlayerTable);
        ShowTab(ref mUISlotMachinePlayTipWidget, m_HowToPlay, menu == UISlotMachineRuleMenuEnum.HowToPlay);
        ShowTab(ref mUISlotMachineWinLineWidget, m_PayLines, menu == UISlotMachineRuleMenuEnum.WinningLine);
        // This comes after ShowTab, which makes the widget on the first visit. Only the pay table
        // depends on the machine and the stake, so it alone is filled from here.
        if (menu == UISlotMachineRuleMenuEnum.PlayerTable)
            mUISlotMachinePayTableWidget?.ShowSlotMachineRule(mCurSlotMachineType, mMinAmount);
    }

    /// <summary>Shows a tab, which is made at its first time, or hides it.</summary>
    private void ShowTab<T>(ref T? tab, Button button, bool isChosen) where T : UIBaseWidget, new()
    {
        button.Object.Get<Image>()!.Color = isChosen ? S_Chosen : S_Other;
        if (isChosen)
        {
            // The tab is passed by reference so that the new widget lands in the caller's field
            // and is found there next time.
            tab ??= UIPageManager.GetOrCreateWidgetInstance<T>(this, m_ContentParent);
            if (tab is { mIsActivite: false })
                tab.ShowPage();
        }
        else if (tab is { mIsActivite: true })
        {
            tab.HidePage();
        }
    }
}
