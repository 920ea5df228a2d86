/*
 * Numbers the payment methods; PaymentInfo pairs one with a name and icon.
 */
namespace Qel.Protocol;

/// <summary>The ways to pay.</summary>
public enum PayType
{
    Iap = 1,
    Google = 2,
    Nebula = 3,
    Zepay = 4,
    Myepay = 5,
    InstantPay = 6,
    Enjoy = 7,
    Huawei = 8,
    OpenPay = 9,
}
