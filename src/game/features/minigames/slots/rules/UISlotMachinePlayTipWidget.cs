namespace Qel.Brenlo;

/// <summary>Tells how the slot machine is played; all of it stands in the template.</summary>
public class UISlotMachinePlayTipWidget : UIBaseWidget;
