/*
 * Carries one bet record with its match and orders, nesting the match where MatchProjectModel
 * keeps the team fields flat. The amounts are whole numbers, while the bonuses are doubles and can
 * hold fractions.
 */
namespace Qel.Protocol;

/// <summary>A row of the user's bet records. Amounts are coins, times are Unix seconds.</summary>
public class MatchProjectListResponse
{
    public int id { get; set; }
    public long uid { get; set; }
    public string? projectNo { get; set; }
    public int matchId { get; set; }
    public long matchTime { get; set; }
    public long amount { get; set; }
    public long fillAmount { get; set; }
    public long cashOutAmount { get; set; }
    public double baseBonus { get; set; }
    public double bonus { get; set; }
    public double cashOutBonus { get; set; }
    public long submittedTime { get; set; }
    public long rewardTime { get; set; }
    public long cancelTime { get; set; }
    /// <summary>
    /// Done covers lost bets too, so it doesn't prove a win by itself.
    /// </summary>
    public ProjectStatus status { get; set; }
    public long createdAt { get; set; }
    /// <summary>
    /// Null until set, unlike orders, which starts empty.
    /// </summary>
    public MatchModelResponce? match { get; set; }
    public List<MatchOrderResponse> orders { get; set; } = [];
}
