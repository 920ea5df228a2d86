/*
 * Turns what players do anywhere in the server into counts, and answers the requests that list,
 * unlock and pay tasks. CountDeeds writes the counts to Tally as events arrive; TaskBook reads
 * them back whenever a list or a claim needs a task's progress. Receive pays through TaskBook and
 * then offers the doubling. Sharing and the tutorials are paid here without it, and their tally
 * entries are also the record of what has been paid.
 */
using System.Globalization;
using Corvane;
using Qel.Protocol.Http;

namespace Server.Tasks;

/// <summary>The player's tasks: it counts what he does anywhere, shows the lists, and pays each reward once.</summary>
internal sealed class TaskFeature(Services services) : Feature
{
    /// <summary>
    /// Kept apart from Goal.Shares: this counts the shares that brought coins, while that one grows
    /// with each Shared event.
    /// </summary>
    private const string PaidShares = "Paid shares";

    private readonly TasksSettings settings = services.Settings.Get<TasksSettings>();
    private readonly Tally tally = new(services);
    private readonly TaskBook book = new(services);
    private readonly Doubles doubles = new(services);

    /// <summary>
    /// WheelFeature uses the Doubles table too but lists only its own, so this entry has to stay.
    /// </summary>
    public override IReadOnlyList<string> Tables => [Tally.Table, TaskBook.Table, Doubles.Table];

    public override void Open(Api api)
    {
        CountDeeds(api);
        api.Get(RequestPaths.GetMissionUrl, request => services.Fill(request.Player, new NewMissionListResponse()));
        api.Get(RequestPaths.MissionReceiveUrl, Receive);
        api.Get(RequestPaths.MissionReceive_DoubleUrl, doubles.Take);
        api.Get(RequestPaths.MissIonUnlockUrl, Unlock);
        api.Get(RequestPaths.MissionShareUrl, Share);
        api.Get(RequestPaths.MissionShareAddUrl, SharePicture);
        api.Get(RequestPaths.MissionShreeAdMoney, static request => new ShareAddResponse { money = request.Player.Cents / 100.0 });
        api.Get(RequestPaths.MissionPraiseUrl, request => tally.Add(request.Player.Uid, Goal.Rating));
        api.Get(RequestPaths.MissionBeginnerGuide, FinishTutorials);
        api.Fill<NewMissionListResponse>(FillLists);
        api.Fill<CommonIndexModel>((player, index) => index.shareCount = SharesLeft(player));
        // Added, not assigned, because WheelFeature adds to the same number.
        api.Fill<BadgeModel>((player, badge) =>
            badge.NewMissionNum += book.Current(player).Count(static task => task.Status == MissionStatus.Done));
    }

    /// <summary>
    /// A stake of 500 in Treasure adds 1 to "Bets", 1 to "Bets Treasure" and 500 to "CoinsStaked".
    /// The coin goals are given no game here, so only the sum over all games grows.
    /// </summary>
    private void CountDeeds(Api api)
    {
        api.On<Played>((player, played) =>
        {
            tally.Add(player.Uid, Goal.Bets, 1, played.Game);
            tally.Add(player.Uid, Goal.CoinsStaked, played.Stake);
        });
        api.On<Settled>((player, settled) =>
        {
            if (!settled.IsWin)
                return;
            tally.Add(player.Uid, Goal.Wins, 1, settled.Game);
            tally.Add(player.Uid, Goal.CoinsWon, settled.Win);
        });
        // One event moves two players: the second count goes to the uid in invited.Friend.
        api.On<Invited>((player, invited) =>
        {
            tally.Add(player.Uid, Goal.Friends);
            tally.Add(invited.Friend, Goal.InviteCode);
        });
        // Goal.TaskVideos is another matter: TaskBook asks services.Videos for it, as it asks
        // OnlineTime for Goal.Minutes, so neither is counted here.
        api.On<WatchedVideo>((player, _) => tally.Add(player.Uid, Goal.Videos));
        api.On<Shared>((player, _) => tally.Add(player.Uid, Goal.Shares));
        api.On<Bought>((player, _) => tally.Add(player.Uid, Goal.Purchases));
        api.On<Withdrew>((player, _) => tally.Add(player.Uid, Goal.Withdrawals));
        api.On<ConfirmedMail>((player, _) => tally.Add(player.Uid, Goal.Mail));
    }

    private void FillLists(Player player, NewMissionListResponse lists)
    {
        // Each task is held against the whole rest of the day's experience. With 30 left, two
        // tasks of 20 both show 20; once one is paid, the other shows 10.
        var experLeft = book.ExperLeft(player);
        var tasks = book.Current(player).ToLookup(static task => task.List, task => Show(player, task, TaskBook.Due(task, experLeft)));
        lists.NewUser = [.. tasks[TaskList.Novice]];
        lists.Day = [.. tasks[TaskList.Daily]];
        lists.Grow = [.. tasks[TaskList.Growth]];
        lists.advertNextSeconds = book.VideoWait(player);
        lists.GuestShowMaxCount = settings.GuestTipsPerDay;
    }

