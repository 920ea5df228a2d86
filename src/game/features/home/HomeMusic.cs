namespace Qel.Brenlo;

/// <summary>The music of home, which goes on wherever no game plays its own.</summary>
internal static class HomeMusic
{
    public static void Play() => AudioManager.S_Instance.PlayBackgroundAudioSync(AudioPathDefine.CommonGlobalBGPath, 0.2f);
}
