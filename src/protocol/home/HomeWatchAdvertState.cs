namespace Qel.Protocol;

/// <summary>The home page's video button; any number above 0 is open.</summary>
public enum HomeWatchAdvertState
{
    Close = -1, // hidden
    NoTime = 0, // none left
    Open = 1,
}
