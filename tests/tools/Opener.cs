using Corvane.UI;
using Engine;

namespace Tools.Tests;

/// <summary>Opens a page of the tests, as a button of the game would.</summary>
public sealed class Opener : Component
{
    [Stored] public List<string> News { get; set; } = [];

    protected override void OnStart()
    {
        NewsPage.News.Clear();
        News.ForEach(NewsPage.News.Enqueue);
        UIPageManager.OpenChangePage<NewsPage>(nameof(NewsPage), "Test/news");
    }
}
