/*
 * Carries three task lists, empty rather than null until assigned, with the energy and an optional
 * account state.
 */
namespace Qel.Protocol;

/// <summary>Task lists after a reward.</summary>
public class MissionReceiveInfo
{
    public List<NewMissionItem> top { get; set; } = [];
    public List<NewMissionItem> day { get; set; } = [];
    public List<NewMissionItem> grow { get; set; } = [];
    public int todayEnergy { get; set; }
    public AccountMemberInfo? memberInfo { get; set; }
}
