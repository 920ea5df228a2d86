/*
 * Lists one row per symbol with its win for the given stake, and names that stake in the tip
 * below.
 */
namespace Qel.Brenlo;

/// <summary>What three equal symbols pay.</summary>
public class UISlotMachinePayTableWidget : UIBaseWidget
{
    [Element] private SceneObject m_Panel = null!;
    [Element] private Text m_SlotRuleTip = null!;

    public void ShowSlotMachineRule(SlotMachineType slotMachineType, int amount)
    {
        var symbols = SlotMachineDataMgr.mSlotMachineWinAmount.Count;
        var rules = m_Panel.Items<UISlotMachineWinRuleItem>(symbols, PathDefine.UISlotMachineWinRuleItemPath);
        foreach (var (index, rule) in rules.Index())
        {
            // Rows count from 0 but symbols from 1. Math.Round sends halves to the even neighbour,
            // so a product of 2.5 shows as 2.
            var win = (double)SlotMachineDataMgr.GetSlotMachineWinAmount(index) * amount;
            rule.ShowRule(slotMachineType, index + 1, (int)Math.Round(win));
        }

        m_SlotRuleTip.Value = Say("@slotRulesBet", amount);
    }
}
