namespace Qel.Brenlo;

/// <summary>What the lists of daily and first tasks share.</summary>
public static class UITaskDaily_NoviceBaseWidget
{
    /// <summary>Signs the player in here and in a partner's app.</summary>
    public static void DoDoubleSign(string clickValue) { }
}
