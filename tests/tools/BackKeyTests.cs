/*
 * Opens, in one pilot run, each pop-up window that has a button on the Escape key, presses back,
 * and expects the window to close, unless it is listed as firm, and the page beneath to stay.
 */
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools.Tests;

public class BackKeyTests
{
    /// <summary>Closed by their cross alone.</summary>
    private static readonly string[] Firm = ["UIMatchWinHistoryPopWindow", "UITaskReCheckInPopWindow", "UISystemScreenShotPage"];

    /// <summary>Show nothing until they are given something.</summary>
    private static readonly string[] Empty =
    [
        "UIAdvertFullScreenPopWindow", "UIAdvertNormalTexturePopWindow", "UIAnyWherePopwindow", "UINewUserRegisterRecordPopup",
        "UIInBoxDetailPopWindow", "UIPurchaseTipsPopupPage",
    ];

    [Fact]
    public void It_closes_every_window_with_a_cross_and_never_the_page_below()
    {
        var walk = Windows().Except(Empty).Select(static window =>
            $"open {window}; wait 1; back; wait 0.4; wait {(Firm.Contains(window) ? window : "!" + window)}; wait UIMyPrizesPage");

        // The pilot complains on the error stream, so that is caught before the run, and an empty
        // text means success.
        var said = new StringWriter();
        Console.SetError(said);
        Pilot.Run($"settled member; open UIMyPrizesPage; {string.Join("; ", walk)}");
        Assert.Equal("", said.ToString());
    }

    private static IEnumerable<string> Windows()
    {
        TemplateFinisher.Register();
        var folder = new AssetFolder(Repository.Assets);
        var classes = typeof(UIBasePopWindow).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(UIBasePopWindow)))
            .Select(static type => type.Name).ToHashSet();
        // Each public field of PathDefine must be a string constant; one that is not constant
        // would throw here.
        foreach (var path in typeof(PathDefine).GetFields().Select(static field => (string)field.GetRawConstantValue()!))
        {
            var name = Path.GetFileName(path);
            // The name is tested first, so that only templates of pop-up windows are opened and
            // read.
            if (classes.Contains(name)
                && Templates.Read(folder.Open(path)!)!.Below<Button>().Any(static button => button.Key == Key.Escape))
                yield return name;
        }
    }
}
