namespace Qel.Protocol;

/// <summary>Something to bet on in sic bo.</summary>
public class SicboOptionModel
{
    public int option { get; set; }
    public int odds { get; set; }
    public long amount { get; set; } // coins bet on it by all players
    public long myAmount { get; set; } // the user's part of them
}
