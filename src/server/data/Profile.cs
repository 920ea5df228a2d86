namespace Server;

/// <summary>Who a player is.</summary>
internal sealed record Profile(long Uid, LoginType Kind, string Name, string Avatar, Language Language, bool IsVip, long CreatedAt, int Renames);
