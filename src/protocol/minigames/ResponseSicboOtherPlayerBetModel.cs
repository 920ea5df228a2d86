namespace Qel.Protocol;

/// <summary>Push: another player's bet in sic bo.</summary>
public class ResponseSicboOtherPlayerBetModel
{
    public int option { get; set; }
    public int betAmount { get; set; } // coins of this bet
    public int betSum { get; set; } // all coins of the player on the option
    public int coin { get; set; } // the player's balance afterwards
    public long uid { get; set; }
    public int optionAmount { get; set; } // coins of all players on the option
    public int betLevel { get; set; } // position of the stake, from 1
    public int cmd { get; set; }
}
