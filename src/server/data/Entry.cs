namespace Server;

/// <summary>What a row of the ledger is. The app shows everything below zero as money out.</summary>
internal enum Entry
{
    Paid = -1,
    Returned = 0,
    Earned = 1,
}
