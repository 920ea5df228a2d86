namespace Qel.Brenlo;

/// <summary>What three equal symbols pay.</summary>
public class UISlotMachinePayTableWidget : UIBaseWidget
{
    [Element] private SceneObject m_Panel = null!;
    [Element] private Text m_SlotRuleTip = null!;

    private List<UISlotMachineWinRuleItem> mAllUISlotMachineWinRuleItems { get; } = [];

    public void ShowSlotMachineRule(SlotMachineType slotMachineType, int amount)
    {
        UIDynamicListHelper.GetMatchUIItems(m_Panel, SlotMachineDataMgr.mSlotMachineWinAmount.Count, PathDefine.UISlotMachineWinRuleItemPath,
            item => mAllUISlotMachineWinRuleItems.Add(item.GetAddComponentEx<UISlotMachineWinRuleItem>()!));
        for (var i = 0; i < mAllUISlotMachineWinRuleItems.Count; i++)
            mAllUISlotMachineWinRuleItems[i].ShowRule(slotMachineType, i + 1, (int)Math.Round((double)SlotMachineDataMgr.GetSlotMachineWinAmount(i) * amount));
        m_SlotRuleTip.Value = Say("@slotRulesBet", amount);
    }
}
