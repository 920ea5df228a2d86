namespace Qel.Brenlo;

/// <summary>The coin packs as the server last listed them.</summary>
public static class RechargeDataMgr
{
    static RechargeDataMgr() => PlayerEnd.Resets(typeof(RechargeDataMgr));

    /// <summary>No payment of the phone's own service is running.</summary>
    public static bool huaweiIsEndPay { get; set; } = true;

    /// <summary>The store's rows. It only grows, until the store empties it.</summary>
    public static List<RechargeInfo> rechargeInfoList { get; } = [];

    public static List<RechargeInfo> promotionInfoList { get; } = [];

    /// <summary>The voucher offers that are still running.</summary>
    public static List<RechargeInfo> voucherPromotionInfoList { get; } = [];

    public static List<RechargeInfo> allPromotionInfoList { get; private set; } = [];

    /// <summary>The kind of the pack that was ordered last.</summary>
    public static RechargeType currentRechargeType { get; set; } = RechargeType.Normal;

    public static void SaveRechargeInfo(List<RechargeInfo> packs)
    {
        rechargeInfoList.AddRange(packs.Where(static pack => pack.rechargeType == RechargeType.Normal));
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRechargeDiamondData, packs);
    }

    public static void SavePromotionInfo(List<RechargeInfo> packs)
    {
        promotionInfoList.Clear();
        promotionInfoList.AddRange(packs.Where(static pack => pack.rechargeType == RechargeType.Promotion));
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetPromotion, promotionInfoList);
    }

    /// <summary>The flag goes on to the listeners: the player asked for the offer himself.</summary>
    public static void SaveVoucherPromotionInfo(List<RechargeInfo> packs, bool isClick)
    {
        var now = DateTime_Ex.ToTimestamp_Second(DateTime_Ex.UtcNow);
        voucherPromotionInfoList.Clear();
        voucherPromotionInfoList.AddRange(packs.Where(pack =>
            pack is { rechargeType: RechargeType.VoucherPromotion, giftLimit: > 0 } && pack.giftEndTime > now));
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetVoucherPromotion, voucherPromotionInfoList, isClick);
    }

    public static void SaveAllPromotionInfo(List<RechargeInfo> packs)
    {
        allPromotionInfoList = packs;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAllRechargeDiamondData, packs);
    }
}
