namespace Qel.Protocol;

/// <summary>A bet in a league room: the answer to the user's own, or the push of another player's.</summary>
public abstract class LeagueBetModel
{
    public int teamId { get; set; }
    public int betAmount { get; set; } // coins of this bet
    public int betSum { get; set; } // all coins of this player on the team
    public long coin { get; set; } // the player's balance afterwards
    public long uid { get; set; }
    public int teamAmount { get; set; } // coins of all players on the team
    public int betLevel { get; set; } // position of the stake, from 1
    public int cmd { get; set; }
}
