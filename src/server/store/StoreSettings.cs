namespace Server.Store;

/// <summary>The coin packs, and how often a player may take each of the offers among them.</summary>
internal sealed record StoreSettings(List<Pack> Packs, int OfferLimit);

/// <summary>Coins for money.</summary>
/// <param name="ListCents">The price that an offer crosses out.</param>
/// <param name="GiftTimes">How often its gift is given; 0 for always.</param>
/// <param name="Days">How long an offer runs from the player's first day; 0 for ever.</param>
internal sealed record Pack(
    int Id, int Cents, int Coins, int Picture, RechargeType Kind = RechargeType.Normal, int ListCents = 0,
    Amount? Gift = null, int GiftTimes = 0, string Badge = "", int Frame = 0, int FrameDays = 0, int Days = 0)
{
    /// <summary>What the phone's store calls it.</summary>
    public string Product => $"coin-pack-{Id}";
}
