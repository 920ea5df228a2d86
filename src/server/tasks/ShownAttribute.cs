using System.Reflection;

namespace Server.Tasks;

/// <summary>What the app knows a goal as, and where it is reached: from the home page, unless another place is named.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class ShownAttribute(MissionType kind, ClickType opens = ClickType.Index) : Attribute
{
    public MissionType Kind => kind;

    public ClickType Opens => opens;

    /// <summary>A task in one game is that game's.</summary>
    public static ShownAttribute Of(TaskRule rule) => rule.Game == GameId.None
        ? typeof(Goal).GetField($"{rule.Goal}")!.GetCustomAttribute<ShownAttribute>()!
        : OfGame(rule.Game, rule.Goal == Goal.Wins);

    private static ShownAttribute OfGame(GameId game, bool isWin) => game switch
    {
        GameId.Football => new(isWin ? MissionType.MatchWin : MissionType.MatchBet, ClickType.MatchList),
        GameId.SicBo => new(MissionType.SicboBet, ClickType.SicboBet),
        GameId.Slot => new(MissionType.SlotBet, ClickType.SlotBet),
        GameId.Lotto => new(MissionType.LottoBet, ClickType.LottoOrders),
        GameId.Pick => new(MissionType.PickBet, ClickType.PickOrders),
        GameId.Ball5 => new(MissionType.Ball5Bet, ClickType.Ball5Orders),
        GameId.Treasure => new(MissionType.Draw, ClickType.TreasureList),
        _ => new(isWin ? MissionType.SimulateWin : MissionType.SimulateBet, game switch
        {
            GameId.SuperCup => ClickType.SimulateCup,
            GameId.AmericanFootballCup => ClickType.NFL,
            _ => ClickType.Index, // no click opens the other leagues: the app goes by the task's game
        }),
    };
}
