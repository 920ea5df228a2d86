namespace Qel.Protocol;

/// <summary>The avatar frames on offer and the store's videos.</summary>
public class ExchangeListResponse
{
    public List<ExchangeConfigItemModel> list { get; set; } = [];
    public int watchCount { get; set; } // videos left
    public int watchNextSeconds { get; set; } // until the next one
}
