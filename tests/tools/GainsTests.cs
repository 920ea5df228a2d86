using System.Diagnostics;

namespace Tools.Tests;

public class GainsTests
{
    [Fact]
    public void Whoever_gets_something_must_be_told_of_it_once()
    {
        const string News = "open UIMatchWinHistoryPopWindow; wait 1; fill mSingleCoins 777; wait 1; tap onClose; wait 1";
        var script = $"settled; server coins 777; {News}; told; {News}; server coins 888; wait 1; told";

        // A process has one game, and the test of the back key plays it.
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "brenlo-tools.dll"), "pilot", script]);
        start.RedirectStandardError = true;
        using var pilot = Process.Start(start)!;
        var said = pilot.StandardError.ReadToEnd();

        Assert.StartsWith("told: The player was never told of Coin +888 (Gift, ", said);
        Assert.Matches(@"told of Coin \+777 .* and once more by UIMatchWinHistoryPopWindow\.", said);
    }
}
