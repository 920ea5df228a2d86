namespace Qel.Brenlo;

/// <summary>The balances that have a history.</summary>
public enum RecordType
{
    None = 0,
    RecordDiamond = 1,
    RecordCoin = 2,
    RecordTicket = 3,
    RecordMoney = 4,
    Voucher = 5,
}
