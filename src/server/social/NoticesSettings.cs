namespace Server.Social;

/// <summary>The notices, oldest first. Each has the texts "@Notice_NAME" and "@Notice_NAMEText".</summary>
internal sealed record NoticesSettings(List<string> Names);
