namespace Server.Social;

/// <summary>The notices, oldest first. Their names are part of the keys of their titles and texts.</summary>
internal sealed record NoticesSettings(List<string> Names);
