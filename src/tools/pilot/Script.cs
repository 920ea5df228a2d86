using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools;

/// <summary>
/// Splits a script into commands (at ";" and line ends) and those into words; quotes hold blanks together, "#" starts a remark;
/// "repeat N" and "end" enclose what is done more than once.
/// </summary>
internal static partial class Script
{
    public static List<string[]> Read(string script)
    {
        var commands = new List<string[]>();
        var words = new List<string>();
        foreach (Match part in Parts().Matches(script + '\n'))
            if (part.Groups["word"].Success)
                words.Add(part.Value[0] == '\'' ? part.Value[1..^1] : part.Value.Replace("\"", ""));
            else if (part.Groups["quote"].Success)
                throw new Fault($"The quote {part.Value} is not closed.");
            else if (words.Count > 0 && part.Groups["end"].Success)
            {
                commands.Add([.. words]);
                words.Clear();
            }
        return Repeat(commands);
    }

    /// <summary>When a script begins: at its "clock", or on a Monday morning.</summary>
    public static DateTimeOffset Start(string script) =>
        Read(script).Find(static words => words is ["clock", _]) is not [_, var date] ? new(2026, 3, 2, 10, 0, 0, TimeSpan.Zero)
        : DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start) ? start.ToUniversalTime()
        : throw new Fault($"\"{date}\" is no date. Write it as 2026-03-02T10:00.");

    [GeneratedRegex("""#.*|(?<end>[;\n])|(?<word>'[^']*'|(?:"[^"]*"|[^\s;"'][^\s;"]*)+)|(?<quote>["'])""")]
    private static partial Regex Parts();

    /// <summary>Writes what stands between "repeat N" and "end" as often as it says.</summary>
    private static List<string[]> Repeat(List<string[]> commands)
    {
        while (commands.FindLastIndex(static words => words[0] == "repeat") is var start and >= 0)
        {
            var end = commands.FindIndex(start, static words => words[0] == "end");
            if (end < 0 || commands[start] is not [_, var times] || !int.TryParse(times, out var count))
                throw new Fault("Say: repeat 3; …; end");
            var body = commands[(start + 1)..end];
            commands.RemoveRange(start, end - start + 1);
            commands.InsertRange(start, Enumerable.Repeat(body, count).SelectMany(static body => body));
        }
        return commands;
    }
}
