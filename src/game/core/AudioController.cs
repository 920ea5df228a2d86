namespace Corvane;

/// <summary>Plays sounds for one owner, who can end them all at once.</summary>
public sealed class AudioController
{
    /// <summary>Ends the sounds that this owner started, and with the flag the music too.</summary>
    public void StopAllAudios(bool isContainBgAudio) { }
}
