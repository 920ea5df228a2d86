namespace Server.Store;

/// <summary>What coins, cash and codes can be turned into.</summary>
internal sealed record ExchangeSettings(
    int CoinsPerDollar, int LeastCents, int RescueCents, int RescueCoins,
    List<FrameOffer> Frames, List<Good> Goods, int WrongCodesPerHour, List<GiftCode> Codes);

/// <summary>A frame for some days, perhaps with vouchers on top.</summary>
internal sealed record FrameOffer(int Id, int Frame, int Days, int Coins, int Vouchers = 0, bool ForVips = false);

/// <summary>A thing of the redeem store; its name is that of its picture and its texts.</summary>
internal sealed record Good(int Id, string Name, RequireInfoType Needs, int Coins, int ListCoins = 0, string Badge = "");

/// <summary>A word that brings a gift.</summary>
internal sealed record GiftCode(string Text, int Coins = 0, int Cents = 0, DateOnly? LastDay = null);
