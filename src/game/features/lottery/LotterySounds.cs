namespace Qel.Brenlo;

/// <summary>The sounds that the lotteries play from code.</summary>
internal static class LotterySounds
{
    /// <summary>A ball is tapped.</summary>
    public static void Pop() => Play("Audio/Lottery/pop");

    /// <summary>Luck picks the numbers.</summary>
    public static void Tumble() => Play("Audio/Lottery/tumble");

    /// <summary>A reel comes to rest.</summary>
    public static void Rest() => Play("Audio/Lottery/rest");

    private static void Play(string path) => AudioManager.S_Instance.PlayNormalAudioSync(path, 0.5f, isforceReplay: true);
}
