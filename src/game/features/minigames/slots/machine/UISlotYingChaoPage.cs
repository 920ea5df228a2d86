namespace Qel.Brenlo;

/// <summary>The slot machine of the English league.</summary>
public class UISlotYingChaoPage() : UISlotThemePage(SlotMachineType.YingChao);
