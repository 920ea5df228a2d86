using Qel.Protocol;

namespace Server.Tasks;

/// <summary>What tasks count. Each has a title under its name in the texts, and another for a target of one.</summary>
internal enum Goal
{
    Bets,
    Wins,
    CoinsStaked,
    CoinsWon,
    Videos,
    Shares,
    Pictures,
    Purchases,
    Friends,
    InviteCode,
    Mail,
    Withdrawals,
    Rating,
    Tutorials,
    SignIns,
    Spins,
    Tasks,
    Minutes,
    TaskVideos,
    Rescue,
}

/// <summary>What the app knows a goal as, and where it is reached.</summary>
internal static class Goals
{
    /// <summary>The kind of a task and where its button leads.</summary>
    public static (MissionType Kind, ClickType Opens) Describe(Goal goal, GameId game) => goal switch
    {
        Goal.Bets or Goal.Wins when game != GameId.None => OfGame(game, goal == Goal.Wins),
        Goal.Bets => (MissionType.AllBet, ClickType.Index),
        Goal.Wins or Goal.CoinsWon => (MissionType.AllReward, ClickType.Index),
        Goal.CoinsStaked => (MissionType.CoinSpend, ClickType.Index),
        Goal.Shares => (MissionType.Share, ClickType.Share),
        Goal.Pictures => (MissionType.ShareAdd, ClickType.ShareAdd),
        Goal.Purchases => (MissionType.Recharge, ClickType.Recharge),
        Goal.Friends => (MissionType.Invite, ClickType.Invite),
        Goal.InviteCode => (MissionType.EnterInviteCode, ClickType.EnterInviteCode),
        Goal.Mail => (MissionType.BindEmail, ClickType.BindEmail),
        Goal.Withdrawals => (MissionType.Withdraw, ClickType.Withdraw),
        Goal.Rating => (MissionType.Praise, ClickType.Praise),
        Goal.Tutorials => (MissionType.BeginnerGuide, ClickType.Index),
        Goal.Minutes => (MissionType.Online, ClickType.Index),
        Goal.TaskVideos => (MissionType.WatchAdvert, ClickType.WatchAdvert),
        Goal.Videos or Goal.Spins => (MissionType.Energy, ClickType.Index),
        Goal.SignIns => (MissionType.Login, ClickType.MissionList),
        _ => (MissionType.Energy, ClickType.None), // done in the list itself
    };

    static (MissionType, ClickType) OfGame(GameId game, bool isWin) => game switch
    {
        GameId.Football => (isWin ? MissionType.MatchWin : MissionType.MatchBet, ClickType.MatchList),
        GameId.SicBo => (MissionType.SicboBet, ClickType.SicboBet),
        GameId.Slot => (MissionType.SlotBet, ClickType.SlotBet),
        GameId.Lotto => (MissionType.LottoBet, ClickType.LottoOrders),
        GameId.Pick => (MissionType.PickBet, ClickType.PickOrders),
        GameId.Ball5 => (MissionType.Ball5Bet, ClickType.Ball5Orders),
        GameId.Treasure => (MissionType.Draw, ClickType.TreasureList),
        _ => (isWin ? MissionType.SimulateWin : MissionType.SimulateBet, game switch
        {
            GameId.SuperCup => ClickType.SimulateCup,
            GameId.AmericanFootballCup => ClickType.NFL,
            _ => ClickType.Index, // no click opens the other leagues: the app goes by the task's game
        }),
    };
}
