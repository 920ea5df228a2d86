namespace Qel.Protocol;

/// <summary>What the user must supply to receive a prize.</summary>
public enum RequireInfoType
{
    None = 0,
    Account = 1,
    Address = 2,
    Redeem = 3, // only a confirmation
    Paypal = 4,
}
