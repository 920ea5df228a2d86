namespace Qel.Protocol;

/// <summary>The state of a withdrawal.</summary>
public enum WithdrawStatus
{
    Init = 0,
    Reviewed = 1,
    Processing = 2,
    Done = 3,
    Reject = 4,
    Cancel = 5,
    Processings = 6,
    NotApproved = 7,
    AutoReturn = 8,
}
