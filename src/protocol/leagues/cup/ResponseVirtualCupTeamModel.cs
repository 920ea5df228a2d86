namespace Qel.Protocol;

/// <summary>A team of the virtual cup; each entry of its time line is a goal.</summary>
public class ResponseVirtualCupTeamModel : LeagueTeamModel;
