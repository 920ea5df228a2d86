namespace Qel.Brenlo;

/// <summary>The store that the app came from.</summary>
public enum SupportChannel
{
    Default = 0,
    XiaoMi = 1,
    HuaWei = 2,
    Samsung = 3,
    Vivo = 4,
    Oppo = 5,
}
