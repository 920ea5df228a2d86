namespace Qel.Brenlo;

/// <summary>The match that the player trades on.</summary>
public static class MatchTradeDataMgr
{
    public static int CurMatchID { get; private set; }

    public static void SetCurMatchID(int matchId) => CurMatchID = matchId;
}
