using Server.Ads;
using Server.Home;
using Server.Social;

namespace Server.Tasks;

/// <summary>Which tasks a player has, how far he is with each, and what he has taken for them.</summary>
internal sealed class TaskBook(Services services)
{
    public const string Table = """
        create table taskClaims (uid integer not null, task integer not null, period integer not null, day integer not null,
            coins integer not null, exper integer not null, cents integer not null, primary key (uid, task, period)) without rowid
        """;

    public const string Reason = "@Server_Task";

    /// <summary>The day of the sign-up and the seven after it, as the app counts them.</summary>
    private const int NoviceDays = 8;
    private const int RescueId = 1;

    private readonly TasksSettings settings = services.Settings.Get<TasksSettings>();
    private readonly VideoOffer video = services.Settings.Get<VideosSettings>().Task;
    private readonly Tally tally = new(services);
    private readonly OnlineTime online = new(services);
    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;

    /// <summary>Seconds until the next video of the task that is one.</summary>
    public int VideoWait(Player player) => services.Videos.Wait(player, VideoRewardFeature.Task, video.WaitSeconds);

    /// <summary>The tasks that a player sees: of each the first step that he has not been paid for, or else the last.</summary>
    public List<PlayerTask> Current(Player player)
    {
        var rules = All(player).GroupBy(static task => task.Rule);
        return [.. rules.Select(static steps => steps.FirstOrDefault(static step => step.Paid is null) ?? steps.Last())];
    }

    /// <summary>A task by its number, also a step that has been paid.</summary>
    public PlayerTask Find(Player player, int id) =>
        All(player).FirstOrDefault(task => task.Id == id) ?? throw new Refusal("@Server_Task_Gone");

    /// <summary>Opens a task that asks for a video first.</summary>
    public void Unlock(Player player, PlayerTask task)
    {
        if (!task.IsLocked)
            return;
        services.Videos.Watched(player);
        tally.Add(player.Uid, UnlockOf(task.Rule));
    }

    /// <summary>What a task brings today: experience ends at the day's limit of the level.</summary>
    public static Payment Due(PlayerTask task, long experLeft) =>
        task.Paid ?? new(task.Step.Coins, Math.Min(task.Step.Exper, experLeft), task.Step.Cents);

    /// <summary>The experience that tasks can still bring today.</summary>
    public long ExperLeft(Player player) => Math.Max(0, services.Settings.Get<LevelsSettings>().Of(player).TaskExper
        - database.One<long>($"select sum(exper) from taskClaims where uid = {player.Uid} and day = {clock.Today}"));

    /// <summary>The least and the most experience that one of the day's tasks can still bring.</summary>
    public (long Least, long Most) ExperOfOne(Player player)
    {
        var left = ExperLeft(player);
        var steps = settings.Daily.SelectMany(static task => task.Steps);
        var paid = steps.Select(static step => step.Exper).Where(static exper => exper > 0).DefaultIfEmpty().ToList();
        return (Math.Min(paid.Min(), left), Math.Min(paid.Max(), left));
    }

    /// <summary>Pays a task that is done. Guests get its coins only.</summary>
    public Payment Pay(Player player, PlayerTask task)
    {
        if (task.IsLocked || task.Progress < task.Step.Target || task.Rule.Goal == Goal.TaskVideos)
            throw new Refusal("@Server_Task_NotDone");
        var paid = player.IsGuest ? new Payment(task.Step.Coins, 0, 0) : Due(task, ExperLeft(player));
        database.Run($"""
            insert into taskClaims
            values ({player.Uid}, {task.Id}, {task.Period}, {clock.Today}, {paid.Coins}, {paid.Exper}, {paid.Cents})
            """);
        foreach (var amount in paid.Amounts)
            player.Receive(amount, Reason);
        if (task.List == TaskList.Daily && task.Rule.Goal != Goal.Rescue)
            tally.Add(player.Uid, Goal.Tasks);
        return paid;
    }

    private static string UnlockOf(TaskRule rule) => $"Unlock {rule.Id}";

    private IEnumerable<PlayerTask> All(Player player)
    {
        var noviceEnd = clock.FromLocal((player.Profile.CreatedAt / Clock.Day + NoviceDays) * Clock.Day);
        var novice = clock.Now < noviceEnd ? settings.Novice : [];
        var rescuePeriod = clock.Now / settings.Rescue.Seconds;
        var claims = database.All<Claim>($"""
            select task, period, coins, exper, cents from taskClaims
            where uid = {player.Uid} and period in (0, {clock.Today}, {rescuePeriod})
            """);
        var paid = claims.ToDictionary(
            static claim => (claim.Task, claim.Period), static claim => new Payment(claim.Coins, claim.Exper, claim.Cents));
        var rescue = new PlayerTask(
            new TaskRule(RescueId, Goal.Rescue, []), 0, new TaskStep(1, settings.Rescue.Coins), TaskList.Daily, rescuePeriod, Progress: 1);
        return new[] { rescue }
            .Concat(novice.SelectMany(rule => Steps(player, rule, TaskList.Novice, noviceEnd)))
            .Concat(settings.Daily.SelectMany(rule => Steps(player, rule, TaskList.Daily, clock.NextMidnight)))
            .Concat(settings.Growth.SelectMany(rule => Steps(player, rule, TaskList.Growth, 0)))
            .Select(task => task with { Paid = paid.GetValueOrDefault((task.Id, task.Period)) })
            .Where(task => task.Rule == rescue.Rule ? task.Paid is not null || NeedsRescue(player, task.Id) : IsOnOffer(task.Rule.Game));
    }

    /// <summary>Coins that lie in open bets are still his.</summary>
    private bool NeedsRescue(Player player, int task)
    {
        var below = settings.Rescue.Below;
        if (player.Coins >= below || player.Coins + services.Fill(player, new OpenBets()).Coins >= below)
            return false;
        return settings.Rescue.PerDay > database.One<int>(
            $"select count(*) from taskClaims where uid = {player.Uid} and task = {task} and day = {clock.Today}");
    }

    /// <summary>In review mode only the games of its home page have tasks.</summary>
    private bool IsOnOffer(GameId game) => game == GameId.None || !services.Switches.IsInReview
        || services.Settings.Get<HomeSettings>().ReviewTabs.Exists(tab => tab.Second.Concat(tab.Third).Concat(tab.More).Contains(game));

    private IEnumerable<PlayerTask> Steps(Player player, TaskRule rule, TaskList list, long end)
    {
        long Count(string what) => list == TaskList.Daily ? tally.Today(player, what) : tally.Total(player, what);

        var progress = rule.Goal switch
        {
            Goal.Minutes => online.Today(player).Seconds / 60,
            Goal.TaskVideos => services.Videos.Today(player, VideoRewardFeature.Task),
            _ => Count(Tally.Name(rule.Goal, rule.Game)),
        };
        var steps = rule.Goal == Goal.TaskVideos ? [new TaskStep(video.PerDay, video.Coins)] : rule.Steps;
        var period = list == TaskList.Daily ? clock.Today : 0;
        var isLocked = rule.IsLocked && Count(UnlockOf(rule)) == 0;
        var endsAt = rule.ShowsEnd ? end : 0;
        return steps.Select((step, number) => new PlayerTask(rule, number, step, list, period, progress, isLocked, endsAt));
    }

    private sealed record Claim(int Task, long Period, long Coins, long Exper, long Cents);
}
