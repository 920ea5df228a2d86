using Qel.Protocol.Rules;
using Server.Ads;
using Server.Football;
using Server.Leagues;
using Server.MiniGames;
using Server.Social;
using Server.Store;
using Server.Tasks;
using Server.Wallet;

namespace Server.Tests;

/// <summary>What a script could earn that plays day and night, added up from the settings.</summary>
public class EconomyTests
{
    private static readonly FootballSettings Football = TestServer.Defaults<FootballSettings>();

    /// <summary>What a bet gives back on average in a match with the extra bonus, without the jackpot.</summary>
    private static readonly double FootballOdds = Football.Payback * (1000 + Football.ExtraBonusPermille) / 1000;

    [Fact]
    public void No_gift_can_be_earned_without_end()
    {
        var centCoins = TestServer.Defaults<ExchangeSettings>().CoinsPerDollar / 100;
        var levels = TestServer.Defaults<LevelsSettings>();
        var leastLoss = 1 - BestPayback();
        var rewards = 0;
        foreach (var (number, level) in levels.Levels.Index())
        {
            rewards += level.Coins + level.Cents * centCoins;
            var loss = level.Exper * levels.CoinsPerExper * leastLoss;
            Assert.True(rewards <= loss, $"Level {number}: {rewards} coins so far, for bets that lose {loss:N0}.");
        }

        var frame = TestServer.Defaults<ExchangeSettings>().Frames.Min(static offer => offer.Coins);
        Assert.True(frame >= levels.ExperPerFrame * levels.CoinsPerExper * leastLoss, "Frames are a cheaper way up than bets.");

        // A made-up account takes no more out than every account begins with, and that only once to each payout account.
        Assert.True(TestServer.Defaults<WithdrawSettings>().FirstDollars * 100 <= TestServer.Defaults<AccountSettings>().StartCents);

        // What comes every day is less than that of the ordinary videos.
        var videos = TestServer.Defaults<VideosSettings>();
        var ordinary = new[] { videos.Home, videos.Store, videos.Task }.Sum(static offer => offer.Coins * offer.PerDay);
        var rescue = TestServer.Defaults<TasksSettings>().Rescue;
        var help = 2 * rescue.Coins * rescue.PerDay; // a video doubles each
        var bonuses = Football.VideosPerDay * BestVideoGain();
        var dividend = levels.DividendCents * centCoins;
        var all = help + bonuses + dividend;
        Assert.True(all < ordinary, $"Help {help}, videos on football bets {bonuses:N0}, dividend {dividend}; ordinary videos {ordinary}.");
    }

    /// <summary>The share of the stakes that the best of all games gives back.</summary>
    private static double BestPayback()
    {
        var faces = Enumerable.Range(1, 6).ToList();
        var throws = (from one in faces from two in faces from three in faces select new Throw(one, two, three)).ToList();
        var dice = Enumerable.Range(0, SicboRules.Pays.Count).Max(field => throws.Average(dice => dice.PaysOn(field)));
        var leagues = TestServer.Defaults<LeaguesSettings>();
        var league = new[] { leagues.Nfl, leagues.Nba, leagues.Mlb, leagues.Cup }.Max(static league => league.PayBack);
        return Math.Max((double)Math.Max(dice, league), FootballOdds + Football.Jackpot.Percent / 100.0);
    }

    /// <summary>
    /// What a video on a football bet brings, less what the bets lose, for who picks the best odds and the stake that just earns the whole
    /// bonus. A script bets until it has won, and reports its video only then: so a bet on every outcome brings no more.
    /// </summary>
    private static double BestVideoGain()
    {
        var loss = 1 - FootballOdds - Football.Jackpot.Percent / 100.0;
        return Enumerable.Range(1, 90).Max(percent =>
        {
            var chance = percent / 100.0;
            var profit = FootballOdds / chance - 1;
            var stake = Football.MostVideoBonus * 100.0 / Football.VideoBonusPercent / profit;
            return Football.MostVideoBonus - stake * loss / chance;
        });
    }
}
