namespace Qel.Protocol;

/// <summary>Whether an invited friend counts.</summary>
public enum InvitedUserStatus
{
    Invalid = 0,
    Valid = 1,
}
