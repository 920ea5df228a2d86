namespace Qel.Protocol;

/// <summary>The rate of exchange.</summary>
public class CashRatioModel
{
    public double ratio { get; set; } // coins per dollar
}
