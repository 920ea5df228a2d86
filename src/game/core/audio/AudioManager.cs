using Qel.Brenlo;

namespace Corvane;

/// <summary>Plays one track of music and any number of sounds. A sound is known by the name of its file.</summary>
public sealed class AudioManager : SingleMono<AudioManager>
{
    private const int PoolSize = 2;

    /// <summary>Every so many frames the sources that have ended are looked for.</summary>
    private const uint CheckInterval = 10;

    private readonly Stack<AudioSource> mAllAvailableAudioSources = [];

    /// <summary>In the order in which they were started.</summary>
    private readonly List<AudioSource> mAllPlayingAudioSources = [];

    private AudioSource mCurBackgroundAudioSource = null!;
    private bool IsMusicOn, IsSoundOn;
    private uint curUpdateCount;

    /// <summary>How many sources of sounds were ever counted; new ones are named by it.</summary>
    public static int CurNormalAudioSourceCount { get; private set; }

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>The player's switch for music. A track that a page wants meanwhile begins when it is switched on.</summary>
    public static bool mIsMusicOn
    {
        get => S_Instance.IsMusicOn;
        set
        {
            if (mIsMusicOn == value)
                return;
            S_Instance.IsMusicOn = value;
            PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.IsMusicOn, value);
            if (value)
                S_Instance.ReplayBackgroundAudio();
            else
                S_Instance.StopBackgroundAudio(false);
        }
    }

    /// <summary>The player's switch for sounds.</summary>
    public static bool mIsSoundOn
    {
        get => S_Instance.IsSoundOn;
        set
        {
            if (mIsSoundOn == value)
                return;
            S_Instance.IsSoundOn = value;
            PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.IsSoundOn, value);
            if (!value)
                S_Instance.StopAllNormalAudio();
        }
    }

    /// <summary>Makes a track the music; one that plays already goes on, unless it is to begin anew. False when there is none.</summary>
    public bool PlayBackgroundAudioSync(string? audioPath, float volume, bool isLoop = true, bool isforceReplay = false)
    {
        var name = ClipName(audioPath);
        if (name.Length == 0)
            return false;
        return IsMusic(name) ? PlayMusic(volume, isLoop, isforceReplay)
            : BeginMusic(ResourcesManagerUtility.LoadAssetSync<AudioClip>(audioPath!, null, null), volume, isLoop, isforceReplay);
    }

    /// <summary>The same for a clip that is loaded already.</summary>
    public bool PlayBackgroundAudioSync(LoadAssetResult<AudioClip>? clipAsset, float volume, bool isLoop = true, bool isforceReplay = false)
    {
        if (clipAsset is not { IsLoadAssetEnable: true })
            return false;
        return IsMusic(clipAsset.mLoadAssetInstanceName)
            ? PlayMusic(volume, isLoop, isforceReplay)
            : BeginMusic(clipAsset, volume, isLoop, isforceReplay);
    }

    public void StopBackgroundAudio(bool isReleaseClip)
    {
        if (mCurBackgroundAudioSource.Clip is null)
            return;
        mCurBackgroundAudioSource.Stop();
        if (isReleaseClip)
            Release(mCurBackgroundAudioSource);
    }

    /// <summary>Ends the music if it is this track.</summary>
    public void StopBackgroundAudio(string audioName, bool isReleaseClip)
    {
        if (IsMusic(audioName))
            StopBackgroundAudio(isReleaseClip);
    }

    public void ReplayBackgroundAudio()
    {
        if (mCurBackgroundAudioSource.Clip is not null)
            mCurBackgroundAudioSource.Play();
    }

    /// <summary>
    /// Plays a sound; one that plays already goes on with its volume, unless it is to begin anew. False when nothing plays.
    /// </summary>
    public bool PlayNormalAudioSync(string? audioPath, float volume, bool isforceReplay = false, bool isLoop = false)
    {
        var name = ClipName(audioPath);
        if (!IsSoundOn || name.Length == 0)
            return false;
        if (FindPlaying(name) is { } playing)
        {
            Begin(playing, isLoop, isforceReplay);
            return true;
        }
        if (ResourcesManagerUtility.LoadAssetSync<AudioClip>(audioPath!, null, null) is not { IsLoadAssetEnable: true } clip)
            return false;
        var source = TakeFreeSource();
        Give(clip, source);
        source.Volume = volume;
        Begin(source, isLoop, isforceReplay);
        mAllPlayingAudioSources.Add(source);
        return true;
    }

    public void StopNormalAudio(string? audioPath, bool isReleaseClip)
    {
        var name = ClipName(audioPath);
        if (name.Length == 0 || FindPlaying(name) is not { } source)
            return;
        Recycle(source);
        if (isReleaseClip)
            Release(source);
    }

    public void StopAllNormalAudio()
    {
        while (mAllPlayingAudioSources is [var source, ..])
            Recycle(source);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        mCurBackgroundAudioSource = Object.GetOrAdd<AudioSource>();
        for (var number = 0; number < PoolSize; number++)
            mAllAvailableAudioSources.Push(NewSource(number));
        CurNormalAudioSourceCount = PoolSize;
        IsMusicOn = PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.IsMusicOn, true);
        IsSoundOn = PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.IsSoundOn, true);
    }

    protected override void OnFrame()
    {
        if (++curUpdateCount < CheckInterval)
            return;
        curUpdateCount = 0;
        for (var index = mAllPlayingAudioSources.Count - 1; index >= 0; index--)
            if (!mAllPlayingAudioSources[index].IsPlaying)
                Recycle(mAllPlayingAudioSources[index]);
    }

    private static string ClipName(string? audioPath) =>
        string.IsNullOrEmpty(audioPath) ? "" : IOUtility.GetFileNameWithoutExtensionEx(audioPath);

    private bool IsMusic(string name) => mCurBackgroundAudioSource.Clip?.Name == name;

    /// <summary>The old track stays until there is a new one.</summary>
    private bool BeginMusic(LoadAssetResult<AudioClip>? clip, float volume, bool isLoop, bool isforceReplay)
    {
        mCurBackgroundAudioSource.Stop();
        if (clip is not { IsLoadAssetEnable: true })
            return false;
        Give(clip, mCurBackgroundAudioSource);
        return PlayMusic(volume, isLoop, isforceReplay);
    }

    private bool PlayMusic(float volume, bool isLoop, bool isforceReplay)
    {
        mCurBackgroundAudioSource.Volume = volume;
        mCurBackgroundAudioSource.Loop = isLoop;
        if (isforceReplay)
            mCurBackgroundAudioSource.Stop();
        if (IsMusicOn)
            mCurBackgroundAudioSource.Play();
        return true;
    }

    private static void Begin(AudioSource source, bool isLoop, bool isforceReplay)
    {
        if (isforceReplay)
            source.Stop();
        source.Loop = isLoop;
        source.Play();
    }

    /// <summary>The source that plays a sound; there is one at most. One that has ended is freed.</summary>
    private AudioSource? FindPlaying(string name)
    {
        var source = mAllPlayingAudioSources.Find(source => source.Clip?.Name == name);
        if (source is not { IsPlaying: false })
            return source;
        Debug.LogInfor("检测到 音效{0} 播放完成，已经自动回收", source.Name);
        Recycle(source);
        return null;
    }

    private AudioSource TakeFreeSource()
    {
        while (mAllAvailableAudioSources.TryPop(out var source))
            if (source is { IsPlaying: false } && source.Alive())
                return source;
        return NewSource(++CurNormalAudioSourceCount);
    }

    private AudioSource NewSource(int number) => new SceneObject($"NormalAudio_{number}", Object).Add<AudioSource>();

    private void Recycle(AudioSource source)
    {
        source.Stop();
        mAllPlayingAudioSources.Remove(source);
        mAllAvailableAudioSources.Push(source);
    }

    /// <summary>Hands a clip to a source, which lets go of the one it had.</summary>
    private static void Give(LoadAssetResult<AudioClip> asset, AudioSource source) => asset.ReferenceWithComponent(source, clip =>
    {
        if (source.Clip is { } old && old != clip)
            ResourcesManagerUtility.ReleaseComponentReferenceAsset(source, old);
        source.Clip = clip;
    });

    private static void Release(AudioSource source)
    {
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(source, source.Clip);
        source.Clip = null;
    }
}
