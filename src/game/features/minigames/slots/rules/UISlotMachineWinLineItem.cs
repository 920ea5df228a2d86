namespace Qel.Brenlo;

/// <summary>One line that wins, as a small window of nine cells.</summary>
public class UISlotMachineWinLineItem : Component
{
    private List<UISlotMachineWinLineSubItem> mAllUISlotMachineWinLineSubItems { get; } = [];

    /// <summary>Marks the cells whose value is not 0.</summary>
    public void ShowWinLine(List<int> line)
    {
        UIDynamicListHelper.GetMatchUIItems(Object, line.Count, PathDefine.UISlotMachineWinLineSubItemPath,
            item => mAllUISlotMachineWinLineSubItems.Add(item.GetAddComponentEx<UISlotMachineWinLineSubItem>()!));
        foreach (var (cell, value) in mAllUISlotMachineWinLineSubItems.Zip(line))
            cell.ShowState(value >= 1);
    }
}
