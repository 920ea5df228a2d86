/*
 * Compares the dice game's rules on the server with the fields that the app lights up, over all
 * possible throws.
 */
using Qel.Protocol.Rules;
using Server.MiniGames;

namespace Game.Tests.MiniGames;

public class SicboRuleTests
{
    /// <summary>
    /// The number is read in base 6, each digit plus one: 0 gives 1, 1, 1, then 8 gives 1, 2, 3,
    /// and 215 gives 6, 6, 6.
    /// </summary>
    private static readonly Throw[] Throws =
    [
        .. Enumerable.Range(0, 216).Select(static number => new Throw(number / 36 + 1, number / 6 % 6 + 1, number % 6 + 1)),
    ];
    private static readonly int[] Fields = [.. Enumerable.Range(0, 25)];

    [Fact]
    public void The_app_lights_up_what_the_server_pays()
    {
        foreach (var dice in Throws)
            Assert.Equal(Fields.Where(field => dice.PaysOn(field) > 0),
                SicboDataMgr.GetWinningFields(SicboDataMgr.GetSicboResult($"{dice}", out var kinds)!, kinds).Order());
    }

    [Fact]
    public void Each_field_wins_as_often_as_dice_do_and_pays_back_nine_tenths_or_more()
    {
        int[] wins = [3, 6, 10, 15, 21, 25, 27, 27, 25, 21, 15, 10, 6, 3, 16, 16, 16, 16, 16, 16, 105, 105, 105, 105, 6];
        // Only throws that pay the listed rate of a field are counted, so those with another
        // payout are left out.
        Assert.Equal(wins, Fields.Select(static field => Throws.Count(dice => dice.PaysOn(field) == SicboRules.Pays[field])));
        // The average is what comes back per coin. A field that doubles the stake in 105 of 216
        // throws returns 210 / 216, about 0.972.
        Assert.All(Fields, static field => Assert.InRange(Throws.Average(dice => dice.PaysOn(field)), 0.90m, 0.973m));
    }

    [Theory]
    [InlineData("")]
    [InlineData("1|2")]
    [InlineData("1|2|7")]
    [InlineData("1|x|2|3")]
    public void What_is_not_three_dice_is_no_result(string text) => Assert.Null(SicboDataMgr.GetSicboResult(text, out _));
}
