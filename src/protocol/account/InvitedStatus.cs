namespace Qel.Protocol;

/// <summary>Whether the user has entered an inviter's code.</summary>
public enum InvitedStatus
{
    Init = 0, // may still do so
    Invited = 1,
    Expire = 2, // too late
}
