namespace Server.Tests;

/// <summary>The server as a process that ends when somebody else wants it to.</summary>
public sealed class KillTests : IDisposable
{
    private const int Kills = 5;
    private const int TossWin = 195;

    private readonly string folder = Directory.CreateTempSubdirectory("brenlo-killed-").FullName;

    [Fact]
    public async Task Nothing_is_lost_or_paid_twice_when_the_server_is_killed()
    {
        // Its very first start is cut short too, somewhere between its tables and its certificate.
        using (new Victim(folder))
        {
            await Until(() => File.Exists(Path.Combine(folder, "server.db")));
            await Task.Delay(Random.Shared.Next(300));
        }

        Gambler[] gamblers = [new("phone 1"), new("phone 2"), new("phone 3"), new("phone 4")];
        for (var life = 0; ; life++)
        {
            Task playing;
            using (var server = new Victim(folder))
            {
                var doors = await server.Started();
                Check(gamblers, await Task.WhenAll(gamblers.Select(gambler => gambler.Arrive(doors))));
                if (life == Kills)
                    return;
                var won = gamblers.Sum(static gambler => gambler.RoomWins);
                playing = Task.WhenAll(gamblers.Select(static gambler => gambler.Play()));
                await Until(() => playing.IsCompleted || gamblers.Sum(static gambler => gambler.RoomWins) > won);
                await Task.Delay(Random.Shared.Next(500));
            }
            await playing;
        }
    }

    [Fact]
    public async Task A_program_with_a_server_in_it_still_ends_when_the_system_asks()
    {
        using var server = new Victim(folder);
        await server.Started();

        Assert.True(OperatingSystem.IsWindows() || server.Terminate());
    }

    public void Dispose() => Directory.Delete(folder, true);

    private static async Task Until(Func<bool> isSo)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(2));
        while (!isSo())
            await Task.Delay(5, patience.Token);
    }

    /// <summary>Holds the books against what the players were told.</summary>
    private void Check(Gambler[] gamblers, long[] coins)
    {
        using var books = new Books(folder);
        Assert.Equal(0, books.Mistakes);
        foreach (var (gambler, told) in gamblers.Zip(coins))
        {
            Assert.Equal(gambler.Claims * 500, Sum("reason = 'task'"));
            Assert.Equal(gambler.Spins, books.Count($"plays where uid = {gambler.Uid}"));
            Assert.Equal(-gambler.Spins * Gambler.Stake, Sum("reason = 'bet'"));
            Assert.Equal(gambler.Spins * Gambler.Stake * 2, Sum("reason = 'win'"));

            // Every stake in the room has either won or come back, and a win that was announced is there.
            var staked = -Sum("reason = '@Server_Game_Dice' and change < 0");
            var won = Sum("reason = '@Server_Game_Dice' and change > 0");
            var returned = Sum("reason = '@Server_BetReturned'");
            Assert.InRange(staked / Gambler.Stake, gambler.RoomBets, gambler.RoomBets + gambler.UnansweredRoomBets);
            Assert.Equal(staked, won / TossWin * Gambler.Stake + returned);
            Assert.InRange(gambler.RoomWins, 0, won);
            Assert.Equal(10000 + gambler.Claims * 500 + gambler.Spins * Gambler.Stake - staked + won + returned, told);

            long Sum(string rows) => books.Number($"select coalesce(sum(change), 0) from ledger where uid = {gambler.Uid} and {rows}");
        }
    }
}
