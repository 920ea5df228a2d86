/*
 * Runs the daily sign-in, its reminder, and a gift that is reserved on one day and paid on a later
 * one. SignIns keeps the rules for runs, gifts and missed days; the code here charges for repairs
 * and builds the answers from the state after each change. A reminder is a row with a time and the
 * day on which it was last dealt with: SetReminder writes it, ReminderAt moves its time to today,
 * and Remind acts on it. Reserve stores a moment, which TakeReserved turns into coins and a piece
 * of news once the day has changed.
 */
using System.Globalization;
using Qel.Protocol.Http;

namespace Server.Tasks;

/// <summary>What brings a player back each day: the sign-in with its gifts and reminder, and the gift that he reserves.</summary>
internal sealed class DailyFeature(Services services) : Feature
{
    private readonly DailySettings settings = services.Settings.Get<DailySettings>();
    private readonly SignIns signIns = new(services);
    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;

    /// <summary>
    /// The order matters: the last statement alters signInReminders, which SignIns.Tables creates.
    /// The new column comes third, and SetReminder relies on that, since its insert names no
    /// columns.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        SignIns.Tables,
        "create table reservations (uid integer primary key, at integer not null)",
        "alter table signInReminders add column toldOn integer not null default 0",
    ];

    private List<SubscribePrizeResponse> ReservedGift =>
        [new() { itemId = (int)BusiType.Coin, itemNum = settings.ReservedCoins, itemPic = services.Items.Picture(BusiType.Coin) }];

    public override void Open(Api api)
    {
        // The field "url" is an address that another app has named, and is never fetched.
        api.Get(RequestPaths.UserSignUrl, request =>
            request.Int("combo", max: 1) == 0 ? Sign(request.Player) : TakeGift(request.Member, request.Int("day", min: 1)));
        api.Get(RequestPaths.UserReSignUrl, Repair);
        api.Get(RequestPaths.MissionSignNotice, SetReminder);
        api.Get(RequestPaths.MissionCancelSignNotice, request => ForgetReminder(request.Player));
        api.Get(RequestPaths.GetSubscribeInfoUrl, ShowReservation);
        api.Get(RequestPaths.GetUserSubscribeUrl, request => Reserve(request.Player));
        api.Get(RequestPaths.GetReceivePrizeUrl, TakeReserved);
        api.Fill<NewMissionListResponse>((player, lists) => lists.signInfo = signIns.Show(player));
        // An open sign-in counts as one more new task on the badge until the player has signed in
        // today.
        api.Fill<BadgeModel>((player, badge) => badge.NewMissionNum += signIns.IsSignedToday(player) ? 0 : 1);
        api.Fill<MatchAwards>((player, awards) =>
        {
            if (ReminderAt(player) is { } time)
                services.News.Expect(awards, time);
        });
        api.CatchUp(Remind);
        services.Accounts.Deleting += ForgetReminder;
    }

    /// <summary>The day's prize is the spin of the wheel; in review mode, which has none, it is coins.</summary>
    private SignResponseInfo Sign(Player player)
    {
        List<ItemModelInfo> paid = [];
        // SignToday must stay on the left: it does the signing in, and behind the switch it would
        // be skipped outside review mode. It is false on a second call, so the coins are paid once
        // a day.
        if (signIns.SignToday(player) && services.Switches.IsInReview)
            paid.Add(player.Receive(Amount.Coins(settings.ReviewCoins), SignIns.Reason));
        return new() { memberInfo = player.Balances(paid), signInfo = signIns.Show(player) };
    }

    private SignResponseInfo TakeGift(Player player, int day)
    {
        // Null means that this gift was paid before, so the answer lists none. After a repair,
        // back is what was returned: with sign-ins on days 10, 11 and 13, day 13 is number 1; once
        // day 12 is repaired it is number 4, and taking gift 4 first takes back gift 1, as far as
        // the balance allows.
        if (signIns.TakeGift(player, day) is not var (gift, back))
            return Answer(player);
        return Answer(player, new SignGiftInfo
        {
            giftItemId = gift.Kind,
            giftItemNum = gift.Shown,
            giftItemPic = services.Items.Picture(gift.Kind),
            giftTitle = back.Number > 0 ? WordOf(player, back) : "",
        });
    }

    private string WordOf(Player player, Amount back) => back.Kind == BusiType.Dollar
        ? services.Texts.Say(player.Language, "@Server_SignIn_CashBack", back.Shown.ToString("0.00", CultureInfo.InvariantCulture))
        : services.Texts.Say(player.Language, "@Server_SignIn_CoinsBack", back.Shown.ToString("#,##0", CultureInfo.InvariantCulture));

    /// <summary>With nothing to make up for, as when it is asked twice, it costs nothing.</summary>
    private SignResponseInfo Repair(Request request)
    {
        var player = request.Player;
        var isByVideo = request.Int("isWatch", max: 1) == 1;
        var missed = signIns.MissedDays(player);
        // Zero also stands for a player with no earlier sign-in, and for a gap longer than
        // MostRepairDays. One video covers the whole gap, while coins are charged by the day: 3
        // missed days at 100 coins cost 300.
        if (missed > 0)
        {
            if (isByVideo)
                services.Videos.Watched(player);
            else
                player.Pay(Amount.Coins(missed * settings.RepairCoins), "@Server_SignIn_Repair");
            // Comes after the payment, so that a refused one adds no days. It counts the missed
            // days again by itself; afterwards yesterday is signed, which makes the next count
            // zero.
            signIns.Repair(player);
        }
        return Answer(player);
    }

    private SignResponseInfo Answer(Player player, params List<SignGiftInfo> gifts) =>
        new() { memberInfo = player.Balances(), gifts = gifts, signInfo = signIns.Show(player) };

    /// <summary>The app names the time by that of today. If it has passed, the first reminder comes tomorrow.</summary>
    private void SetReminder(Request request)
    {
        var time = request.Long("time", max: clock.EndOfDay);
        // Marking today as told keeps ReminderAt silent until tomorrow. At 15:00, a choice of
        // 09:00 stores today, and one of 20:00 stores 0, which lets it come this evening.
        // Replacing the row also clears the mark of an earlier choice.
        var toldOn = time <= clock.Now ? clock.Today : 0;
        database.Run($"insert or replace into signInReminders values ({request.Player.Uid}, {time}, {toldOn})");
    }

    /// <summary>The time of day that he has chosen, today; none once it has come.</summary>
    private long? ReminderAt(Player player) =>
        database.One<long?>($"select time from signInReminders where uid = {player.Uid} and toldOn != {clock.Today}") is { } time
            ? clock.FromLocal(clock.ToLocal(clock.Now) / Clock.Day * Clock.Day + clock.ToLocal(time) % Clock.Day)
            : null;

    /// <summary>Writes to a player who hasn't checked in by then.</summary>
    private void Remind(Player player)
    {
        // Only the time of day counts in what is stored: 09:00 chosen on day 5 becomes 09:00 of
        // day 20 when this runs on day 20.
        if (ReminderAt(player) is not { } time || clock.Now < time)
            return;
        // Set before the check for a sign-in, so the day is settled either way: a player who has
        // signed in gets no message, and ReminderAt gives nothing more today.
        database.Run($"update signInReminders set toldOn = {clock.Today} where uid = {player.Uid}");
        if (signIns.IsSignedToday(player))
            return;
        services.Messages.TakeBack(player, SignIns.Reminder); // that of another day
        // SignIns.SignToday takes the message back by this same text, so both must go on using the
        // one constant.
        services.Messages.Send(player, "@Server_SignIn_Reminder", SignIns.Reminder, ClickType.MissionList, "");
    }

    private void ForgetReminder(Player player) => database.Run($"delete from signInReminders where uid = {player.Uid}");

    private long? ReservedAt(Player player) => database.One<long?>($"select at from reservations where uid = {player.Uid}");

    private GetSubscribeInfoResponse ShowReservation(Request request) => new()
    {
        subscribeId = ReservedAt(request.Player) is null ? 0 : 1,
        subscribeTime = ReservedAt(request.Player) ?? 0,
        subtitleTip = request.Say("@Server_NewsCoins", settings.ReservedCoins.ToString("#,##0", CultureInfo.InvariantCulture)),
        prizes = ReservedGift,
    };

    private UserSubscribeResponse Reserve(Player player)
    {
        // When the clock was set back over midnight, the day that had begun still counts.
        var at = Math.Max(clock.Now, clock.StartOf(clock.Today));
        // A row that exists is left alone: asking again neither moves the reserved moment nor
        // counts another video, and gets the same answer.
        if (database.Run($"insert or ignore into reservations values ({player.Uid}, {at})") > 0)
            services.Videos.Watched(player);
        return new() { result = 1, subscribeId = 1 };
    }

    private ReceivePrizeResponse TakeReserved(Request request)
    {
        services.News.DropShown(request);
        var player = request.Player;
        // The calendar day decides, not the hours between: a gift reserved at 23:50 can be taken
        // at 00:10. Waiting longer adds nothing, as there is one row for a player.
        if (ReservedAt(player) is { } at && clock.DayOf(at) != clock.Today)
        {
            // With the row gone, a repeated request finds no reservation and pays nothing.
            database.Run($"delete from reservations where uid = {player.Uid}");
            player.Receive(Amount.Coins(settings.ReservedCoins), "@Server_Reserved");
            services.News.Add(player, NewsKind.Reserved, at);
        }
        var gift = new ReceivePrizeResponse();
        // The prizes come from the news that Tell returns, not from the payment above, so a call
        // that pays nothing can still show a gift. Each piece of news gives one prize, and with
        // none the result is 0.
        gift.prizes = [.. services.News.Tell(player, NewsKind.Reserved, gift).SelectMany(_ => ReservedGift)];
        gift.result = gift.prizes.Count > 0 ? 1 : 0;
        return gift;
    }
}
