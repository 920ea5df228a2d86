namespace Qel.Protocol;

/// <summary>Whether an e-mail address is verified.</summary>
public enum EmailVfStatus
{
    NotVerified = 0,
    Verified = 1,
}
