/*
 * Describes one winning match bet as a flat record, which MatchAwards lists in matchAwards. Team
 * names, scores and icons sit directly on it, so showing a win takes no MatchModelResponce.
 */
namespace Qel.Protocol;

/// <summary>A match bet that has won. Times are Unix seconds.</summary>
public class MatchProjectModel
{
    public long id { get; set; }
    public string? projectNo { get; set; }
    public int matchId { get; set; }
    public long pickOpenTime { get; set; }
    public long matchTime { get; set; }
    public long amount { get; set; }
    public long fillAmount { get; set; }
    /// <summary>
    /// Kept apart from bonus, and a double, whereas bonus holds whole coins only.
    /// </summary>
    public double advertBonus { get; set; } // coins that a video can add
    public long bonus { get; set; } // coins won
    public long rewardTime { get; set; }
    /// <summary>
    /// Finished is 1 here but 16 in matchStage, so the two numbers can't be compared.
    /// </summary>
    public MatchState matchState { get; set; }
    public MatchStage matchStage { get; set; }
    public long matchStartTime { get; set; }
    public string? homeTeamName { get; set; }
    public string? guestTeamName { get; set; }
    public string? homeTeamScore { get; set; }
    public string? guestTeamScore { get; set; }
    public string? homeTeamIcon { get; set; }
    public string? guestTeamIcon { get; set; }
    public long createdAt { get; set; }
}
