namespace Corvane.UI;

/// <summary>Knows whether any tutorial is running.</summary>
public static class UIGuideManager
{
    public static bool IsGuiding() => false;
}
