namespace Qel.Brenlo;

/// <summary>Knows whether a tutorial is running.</summary>
public static class UIGuideManager
{
    public static bool IsGuiding() => Scene.All<UIGuideBase>().Any(static guide => guide.IgnoresScreenshots && guide.IsRunningGuide());
}
