namespace Qel.Brenlo;

/// <summary>Where a withdrawal shall go.</summary>
public enum WithdarwType
{
    PayPal = 1,
    BankCard = 2,
}
