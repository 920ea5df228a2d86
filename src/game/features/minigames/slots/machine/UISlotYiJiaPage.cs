namespace Qel.Brenlo;

/// <summary>The slot machine of the Italian league.</summary>
public class UISlotYiJiaPage() : UISlotThemePage(SlotMachineType.YiJia);
