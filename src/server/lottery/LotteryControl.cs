/*
 * Carries out the test commands of one lottery. Draws held or fixed by hand go through Issues.Fix,
 * while gifts and past orders go to the newest player. Past orders can copy a known result, which
 * CatchUp then settles like any other order. A command that fits no case throws with the help
 * text.
 */
namespace Server.Lottery;

/// <summary>Lets tests decide the draws of one lottery, and give the newest player a past in it.</summary>
internal sealed class LotteryControl(Services services, Counter counter)
{
    public const string Help = "draw [CODE] | next CODE | orders COUNT | free LINES: "
        + "draws now; fixes the coming draw; makes past orders; gives free Super Pick lines";

    public void Run(string[] words) => services.Database.Do(() =>
    {
        switch (words)
        {
            case ["draw"]: counter.Issues.Fix(null, drawsNow: true); break;
            // The code is checked before Fix writes anything. "next" stores no time, so that issue
            // still opens by the timetable.
            case ["draw" or "next", var code]: counter.Issues.Fix(Numbers(code), drawsNow: words[0] == "draw"); break;
            case ["orders", var word] when int.TryParse(word, out var count): MakeOrders(services.Accounts.Newest, count); break;
            case ["free", var word] when uint.TryParse(word, out var count): GiveLines(count); break;
            default: throw new ArgumentException($"Say {Help}.");
        }
    });

    private void GiveLines(uint count) => services.Accounts.Newest.Receive(new Amount(BusiType.PickFree, count), "@Server_Gift");

    private int[] Numbers(string code) => LotteryRules.Numbers(code) is { } numbers && counter.Rules.IsDraw(numbers)
        ? numbers
        : throw new ArgumentException($"\"{code}\" can't be drawn; a draw reads like {counter.Issues.Code(1)}.");

    // One order an issue, up to the one on sale. Every fourth wins, and every third is for several draws where there are such.
    private void MakeOrders(Player player, int count)
    {
        var rules = counter.Rules;
        var random = new Random(count);
        for (var back = count - 1; back >= 0; back--)
        {
            var issue = counter.Issues.Current - back;
            var lines = new List<Line>();
            for (var left = Math.Min(1 + back % 5, rules.Settings.MaxLines); left > 0; left--)
            {
                // The first line is made from the result when back is 1, 5, 9 and so on. Result is
                // null if that issue isn't drawn yet, and the line is then random.
                var wins = lines.Count == 0 && back % 4 == 1;
                lines.Add(LineOf((wins ? counter.Issues.Result(issue) : null) ?? rules.Draw(random), back));
            }
            var draws = back % 3 == 2 ? Math.Min(5, rules.Settings.MaxDraws) : 1;
            counter.Orders.Add(player, issue, lines, 1, lines.Sum(rules.Price), draws, stopsAtWin: back % 2 == 1);
        }
        // TellWins finds unpaid Super 5 Ball wins through the player's news, so it must run before
        // Drop.
        counter.Orders.CatchUp(player);
        counter.Orders.TellWins(player, new());
        services.News.Drop(player, (NewsKind)rules.Game);
    }

    /// <summary>
    /// Makes a playable line from a draw. In Super 5 Ball, turn 4 gives 4 % 3 = 1: the first two
    /// numbers, with play type 2.
    /// </summary>
    private Line LineOf(int[] draw, int turn) => counter.Rules.Game switch
    {
        GameId.Lotto => new([.. draw[..3], .. Enumerable.Range(1, 33).Except(draw[..^1]).Skip(turn % 20).Take(3), draw[^1]]),
        GameId.Pick => new(draw, 1),
        _ => new(draw[..Ball5Rules.Lengths[turn % 3]], turn % 3 + 1),
    };
}
