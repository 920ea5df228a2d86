using System.Globalization;

namespace Server.Tasks;

/// <summary>The days on which a player signed in, the run that they make, and its gifts, which begin again every week.</summary>
internal sealed class SignIns(Services services)
{
    public const string Tables = """
        create table signIns (uid integer not null, day integer not null, primary key (uid, day)) without rowid;
        create table signInGifts (uid integer not null, day integer not null, number integer not null,
            primary key (uid, day, number)) without rowid;
        create table signInReminders (uid integer primary key, time integer not null);
        """;

    public const string Reason = "@Server_SignIn";

    /// <summary>The text of the message that reminds him.</summary>
    public const string Reminder = "@Server_SignIn_ReminderText";

    private readonly DailySettings settings = services.Settings.Get<DailySettings>();
    private readonly Database database = services.Database;
    private readonly Tally tally = new(services);

    private long Today => services.Clock.Today;

    public bool IsSignedToday(Player player) =>
        database.One<int>($"select count(*) from signIns where uid = {player.Uid} and day = {Today}") > 0;

    /// <summary>False when he had signed in already.</summary>
    public bool SignToday(Player player)
    {
        var isNew = database.Run($"insert or ignore into signIns values ({player.Uid}, {Today})") > 0;
        if (!isNew)
            return false;
        tally.Add(player.Uid, Goal.SignIns);
        services.Messages.TakeBack(player, Reminder);
        return true;
    }

    /// <summary>The days since his last sign-in before today, if there are so few that they can be made up for.</summary>
    public int MissedDays(Player player)
    {
        if (database.One<long?>($"select max(day) from signIns where uid = {player.Uid} and day < {Today}") is not { } last)
            return 0;
        var missed = (int)(Today - last - 1);
        return missed <= settings.MostRepairDays ? missed : 0;
    }

    public void Repair(Player player)
    {
        for (var day = Today - MissedDays(player); day < Today; day++)
            database.Run($"insert into signIns values ({player.Uid}, {day})");
    }

    /// <summary>
    /// Pays the gift for so many days of the present run, once. A run that was repaired gives a day another number: then its new gift
    /// takes the place of the one that it has paid.
    /// </summary>
    /// <returns>The gift, and what went back for it; none if it was paid before.</returns>
    public (Amount Gift, Amount Back)? TakeGift(Player player, int number)
    {
        var (first, length) = Run(player);
        if (number > length)
            throw new Refusal("@Server_Task_NotDone");
        var day = first + number - 1;
        var paid = database.One<int>($"select max(number) from signInGifts where uid = {player.Uid} and day = {day}");
        if (paid == number)
            return null;
        var back = paid > 0 ? TakeBack(player, GiftOf(paid)) : default;
        database.Run($"delete from signInGifts where uid = {player.Uid} and day = {day}");
        database.Run($"insert into signInGifts values ({player.Uid}, {day}, {number})");
        player.Receive(GiftOf(number), Reason);
        return (GiftOf(number), back);
    }

    /// <summary>The state as the app shows it; the wheel adds its own.</summary>
    public LoginSignInfo Show(Player player)
    {
        var (first, length) = Run(player);
        var missed = MissedDays(player);
        var isSigned = IsSignedToday(player);
        var dollars = settings.Gifts.Sum(static gift => gift.Cents) / 100.0;
        return services.Fill(player, new LoginSignInfo
        {
            todaySign = isSigned ? 1 : 0,
            comboDays = length,
            curComboDays = length,
            SignTitle = services.Texts.Say(player.Language, "@Server_SignIn_Title", dollars.ToString("0.00", CultureInfo.InvariantCulture)),
            SignMoney = dollars,
            SignNoticeTime = database.One<long>($"select time from signInReminders where uid = {player.Uid}"),
            missionList = Gifts(player, first, length, isSigned),
            repairDays = missed,
            repairComboDays = missed == 0 ? 0 : DaysUpTo(player, Today - missed - 1) + missed + length,
            repairCostCoin = missed * settings.RepairCoins,
            isWatchRepair = 1,
        });
    }

    /// <summary>The run that is alive: it ends today, or yesterday while today is open.</summary>
    private (long FirstDay, int Length) Run(Player player)
    {
        var last = IsSignedToday(player) ? Today : Today - 1;
        var length = DaysUpTo(player, last);
        return (last - length + 1, length);
    }

    private int DaysUpTo(Player player, long last)
    {
        var days = database.All<long>($"select day from signIns where uid = {player.Uid} and day <= {last} order by day desc");
        return days.TakeWhile((day, back) => day == last - back).Count();
    }

    /// <summary>As much of a gift as is still there.</summary>
    private static Amount TakeBack(Player player, Amount gift)
    {
        var left = gift with { Number = Math.Min(gift.Number, player.Balance(gift.Kind)) };
        player.Pay(left, Reason);
        return left;
    }

    private Amount GiftOf(int number) => settings.Gifts[(number - 1) % settings.Gifts.Count].Prize;

    /// <summary>The week that today belongs to, behind what he has not taken of the week before.</summary>
    private List<LoginSignMission> Gifts(Player player, long first, int length, bool isSigned)
    {
        var week = settings.Gifts.Count;
        var start = (isSigned ? length - 1 : length) / week * week + 1;
        var taken = database.All<int>($"select number from signInGifts where uid = {player.Uid} and day - number + 1 = {first}");
        var shown = Enumerable.Range(start - week, 2 * week).Where(number => number >= start || (number >= 1 && !taken.Contains(number)));
        return [.. shown.Select(number => new LoginSignMission
        {
            signDay = number,
            received = taken.Contains(number) ? 1 : 0,
            giftItemId = GiftOf(number).Kind,
            giftItemNum = GiftOf(number).Number,
            giftItemPic = services.Items.Picture(GiftOf(number).Kind),
        })];
    }
}
