using Corvane;

namespace Qel.Brenlo;

/// <summary>The line to the football room.</summary>
public sealed class MatchInforSocketClient : Single<MatchInforSocketClient>
{
    public static MatchInforSocketClient Instance => S_Instance;

    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartMatchSocket() { }

    /// <summary>Asks for the markets of a match; the callback gets whether they arrived.</summary>
    public void RequestGetMatchMarcket(int matchID, Action<bool>? openMathCallback, bool isShowMask) => openMathCallback?.Invoke(false);
}
