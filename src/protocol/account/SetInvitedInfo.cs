namespace Qel.Protocol;

/// <summary>Nothing: an inviter's code was accepted.</summary>
public class SetInvitedInfo;
