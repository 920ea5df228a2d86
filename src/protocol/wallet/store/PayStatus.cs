namespace Qel.Protocol;

/// <summary>The result of a purchase.</summary>
public enum PayStatus
{
    Fail = 0,
    Success = 1,
    Processing = 2,
}
