namespace Server;

/// <summary>A message that the server has put into a player's inbox.</summary>
/// <param name="Id">Counts on from one to the next, whoever they belong to.</param>
/// <param name="Words">Title and text in English.</param>
public sealed record InboxLetter(long Id, long Uid, string Words);