    /// <summary>
    /// Progress is cut at the target, so 7 of 5 shows as 5 of 5. A paid task no longer shows an
    /// end.
    /// </summary>
    private NewMissionItem Show(Player player, PlayerTask task, Payment prize)
    {
        var rule = task.Rule;
        var step = task.Step;
        var shown = ShownAttribute.Of(rule);
        return services.Fill(player, new NewMissionItem
        {
            id = task.Id,
            recordId = task.Id,
            title = TitleOf(task, player.Language),
            Type = shown.Kind,
            tragetValue = step.Target,
            currentValue = Math.Min(task.Progress, step.Target),
            status = task.Status,
            clickType = shown.Opens,
            clickValue = shown.Opens == ClickType.Praise
                ? SerializeManager.SerializeObject(new ClickValue { url = services.Page("app", player.Language) })
                : "",
            missionIsLock = task.IsLocked ? 1 : 0,
            lockedGameId = rule.Game,
            timeType = task.List == TaskList.Daily ? MissionTimeType.Day : MissionTimeType.Grow,
            EndAt = task.Paid is null ? task.EndsAt : 0,
            PrizeItems = [.. prize.Amounts.Select(amount =>
                new MissionViewItemModel { ItemId = amount.Kind, ItemNum = amount.Number, ItemPic = services.Items.Picture(amount.Kind) })],
        });
    }

    private string TitleOf(PlayerTask task, Language language)
    {
        var place = task.Rule.Game switch { GameId.None => "", GameId.Treasure => "Draw", _ => "Game" };
        var key = $"@Server_Task_{place}{task.Rule.Goal}{(task.Step.Target == 1 ? "_One" : "")}";
        var target = task.Step.Target.ToString("#,##0", CultureInfo.InvariantCulture);
        return services.Texts.Say(language, key, target, services.Texts.Say(language, $"@Server_Game_{task.Rule.Game}"));
    }

    /// <summary>Asked again, it answers the same and pays nothing.</summary>
    private NewMissionWithMemberResponse Receive(Request request)
    {
        var player = request.Player;
        var task = book.Find(player, request.Int("recordId"));
        var paid = task.Paid ?? book.Pay(player, task);
        // The task was read before the payment and Pay does not change it, so null still means
        // that this very request paid. A repeated request therefore makes no second offer.
        if (task.Paid is null)
            doubles.Offer(player, task.Id, paid.Coins, TaskBook.Reason);
        var items = paid.Amounts.Select(amount => services.Items.Show(amount, player.Language)).ToList();
        // A task worth 50 experience pays 0 once the day's limit is reached; this empty item marks
        // that. With 10 left it pays 10 and gets no mark. Guests get no experience from tasks in
        // any case.
        if (paid.Exper == 0 && task.Step.Exper > 0 && !player.IsGuest)
            items.Add(new() { ItemId = BusiType.Exper, ItemPic = services.Items.Picture(BusiType.Exper), isExperLimit = 1 });
        return services.Fill(player, new NewMissionWithMemberResponse
        {
            recordId = task.Id,
            isDouble = 1,
            multiple = 2,
            memberInfo = player.Balances(items),
        });
    }

    /// <summary>
    /// A daily task is unlocked for today only, since TaskBook reads today's count for it; the
    /// others stay open.
    /// </summary>
    private string Unlock(Request request)
    {
        book.Unlock(request.Player, book.Find(request.Player, request.Int("missionId")));
        return request.Say("@Server_Task_Unlocked");
    }

    private ShareResponse Share(Request request)
    {
        var player = request.Player;
        List<ItemModelInfo> paid = [];
        if (SharesLeft(player) > 0)
        {
            // Counted before the coins are paid, and before SharesLeft is asked again for the
            // answer.
            tally.Add(player.Uid, PaidShares);
            paid.Add(player.Receive(Amount.Coins(settings.ShareCoins), "@Server_Task_Share"));
        }
        // Raised for unpaid shares too: with 3 paid shares a day, the fourth brings no coins but
        // still counts towards Goal.Shares.
        player.Did(new Shared());
        return new() { shareCount = SharesLeft(player), memberInfo = player.Balances(paid) };
    }

    /// <summary>
    /// If the limit is lowered from 5 to 3 after five paid shares, the result is 0, not -2.
    /// </summary>
    private int SharesLeft(Player player) => (int)Math.Max(0, settings.SharesPerDay - tally.Today(player, PaidShares));

    /// <summary>
    /// Counts towards two goals, Pictures here and Shares through the event, and pays nothing
    /// itself.
    /// </summary>
    private void SharePicture(Request request)
    {
        tally.Add(request.Player.Uid, Goal.Pictures);
        request.Player.Did(new Shared());
    }

    private GuideInfo FinishTutorials(Request request)
    {
        var player = request.Player;
        // The total is asked, not today's count, so the reward comes once per player. Counting
        // this goal anywhere else would use it up.
        if (tally.Total(player, Tally.Name(Goal.Tutorials)) > 0)
            throw new Refusal("@Server_Task_Taken");
        tally.Add(player.Uid, Goal.Tutorials);
        return new() { memberInfo = player.Balances(player.Receive(Amount.Coins(settings.TutorialCoins), TaskBook.Reason)) };
    }
}
