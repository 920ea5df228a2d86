namespace Qel.Brenlo;

/// <summary>The slot machine of the Spanish league.</summary>
public class UISlotXiJiaPage() : UISlotThemePage(SlotMachineType.XiJia);
