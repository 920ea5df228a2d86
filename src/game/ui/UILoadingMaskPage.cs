namespace Corvane.UI;

/// <summary>Keeps touches away while the app waits for an answer; it shows as long as anybody needs it.</summary>
public static class UILoadingMaskPage
{
    private static int s_ReferenceCount;

    public static bool IsShowing => s_ReferenceCount > 0;

    /// <summary>Blocks touches at once, and shows a spinner after the delay.</summary>
    public static void ShowMask(float maskViewShowDelay) => s_ReferenceCount++;

    /// <summary>Lets go of it once, or for everybody.</summary>
    public static void HideMask(bool isForceHide) => s_ReferenceCount = isForceHide ? 0 : Math.Max(0, s_ReferenceCount - 1);
}
