namespace Qel.Brenlo;

/// <summary>Requests of the coin packs and of the orders that pay for them.</summary>
public sealed class RechargeModuleManager : Single<RechargeModuleManager>
{
    /// <summary>The code of an order that the server turns down in words: the offer is over or used up.</summary>
    private const int S_Declined = 417;

    private const string S_Paid = "1";
    private const string S_Cancelled = "2";

    /// <summary>Asks for all packs, and keeps those of one kind.</summary>
    public static void RequestGetRecharge(string iap, RechargeType rechargeType, bool isShowMask, bool isClick) =>
        ServerRequests.Get<ResponseModelOfRechargeResponseModel>(RequestPaths.GetRechargeUrl,
            (reply, error) => Answers.Take(reply?.data, error, packs => SavePacks(packs, rechargeType, isClick)),
            isShowMask, 0, ("iap", iap));

    /// <summary>Orders a pack; whoever hears of the order has it paid.</summary>
    public static void RequestGoRecharge(string id)
    {
        var payType = OauthModuleManager.mCurChannel == SupportChannel.HuaWei ? PayType.Huawei : PayType.Google;
        ServerRequests.Post<ResponseModelOfRechargeGoResponseModel>(RequestPaths.GetGoRechargeUrl, static (reply, error) =>
        {
            if (error is not null)
                Tell(error.message);
            else if (reply is { code: ServerRequests.Success, data: { } order })
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGoRecharge, order);
            else if (reply is { code: S_Declined })
                UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", reply.message, "@confirm", "@cancel", null, null, true);
            else
                Tell(reply?.message);
        }, ("id", id), ("payType", $"{(int)payType}"));
    }

    /// <summary>Tells the server that an order was paid. What an offer has brought is shown at once.</summary>
    public static void RequestRechargeSucces(int payType, int payment, string rechargeNo, string orderData,
        Action<ResponseModelOfRechargeCallbackResponse?, HttpErrorResponse?>? callback) =>
        Report(payType, payment, rechargeNo, S_Paid, orderData, (reply, error) =>
        {
            var isOffer = RechargeDataMgr.currentRechargeType is RechargeType.Promotion or RechargeType.VoucherPromotion;
            if (isOffer && reply?.data is { payStatus: PayStatus.Success, memberInfo: { } granted })
                APPFunctionJumpManager.S_Instance.EntryMultiplePrize(granted.items, null, true, AdvertHomeLocation.None, false);
            callback?.Invoke(reply, error);
        });

    /// <summary>Tells the server that the player has given an order up.</summary>
    public static void RequestRechargeCancel(int payType, int payment, string rechargeNo, string orderData,
        Action<ResponseModelOfRechargeCallbackResponse?, HttpErrorResponse?>? callback) =>
        Report(payType, payment, rechargeNo, S_Cancelled, orderData, callback);

    public static void RequestGetRechargeDiscountList(string iap) =>
        ServerRequests.Get<ResponseModelOfListOfRechargeConfigInfoModel>(RequestPaths.GetDiscountListUrl, static (reply, error) =>
        {
            if (error is not null)
                Tell(error.message);
            else
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRechargeDiscountList, reply);
        }, ("iap", iap));

    /// <summary>Why a payment was not taken, in the best words that the reply has.</summary>
    internal static string FailureOf(ResponseModelOfRechargeCallbackResponse reply) =>
        reply.data?.tips is { Length: > 0 } tips ? tips : reply.message is { Length: > 0 } message ? message : "@payfailed";

    private static void SavePacks(List<RechargeInfo> packs, RechargeType rechargeType, bool isClick)
    {
        AppIAPManager.S_Instance.SetProducts(packs);
        packs.RemoveAll(static pack => pack is { rechargeType: RechargeType.Promotion, promotionLimit: < 1 });
        PayManager.ConfirmLeftPayments();
        switch (rechargeType)
        {
            case RechargeType.Normal:
                RechargeDataMgr.SaveRechargeInfo(packs);
                break;
            case RechargeType.Promotion:
                RechargeDataMgr.SavePromotionInfo(packs);
                break;
            case RechargeType.VoucherPromotion:
                RechargeDataMgr.SaveVoucherPromotionInfo(packs, isClick);
                break;
            case RechargeType.All:
                RechargeDataMgr.SaveAllPromotionInfo(packs);
                break;
        }
    }

    private static void Report(int payType, int payment, string rechargeNo, string orderStatus, string orderData,
        Action<ResponseModelOfRechargeCallbackResponse?, HttpErrorResponse?>? callback) =>
        ServerRequests.Post(RequestPaths.GetGoRechargeCallbackUrl, callback, false, 0,
            ("payType", $"{payType}"), ("payment", $"{payment}"), ("rechargeNo", rechargeNo),
            ("orderStatus", orderStatus), ("orderData", orderData));
}
