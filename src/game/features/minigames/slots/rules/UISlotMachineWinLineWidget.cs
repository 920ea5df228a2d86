/*
 * Fills the picture of the winning lines each time the widget has become visible, asking for one
 * row per line and handing each row its line.
 */
namespace Qel.Brenlo;

/// <summary>Draws all lines that win.</summary>
public class UISlotMachineWinLineWidget : UIBaseWidget
{
    [Element] private SceneObject m_PayLines = null!;

    private List<UISlotMachineWinLineItem> mAllUISlotMachineWinLineItems { get; } = [];

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var lines = SlotMachineDataMgr.SlotMachineWinningLines;
        UIDynamicListHelper.GetMatchUIItems(m_PayLines, lines.Count, PathDefine.UISlotMachineWinLineItemPath,
            item => mAllUISlotMachineWinLineItems.Add(item.GetAddComponentEx<UISlotMachineWinLineItem>()!));
        // Zip pairs rows and lines by position and stops at the shorter of the two.
        foreach (var (item, line) in mAllUISlotMachineWinLineItems.Zip(lines))
            item.ShowWinLine(line);
    }
}
