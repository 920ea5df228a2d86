namespace Qel.Brenlo;

/// <summary>How far the question for the newest version is.</summary>
public enum VersionCheckState
{
    None = 0,
    Requesting = 1,
    Success = 2,
    Fail = 3,
}
