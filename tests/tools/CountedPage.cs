using Corvane.UI;
using Engine;

namespace Tools.Tests;

/// <summary>Says how many of its kind were made, or only what the player has chosen on it.</summary>
public sealed class CountedPage : UIBaseChangePage
{
    private static int made;

    /// <summary>Whether it tells its number, and so is never the same again.</summary>
    public static bool TellsNumber { get; set; }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var said = transform!.FindBelow("Said")!.Get<Text>()!;
        said.Value = TellsNumber ? $"Number {++made}" : "Nothing chosen";
        transform.FindBelow("Choose")!.Get<Button>()!.Clicked += () => said.Value = "Chosen";
    }
}
