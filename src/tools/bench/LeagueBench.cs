using System.Diagnostics;
using Corvane;
using Corvane.UI;
using Qel.Brenlo;
using Qel.Protocol;
using SkiaSharp;

namespace Tools;

/// <summary>
/// Measures the busiest round of the leagues, with every frame drawn whole: a full room bets on four basketball matches, their score boards
/// run, and the winners are marked while the player's win flies.
/// </summary>
internal static class LeagueBench
{
    private const int FrameRate = 30;
    private const int BetFrames = 2 * FrameRate, AllFrames = 12 * FrameRate;
    private const int Players = 20, Teams = 8, Baskets = 50;
    private const int Rounds = 4;

    /// <summary>
    /// The slowest frame, in thirtieths of a second. Of the same frame in all rounds the quickest had the least of other programs in it.
    /// </summary>
    public static double SlowestFrame(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        var data = NBADataMgr.Instance;
        var quickest = Enumerable.Repeat(double.MaxValue, AllFrames).ToArray();
        PlayerPrefsManager.SetBool(UINBAModule_Guide.UINBAModuleGuideKey, false);
        var page = UIPageManager.OpenChangePage<UINBAMainPage>()!;
        data.SavePlayers([.. Enumerable.Range(1, Players).Select(static uid =>
            new ResponseVirtualCupPlayerModel
            {
                uid = uid,
                level = 1 + uid % 9,
                UserIdentity = uid <= LeagueDataMgr.VipSeats ? UserIdentity.Vip : UserIdentity.General,
            })]);
        for (var issue = 1; issue <= Rounds; issue++)
        {
            for (var frame = 0; frame < AllFrames; frame++)
            {
                var start = Stopwatch.GetTimestamp();
                Tell(data, issue, frame);
                stage.Hurry();
                stage.Draw(surface.Canvas);
                quickest[frame] = Math.Min(quickest[frame], Stopwatch.GetElapsedTime(start).TotalSeconds);
            }
            if (page.Cards.Count(static card => card.mIsCompleteSettlement) != Teams / 2)
                throw new Fault("The matches have not come to their end.");
        }
        page.HidePage();
        UIHeadInforPopup.HideUIHeadInforPopup();
        return quickest.Max() * FrameRate;
    }

    /// <summary>What the room says in a frame: the round, then a bet in every frame, then the matches.</summary>
    private static void Tell(LeagueDataMgr data, int issue, int frame)
    {
        if (frame is 0 or BetFrames)
            data.SaveEntry(new ResponseEntryNFLModel
            {
                issue = issue,
                round = 1,
                status = frame == 0 ? NFLStateEnum.WaitStart : NFLStateEnum.Running,
                fullTime = 20,
                sendTime = CommonDataMgr.GetServerTimeDiefference(),
                betLevels = [100, 500, 1000, 5000],
                teamList = [.. Enumerable.Range(0, Teams).Select(Team)],
            });
        else if (frame < BetFrames)
            data.NotifyOtherPlayerBet(new ResponseNFLOtherPlayerBetModel
            {
                uid = Players - frame % 15,
                teamId = frame % Teams,
                betAmount = 100,
                betLevel = 1 + frame % 4,
            });
        if (frame == BetFrames)
            data.WinAmount = 1000;
    }

    private static ResponseNFLTeamModel Team(int id) => new()
    {
        id = id,
        name = $"Team {id}",
        logo = id % 2 == 0 ? "BOS" : "LAL",
        odds = 1.9,
        scoreTimeLine = [.. Enumerable.Range(0, Baskets).Select(basket => basket * 138 + id * 15)],
        scores = [.. Enumerable.Repeat(2 + id % 2, Baskets)],
    };
}
