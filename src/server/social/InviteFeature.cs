/*
 * Ties each new player to the one whose code he entered and pays the inviter once the friend's
 * tasks are done. EnterCode checks the code and Join writes a row in friends; Count then adds
 * rounds, stakes and wins to it as deeds come in and calls PayForFriends, which pays through
 * PayFor. A row is open while completedAt is 0, and payment sets it together with the cents. The
 * totals, the first-friend bonus and the daily limit are all worked out from these rows, so
 * nothing else needs to be kept in step.
 */
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>A friend enters a player's code and gets coins; when he has done three tasks, the player gets cash.</summary>
internal sealed class InviteFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly InvitesSettings settings = services.Settings.Get<InvitesSettings>();

    /// <summary>
    /// The friend's uid is the key, so he can have one inviter at most. For a friend not yet paid
    /// for, completedAt and cents are both 0, and queries rely on that.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        """
        create table friends (uid integer primary key, inviter integer not null, status integer not null, createdAt integer not null,
            rounds integer not null default 0, stakes integer not null default 0, wins integer not null default 0,
            completedAt integer not null default 0, cents integer not null default 0);
        create index friendsOfPlayer on friends (inviter);
        """,
    ];

    public override void Open(Api api)
    {
        api.Post(RequestPaths.SetInvitedUrl, EnterCode);
        api.Get(RequestPaths.GetInviteTipsUrl, Tips);
        api.Get(RequestPaths.GetInviteRulesUrl, request => new InviteRulesModel { rules = Rules(request) });
        api.Get(RequestPaths.GetInviteUrl, Friends);
        api.Get(RequestPaths.GetInvite_MyInvitedUrl, Earnings);
        api.Get(RequestPaths.GetInviteProcessUrl, Progress);
        api.Fill<OauthResponseModel>((player, user) =>
        {
            user.myInviteCode = InviteCode.Of(player.Uid);
            user.invitedStatus = StatusOf(player);
        });
        api.Fill<AccountCenterResponseModel>((player, center) =>
        {
            center.myInviteCode = InviteCode.Of(player.Uid);
            center.invitedStatus = StatusOf(player);
        });
        api.Fill<List<SuperprizeNotifyResponse>>(Announce);
        // A round and its outcome arrive as two deeds: the first brings the round and its stake,
        // the second adds a win or nothing.
        api.On<Played>((player, played) => Count(player, rounds: 1, played.Stake, wins: 0));
        api.On<Settled>((player, settled) => Count(player, rounds: 0, stakes: 0, settled.IsWin ? 1 : 0));
        // Friends who were left over by the daily limit can be paid from here, even if none of
        // them ever plays again.
        api.CatchUp(PayForFriends);
        // The player may stand in a row as friend or as inviter, and both kinds are closed. Rows
        // already paid keep their status, so what an inviter has earned still adds up.
        services.Accounts.Deleting += player => database.Run(
            $"update friends set status = {InvitedUserStatus.Invalid} where {player.Uid} in (uid, inviter) and completedAt = 0");
        api.Control("friends", "NUMBER: so many new players have joined with the newest one's code; every second has done his tasks",
            words => database.Do(() => MakeFriends(int.Parse(words.FirstOrDefault("1")))));
    }

    private long CodeReward => services.Settings.Get<Home.HomeSettings>().InviteCodeReward;

    private static string Dollars(long cents) => Amount.Cents(cents).Text;

    private void MakeFriends(int count)
    {
        var inviter = services.Accounts.Newest;
        for (var number = 0; number < count; number++)
        {
            var friend = services.Accounts.Create(LoginType.LOGIN_TYPE_Google, inviter.Language);
            Join(friend, inviter, InvitedUserStatus.Valid);
            // Even numbers stake the full sum and odd ones half: with 1000 to stake, the first
            // friend is done at once and the second stops at 500. Payment still keeps to the daily
            // limit.
            Count(friend, settings.Rounds, settings.Stakes / (1 + number % 2), settings.Wins);
        }
    }

    private string Rules(Request request) => request.Say("@Invite_Rules", CodeReward, settings.Rounds, settings.Stakes, settings.Wins,
        Dollars(settings.Cents), Dollars(settings.FirstCents), settings.PaidPerDay);

    private SetInvitedInfo EnterCode(Request request)
    {
        var friend = request.Member;
        if (StatusOf(friend) == InvitedStatus.Invited)
            throw new Refusal("@Invite_SecondCode");
        // An account that has ended has no name.
        if (services.Accounts.Find(InviteCode.Owner(request.Text("invitedCode"))) is not { Profile.Name: not "" } inviter)
            throw new Refusal("@Invite_UnknownCode");
        // The walk below would refuse this as well, but as a circle; asked here, it gets words of
        // its own.
        if (inviter.Uid == friend.Uid)
            throw new Refusal("@Invite_OwnCode");
        // Climbs from the inviter to whoever invited him, until InviterOf gives 0. If A invited B
        // and B invited C, then A entering C's code leads over C and B back to A and is refused.
        // As no circle is ever let in, the climb comes to an end.
        for (var above = inviter.Uid; above != 0; above = InviterOf(above))
            if (above == friend.Uid)
                throw new Refusal("@Invite_Circle");

        // A second account on the inviter's own phone is no friend.
        Join(friend, inviter, services.Accounts.Knows(inviter, request.Device) ? InvitedUserStatus.Invalid : InvitedUserStatus.Valid);
        return new();
    }

    private void Join(Player friend, Player inviter, InvitedUserStatus status)
    {
        database.Run($"insert into friends (uid, inviter, status, createdAt) values ({friend.Uid}, {inviter.Uid}, {status}, {clock.Now})");
        // The coins go to the friend whatever his status. An Invalid one brings the inviter no
        // deed, and Count passes his row over, so he never earns the inviter cash.
        friend.Receive(Amount.Coins(CodeReward), "@Invite_CodeReward");
        if (status == InvitedUserStatus.Valid)
            inviter.Did(new Invited(friend.Uid));
    }

    /// <summary>Adds to the tasks of a friend who still has some.</summary>
    private void Count(Player friend, int rounds, long stakes, int wins)
    {
        // One statement adds to the row and tells whose friend he is. It gives 0 when no row fits:
        // he entered no code, is Invalid or has been paid for. After payment the numbers therefore
        // stand still.
        var inviter = database.One<long>($"""
            update friends set rounds = rounds + {rounds}, stakes = stakes + {stakes}, wins = wins + {wins}
            where uid = {friend.Uid} and status = {InvitedUserStatus.Valid} and completedAt = 0 returning inviter
            """);
        if (inviter != 0)
            PayForFriends(services.Accounts.Get(inviter));
    }

    /// <summary>Pays for the friends who have done all their tasks, but only for so many a day: nobody makes true ones faster.</summary>
    private void PayForFriends(Player inviter)
    {
        // Whoever joined first is paid for first, with the uid deciding between friends of the
        // same second, so the limit leaves out the latest.
        var done = database.All<long>($"""
            select uid from friends where inviter = {inviter.Uid} and status = {InvitedUserStatus.Valid} and completedAt = 0
            and rounds >= {settings.Rounds} and stakes >= {settings.Stakes} and wins >= {settings.Wins} order by createdAt, uid
            """);
        if (done.Count == 0)
            return;
        var paidToday = database.One<int>(
            $"select count(*) from friends where inviter = {inviter.Uid} and completedAt between {clock.Midnight} and {clock.EndOfDay}");
        // With a limit of 3 and two paid today, one more is taken. If the difference is zero or
        // less, Take gives nothing.
        foreach (var uid in done.Take(settings.PaidPerDay - paidToday))
            PayFor(services.Accounts.Get(uid), inviter);
    }

    private void PayFor(Player friend, Player inviter)
    {
        // The bonus must be worked out before the update below, which makes the inviter's total
        // more than 0. With 500 cents and a bonus of 200, the first friend brings 700 and the
        // second 500, even when both are paid in the same loop.
        var cents = settings.Cents + FirstCents(inviter);
        database.Run($"update friends set completedAt = {clock.Now}, cents = {cents} where uid = {friend.Uid}");
        inviter.Receive(Amount.Cents(cents), "@Invite_Reward");
        // The money has just been booked, so the message carries no prize; one in it could be
        // collected on top.
        services.Messages.Send(inviter, "@Invite_Paid", "@Invite_PaidText", null, friend.Profile.Name, Dollars(cents));
        inviter.Did(new FriendFinished());
    }

    /// <summary>Wherever the inviter is, the news line sends him to his inbox when he has just been paid.</summary>
    private void Announce(Player inviter, List<SuperprizeNotifyResponse> news)
    {
        // With news every 60 seconds and the clock at 1000, payments from 941 to 1000 count. One
        // at 940 belonged to the time before, so calls exactly that far apart neither repeat a
        // payment nor miss one.
        var lastNews = clock.Now - Draws.DrawsFeature.NewsSeconds;
        var friend = database.One<long>($"""
            select uid from friends where inviter = {inviter.Uid} and completedAt between {lastNews + 1} and {clock.Now}
            order by completedAt desc
            """);
        if (friend == 0)
            return;
        var name = services.Accounts.Get(friend).Profile.Name;
        news.Insert(0, new()
        {
            playTimes = 1,
            iconUrl = services.Items.Picture(BusiType.Dollar),
            backgroundStyle = "",
            describe = services.Texts.Say(inviter.Language, "@Invite_PaidNews", name),
            userName = name,
            highlight = "",
            clickType = ClickType.UserMail,
            clickValue = "",
        });
    }

    private (string Text, long Done, int Target)[] Tasks(Friend friend) =>
    [
        ("@Invite_TaskRounds", friend.Rounds, settings.Rounds),
        ("@Invite_TaskStakes", friend.Stakes, settings.Stakes),
        ("@Invite_TaskWins", friend.Wins, settings.Wins),
    ];

    private List<InviteMissionResponse> Progress(Request request)
    {
        // The inviter is part of the query, so a player can look only at the progress of his own
        // friends.
        var friend = database.One<Friend>(
            $"select * from friends where uid = {request.Long("invitedUid")} and inviter = {request.Player.Uid}");
        return [.. Tasks(friend ?? throw new Refusal("@Invite_NotYourFriend")).Select(task => new InviteMissionResponse
        {
            title = request.Say(task.Text, task.Target),
            currentValue = (int)Math.Min(task.Done, task.Target),
            targetValue = task.Target,
        })];
    }

    private InviteResponse Friends(Request request)
    {
        var player = request.Player;
        var (limit, offset) = request.Page;
        // The totals cover all his friends, not just the page that is listed below.
        var (count, cents) = Totals(player);
        var friends = database.All<Friend>(
            $"select * from friends where inviter = {player.Uid} order by createdAt desc, uid desc limit {limit} offset {offset}");
        return new()
        {
            count = count,
            money = cents / 100.0,
            showProgress = 1,
            list = friends.ConvertAll(friend => new InviteRecordModel
            {
                uid = friend.Uid,
                username = NameOf(friend, request),
                invitedUid = friend.Inviter,
                status = friend.Status,
                completedAt = (int)friend.CompletedAt,
                createdAt = (int)friend.CreatedAt,
            }),
        };
    }

    private MyInviteResponse Earnings(Request request)
    {
        var player = request.Player;
        var (limit, offset) = request.Page;
        var (count, cents) = Totals(player);
        // Only friends who were paid for are listed, the latest payment first, each with the cents
        // booked at that time. A later change of the settings leaves these sums alone.
        var friends = database.All<Friend>($"""
            select * from friends where inviter = {player.Uid} and completedAt > 0
            order by completedAt desc, uid desc limit {limit} offset {offset}
            """);
        return new()
        {
            count = count,
            totalMoney = cents / 100.0,
            invitedMoney = settings.Cents,
            moneyRecords = friends.ConvertAll(friend => new MoneyReocrdModel
            {
                title = request.Say("@Invite_Paid", NameOf(friend, request)),
                createdAt = friend.CompletedAt,
                money = friend.Cents / 100.0,
            }),
        };
    }

    private InviteTipResponse Tips(Request request)
    {
        var random = services.Secret.Random($"invite tips {clock.Today}");
        // Next(1, 5) gives 1 to 4, so with 500 cents and a bonus of 200 the sums shown lie between
        // 7 and 22 dollars.
        return new()
        {
            money = settings.Cents / 100.0,
            firstMoney = FirstCents(request.Player) / 100.0,
            condition = request.Say("@Invite_Condition", settings.Rounds, settings.Stakes, settings.Wins),
            tips = Crowd.Gather(services, settings.Tips, random).ConvertAll(other => new InviteTipModel
            {
                tip = request.Say("@Invite_Tip", other.userName!),
                money = Dollars(settings.Cents * random.Next(1, 5) + settings.FirstCents),
            }),
        };
    }

    /// <summary>
    /// An account that has ended leaves its row in friends but has an empty name, so a general word
    /// stands in for it.
    /// </summary>
    private string NameOf(Friend friend, Request request)
    {
        var name = services.Accounts.Get(friend.Uid).Profile.Name;
        return name.Length > 0 ? name : request.Say("@Social_FormerPlayer");
    }

    /// <summary>
    /// A sum over no rows is null in SQL; coalesce makes it 0 for a player without friends.
    /// </summary>
    private (int Friends, long Cents) Totals(Player player) =>
        database.One<(int, long)>($"select count(*), coalesce(sum(cents), 0) from friends where inviter = {player.Uid}");

    /// <summary>
    /// The bonus is open as long as his friends have brought him nothing. Tips shows it and PayFor
    /// pays it by this same rule.
    /// </summary>
    private int FirstCents(Player player) => Totals(player).Cents == 0 ? settings.FirstCents : 0;

    private long InviterOf(long uid) => database.One<long>($"select inviter from friends where uid = {uid}");

    private InvitedStatus StatusOf(Player player) => InviterOf(player.Uid) == 0 ? InvitedStatus.Init : InvitedStatus.Invited;

    private sealed record Friend(
        long Uid, long Inviter, InvitedUserStatus Status, long CreatedAt, long Rounds, long Stakes, long Wins,
        long CompletedAt, long Cents);
}
