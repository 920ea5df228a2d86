namespace Qel.Brenlo;

/// <summary>The themes of the slot machine.</summary>
public enum SlotMachineType
{
    None = 0,
    YingChao = 1,
    XiJia = 2,
    YiJia = 3,
}
