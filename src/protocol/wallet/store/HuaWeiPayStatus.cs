namespace Qel.Protocol;

/// <summary>The states of a payment through the device.</summary>
public enum HuaWeiPayStatus
{
    Init = -1,
    Success = 0,
    Cancel = 1,
    Refund = 2,
}
