/*
 * Tests what inviting a friend pays and when a code is refused. A friend enters the host's code
 * and then plays until the rounds, stakes and wins set by Tasks are reached, which pays the host
 * in dollars. Spin fixes the rows before it bets, so a win or a loss is certain, and Center reads
 * the balances afterwards. Players start with 10,000 coins and 1 dollar, from which the expected
 * numbers follow.
 */
namespace Server.Tests.Social;

public class InviteTests
{
    [Fact]
    public async Task A_friend_who_does_his_tasks_is_paid_for_once()
    {
        await using var server = await TestServer.Start(Tasks(rounds: 2, stakes: 400));
        var host = await server.SignInMember("host");
        var friend = await server.SignInMember("friend");
        var stranger = await server.SignInMember("stranger");
        async Task<int[]> Progress()
        {
            var tasks = await host.Get<ResponseModelOfListOfInviteMissionResponse>(
                RequestPaths.GetInviteProcessUrl, ("invitedUid", friend.User.uid));
            return [.. tasks.data!.Select(static task => task.currentValue)];
        }

        // This win comes before the code is entered and must not count as a task; Progress below
        // still shows 0 wins.
        await Spin(server, friend, "444");
        await Enter(friend, host.User.myInviteCode!.ToLowerInvariant());
        var center = await Center(friend);
        // 10,000 - 200 staked + 500 won + 1,000 for entering the code. The code was sent in lower
        // case, so case doesn't matter.
        Assert.Equal((11_300, InvitedStatus.Invited), (center.coin, center.invitedStatus));
        await Spin(server, friend, "456");
        await Spin(server, friend, "456");
        // Two lost spins of 200 fill the rounds and the stakes but not the wins, so the host still
        // has just his first dollar.
        Assert.Equal(new[] { 2, 400, 0 }, await Progress());
        Assert.Equal(1, (await Center(host)).money);
        await TestApp.Refused(stranger.MakeGet(RequestPaths.GetInviteProcessUrl, ("invitedUid", friend.User.uid)));

        // The first win completes the tasks and pays 6 dollars, 1 + 6 = 7; the second must add
        // nothing.
        await Spin(server, friend, "444");
        await Spin(server, friend, "444");
        var earnings = (await host.Get<ResponseModelOfMyInviteResponse>(RequestPaths.GetInvite_MyInvitedUrl)).data!;
        Assert.Equal((7, 6, 1), ((await Center(host)).money, Assert.Single(earnings.moneyRecords).money, earnings.count));
        Assert.Equal(0, (await host.Get<ResponseModelOfInviteTipResponse>(RequestPaths.GetInviteTipsUrl)).data!.firstMoney);
    }

    [Fact]
    public async Task Codes_that_must_not_count_are_refused_with_their_reason()
    {
        await using var server = await TestServer.Start();
        var first = await server.SignInMember("first");
        var second = await server.SignInMember("second");
        var third = await server.SignInMember("third");
        await Enter(second, first.User.myInviteCode!);
        // The invitations form a chain from first to second to third, so that first can also be
        // tried with the code of a friend's friend.
        await Enter(third, second.User.myInviteCode!);
        (TestApp Who, string? Code, string Reason)[] cases =
        [
            (first, first.User.myInviteCode, "your own"),
            (first, second.User.myInviteCode, "joined through you"),
            (first, third.User.myInviteCode, "joined through you"),
            (third, first.User.myInviteCode, "already"),
            (first, "ZZZZZZ", "don't know"),
            (first, "  ", "don't know"),
            (await server.SignIn(), first.User.myInviteCode, "log in"),
        ];
        foreach (var (who, code, reason) in cases)
        {
            var refusal = await TestApp.Refused(who.MakePost(RequestPaths.SetInvitedUrl, ("invitedCode", code!)));
            Assert.Contains(reason, refusal.Error.message, StringComparison.OrdinalIgnoreCase);
        }
        // Refusals pay nothing: first keeps his 10,000, and third has the 1,000 for his one
        // accepted code.
        Assert.Equal((10_000, 11_000), ((await Center(first)).coin, (await Center(third)).coin));
    }

    [Fact]
    public async Task A_second_account_on_the_same_phone_earns_nothing()
    {
        await using var server = await TestServer.Start(Tasks());
        var host = await server.SignInMember("host");
        // The twin is another account on the host's device. One winning spin meets the tasks, so
        // the shared device is what has to make him Invalid.
        var twin = await server.SignInMember("twin", host.Device);
        await Enter(twin, host.User.myInviteCode!);
        await Spin(server, twin, "444");
        var friends = (await host.Get<ResponseModelOfInviteResponseModel>(RequestPaths.GetInviteUrl)).data!;
        Assert.Equal((InvitedUserStatus.Invalid, 0), (Assert.Single(friends.list).status, friends.money));
    }

    [Fact]
    public async Task Only_so_many_friends_are_paid_for_on_one_day_and_the_others_on_the_next()
    {
        // One winning spin meets the tasks, so five friends are ready on the first day and the
        // limit of 2 is what holds payments back.
        await using var server = await TestServer.Start(new(Tasks()) { ["invites:paidPerDay"] = "2" });
        var host = await server.SignInMember("host");
        for (var number = 0; number < 5; number++)
        {
            var friend = await server.SignInMember($"friend {number}");
            await Enter(friend, host.User.myInviteCode!);
            await Spin(server, friend, "444");
        }

        var dollars = new List<double>();
        // The balance is read before the clock moves on, so the first value belongs to the day of
        // the spins.
        for (var day = 0; day < 4; day++, server.Time.Advance(TimeSpan.FromDays(1)))
            dollars.Add((await Center(host)).money);
        // The first friend brings 6 dollars and each later one 5: 1 + 6 + 5 = 12, then 12 + 5 + 5
        // = 22, then 22 + 5 = 27 for the fifth, and nothing more on the fourth day.
        Assert.Equal([12, 22, 27, 27], dollars);
    }

    /// <summary>What a friend has to do until he is paid for.</summary>
    private static Dictionary<string, string> Tasks(int rounds = 1, int stakes = 1) => new()
    {
        ["invites:rounds"] = $"{rounds}",
        ["invites:stakes"] = $"{stakes}",
        ["invites:wins"] = "1",
    };

    private static Task Enter(TestApp app, string code) =>
        app.Post<ResponseModelOfSerInvitedResponseModel>(RequestPaths.SetInvitedUrl, ("invitedCode", code));

    private static async Task<AccountCenterResponseModel> Center(TestApp app) =>
        (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!;

    /// <summary>
    /// The control has to run first, as the bet is settled by the rows it sets. The outer rows stay
    /// the same, so middleRow decides: "444" pays 500 for the 200 staked, "456" nothing.
    /// </summary>
    private static Task Spin(TestServer server, TestApp app, string middleRow)
    {
        server.Game.Controls.Run("spin", "123", middleRow, "781");
        return app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200));
    }
}
