/*
 * Checks chest openings and the doubling of chest prizes against a running test server. Draw
 * builds an opening request and Ask sends it after moving the test clock on. The steps within a
 * test depend on each other, because keys, the day's openings and the balance carry over from one
 * request to the next.
 */
using System.Net.Http.Json;
using Qel.Protocol.Json;

namespace Server.Tests.Home;

public class ChestTests
{
    [Fact]
    public async Task Chests_open_only_for_their_time_price_or_keys()
    {
        await using var server = await TestServer.Start(new() { ["chest:coinOpeningsPerDay"] = "4" });
        var (app, guest) = (await server.SignInMember(), await server.SignIn());
        Task<LuckDrawResponse?> Open(BoxType box, BoxOpenType way) => Draw(server, app, box, way);

        Assert.Null(await Draw(server, guest, BoxType.General, BoxOpenType.BoxCoin));
        Assert.Null(await Open(BoxType.General, BoxOpenType.BoxKey));
        Assert.Null(await Open(BoxType.Special, BoxOpenType.BoxCoin));
        Assert.Equal(1, (await Open(BoxType.General, BoxOpenType.BoxTime))!.hasKeyCount);
        Assert.Null(await Open(BoxType.General, BoxOpenType.BoxTime));
        // The opening by time left one key. The special chest is refused before each of the four
        // purchases and opens after the last with no key left, which fits one key per purchase and
        // a price of five. The fourth purchase also reaches the configured limit, so coinMaxed
        // turns true there.
        for (var bought = 1; bought <= 4; bought++)
        {
            Assert.Null(await Open(BoxType.Special, BoxOpenType.BoxKey));
            Assert.Equal(bought == 4, (await Open(BoxType.General, BoxOpenType.BoxCoin))!.coinMaxed);
        }
        Assert.Null(await Open(BoxType.General, BoxOpenType.BoxCoin));
        Assert.Equal(0, (await Open(BoxType.Special, BoxOpenType.BoxKey))!.hasKeyCount);

        server.Time.Advance(TimeSpan.FromDays(1));
        Assert.NotNull(await Open(BoxType.General, BoxOpenType.BoxTime));
        Assert.NotNull(await Open(BoxType.General, BoxOpenType.BoxCoin));
    }

    [Theory]
    [InlineData("coin", 10300.0)]
    [InlineData("dollar", null)]
    public async Task A_prize_is_doubled_once_for_its_winner_and_cash_never(string kind, double? coins)
    {
        await using var server = await TestServer.Start();
        var (app, stranger) = (await server.SignInMember(), await server.SignInMember("google-2"));
        // A fixed prize of 400 makes the balance predictable: one doubling gives 10,300, while a
        // second payment would give 10,700.
        server.Game.Controls.Run("chest", kind, "400");
        var record = (await Draw(server, app, BoxType.General, BoxOpenType.BoxCoin))!.recordNo!;
        Task<LuckDrawResponse?> Double(TestApp of) => Ask(server, of, RequestPaths.GetTreasureBoxReceiveDoubleUrl, ("recordNo", record));

        // The stranger asks first, so if his attempt used up the doubling, the winner's request
        // below would show it.
        Assert.Null(await Double(stranger));
        Assert.Equal(coins, (await Double(app))?.coin);
        Assert.Equal(coins, (await Double(app))?.coin);
    }

    private static Task<LuckDrawResponse?> Draw(TestServer server, TestApp app, BoxType box, BoxOpenType way) =>
        Ask(server, app, RequestPaths.GetTreasureBoxLuckDrawUrl, ("boxType", (int)box), ("boxOpenType", (int)way));

    /// <summary>Asks after the time of a video; none for a refusal.</summary>
    private static async Task<LuckDrawResponse?> Ask(TestServer server, TestApp app, RequestPath path, params (string, object)[] fields)
    {
        // The fifteen requests before the new day in the first test add up to 90 seconds.
        server.Time.Advance(TimeSpan.FromSeconds(6));
        var reply = await TestApp.Send(app.MakeGet(path, fields));
        return (await reply.Content.ReadFromJsonAsync<ResponseModelOfLuckDrawResponse>(ProtocolJson.Options))!.data;
    }
}
