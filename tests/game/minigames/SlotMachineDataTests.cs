/*
 * Checks the static SlotMachineDataMgr without a server: the tests hand it descriptions and spin
 * answers, built by Describe and Answer, and read the strips, winnings and lines that come of
 * them. A description fills the strips, so it has to go before an answer that is meant to touch
 * them. The last test opens the rule window instead and reads its pay table from the scene.
 */
using Game.Tests.Net;

namespace Game.Tests.MiniGames;

public sealed class SlotMachineDataTests : NetWorld
{
    /// <summary>
    /// The manager is static and outlives a test, while xUnit makes a new instance of this class
    /// for each one. Strips left behind would fail the test that expects none after a bad
    /// description.
    /// </summary>
    public SlotMachineDataTests()
    {
        SlotMachineDataMgr.ClearData();
        SlotMachineDataMgr.mAllSlotMachineWheelItems.Clear();
    }

    [Fact]
    public void Strips_hold_the_window_and_chance_and_go_round()
    {
        Assert.Equal(100, SlotMachineDataMgr.GetDefaultSlotBettingAmount(SlotMachineType.XiJia));
        Describe([[1, 2, 3], [4, 5, 6], [7, 8, 1]]);
        var first = Strips();
        Describe([[1, 2, 3], [4, 5, 6], [7, 8, 1]]);

        // The window comes in as rows and lies in the strips as columns, at positions 1 to 3: 1, 4
        // and 7 on the first reel.
        Assert.Equal(["147", "258", "361"],
            SlotMachineDataMgr.mAllSlotMachineWheelItems.Select(static strip => string.Concat(strip.GetRange(1, 3))));
        Assert.All(SlotMachineDataMgr.mAllSlotMachineWheelItems,
            static strip => Assert.All(strip, static symbol => Assert.InRange(symbol, 1, 8)));
        // Both windows were the same, so the difference can only lie in the symbols around them.
        Assert.NotEqual(first, Strips());

        // A strip has 20 symbols and an index goes round it in both directions: -1 is 19, 45 is 45
        // - 40 = 5, and -20 is 0.
        foreach (var (index, position) in new[] { (-1, 19), (45, 5), (-20, 0), (61, 1) })
            Assert.Equal(SlotMachineDataMgr.mAllSlotMachineWheelItems[1][position],
                SlotMachineDataMgr.GetSlotsItemResponseByIndex(1, index)!.itemId);
        Assert.Null(SlotMachineDataMgr.GetSlotsItemResponseByIndex(3, 0));
    }

    [Fact]
    public void An_answer_of_another_shape_changes_no_strip()
    {
        Describe([[1, 2], [3, 4]]);
        Assert.Empty(SlotMachineDataMgr.mAllSlotMachineWheelItems);

        Describe([[1, 2, 3], [4, 5, 6], [7, 8, 1]]);
        // The first list is one symbol short, which is enough for the strip to stay as it was,
        // while UpdateDataWithTemp still gives true.
        SlotMachineDataMgr.SaveSlotMachineAward(100, Answer(0, [[8, 8], [8, 8, 8], [8, 8, 8]]), null);
        Assert.True(SlotMachineDataMgr.UpdateDataWithTemp());
        Assert.Equal([1, 4, 7], SlotMachineDataMgr.mAllSlotMachineWheelItems[0].GetRange(1, 3));
    }

    [Fact]
    public void Four_times_the_stake_is_a_big_win_and_unknown_lines_are_none()
    {
        foreach (var (bonus, level) in new[] { (0, 0), (399, 0), (400, 1) })
        {
            SlotMachineDataMgr.SaveSlotMachineAward(100, Answer(bonus, [], 1, 6, 1, 16, 0), null);
            Assert.Equal((bonus, level), (SlotMachineDataMgr.WinAmount, SlotMachineDataMgr.BigWinLevel));
        }
        // Types 1 and 6 give an entry each, the repeated 1 gives another, and 16 and 0 give none.
        Assert.Equal(["111", "001", "111"], SlotMachineDataMgr.SlotMachineHitInforWinningLines!.Select(static rows => string.Concat(rows)));

        // The error outweighs the bonus of 400 in the same call and clears what the last answer
        // left.
        SlotMachineDataMgr.SaveSlotMachineAward(100, Answer(400, []), new HttpErrorResponse());
        Assert.Equal((0, 0, null),
            (SlotMachineDataMgr.WinAmount, SlotMachineDataMgr.BigWinLevel, SlotMachineDataMgr.SlotMachineHitInforWinningLines));
    }

    [Fact]
    public void The_pay_table_rounds_halves_to_even()
    {
        Scene.Find("Ticks")!.DestroyNow();
        TemplateFinisher.Register();
        StartScene.OpenUI().Add<AppModuleTickManager>();
        UIPageManager.InitialedPageManager();
        var rules = UIPageManager.ShowPopWindow<UISlotMachineRulePopWindow>(NameDefine.UISlotMachineRulePopWindowName,
            PathDefine.UISlotMachineRulePopWindowPath)!;

        // The wins are 1, 1.5, 2, 2.5, 8, 10, 12 and 15 times the stake. At a stake of 5, 7.5
        // becomes 8 but 12.5 becomes 12. The second round also shows that new rows replace the old
        // ones.
        foreach (var (stake, wins) in new[] { (100, "100 150 200 250 800 1000 1200 1500"), (5, "5 8 10 12 40 50 60 75") })
        {
            rules.ShowSlotMachineRule(SlotMachineType.XiJia, stake);
            Assert.Equal(wins.Split(' ').Select(static win => $"3X ={win}"),
                Scene.Find("Panel")!.Below<UISlotMachineWinRuleItem>()
                    .Select(static item => item.Object.FindBelow("Content")!.Get<Text>()!.Value));
        }
    }

    private static string Strips() =>
        string.Join('/', SlotMachineDataMgr.mAllSlotMachineWheelItems.Select(static strip => string.Concat(strip)));

    private static void Describe(List<List<int>> window) => SlotMachineDataMgr.SaveSlotMachineData(new()
    {
        data = new()
        {
            initItems = window,
            itemList = [.. Enumerable.Range(1, 8).Select(static symbol => new SlotsItemResponse { itemId = symbol })],
        },
    }, null);

    private static ResponseModelOfSlotsRequestResponse Answer(int bonus, List<List<int>> window, params int[] lines) => new()
    {
        data = new()
        {
            memberInfo = new(),
            result = new()
            {
                bonus = bonus,
                items = window,
                hitInfo = [.. lines.Select(static line => new SlotsResultHitModel { type = line })],
            },
        },
    };
}
