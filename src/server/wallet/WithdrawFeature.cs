/*
 * Lets players turn their cash into a payout to a bound account or into a voucher, and shows what
 * has become of it. Both are rows of withdrawals; a code tells a voucher from a payout. Offer
 * tells the app what is possible, Bind stores the account, and Withdraw and WithdrawVoucher check
 * the same rules again before they take the money and write the row. No job moves a payout on:
 * StatusOf, Progress and UnderWay work out its state from its time and StepMinutes. Only
 * cancelling and redeeming are written down later.
 */
using System.Security.Cryptography;
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>Cash that leaves the game, to an account or as a voucher. It is taken at once; then a withdrawal waits in a queue.</summary>
internal sealed class WithdrawFeature(Services services) : Feature
{
    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly WithdrawSettings settings = services.Settings.Get<WithdrawSettings>();
    private readonly Vouchers vouchers = new(services);

    /// <summary>
    /// The scripts build on one another, so their order matters. In the last one, accounts are put
    /// in lower case first, then all but the oldest row of each account go, and only then can the
    /// unique index be made; it would fail on duplicates. That uid is unique in payoutAccounts is
    /// what the upsert in Bind relies on.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        """
        create table payoutAccounts (id integer primary key autoincrement, uid integer not null unique, type integer not null,
            account text not null);
        create table withdrawals (id integer primary key autoincrement, uid integer not null, type integer not null, account text not null,
            cents integer not null, isFirst integer not null, isMember integer not null, code text not null, worth integer not null,
            at integer not null, isCancelled integer not null default 0);
        create index withdrawalsOfPlayer on withdrawals (uid, at);
        """,
        """
        alter table withdrawals add column fee integer not null default 0;
        create table withdrawalFriends (uid integer not null, friend integer not null, primary key (uid, friend)) without rowid;
        """,
        "alter table withdrawals add column usedAt integer not null default 0",
        // Where no money can arrive, or another player's does, an account can be entered anew, with its reward.
        """
        update payoutAccounts set account = lower(account) where type = 1;
        delete from payoutAccounts where type = 1 and account not like '%_@_%._%'
            or id not in (select min(id) from payoutAccounts group by type, account);
        delete from done where task = 'payout' and uid not in (select uid from payoutAccounts);
        create unique index payoutAccountOfOne on payoutAccounts (type, account)
        """,
    ];

    /// <summary>
    /// The day of the month in local time, so the member day comes once a month at most.
    /// </summary>
    private bool IsMemberDay => clock.Time.GetLocalNow().Day == settings.MemberDay;

    /// <summary>What was withdrawn before this time has arrived.</summary>
    private long OldestUnderWay => clock.Now - settings.StepMinutes[^1] * 60;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetNewWithdrawAccountUrl, Offer);
        api.Get(RequestPaths.GetWithdrawAccountUrl, request => Accounts(request.Player));
        api.Post(RequestPaths.SetWithdrawAccountUrl, Bind);
        api.Post(RequestPaths.WithdrawUrl, Withdraw);
        api.Post(RequestPaths.CancelWithdrawUrl, Cancel);
        api.Get(RequestPaths.WithdrawRequestUrl, History);
        api.Post(RequestPaths.WithdrawProgressUrl, request => Progress(Own(request)));
        api.Post(RequestPaths.WithdrawVoucherUrl, WithdrawVoucher);
        api.Get(RequestPaths.WithdrawVoucherDetailUrl, VoucherDetail);
        // Adds the account and the money still under way to two answers that are built elsewhere;
        // without an account the name is empty.
        api.Fill<OauthResponseModel>((player, user) =>
        {
            user.paypalAccount = AccountOf(player)?.Name ?? "";
            user.coldMoney = DollarsUnderWay(player);
        });
        api.Fill<AccountCenterResponseModel>((player, center) =>
        {
            center.paypal = AccountOf(player)?.Name ?? "";
            center.coldMoney = DollarsUnderWay(player);
        });
        // The pair is the primary key, so a friend who is reported twice still counts once towards
        // the amounts that need friends.
        api.On<Invited>((player, invited) =>
            database.Run($"insert or ignore into withdrawalFriends values ({player.Uid}, {invited.Friend})"));
        services.Accounts.Deleting += Forget;
    }

    /// <summary>
    /// Without its account a withdrawal has nowhere to go. A mark of the account stays, so that it doesn't get the small first one again.
    /// </summary>
    private void Forget(Player player)
    {
        // Only payouts that are still under way are paid back; those past the last step count as
        // arrived, and vouchers are left alone.
        UnderWay(player).ForEach(withdrawal => GiveBack(player, withdrawal));
        database.Run($"delete from payoutAccounts where uid = {player.Uid}");
        // The rows stay, with a mark in place of the account. IsFirstWithdrawal looks for the name
        // and for its mark, so both must come from the same MarkOf.
        foreach (var (id, account) in database.All<(long, string)>(
            $"select id, account from withdrawals where uid = {player.Uid} and account != ''"))
            database.Run($"update withdrawals set account = {services.Secret.MarkOf(account)} where id = {id}");
    }

    private WithdrawListResponse Offer(Request request)
    {
        var player = request.Player;
        var account = AccountOf(player);
        // The first entry of Dollars is taken as the smallest amount, so the list has to begin
        // with it.
        var canBuyVoucher = player.Cents >= settings.Dollars[0] * 100;
        var presentsVouchers = false;
        // The bonus is asked for only when the player can pay for a voucher; otherwise its one
        // time would be used up before he could make use of it.
        if (canBuyVoucher && !services.Switches.IsSettled)
            player.Once("withdraw/bonus", () => presentsVouchers = true);
        // withdrawMoneyTips runs parallel to withdrawMoney: each entry is the number of friends
        // still missing for the amount at the same place. A firstWithdrawMoney of 0 means that the
        // small first amount isn't offered, and vipWithdrawCount is 1 while the member payout is
        // still open to him.
        return new()
        {
            withdrawRate = FeePercent(player) / 100.0,
            withdrawAdSwitch = settings.VideoFirst && services.Videos.MayInterrupt(player) ? 1 : 0,
            voucherInit = presentsVouchers ? 1 : 0,
            firstWithdrawMoney = FirstDollars(player),
            todayHaveCount = LeftToday(player, isVoucher: false),
            withdrawMoney = [.. settings.Dollars],
            withdrawMoneyTips = [.. settings.Dollars.Select(dollars => FriendsMissing(player, dollars * 100))],
            voucherMoney = [.. settings.Dollars],
            voucherRatio = settings.VoucherPercent,
            voucherPartner = request.Say("@Server_VoucherPartner"),
            voucherClickType = ClickType.MaterialMall,
            voucherClickValue = "",
            voucherMaxTimes = LeftToday(player, isVoucher: true),
            withdrawAccount = account is null ? new() { account = "", realName = "", bankName = "" } : new()
            {
                id = (int)account.Id,
                uid = player.Uid,
                type = (int)account.Type,
                account = account.Name,
                realName = "",
                bankName = "",
            },
            money = player.Cents / 100.0,
            rules = request.Say("@Server_WithdrawRules", settings.PerDay, FeePercent(player)),
            FAQUrl = services.Page("protocol/terms", request.Language),
            IsVipDay = IsMemberDay ? 1 : 0,
            VipDay = settings.MemberDay,
            VipDayAmount = settings.MemberDollars,
            VipShowLimit = settings.MemberPlaces,
            vipWithdrawCount = HasMemberPayout(player) ? 1 : 0,
        };
    }

    /// <summary>Binding an account is rewarded once.</summary>
    private BindPaypalResponse Bind(Request request)
    {
        var player = request.Member;
        var type = (WithdrawAccountType)request.Int("type", min: 1, max: 2);
        var name = PayoutAddress.Of(type, request);
        // No owner gives 0 and passes, as does the player's own account. The upsert below handles
        // only a conflict of uid, so an account of another player has to be caught here, or the
        // unique index would make the statement fail.
        if (database.One<long>($"select uid from payoutAccounts where type = {type} and account = {name}") is > 0 and var owner
            && owner != player.Uid)
            throw new Refusal("@Server_LinkedElsewhere");
        // A second binding changes the player's row and keeps its id, so the accountId that the
        // app holds stays valid.
        database.Run($"""
            insert into payoutAccounts (uid, type, account) values ({player.Uid}, {type}, {name})
            on conflict (uid) do update set type = excluded.type, account = excluded.account
            """);
        var reward = Amount.Coins(services.Settings.Get<Home.HomeSettings>().LinkReward);
        // The key is the task name that the last table script deletes from done; the two have to
        // stay the same.
        var given = player.Once("payout", () => new[] { player.Receive(reward, "@Server_LinkedPayout") });
        return new() { bindPaypalItem = services.Items.Count(reward, player.Language), memberInfo = player.Balances(given) };
    }

    private WithdrawModel Withdraw(Request request)
    {
        var player = request.Member;
        var cents = request.Cents("amount");
        var account = AccountOf(player);
        // The app sends the account that it showed. If that isn't the player's present one,
        // nothing is paid out.
        if (account is null || account.Id != request.Long("accountId"))
            throw new Refusal("@Server_AccountMissing");
        var isMember = request.Int("isVipDay", 0) == 1;
        // Only the exact first amount counts as the first withdrawal; with another amount the
        // offer stays open for later. A member payout never uses it up.
        var isFirst = !isMember && IsFirstWithdrawal(player) && cents == settings.FirstDollars * 100;
        // Amounts are compared in cents, so 5 dollars in the settings match 500 only. A member
        // payout must have its own amount and a free place; others must be the first amount or one
        // of the list.
        var isOffered = isMember
            ? HasMemberPayout(player) && cents == settings.MemberDollars * 100
            : isFirst || settings.Dollars.Exists(dollars => dollars * 100 == cents);
        if (!isOffered)
            throw new Refusal("@Server_AmountNotOffered");
        // Member payouts have their own limit in HasMemberPayout and skip the daily one. The first
        // withdrawal counts towards the day, but needs no friends.
        if (!isMember && LeftToday(player, isVoucher: false) == 0)
            throw new Refusal("@Server_ComeBackTomorrow");
        if (!isMember && !isFirst && FriendsMissing(player, cents) is > 0 and var friends)
            throw new Refusal("@WithdrawInviteCount", friends);
        // Whole cents, rounded down: 3 percent of 500 is 15, and of 50 it is 1. The second payment
        // is the rest, 485 of the 500, so both together are exactly the amount.
        var fee = cents * FeePercent(player) / 100;
        player.Pay(Amount.Cents(fee), "@Server_WithdrawalFee");
        player.Pay(Amount.Cents(cents - fee), "@Server_Withdrawal");
        player.Did(new Withdrew());
        // The cents include the fee, which is why GiveBack needs no sum. The player's Did comes
        // before this insert: a listener that inserted a row after it would change
        // last_insert_rowid below.
        database.Run($"""
            insert into withdrawals (uid, type, account, cents, fee, isFirst, isMember, code, worth, at)
            values ({player.Uid}, {account.Type}, {account.Name}, {cents}, {fee}, {isFirst}, {isMember}, '', 0, {clock.Now})
            """);
        // The place in the queue is counted over all players' payouts under way, not only his own.
        var place = Progress(database.One<Withdrawal>($"select * from withdrawals where id = last_insert_rowid()")!);
        return new()
        {
            tips = request.Say("@Server_WithdrawalSent"),
            memberInfo = player.Balances(),
            queueNumber = place.queueNumber,
            prevCount = place.prevCount,
        };
    }

    private AccountMemberInfo Cancel(Request request)
    {
        var player = request.Player;
        var withdrawal = Own(request);
        // The status is the number of steps that have passed, read as a WithdrawStatus, so the
        // order of that enum matters. A cancelled row has the status Cancel and a voucher Done;
        // both are refused here, so no money comes back twice.
        if (StatusOf(withdrawal) is not (WithdrawStatus.Init or WithdrawStatus.Reviewed))
            throw new Refusal("@Server_TooLateToCancel");
        GiveBack(player, withdrawal);
        return player.Balances();
    }

    /// <summary>Ends a withdrawal; the fee comes back too.</summary>
    private void GiveBack(Player player, Withdrawal withdrawal)
    {
        // A cancelled row no longer counts for the day's limit, the first offer, the member places
        // or the queue, so all of these open again.
        database.Run($"update withdrawals set isCancelled = 1 where id = {withdrawal.Id}");
        player.Return(Amount.Cents(withdrawal.Cents), "@Server_WithdrawalCancelled");
    }

    private List<WithdrawRecordModel> History(Request request)
    {
        var uid = request.Player.Uid;
        var (limit, offset) = request.Page;
        var rows = database.All<Withdrawal>($"select * from withdrawals where uid = {uid} order by id desc limit {limit} offset {offset}");
        // Vouchers and cancelled withdrawals are listed too. Only a voucher gets a transactionNo,
        // and updatedAt repeats the creation time because the steps in between are never written.
        return rows.ConvertAll(withdrawal => new WithdrawRecordModel
        {
            id = (int)withdrawal.Id,
            uid = uid,
            type = withdrawal.Type,
            account = withdrawal.Account,
            amount = withdrawal.Cents / 100.0,
            remark = "",
            transactionNo = withdrawal.Code.Length > 0 ? $"{withdrawal.Id}" : "",
            realName = "",
            status = StatusOf(withdrawal),
            platform = Platform.ANDROID,
            gotag = "",
            createdAt = withdrawal.At,
            updatedAt = withdrawal.At,
            queueNumber = withdrawal.Id,
        });
    }

    /// <summary>A voucher is worth more than the cash that it costs, and there at once.</summary>
    private WithdrawVoucherResponse WithdrawVoucher(Request request)
    {
        var player = request.Member;
        var cents = request.Cents("amount");
        // The ratio that the app showed must still be the one in the settings, so a player doesn't
        // pay for a voucher on terms that have changed. There is no fee, and no friends are
        // needed.
        if (!settings.Dollars.Exists(dollars => dollars * 100 == cents) || request.Int("ratio") != settings.VoucherPercent)
            throw new Refusal("@Server_AmountNotOffered");
        if (LeftToday(player, isVoucher: true) == 0)
            throw new Refusal("@Server_ComeBackTomorrow");
        player.Pay(Amount.Cents(cents), "@Server_Voucher");
        player.Did(new Withdrew());
        var code = RandomNumberGenerator.GetString("0123456789", 12);
        // Worth is in cents: at 120 percent, 500 cents buy 600. Vouchers.Redeem later turns this
        // into coins.
        var worth = cents * settings.VoucherPercent / 100;
        // The code is what keeps this row out of the queue, out of the money under way and out of
        // refunds, and makes it count for the vouchers of the day.
        database.Run($"""
            insert into withdrawals (uid, type, account, cents, isFirst, isMember, code, worth, at)
            values ({player.Uid}, {WithdrawAccountType.Voucher}, '', {cents}, 0, 0, {code}, {worth}, {clock.Now})
            """);
        return vouchers.Describe(new WithdrawVoucherResponse { memberInfo = player.Balances() }, code, clock.Now);
    }

    /// <summary>
    /// A payout in cash has no code and is refused like a withdrawal that isn't his. The amount is
    /// the worth in cents, not the price.
    /// </summary>
    private WithdrawVoucherDetailResponse VoucherDetail(Request request) => Own(request) is { Code.Length: > 0 } voucher
        ? vouchers.Describe(new WithdrawVoucherDetailResponse { amount = (int)voucher.Worth }, voucher.Code, voucher.At, voucher.UsedAt)
        : throw Refusal.Malformed("id");

    /// <summary>The number of a withdrawal, and how many before it are still on their way.</summary>
    private WProgressResponse Progress(Withdrawal withdrawal) => new()
    {
        queueNumber = withdrawal.Id,
        prevCount = database.One<long>($"""
            select count(*) from withdrawals where id < {withdrawal.Id} and isCancelled = 0 and code = '' and at > {OldestUnderWay}
            """),
    };

    /// <summary>Time alone moves a withdrawal on.</summary>
    private WithdrawStatus StatusOf(Withdrawal withdrawal) =>
        withdrawal.IsCancelled ? WithdrawStatus.Cancel
        : withdrawal.Code.Length > 0 ? WithdrawStatus.Done
        : (WithdrawStatus)settings.StepMinutes.Count(minutes => withdrawal.At + minutes * 60 <= clock.Now);

    private int LeftToday(Player player, bool isVoucher)
    {
        // Payouts and vouchers are counted apart, by whether the row has a code. Member payouts
        // and cancelled rows don't count: with PerDay 3, one payout and one cancelled leave 2.
        var taken = database.One<int>($"""
            select count(*) from withdrawals
            where uid = {player.Uid} and at between {clock.Midnight} and {clock.EndOfDay}
            and isMember = 0 and isCancelled = 0 and (code != '') = {isVoucher}
            """);
        // More may have been taken than a limit that was lowered since allows; the rest is then 0,
        // which the callers test for.
        return Math.Max(0, (isVoucher ? settings.VouchersPerDay : settings.PerDay) - taken);
    }

    /// <summary>The small first withdrawal is offered once to a player, and once to an account, whoever had it before.</summary>
    private bool IsFirstWithdrawal(Player player)
    {
        var account = AccountOf(player)?.Name ?? "";
        // In SQL "and" binds before "or": either the player had a first withdrawal, or his account
        // did, by name or by mark. A cancelled one doesn't count, so the offer comes back.
        return !database.One<bool>($"""
            select exists (select 1 from withdrawals where isFirst = 1 and isCancelled = 0
            and (uid = {player.Uid} or account != '' and account in ({account}, {services.Secret.MarkOf(account)})))
            """);
    }

    private int FirstDollars(Player player) => IsFirstWithdrawal(player) ? settings.FirstDollars : 0;

    /// <summary>Whether the large amount of the member day is there for him.</summary>
    private bool HasMemberPayout(Player player)
    {
        if (!IsMemberDay)
            return false;
        // The day's member payouts of all players are read, since the places are shared. With 10
        // places, the tenth player still gets in while the list has 9, and nobody gets in twice.
        var paid = database.All<long>(
            $"select uid from withdrawals where isMember = 1 and isCancelled = 0 and at between {clock.Midnight} and {clock.EndOfDay}");
        return paid.Count < settings.MemberPlaces && !paid.Contains(player.Uid);
    }

    /// <summary>
    /// Looked up at each call, so the fee follows the player's level at that moment; the row of a
    /// withdrawal keeps the fee that was taken.
    /// </summary>
    private int FeePercent(Player player) => services.Settings.Get<Social.LevelsSettings>().Of(player).Fee;

    private int FriendsMissing(Player player, long cents)
    {
        // Friends runs parallel to Dollars. With Dollars 5, 10 and Friends 0, 3, an amount of 1000
        // cents has index 1 and needs 3; with one friend invited, 2 are missing. An amount outside
        // the list has index -1, which gives 0: no friends needed.
        var needed = settings.Friends.ElementAtOrDefault(settings.Dollars.FindIndex(dollars => dollars * 100 == cents));
        return Math.Max(0, needed - database.One<int>($"select count(*) from withdrawalFriends where uid = {player.Uid}"));
    }

    /// <summary>
    /// The strict comparison agrees with StatusOf: at the very second when the last step is
    /// reached, the payout no longer counts as under way.
    /// </summary>
    private List<Withdrawal> UnderWay(Player player) => database.All<Withdrawal>(
        $"select * from withdrawals where uid = {player.Uid} and isCancelled = 0 and code = '' and at > {OldestUnderWay}");

    /// <summary>
    /// Summed in whole cents and divided only at the end; the fees are included, as they would come
    /// back too.
    /// </summary>
    private double DollarsUnderWay(Player player) => UnderWay(player).Sum(static withdrawal => withdrawal.Cents) / 100.0;

    /// <summary>A withdrawal that belongs to whoever asks.</summary>
    private Withdrawal Own(Request request) =>
        database.One<Withdrawal>($"select * from withdrawals where id = {request.Long("id")} and uid = {request.Player.Uid}")
        ?? throw Refusal.Malformed("id");

    /// <summary>
    /// Null when nothing is bound. The alias gives the column the name that the record uses.
    /// </summary>
    private PayoutAccount? AccountOf(Player player) =>
        database.One<PayoutAccount>($"select id, type, account as name from payoutAccounts where uid = {player.Uid}");

    /// <summary>The app has room for several; a player has one at most.</summary>
    private List<WithdrawAccountModel> Accounts(Player player) => AccountOf(player) is { } account ? [Describe(player, account)] : [];

    private WithdrawAccountModel Describe(Player player, PayoutAccount account) => new()
    {
        id = (int)account.Id,
        type = account.Type,
        account = account.Name,
        realName = "",
        bankName = "",
        withdrawRate = FeePercent(player) / 100.0,
        firstWithdrawMoney = FirstDollars(player),
        withdrawMoney = [.. settings.Dollars],
    };

    private sealed record PayoutAccount(long Id, WithdrawAccountType Type, string Name);

    /// <summary>One row; a voucher has a code.</summary>
    private sealed record Withdrawal(
        long Id, WithdrawAccountType Type, string Account, long Cents, string Code, long Worth, long At, long UsedAt, bool IsCancelled);
}
