using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Takes the answers of the phone's own payment service, which are "channel|order number|order data".</summary>
public sealed class PayManager : SingleMono<PayManager>
{
    /// <summary>Payments whose confirmation is under way.</summary>
    private static readonly HashSet<string> S_Asked = [];

    static PayManager() => PlayerEnd.Resets(typeof(PayManager));

    /// <summary>This service tells of a payment only once, so the app keeps it until the server has decided.</summary>
    private static string[] LeftPayments
    {
        get => PlayerPrefsManager.HasKey(LeftPaymentsKey)
            ? PlayerPrefsManager.GetString(LeftPaymentsKey, "").Split('\n', StringSplitOptions.RemoveEmptyEntries)
            : [];
        set => PlayerPrefsManager.SetString(LeftPaymentsKey, string.Join('\n', value));
    }

    private static string LeftPaymentsKey => $"UnconfirmedPayments_{OauthDataMgr.Uid}";

    /// <summary>The player has paid.</summary>
    public static void HuaWeiPaySuccesCallBack(string productInfo)
    {
        if (Read(productInfo) is not var (payment, rechargeNo, orderData) || !S_Asked.Add(productInfo))
            return;
        LeftPayments = [.. LeftPayments.Union([productInfo])];
        PlayerPrefsManager.Save();
        TryComfirmOrder(payment, rechargeNo, orderData, (reply, error) =>
        {
            S_Asked.Remove(productInfo);
            if (reply?.data is { payStatus: not PayStatus.Processing })
                LeftPayments = [.. LeftPayments.Except([productInfo])];
            ResponseRechargeComfirm(reply, error);
        });
    }

    /// <summary>The player has given up.</summary>
    public static void HuaWeiPayCancelCallBack(string productInfo)
    {
        Tell("@payfailed");
        if (Read(productInfo) is var (payment, rechargeNo, _))
            TryComfirmCancelOrder(payment, rechargeNo, "", null);
    }

    /// <summary>The next payment may begin.</summary>
    public static void HuaWeiPayEndCallBack() => RechargeDataMgr.huaweiIsEndPay = true;

    /// <summary>Asks once more for the payments that the server has not answered.</summary>
    public static void ConfirmLeftPayments() => Array.ForEach(LeftPayments, HuaWeiPaySuccesCallBack);

    public static void TryComfirmOrder(int payment, string rechargeNo, string orderData,
        Action<ResponseModelOfRechargeCallbackResponse?, HttpErrorResponse?>? callback) =>
        RechargeModuleManager.RequestRechargeSucces((int)PayType.Huawei, payment, rechargeNo, orderData, callback);

    public static void TryComfirmCancelOrder(int payment, string rechargeNo, string orderData,
        Action<ResponseModelOfRechargeCallbackResponse?, HttpErrorResponse?>? callback) =>
        RechargeModuleManager.RequestRechargeCancel((int)PayType.Huawei, payment, rechargeNo, orderData, callback);

    /// <summary>Tells the player what the server made of his payment.</summary>
    public static void ResponseRechargeComfirm(ResponseModelOfRechargeCallbackResponse? reply, HttpErrorResponse? error)
    {
        if (error is not null)
            Tell(error.message);
        else if (reply?.data is { payStatus: PayStatus.Success } paid)
        {
            OauthDataMgr.UpdateAccount(paid.memberInfo, false, true);
            Tell("@paysuccess");
            WalletParts.Chime();
            UIStorePage.OnPackDelivered();
        }
        else if (reply?.data is { payStatus: PayStatus.Processing } waiting)
            Tell(waiting.tips);
        else if (reply is not null)
            Tell(RechargeModuleManager.FailureOf(reply));
    }

    private static (int Payment, string RechargeNo, string OrderData)? Read(string productInfo)
    {
        if (productInfo.Split('|') is not [var channel, var rechargeNo, var orderData])
            return null;
        return int.TryParse(channel, CultureInfo.InvariantCulture, out var payment) ? (payment, rechargeNo, orderData) : null;
    }
}
