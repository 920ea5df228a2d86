/*
 * Checks where a lottery reel comes to rest, and what the reply to a Super Pick order does to the
 * free lines and the table.
 */
namespace Game.Tests.Lottery;

public sealed class DrawAndOrderTests : AppWorld
{
    [Fact]
    public void A_reel_rests_on_its_number_and_says_so_once()
    {
        var reel = new SceneObject("Reel");
        var balls = Enumerable.Range(1, 11).Select(number => new SceneObject($"{number}", reel)).ToList();
        var turning = reel.Add<UIPostionNumber>();

        // The same reel is used for all eleven numbers, so each turn also starts from where the
        // last one ended.
        for (var number = 1; number <= 11; number++)
        {
            var rests = 0;
            turning.RetrunInfo();
            turning.PositionStart(number, 8, () => rests++, 40);
            Frames(16 * 30);

            // Just one ball may lie within half a unit of the middle.
            Assert.Equal((1, $"{number}"), (rests, Assert.Single(balls, static ball => Math.Abs(ball.Rect.Position.Y) < 0.5f).Name));
        }
    }

    [Theory]
    [InlineData(null, 3, 7)]
    [InlineData(400, 3, 7)]
    [InlineData(200, 1, LineTables.Empty)]
    public void Only_an_accepted_Super_Pick_order_uses_up_lines(int? replyCode, int freeLeft, int digit)
    {
        var data = SuperPickDataMgr.S_Instance;
        data.SaveSuperPickIssue(0, null, new() { freeCount = 3 });
        SuperPickDataMgr.CurTables.UpdateTableLineNumbers(0, 0, [7, 7, 7]);

        // An order of 2 leaves 1 of the 3 free lines and clears the table; without a reply, or
        // with code 400, both stay.
        SuperPickModuleManager.ResponsePlaceOrder(2, replyCode is { } code ? new() { code = code } : null, null);

        Assert.Equal((freeLeft, digit), (data.mCurLotyIssueResponse!.freeCount, SuperPickDataMgr.CurTables.GetTableNumber(0)[0][0]));
    }
}
