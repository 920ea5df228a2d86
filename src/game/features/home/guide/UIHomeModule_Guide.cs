namespace Qel.Brenlo;

/// <summary>The first tutorial.</summary>
public static class UIHomeModule_Guide
{
    /// <summary>Whether the player still has it before him.</summary>
    public static bool CheckIfNeedShowGuide() => false;
}
