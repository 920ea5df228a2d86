namespace Qel.Protocol;

/// <summary>The answer to the user's bet in sic bo.</summary>
public class ResponseSicboBetModel
{
    public int option { get; set; }
    public long betAmount { get; set; } // coins of this bet
    public long betSum { get; set; } // all coins of the user on the option
    public long coin { get; set; } // the user's balance afterwards
    public long uid { get; set; }
    public long optionAmount { get; set; } // coins of all players on the option
    public int betLevel { get; set; } // position of the stake, from 1
}
