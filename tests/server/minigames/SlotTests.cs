/*
 * Checks the slot machine twice over: its odds by arithmetic and by a million seeded spins, and
 * its web requests by windows set in advance. SlotMachine.Pay judges a window without a server,
 * while the other two tests sign in and compare the balance the server reports.
 */
using Qel.Protocol.Rules;
using Server.MiniGames;

namespace Server.Tests.MiniGames;

public class SlotTests
{
    /// <summary>Nobody notices wrong odds by playing: what they pay back is reckoned here, and played.</summary>
    [Fact]
    public void The_configured_symbols_pay_back_what_they_should()
    {
        const int spins = 1_000_000;
        const int stake = 100;
        var weights = TestServer.Defaults<SlotsSettings>().Weights;

        // Cells come by themselves, so a line shows a symbol three times with the cube of its share.
        var all = (decimal)weights.Sum();
        var shares = weights.Select(weight => weight / all);
        var paidByLine = shares.Zip(SlotRules.Multipliers, static (each, times) => each * each * each * (decimal)times);
        // The expected payback of a sum is the sum of the expected paybacks, even though lines
        // share cells, so one line times the number of lines is enough. The stake counts in full
        // on each line.
        var share = SlotRules.Lines.Count * paidByLine.Sum();
        var machine = new SlotMachine(weights, new Random(7));
        double paid = 0, squares = 0;
        for (var spin = 0; spin < spins; spin++)
        {
            var bonus = SlotMachine.Pay(stake, machine.Draw()).bonus / (double)stake;
            paid += bonus;
            squares += bonus * bonus;
        }

        Assert.Equal(0.9353025m, share);
        var average = paid / spins;
        // Standard error of the mean: the variance is the mean of the squares less the square of
        // the mean, divided by the number of spins. The played average has to lie within three of
        // these.
        var error = Math.Sqrt((squares / spins - average * average) / spins);
        Assert.InRange(average, (double)share - 3 * error, (double)share + 3 * error);
    }

    [Fact]
    public async Task A_spin_takes_the_stake_and_pays_every_line()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        var coins = app.User.coin;

        var slots = (await app.Get<ResponseModelOfSlotsResponse>(RequestPaths.GetSlotMachineConfigureUrl)).data!;
        Assert.Equal(Enumerable.Range(1, 8), slots.itemList.Select(static symbol => symbol.itemId));
        // The window a page starts with must not look like a win.
        Assert.Equal(0, SlotMachine.Pay(100, slots.initItems).bonus);

        foreach (var (window, bonus, lines) in new (string, int, int[])[]
        {
            ("123 444 567", 500, [1]), // two and a half times the stake
            ("123 456 781", 0, []),
            ("182 848 371", 0, []), // up, down, up is no line
            ("811 287 348", 3000, [4]),
            ("771 127 324", 2400, [6]),
            ("222 333 444", 300 + 400 + 500, [1, 2, 3]),
            ("222 222 222", 15 * 300, [.. Enumerable.Range(1, 15)]),
        })
        {
            // Sets the window of the next spin, so it has to run before each post.
            server.Game.Controls.Run(["spin", .. window.Split(' ')]);
            var spin = (await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200))).data!;

            Assert.Equal(window, string.Join(' ', spin.result!.items.Select(static row => string.Concat(row))));
            // The window is on both sides only so that a failure names its row.
            Assert.Equal((window, bonus), (window, spin.result.bonus));
            Assert.Equal(lines, spin.result.hitInfo.Select(static hit => hit.type));
            // The expected balance runs on from row to row: the first adds 500 - 200 = 300, the
            // second takes 200.
            Assert.Equal(coins += bonus - 200, spin.memberInfo!.coin);
        }
    }

    [Fact]
    public async Task A_stake_that_is_not_on_offer_or_not_covered_is_refused()
    {
        await using var server = await TestServer.Start(new() { ["account:startCoins"] = "100" });
        var app = await server.SignIn();

        // 200 is on offer, as the test above shows, but he has only 100 coins. A negative stake
        // must not turn into a gain.
        foreach (var coin in new[] { "-100", "0", "60", "200", "" })
            Assert.Equal(400, (await TestApp.Refused(app.MakePost(RequestPaths.GetSlotMachineAwardUrl, ("coin", coin)))).Error.code);

        // Still the starting coins, so none of the refusals touched the balance.
        Assert.Equal(100, (await app.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin);
    }
}
