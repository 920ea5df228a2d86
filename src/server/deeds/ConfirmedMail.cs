namespace Server;

/// <summary>He proved that a mail address is his.</summary>
internal sealed record ConfirmedMail : Deed;
