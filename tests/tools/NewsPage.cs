using Corvane.UI;
using Engine;

namespace Tools.Tests;

/// <summary>Shows news, or what the player has chosen on it.</summary>
public sealed class NewsPage : UIBaseChangePage
{
    /// <summary>What each new page says, the last of them for ever.</summary>
    public static Queue<string> News { get; } = [];

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var said = transform!.FindBelow("Said")!.Get<Text>()!;
        said.Value = News.Count > 1 ? News.Dequeue() : News.Peek();
        transform.FindBelow("Choose")!.Get<Button>()!.Clicked += () => said.Value = "Chosen";
    }
}
