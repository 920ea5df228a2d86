/*
 * Checks the lottery rules that need no screen: reading a code, finding hits, filling a box of
 * digits, blocking numbers and ordering wins.
 */
using Qel.Protocol.Rules;

namespace Game.Tests.Lottery;

public class LineTests
{
    [Theory]
    [InlineData("01,05,12,20,28,33|09", true, 9, new[] { 1, 5, 12, 20, 28, 33 })]
    [InlineData("7,x,9|2", true, 2, new[] { 7, 9 })]
    [InlineData(null, false, 0, new int[0])]
    [InlineData("1,2,3", false, 0, new int[0])]
    [InlineData("1,2|3|4", false, 0, new int[0])]
    [InlineData("1,2|x", false, 0, new int[0])]
    public void A_code_is_numbers_a_bar_and_one_number(string? code, bool isCode, int type, int[] numbers)
    {
        // An unreadable number before the bar is left out, as x in 7,x,9|2. A missing or second
        // bar, or an unreadable number behind it, spoils the whole code and leaves 0 and an empty
        // list.
        Assert.Equal((isCode, type), (SuperPickDataMgr.GetSupePickCodeTypeAndNumber(code, out var readType, out var read), readType));
        Assert.Equal(numbers, read);
    }

    [Fact]
    public void Hits_count_in_their_places_or_anywhere_as_the_play_type_says()
    {
        // The results are indexes into the played line, not digits.
        Assert.Equal([0, 2], LotteryHits.Pick(1, [5, 5, 5], [5, 0, 5]));
        Assert.Equal([1], LotteryHits.Pick(2, [2, 5], [5, 4, 5]));
        // Two numbers have to hit in their places, so the 7 drawn third is no hit for the second;
        // five may hit anywhere.
        Assert.Equal([0], LotteryHits.Ball5([3, 7], [3, 9, 7, 1, 2]));
        Assert.Equal([0, 1, 2], LotteryHits.Ball5([7, 3, 2, 10, 11], [3, 9, 7, 1, 2]));
        // The red 7 is the drawn blue, and the blue 2 a drawn red: neither counts.
        Assert.Equal([1], LotteryHits.Lotto([7, 1, 20, 21, 22, 23, 2], [1, 2, 3, 4, 5, 6, 7]));
    }

    [Fact]
    public void A_full_box_takes_no_more_digits_and_is_sorted_around_its_gaps()
    {
        // The taps 8, 5 and 0 fill the box, 3 finds no room, and the second 5 takes the first
        // away. Its place keeps -1 while 8 and 0 change sides.
        var box = new BallGroup("", SuperPickDataMgr.mAllnputNumbers, 0, 3);
        List<int> line = [-1, -1, -1];
        foreach (var digit in new[] { 8, 5, 0, 3, 5 })
            box.Tap(line, digit);
        box.Sort(line);

        Assert.Equal([0, -1, 8], line);
    }

    /// <summary>
    /// An entry of two numbers blocks only a line that has both, in either order. With one or three
    /// numbers a single match is enough, and only that number is named.
    /// </summary>
    [Theory]
    [InlineData("4,9", new[] { 9, 4 }, "4,9")]
    [InlineData("4,9", new[] { 4, 1, 2, 3, 5 }, null)]
    [InlineData("4", new[] { 1, 4 }, "4")]
    [InlineData("4,9,1", new[] { 4, 2 }, "4")]
    public void A_black_list_blocks_pairs_and_single_numbers(string entry, int[] line, string? blocked) =>
        Assert.Equal(blocked, Super5BallDataMgr.FindBlocked(["", entry], [.. line]));

    [Fact]
    public void The_picture_of_several_lotteries_shows_the_largest_wins_first()
    {
        var wins = new MatchAwards
        {
            ball5Awards = [new() { bonus = 500 }],
            pickAwards = [new() { bonus = 800 }, new() { bonus = 200 }],
            lottoAwards = [new() { bonus = 800 }],
        };

        // At equal wins of 800, Pick stays ahead of Lotto.
        Assert.Equal([TransactionGameType.Pick, TransactionGameType.Lotto, TransactionGameType.Super5Ball, TransactionGameType.Pick],
            UISuperShareMultiplePopWindow.Merged(wins).Select(static win => win.Game));
    }
}
