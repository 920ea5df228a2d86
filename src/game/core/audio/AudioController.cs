namespace Corvane;

/// <summary>Plays sounds for one owner, who can end them all at once.</summary>
public sealed class AudioController
{
    private static AudioController? s_GlobalAudioController;

    /// <summary>For those who have none of their own.</summary>
    public static AudioController S_GlobalAudioController => s_GlobalAudioController ??= new();

    /// <summary>The paths of the sounds that this owner started.</summary>
    public HashSet<string> mAllPlayAudioRecords { get; } = [];

    public bool PlayNormalAudioSync(string? audioPath, float volume, bool isforceReplay = false)
    {
        if (string.IsNullOrEmpty(audioPath))
        {
            Debug.LogError("参数不能为null");
            return false;
        }
        if (!AudioManager.S_Instance.PlayNormalAudioSync(audioPath, volume, isforceReplay))
            return false;
        mAllPlayAudioRecords.Add(audioPath);
        return true;
    }

    public bool PlayBackgroundAudioSync(string? audioPath, float volume, bool isforceReplay = false)
    {
        if (!string.IsNullOrEmpty(audioPath))
            return AudioManager.S_Instance.PlayBackgroundAudioSync(audioPath, volume, isLoop: true, isforceReplay);
        Debug.LogError("参数不能为null");
        return false;
    }

    public void StopNormalAudio(string audioPath, bool isReleaseClip)
    {
        AudioManager.S_Instance.StopNormalAudio(audioPath, isReleaseClip);
        mAllPlayAudioRecords.Remove(audioPath);
    }

    public void StopBackgroundAudio(bool isReleaseClip) => AudioManager.S_Instance.StopBackgroundAudio(isReleaseClip);

    /// <summary>Ends the sounds that this owner started, and with the flag the music too.</summary>
    public void StopAllAudios(bool isContainBgAudio)
    {
        if (isContainBgAudio)
            StopBackgroundAudio(false);
        foreach (var audioPath in mAllPlayAudioRecords.ToArray())
            StopNormalAudio(audioPath, false);
    }
}
