namespace Qel.Protocol;

/// <summary>The state of a prize.</summary>
public enum PrizeStatus
{
    WaitInfo = 0, // for the user's address, account or confirmation
    WaitDeliver = 1,
    Delivered = 2,
    WaitConfirm = 3,
    PayFailed = 4,
}
