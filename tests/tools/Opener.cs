using Corvane.UI;
using Engine;

namespace Tools.Tests;

/// <summary>Opens a page of the tests, as a button of the game would.</summary>
public sealed class Opener : Component
{
    [Stored] public bool TellsNumber { get; set; }

    protected override void OnStart()
    {
        CountedPage.TellsNumber = TellsNumber;
        UIPageManager.OpenChangePage<CountedPage>(nameof(CountedPage), "Test/counted");
    }
}
