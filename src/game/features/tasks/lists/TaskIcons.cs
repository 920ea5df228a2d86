/*
 * Chooses the sprite for a task's row from two tables. The game that the task is tied to is looked
 * up first, and its type counts only when that game has no entry. The second table ends in a
 * default, so a path comes out for every task.
 */
namespace Qel.Brenlo;

/// <summary>The picture in front of a task: that of its game, or else of what it asks for.</summary>
internal static class TaskIcons
{
    /// <summary>The path of its sprite.</summary>
    public static string Of(NewMissionItem task) => "UISprites/icons/" + (OfGame(task.lockedGameId) ?? OfKind(task.Type));

    /// <summary>
    /// Null is the signal to go by the task's type instead. A game without a line here still gets a
    /// picture, only a less specific one.
    /// </summary>
    private static string? OfGame(GameId game) => game switch
    {
        GameId.Football => "football",
        GameId.SuperCup => "cup",
        GameId.SicBo => "dice",
        GameId.Slot => "slot",
        GameId.Lotto => "lotto",
        GameId.Pick => "pick",
        GameId.Ball5 => "fiveball",
        GameId.Treasure => "ticket",
        GameId.AmericanFootballCup => "gridiron",
        GameId.BaseballCup => "baseball",
        GameId.BasketballCup => "basketball",
        _ => null,
    };

    /// <summary>
    /// Must not give null, as nothing stands behind it: a type without a line of its own gets
    /// "gift".
    /// </summary>
    private static string OfKind(MissionType kind) => kind switch
    {
        MissionType.Login or MissionType.DoubleApp => "event",
        MissionType.Recharge => "sale",
        MissionType.Share or MissionType.ShareAdd => "share",
        MissionType.BindEmail => "mail",
        MissionType.Praise or MissionType.GroupLevel => "crown",
        MissionType.CoinSpend => "chip",
        MissionType.AllBet or MissionType.BeginnerGuide => "gamepad",
        MissionType.AllReward => "trophy",
        MissionType.Invite or MissionType.EnterInviteCode => "friends",
        MissionType.Online => "clock",
        MissionType.WatchAdvert => "video",
        MissionType.Withdraw => "wallet",
        MissionType.ExchangeDimond or MissionType.DimondSpend => "diamond",
        _ => "gift",
    };
}
