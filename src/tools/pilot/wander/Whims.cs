namespace Tools;

/// <summary>
/// What a player does and suffers beside using the screen: he waits, he leaves the game for a while, and his line fails or is slow.
/// </summary>
internal sealed class Whims(Random chance, Asked asked)
{
    /// <summary>Short enough to be noticed by nobody, and long enough for draws, matches, the session and the day to end.</summary>
    private static readonly double[] Absences = [0.1, 0.5, 2, 6, 6, 12, 31, 31, 90, 600];

    private readonly List<string[]> mend = [];
    private int badSteps;

    public bool IsLineGood => badSteps == 0;

    /// <summary>What comes over him now; mostly nothing.</summary>
    public Move? Next() => chance.Next(400) switch
    {
        < 10 => new("waiting", "wait", $"{chance.Next(2, 15)}"),
        < 16 => new("in the background", "away", $"{Absences[chance.Next(Absences.Length)]}"),
        < 26 when IsLineGood => Disturb(),
        26 when IsLineGood && (Nodes.Find("PhoneQuestion") ?? Nodes.Find("UIGeneratePopupPage")) is null =>
            new("another player", "turn", Turns.Names[chance.Next(Turns.Names.Length)]),
        _ => null,
    };

    /// <summary>A step has been taken; says what mends the line when it was bad for long enough.</summary>
    public IEnumerable<string[]> Pass()
    {
        if (badSteps == 0)
            return [];
        badSteps--;
        if (badSteps > 0)
            return [];
        string[][] commands = [.. mend];
        mend.Clear();
        return commands;
    }

    private Move Disturb()
    {
        badSteps = chance.Next(2, 10);
        var paths = asked.Paths;
        var path = paths.Count > 0 ? paths[chance.Next(paths.Count)] : "/Common/Index";
        switch (chance.Next(7))
        {
            case 0:
                mend.Add(["server", "offline", "off"]);
                return new("no network", "server", "offline", "on");
            case 1:
                mend.Add(["server", "slow", "*", "0"]);
                return new("a slow network", "server", "slow", "*", $"{chance.Next(1, 13)}");
            case 2:
                mend.Add(["server", "slow", path, "0"]);
                return new("a slow answer", "server", "slow", path, $"{chance.Next(2, 13)}");
            case 3:
                return new("a lost answer", "server", "lose", path);
            case 4:
                mend.Add(["server", "slow", "rooms", "0"]);
                return new("a slow line to the rooms", "server", "slow", "rooms", $"{chance.Next(2, 13)}");
            case 5:
                return new("a lost answer of a room", "server", "lose", "rooms");
            default:
                mend.Add(["server", "fail", path, "0"]);
                return new("a failed request", "server", "fail", path, "500", "2");
        }
    }
}
