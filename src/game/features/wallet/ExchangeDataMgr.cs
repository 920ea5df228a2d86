namespace Qel.Brenlo;

/// <summary>What can be had for coins and cash, as the server last said.</summary>
public static class ExchangeDataMgr
{
    static ExchangeDataMgr() => PlayerEnd.Resets(typeof(ExchangeDataMgr));

    public static List<ExchangePropInfo> exchangeInfoList { get; set; } = [];

    /// <summary>The store's frames, and its videos.</summary>
    public static ExchangeListResponse? newExchangeInfoList { get; set; }

    /// <summary>What the player has redeemed.</summary>
    public static List<ExchangeRecordInfo> exchangeRecordInfosList { get; set; } = [];

    /// <summary>The goods of the redeem store.</summary>
    public static List<MaterialInfo> materialInfosList { get; set; } = [];

    public static CashRatioModel? cashRatioModel { get; set; }

    public static CashRatioModel? cashToCoinRatioModel { get; set; }
}
