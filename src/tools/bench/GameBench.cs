using System.Diagnostics;
using Engine;

namespace Tools;

/// <summary>
/// Measures the whole game, painted on the CPU. Each run is a pilot of its own that has nothing cached, and the quickest counts.
/// </summary>
internal static class GameBench
{
    private const int Runs = 3;

    /// <summary>What a minute at home costs, in shares of a core.</summary>
    public static double Home() => Play("wait 5; timing on; wait 60").Single().Share;

    /// <summary>What the window of a slot machine's big win costs while it shows, in shares of a core.</summary>
    public static double BigWin() => Play("""
        tap UIHomeMenuItem[3]; tap Slots; tap ItemButton; timing on
        repeat 3; server spin 888 123 456; tap OnPlay; wait UISlotYingChaoBigWinPopWindow; wait !UISlotYingChaoBigWinPopWindow; wait 3; end
        """).Single(static screen => screen.Name.Contains("BigWin")).Share;

    /// <summary>The longest frame of a first visit to every game and to the pages around them, in thirtieths of a second.</summary>
    public static double FirstOpening() => Play("""
        timing on; wait 2
        tap Football; wait 2; tap UIMatchListContentItem; wait 2; open UIHomePage
        tap OnEarn; wait 2; tap JoinButton; wait 2; open UIHomePage
        tap OnRanking; wait 2; open UIHomePage
        tap OnMission; wait 2; open UIHomePage
        tap OnInvite; wait 2; open UIHomePage
        tap OnAvatar; wait 2; open UIMyWalletPage; wait 2; open UIAllTransactionPage; wait 2; open UIHomePage
        tap UIHomeMenuItem[2]; tap "Virtual Cup/PlayBtn"; wait 4; open UIHomePage
        tap "NBA League"; wait 4; open UIHomePage
        tap "NFL League"; wait 4; open UIHomePage
        tap "MLB League"; wait 4; open UIHomePage
        tap UIHomeMenuItem[3]; tap "Super Lotto"; wait 2; open UIHomePage
        tap "Super Pick"; wait 2; open UIHomePage
        tap "Super 5 Ball"; wait 2; open UIHomePage
        tap "Sic Bo"; wait 4; open UIHomePage
        tap Slots; wait 2; tap ItemButton; wait 2
        """).Max(static screen => screen.Longest) / Timekeeper.Frame;

    private static IEnumerable<Cost> Play(string script) =>
        Enumerable.Range(0, Runs).SelectMany(_ => PlayOnce(script)).GroupBy(static screen => screen.Name)
        .Select(static runs => new Cost(runs.Key, runs.Min(static run => run.Longest), runs.Min(static run => run.Share)));

    private static List<Cost> PlayOnce(string script)
    {
        var home = Directory.CreateTempSubdirectory("brenlo-bench-").FullName;
        var start = new ProcessStartInfo(Programs.Find("dotnet"),
            [Path.Combine(AppContext.BaseDirectory, "brenlo-tools.dll"), "pilot", $"settled member; {script}; timing end"])
        {
            Environment = { ["XDG_DATA_HOME"] = home },
            RedirectStandardOutput = true,
        };
        using var pilot = Process.Start(start)!;
        var report = pilot.StandardOutput.ReadToEnd();
        pilot.WaitForExit();
        Directory.Delete(home, true);
        return pilot.ExitCode == 0
            ? [.. report.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(Cost.Read)]
            : throw new Fault("The game was not played to the end.");
    }
}
