/*
 * Pairs the two teams' players; each list starts empty rather than null.
 */
namespace Qel.Protocol;

/// <summary>Both line-ups.</summary>
public class MatchLineupInfo
{
    public List<PlayerInfoModel> home { get; set; } = [];
    public List<PlayerInfoModel> guest { get; set; } = [];
}
