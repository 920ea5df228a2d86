namespace Qel.Protocol;

/// <summary>A football match with its score and markets.</summary>
public class MatchModelResponce
{
    public int matchId { get; set; }
    public int matchTime { get; set; } // kick-off, Unix seconds
    public int hot { get; set; }
    public string? competitionName { get; set; }
    public long startTime { get; set; } // of the current period, Unix seconds; the match clock counts from it
    public MatchState state { get; set; }
    public MatchStage stage { get; set; }
    public string? homeTeamName { get; set; }
    public string? guestTeamName { get; set; }
    public string? leagueIcon { get; set; }
    public string? homeTeamIcon { get; set; }
    public string? guestTeamIcon { get; set; }
    public int joinUserNum { get; set; }
    public string? score { get; set; } // "2:1", home goals first; empty before kick-off
    public string? homeTeamScore { get; set; }
    public string? guestTeamScore { get; set; }
    public List<MatchTimeline> timeline { get; set; } = []; // stops and restarts of the match clock, oldest first
    public int superLeague { get; set; }
    public int joinPool { get; set; }
    public int jackpotPercent { get; set; } // above 0 when the match has a jackpot
    public long jackpot { get; set; } // coins
    public int extraBonusPercent { get; set; } // tenths of a percent on top of a win
    public List<MatchMarketModel> plays { get; set; } = []; // the markets; only the first in rows of the match list
}
