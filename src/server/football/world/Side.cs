namespace Server.Football;

/// <summary>One of the two teams of a match.</summary>
internal enum Side
{
    Home,
    Away,
}
