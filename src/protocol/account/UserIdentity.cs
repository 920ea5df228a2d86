namespace Qel.Protocol;

/// <summary>Whether a user has bought coins.</summary>
public enum UserIdentity
{
    General = 1,
    Vip = 2,
}
