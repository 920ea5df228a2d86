using Corvane;

namespace Qel.Brenlo;

/// <summary>Takes the answers of the phone's own payment service.</summary>
public sealed class PayManager : SingleMono<PayManager>
{
    public static void HuaWeiPaySuccesCallBack(string productInfo) { }

    public static void HuaWeiPayCancelCallBack(string productInfo) { }

    public static void HuaWeiPayEndCallBack() { }
}
