using System.Collections.Concurrent;

namespace Server.Home;

/// <summary>
/// Games that open later, with a prize for whoever opens them first. By themselves all games are open; tests lock one for a time, or
/// until another game has been played.
/// </summary>
internal sealed class GameLocks(Services services)
{
    public static readonly string[] Tables =
        ["create table unlockPrizes (uid integer not null, game integer not null, primary key (uid, game)) without rowid"];

    private readonly ConcurrentDictionary<GameId, GameLock> locks = [];

    /// <summary>How often each player has played towards each lock since it was set.</summary>
    private readonly ConcurrentDictionary<(long Uid, GameId Locked), int> plays = [];
    private readonly long prize = services.Settings.Get<HomeSettings>().UnlockPrize;

    /// <summary>Understands "slot 5" (minutes), "slot football 3" (times to play) and "slot open".</summary>
    public void Change(string[] words)
    {
        var game = Game(words, 0);
        locks[game] = words is [_, "open"] ? default
            : words is [_, var minutes] && int.TryParse(minutes, out var count) ? new(services.Clock.Now + count * 60)
            : words is [_, _, var times] && int.TryParse(times, out count) ? new(0, Game(words, 1), count)
            : throw new ArgumentException("Say how many minutes, or which game must be played how often, or open.");
        services.Database.Run($"delete from unlockPrizes where game = {(int)game}");
        foreach (var key in plays.Keys.Where(key => key.Locked == game))
            plays[key] = 0;
    }

    /// <summary>
    /// A locked game takes no stake, by whatever way it was reached. Any other brings the locks that wait for it closer to opening.
    /// </summary>
    public void Count(Player player, Played played)
    {
        if (IsLocked(player, played.Game))
            throw new Refusal("@Server_GameLocked");
        foreach (var (game, _) in locks.Where(found => found.Value.Before == played.Game))
            plays.AddOrUpdate((player.Uid, game), 1, static (_, count) => count + 1);
    }

    /// <summary>Adds to an entry of the home page whether its game is locked, or has just opened.</summary>
    public GameTipModel Show(Player player, GameTipModel entry)
    {
        if (!locks.TryGetValue(entry.gameId, out var found))
            return entry;
        entry.isLock = IsLocked(player, entry.gameId) ? 1 : 0;
        entry.lockType = found.Type;
        entry.unLockTime = found.OpensAt;
        if (IsPrizeWaiting(player, entry.gameId))
        {
            entry.unlock = 1;
            entry.unlockPrizes = Prizes();
        }
        return entry;
    }

    /// <summary>A task of a game that is locked, or whose prize waits, leads to the lock first.</summary>
    public void Show(Player player, NewMissionItem task)
    {
        if (task.status == MissionStatus.Init && locks.ContainsKey(task.lockedGameId))
            task.isLock = IsLocked(player, task.lockedGameId) || IsPrizeWaiting(player, task.lockedGameId) ? 1 : 0;
    }

    public GameLockInfoResponse Explain(Request request)
    {
        var player = request.Player;
        var game = request.Choice<GameId>("gameId");
        var found = locks.GetValueOrDefault(game);
        return new()
        {
            lockType = found.Type,
            unlock = IsPrizeWaiting(player, game) ? 1 : 0,
            isLock = IsLocked(player, game) ? 1 : 0,
            prevGameIsLock = IsLocked(player, found.Before) ? 1 : 0,
            unLockTime = found.OpensAt,
            unlockPlayGameId = (int)found.Before,
            unlockPlayGameName = found.Before == GameId.None ? "" : request.Say($"@Server_Game_{found.Before}"),
            unlockGamePlayCount = PlaysLeft(player, game),
            prizes = Prizes(),
            clickValue = "",
            launchUrl = "",
        };
    }

    /// <summary>Pays the prize of a game that has opened, once to each player.</summary>
    public GameUnlockResponse Open(Request request)
    {
        var player = request.Player;
        var game = request.Choice<GameId>("gameId");
        if (!IsPrizeWaiting(player, game))
            return new() { memberInfo = player.Balances() };
        services.Database.Run($"insert into unlockPrizes values ({player.Uid}, {(int)game})");
        return new() { result = 1, memberInfo = player.Balances(player.Receive(Amount.Coins(prize), "@Server_Gift")) };
    }

    private static GameId Game(string[] words, int position) =>
        Enum.TryParse<GameId>(words.ElementAtOrDefault(position), true, out var game) && game != GameId.None
            ? game
            : throw new ArgumentException("Name a game, such as slot.");

    private bool IsLocked(Player player, GameId game) =>
        locks.GetValueOrDefault(game).OpensAt > services.Clock.Now || PlaysLeft(player, game) > 0;

    private int PlaysLeft(Player player, GameId game) =>
        Math.Max(locks.GetValueOrDefault(game).Plays - plays.GetValueOrDefault((player.Uid, game)), 0);

    private bool IsPrizeWaiting(Player player, GameId game) => locks.ContainsKey(game) && !IsLocked(player, game)
        && services.Database.One<long?>($"select uid from unlockPrizes where uid = {player.Uid} and game = {(int)game}") is null;

    private List<GameLockPrizeItem> Prizes() =>
        [new() { itemId = (int)BusiType.Coin, itemNum = prize, itemPic = services.Items.Picture(BusiType.Coin) }];

    /// <summary>Until when, or which game must be played first and how often.</summary>
    private readonly record struct GameLock(long OpensAt, GameId Before = GameId.None, int Plays = 0)
    {
        public GameLockType Type => Before == GameId.None ? GameLockType.Time : GameLockType.PlayGame;
    }
}
