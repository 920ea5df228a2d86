using Microsoft.Data.Sqlite;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Tests;

public class KillTests
{
    const int Players = 4;

    /// <summary>Players bet and claim as fast as they can while the server is killed under them, again and again.</summary>
    [Fact]
    public async Task Nothing_is_lost_or_paid_twice_when_the_server_is_killed()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-killed-").FullName;
        var random = new Random(1);
        var bets = 0;
        var left = int.MaxValue;
        var deadline = new TaskCompletionSource();
        var claimed = new HashSet<(long, int)>();

        for (var life = 0; life < 3; life++)
        {
            using var server = await Victim.Start(folder);
            var playing = Enumerable.Range(0, Players).Select(number => Play(server.App($"phone {number}"), life == 0 ? 0 : 100001 + number)).ToList();
            deadline = new();
            Volatile.Write(ref left, random.Next(50, 250));
            await deadline.Task.WaitAsync(TimeSpan.FromMinutes(1));
            server.Kill();
            await Task.WhenAll(playing);
            Check(Path.Combine(folder, "server.db"));
        }
        Directory.Delete(folder, true);

        async Task Play(TestApp app, long known)
        {
            try
            {
                await app.SignIn(known);
                for (var task = 0; ; task++)
                {
                    // Each life claims the same tasks again.
                    await app.Get<ResponseModelOfAccountMemberInfo>(RequestPaths.MissionReceive_DoubleUrl, ("recordId", task));
                    lock (claimed)
                        claimed.Add((app.User.uid, task));
                    await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", 10 + task % 7));
                    Interlocked.Increment(ref bets);
                    if (Interlocked.Decrement(ref left) == 0)
                        deadline.SetResult();
                }
            }
            catch (HttpRequestException)
            {
                // Killed.
            }
        }

        void Check(string file)
        {
            using var connection = new SqliteConnection($"Data Source={file};Pooling=False");
            connection.Open();
            long Count(string sql)
            {
                using var command = connection.CreateCommand();
                command.CommandText = sql;
                return (long)command.ExecuteScalar()!;
            }

            Assert.Equal(0, Count("select count(*) from balances where amount != (select sum(change) from ledger where ledger.uid = balances.uid and ledger.kind = balances.kind)"));
            Assert.Equal(0, Count("select count(*) from (select 1 from ledger where reason like 'task %' group by uid, reason having count(*) > 1)"));
            Assert.All(claimed, claim => Assert.Equal(1, Count($"select count(*) from ledger where uid = {claim.Item1} and reason = 'task {claim.Item2}'")));
            // What was answered is there; what was on its way when the server died is there whole or not at all.
            var stored = Count("select count(*) from ledger where reason = 'bet'");
            Assert.InRange(stored, bets, bets + Players * 3);
            Assert.Equal((stored, stored), (Count("select count(*) from ledger where reason = 'win'"), Count("select count(*) from plays")));
        }
    }
}
