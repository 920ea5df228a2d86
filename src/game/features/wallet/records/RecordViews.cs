namespace Qel.Brenlo;

/// <summary>What the rows of all games write and stamp alike.</summary>
internal static class RecordViews
{
    /// <summary>The colour of drawn numbers that count.</summary>
    public const string Drawn = "#0aff0a";

    /// <summary>The colour of Super Lotto's last number.</summary>
    public const string Blue = "#3863ff";

    /// <summary>The stamp of a won or a lost order; none while nothing is decided.</summary>
    public static void ShowStamp(this Image stamp, bool? isWon)
    {
        stamp.Object.Active = isWon is not null;
        if (isWon is { } won)
            stamp.ShowSprite(won ? SpritePathDefine.SuperBallWinSpritePath : SpritePathDefine.SuperBallLosetSpritePath);
    }

    /// <summary>"300 ( 1 line * 3 X )", with what else multiplies it before the bracket closes.</summary>
    public static string Stake(double amount, int lines, int multiple, string more = "") =>
        $"{Plain(amount)} ( {Lines(lines)} * {multiple} X{more} )";

    /// <summary>"1 line", "3 lines".</summary>
    public static string Lines(int lines) => QelCommon.JudgeTextIsS($"{lines} {Say("@lines_betting").Trim()}", lines);

    /// <summary>"1-2-3", so many of them green and the others in a colour of their own.</summary>
    public static string DrawnNumbers<T>(IReadOnlyList<T> numbers, int green, string otherColor = Drawn)
    {
        if (numbers.Count == 0)
            return "";
        var first = $"<color={Drawn}>{string.Join('-', numbers.Take(green))}</color>";
        if (green >= numbers.Count)
            return first;
        return $"{first}<color={otherColor}>-{string.Join('-', numbers.Skip(green))}</color>";
    }
}
