using Corvane;
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>
/// Waits in the real game until its player is at home and sees all pictures, says so, and ends the game.
/// A new player is signed in as a guest.
/// </summary>
internal sealed class Arrival : Component
{
    private bool isThere;

    protected override void OnLateFrame()
    {
        if (isThere)
            return;
        if (!UIPageManager.IsCurPageMatch(NameDefine.UIHomePageName))
        {
            Press("onConfirm");
            Press("onVisitor");
            return;
        }
        var isFilled = Nodes.Find("HomeDefaultStyle") is null && Nodes.Find("UIHomeTopGameIcontem") is not null;
        if (isFilled && Scene.All<Image>().OfType<INetImage>().All(IsWhole))
        {
            isThere = true;
            StartRoutine(SayAndEnd());
        }
    }

    /// <summary>In the next frame it has been painted.</summary>
    private static System.Collections.IEnumerator SayAndEnd()
    {
        yield return null;
        Console.WriteLine(StartBench.There);
        PlayerPrefsManager.SetBool(UIHomeModule_Guide.UIHomeModuleGuideKey, false);
        Host.Quit();
    }

    private static bool IsWhole(INetImage image) => image.LastUrl.Length == 0 || image is not Component { IsActive: true };

    private static void Press(string button) => Nodes.Find(button)?.Get<Button>()?.Click();
}

/// <summary>Says when the first frame has been painted, and ends.</summary>
internal sealed class FirstFrame : Component
{
    private int frames;

    protected override void OnFrame()
    {
        if (++frames != 2)
            return;
        Console.WriteLine(StartBench.There);
        Host.Quit();
    }
}
