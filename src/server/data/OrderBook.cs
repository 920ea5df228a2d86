namespace Server;

/// <summary>
/// What has become of every order that came with a number. It is carried out once at most, and whoever asks for the number later hears what
/// it was answered.
/// </summary>
internal sealed class OrderBook(Services services)
{
    private readonly Database database = services.Database;

    /// <summary>Carries an order out, or gives the answer that it has got before. Without a number it is always a new one.</summary>
    public Answered Once(Player player, string number, Func<Answered> work)
    {
        if (number.Length == 0)
            return work();
        var entry = player.AnswerOnce(TaskOf(number), () =>
        {
            var first = LastRow;
            return new Entry(work(), first, LastRow);
        });
        return entry.Answer ?? throw Refusal.Plain(409);
    }

    /// <summary>Tells what has become of an order. One that never came is out of use from now on: a late copy books nothing.</summary>
    public OrderOutcome Ask(Player player, string number)
    {
        var entry = player.AnswerOnce(TaskOf(number), static () => new Entry(null, 0, 0));
        // The plus keeps SQLite from reading all rows of the player: those of one order lie close together.
        var booked = database.All<(BusiType Kind, long Change, string Reason)>($"""
            select kind, change, reason from ledger
            where +uid = {player.Uid} and id > {entry.First} and id <= {entry.Last} and kind <> {BusiType.Exper}
            """);
        var gifts = booked.Where(static row => row.Change > 0).GroupBy(static row => row.Kind, static row => row.Change)
            .Select(gift => new Amount(gift.Key, gift.Sum())).ToList();
        return new()
        {
            status = entry.Answer?.Status ?? 0,
            answer = entry.Answer?.Text,
            text = Describe(player.Language, booked.ConvertAll(static row => row.Reason), gifts),
            memberInfo = player.Balances(gifts.Select(gift => services.Items.Show(gift, player.Language))),
        };
    }

    /// <summary>"Your order went through: Avatar frame. Vouchers +2"</summary>
    private string Describe(Language language, List<string> reasons, List<Amount> gifts)
    {
        var what = string.Join(", ", reasons.Select(reason => services.Texts.Say(language, reason)).Distinct());
        var done = services.Texts.Say(language, reasons.Count > 0 ? "@Server_OrderOf" : "@Server_OrderDone", what);
        var brought = string.Join(", ", gifts.Select(gift => $"{services.Texts.Say(language, $"@Server_Item_{gift.Kind}")} +{gift.Text}"));
        return $"{done} {brought}".TrimEnd();
    }

    private long LastRow => database.One<long>($"select coalesce(max(id), 0) from ledger");

    private static string TaskOf(string number) => $"order/{number}";

    /// <summary>The answer as it was sent, and its status: 200 when the order was carried out.</summary>
    internal sealed record Answered(int Status, string Text);

    /// <summary>An order with the rows of the ledger that it has written, behind the first and up to the last.</summary>
    private sealed record Entry(Answered? Answer, long First, long Last);
}
