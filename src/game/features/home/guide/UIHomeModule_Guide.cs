using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>The first tutorial.</summary>
public static class UIHomeModule_Guide
{
    public static UIGuideBase? Instance => null;

    /// <summary>Whether the player still has it before him.</summary>
    public static bool CheckIfNeedShowGuide() => false;

    public static UIGuideStep? ShowStep(int step, UIBasePage page, LayoutRect? focusTarget) => null;
}
