using System.Diagnostics;

namespace Tools.Tests;

public class GainsTests
{
    [Fact]
    public void Whoever_gets_something_must_be_told_of_it_once()
    {
        // The hint at a game that has opened tells of its prize, unless it says nothing of it. Coins of a control are no news.
        const string Opened = "away 1; wait UIHmePage_Unlocking; wait 1", Taken = "tap MaskBg; wait 3";
        const string News = "open UIMatchWinHistoryPopWindow; wait 1; fill mSingleCoins 1000; wait 1; tap onClose; wait 1";
        const string script = $"settled; server coins 777; server lock slot open; {Opened}; {Taken}; told; {News}; "
            + $"open UIHomePage; server lock sicBo open; {Opened}; fill GuideText1 Look!; {Taken}; told";

        // A process has one game, and the test of the back key plays it.
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo-tools.dll"), "pilot", script]);
        start.RedirectStandardError = true;
        using var pilot = Process.Start(start)!;
        var said = pilot.StandardError.ReadToEnd();

        Assert.StartsWith("told: The player was never told of Coin +1000 (Gift, ", said);
        Assert.Matches(@"told of Coin \+1000 .* and once more by UIMatchWinHistoryPopWindow\.", said);
    }
}
