namespace Server.Wallet;

/// <summary>How long a prize is on its way.</summary>
internal sealed record PrizesSettings(int DeliveryMinutes);
