using System.Diagnostics;
using Corvane;
using Corvane.UI;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Rules;
using SkiaSharp;

namespace Tools;

/// <summary>
/// Measures the dice table from the shaking of the cup until its chips are gone, with three times as many as a round has.
/// </summary>
internal static class SicboBench
{
    private const int Chips = 125;
    private const int Frames = 7 * 30;
    private const int Rounds = 5;

    /// <summary>The slowest frame, painted as the window does without OpenGL, in thirtieths of a second.</summary>
    public static double BusiestFrame(Stage stage) => RoomBench.SignedIn(stage, _ => Measure(stage));

    private static double Measure(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        PlayerPrefsManager.SetBool("UISicboModeule_Guide", false);
        UIPageManager.OpenChangePage<UISicboMainPage>(NameDefine.UISicboMainPageName, PathDefine.UISicboMainPagePath,
            isNeedRecordPage: false);

        // Every round shows the same at the same frame; of those the quickest had the least of other programs in it.
        var quickest = Enumerable.Repeat(TimeSpan.MaxValue, Frames).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            FillTable(stage);
            stage.DrawChanges(surface.Canvas);
            SicboDataMgr.SaveResponseEntrySicboModel(Round(SicboStateEnum.Running), false);
            for (var frame = 0; frame < Frames; frame++)
            {
                var start = Stopwatch.GetTimestamp();
                stage.Hurry();
                stage.DrawChanges(surface.Canvas);
                quickest[frame] = new[] { quickest[frame], Stopwatch.GetElapsedTime(start) }.Min();
            }
        }
        UIHeadInforPopup.HideUIHeadInforPopup();
        WindowBench.EndPages(stage);
        return quickest.Max().TotalSeconds * 30;
    }

    private static void FillTable(Stage stage)
    {
        SicboDataMgr.SaveResponseEntrySicboModel(Round(SicboStateEnum.WaitStart), false);
        for (var chip = 0; chip < Chips; chip++)
            SicboDataMgr.NotifyOtherPlayerBetOpetate(new()
            {
                option = chip % SicboRules.Pays.Count,
                betLevel = chip % 3 + 1,
                optionAmount = 100 * chip,
            });
        stage.Frames(3);
    }

    private static ResponseEntrySicboModel Round(SicboStateEnum status) => new()
    {
        status = status,
        bonus = 12_500,
        betLevels = [100, 500, 2000],
        optionList = [.. SicboRules.Pays.Select(static (_, field) =>
            new SicboOptionModel { option = field, amount = 500, myAmount = 500 })],
        lastOpenCodes = ["1|6|3", "3|6|2", "2|2|4"],
    };
}
