namespace Server.Football;

/// <summary>A member of a team.</summary>
internal sealed record Footballer(int Id, string Name, int Shirt, FootballPlayerPosition Position, bool Starts);
