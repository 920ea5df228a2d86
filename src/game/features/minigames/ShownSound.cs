namespace Qel.Brenlo;

/// <summary>Plays sounds as soon as its node is shown: one that greets, and one that goes on until the node hides.</summary>
public class ShownSound : Component
{
    /// <summary>The path of a sound that plays once.</summary>
    [Stored] public string Once { get; set; } = "";

    /// <summary>The path of a sound that repeats.</summary>
    [Stored] public string Loop { get; set; } = "";

    [Stored] public float Volume { get; set; } = 0.5f;

    protected override void OnActivated()
    {
        AudioManager.S_Instance.PlayNormalAudioSync(Once, Volume, isforceReplay: true);
        AudioManager.S_Instance.PlayNormalAudioSync(Loop, Volume, isLoop: true);
    }

    protected override void OnDeactivated()
    {
        AudioManager.S_Instance.StopNormalAudio(Once, false);
        AudioManager.S_Instance.StopNormalAudio(Loop, false);
    }
}
