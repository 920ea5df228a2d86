namespace Qel.Brenlo;

/// <summary>A row of a match's summary. The one of half-time has no icon.</summary>
public sealed record MatchCaseContentInfo(Sprite? CaseIcon, int CaseMinute, string PlayerInfo, bool IsHome, MatchStage Stage);
