namespace Qel.Brenlo;

/// <summary>How far a drawn video has come.</summary>
public enum ButtonWatchType
{
    None = 0,
    Watch = 1,
    Player = 2,
    Clicked = 3,
}
