namespace Qel.Brenlo;

/// <summary>One cell in the picture of a line.</summary>
public class UISlotMachineWinLineSubItem : Component
{
    public void ShowState(bool isOnLine)
    {
        Object.FindBelow("SelectICon")!.Active = isOnLine;
        Object.FindBelow("UnSelectICon")!.Active = !isOnLine;
        Object.FindBelow("Icon")!.Get<Image>()!.Enabled = isOnLine;
    }
}
