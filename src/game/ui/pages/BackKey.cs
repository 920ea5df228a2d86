namespace Corvane.UI;

/// <summary>
/// Belongs to one page or window in each frame. All hear of it in no certain order, and one that closes by it uncovers another, which must
/// not take it too.
/// </summary>
internal static class BackKey
{
    private static int S_TakenIn;

    public static void Reset() => S_TakenIn = 0;

    /// <summary>False when somebody has had it in this frame.</summary>
    public static bool Take()
    {
        if (S_TakenIn == Clock.Frame)
            return false;
        S_TakenIn = Clock.Frame;
        return true;
    }
}
