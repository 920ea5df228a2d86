/*
 * Feeds made-up missions to MissionDataMgr and checks which are kept, in what order, and when the
 * daily dot lights; further tests check the texts and row heights that the task views work out. No
 * server answer is needed, since SavaMission takes the data directly. The missions and the GoBit
 * switches are static, so the constructor sets a known start and Dispose clears them for the next
 * test.
 */
using Corvane.Localization;
using Game.Tests.Net;

namespace Game.Tests.Tasks;

/// <summary>What the app makes of the server's tasks.</summary>
public sealed class TaskListTests : NetWorld
{
    public TaskListTests()
    {
        LocalizationManager.ChangeLanguage(Language.en_US, true);
        CommonDataMgr.GoBit = 8;
    }

    /// <summary>
    /// The switches are bits. 8 | 4 hides the draw task, id 0, and 8 | 2 hides the share task, id
    /// 1, as well; the task without either mark stays.
    /// </summary>
    [Theory]
    [InlineData(8, new[] { 0, 1, 2 })]
    [InlineData(8 | 4, new[] { 1, 2 })] // the store of prizes is closed
    [InlineData(8 | 2, new[] { 2 })] // review mode
    public void Tasks_that_lead_to_what_is_switched_off_are_hidden(long goBit, int[] shown)
    {
        CommonDataMgr.GoBit = goBit;

        MissionDataMgr.SavaMission(new()
        {
            Grow =
            [
                new() { id = 0, clickType = ClickType.Draw },
                new() { id = 1, Type = MissionType.ShareAdd },
                new() { id = 2 },
            ],
        });

        Assert.Equal(shown, MissionDataMgr.missionGrowsList.Select(static task => task.MissionItem.id));
    }

    /// <summary>
    /// Ids are the positions in the list. Status 1 comes first, ids 2 and 5, where the end time
    /// makes no difference; then status 0 with the task that ends, id 3, ahead of the endless id 1;
    /// then status 2; and last the unknown status 7.
    /// </summary>
    [Fact]
    public void Rewards_that_wait_come_first_and_then_tasks_that_end()
    {
        (int Status, long EndAt)[] sent = [(2, 0), (0, 0), (1, 0), (0, 5), (7, 0), (1, 9)];

        var tasks = sent.Select(static (task, id) =>
            new NewMissionItem { id = id, status = (MissionStatus)task.Status, EndAt = task.EndAt });
        MissionDataMgr.SavaMission(new() { Day = [.. tasks] });

        Assert.Equal([2, 5, 3, 1, 0, 4], MissionDataMgr.missioniDaysList.Select(static task => task.MissionItem.id));
    }

    /// <summary>
    /// A finished video task alone leaves the dot dark. It lights if today's sign-in is still open,
    /// todaySign being 0, or if another kind of task is done.
    /// </summary>
    [Theory]
    [InlineData(MissionType.WatchAdvert, 1, false)]
    [InlineData(MissionType.WatchAdvert, 0, true)]
    [InlineData(MissionType.SlotBet, 1, true)]
    public void The_dot_lights_for_a_reward_or_an_open_day_but_not_for_a_video(MissionType done, int todaySign, bool isLit)
    {
        MissionDataMgr.SavaMission(new()
        {
            Day = [new() { Type = done, status = MissionStatus.Done }],
            signInfo = new() { todaySign = todaySign },
        });

        MissionDataMgr.CheckTaskState(TaskMenuEnum.Daily, out var isCanReceive, out _);

        Assert.Equal(isLit, isCanReceive);
    }

    /// <summary>
    /// A range is written only when the maximum is neither 0 nor equal to the number. Dollars are
    /// counted in cents, so 150 becomes $1.50.
    /// </summary>
    [Theory]
    [InlineData(BusiType.Coin, 1000, 0, "+1000")]
    [InlineData(BusiType.Coin, 100, 500, "+100~500")]
    [InlineData(BusiType.Dollar, 150, 150, "+$1.50")]
    [InlineData(BusiType.Dollar, 100, 500, "+$1.00~$5.00")]
    public void Rewards_are_written_as_amounts_or_ranges(BusiType kind, double number, double most, string text) =>
        Assert.Equal(text, UITaskListItemAwardItem.GetMissionAwardView(new() { ItemId = kind, ItemNum = number, ItemMaxNum = most }));

    /// <summary>
    /// Three rewards fit on a line and each further line adds 44: four rewards need two lines, 131
    /// + 44 = 175, and seven need three, 219. Without rewards the row is as high as with one line.
    /// </summary>
    [Theory]
    [InlineData(0, 131)]
    [InlineData(3, 131)]
    [InlineData(4, 175)]
    [InlineData(7, 219)]
    public void A_row_grows_with_the_lines_of_its_rewards(int rewards, float height) =>
        Assert.Equal(height, UITaskListWidget.GetMissionTaskHeight(
        new(new() { PrizeItems = [.. Enumerable.Repeat(new MissionViewItemModel { ItemId = BusiType.Coin, ItemNum = 1000 }, rewards)] })));

    /// <summary>
    /// 1565 minutes are one day of 1440 and 125 more, so 1D 02:05. Under an hour the two differ:
    /// the task shows minutes and seconds, the lock hours and minutes.
    /// </summary>
    [Theory]
    [InlineData(30, "30-00", "00:30")]
    [InlineData(90, "01:30", "01:30")]
    [InlineData(1565, "1D 02:05", "1D 02:05")]
    public void What_is_left_of_a_task_and_of_a_lock_is_told_in_its_largest_units(int minutes, string ofTask, string ofLock) =>
        Assert.Equal((ofTask, ofLock),
            (UITaskListItem2.TimeLeftText(TimeSpan.FromMinutes(minutes)), UIGameLockPrompt.TimeLeftText(TimeSpan.FromMinutes(minutes))));

    public override void Dispose()
    {
        MissionDataMgr.ClearData();
        CommonDataMgr.GoBit = 0;
        base.Dispose();
    }
}
