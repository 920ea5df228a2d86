namespace Qel.Brenlo;

/// <summary>The balances that the top bar can show.</summary>
public enum HeadContentMenuEnum
{
    Gold = 1, // coins
    Diamond = 2,
    Chips = 3,
    Ticket = 4, // coupons
    Money = 5, // cash
}
