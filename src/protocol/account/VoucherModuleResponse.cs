namespace Qel.Protocol;

/// <summary>One kind of voucher that the user holds.</summary>
public class VoucherModuleResponse
{
    public int Id { get; set; }
    public int Quantity { get; set; }
    public double ExchangeCash { get; set; } // dollars, all of them together
    public double exchangeRatio { get; set; } // vouchers per dollar
}
