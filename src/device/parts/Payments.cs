/*
 * Turns a purchase into a question and sends the outcome to the app, with the payment and recharge
 * number it gave.
 */
using Qel.Protocol;

namespace Device;

/// <summary>The payment service of some phones.</summary>
public sealed class Payments : Part
{
    public void HuaweiPlay(string productId, string rechargeNo, string payment) =>
        Phone.Ask(new Question(nameof(HuaweiPlay), "wallet", Store.AskToPay(productId), Phone.Say("@Device_PayYes"), decision =>
        {
            if (decision == Decision.Fail)
            {
                // Fail sends this message alone; Yes and No are both followed by the end callback.
                Phone.Send("NotSupportHuaWeiPay");
                return;
            }
            if (decision == Decision.Yes)
                Phone.Send("HuaWeiPaySuccesCallBack", $"{payment}|{rechargeNo}|{TestProof.Of($"{productId} {rechargeNo}")}");
            else
                Phone.Send("HuaWeiPayCancelCallBack", $"{payment}|{rechargeNo}|");
            Phone.Send("HuaWeiPayEndCallBack");
        }));
}
