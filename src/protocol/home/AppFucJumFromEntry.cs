namespace Qel.Protocol;

/// <summary>Where a jump came from.</summary>
public enum AppFucJumFromEntry
{
    Normal = 0,
    NotifyBar = 1, // a tapped notification
    StartUpAd = 2,
}
