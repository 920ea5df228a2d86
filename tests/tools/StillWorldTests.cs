/*
 * Checks, on a clock moved by hand, that StillWorld holds its date while the StageTime beneath it
 * is stopped, and agrees with it again afterwards, twice over.
 */
namespace Tools.Tests;

public class StillWorldTests
{
    [Fact]
    public void The_servers_date_stands_still_while_the_games_moves_a_little_and_both_go_on_together()
    {
        var game = new StageTime(new(2026, 3, 2, 10, 0, 0, TimeSpan.Zero));
        var server = new StillWorld(game);
        for (var stop = 0; stop < 2; stop++)
        {
            var date = server.GetUtcNow();
            game.StopDate();
            game.Advance(TimeSpan.FromSeconds(5));
            Assert.Equal(date, server.GetUtcNow());
            // Of the five seconds, the stopped game date may show only 1 to 50 ms.
            Assert.InRange(game.GetUtcNow() - date, TimeSpan.FromMilliseconds(1), TimeSpan.FromMilliseconds(50));

            game.MoveDate();
            game.Advance(TimeSpan.FromSeconds(1));
            Assert.Equal(game.GetUtcNow(), server.GetUtcNow());
        }
    }
}
