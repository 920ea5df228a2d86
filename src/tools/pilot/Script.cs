using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools;

/// <summary>
/// Splits a script into commands (at ";" and line ends) and those into words; quotes hold blanks together, "#" starts a remark;
/// "repeat N" and "end" enclose what is done more than once.
/// </summary>
internal static partial class Script
{
    public static List<ScriptStep> Read(string script)
    {
        var steps = new List<ScriptStep>();
        var words = new List<string>();
        var (line, lineOfStep) = (1, 1);
        foreach (Match part in Parts().Matches(script + '\n'))
        {
            if (part.Groups["word"].Success)
            {
                if (words.Count == 0)
                    lineOfStep = line;
                words.Add(part.Value[0] == '\'' ? part.Value[1..^1] : part.Value.Replace("\"", ""));
            }
            else if (part.Groups["quote"].Success)
            {
                throw new Fault($"The quote {part.Value} in line {line} is not closed.");
            }
            else if (words.Count > 0 && part.Groups["end"].Success)
            {
                steps.Add(new(lineOfStep, [.. words]));
                words.Clear();
            }
            line += part.Value.Count(static letter => letter == '\n');
        }
        return Repeat(steps);
    }

    /// <summary>When a script begins: at its "clock", or on a Monday morning.</summary>
    public static DateTimeOffset Start(string script)
    {
        if (Read(script).Find(static step => step.Words is ["clock", _]) is not { } clock)
            return new(2026, 3, 2, 10, 0, 0, TimeSpan.Zero);
        var date = clock.Words[1];
        return DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start)
            ? start.ToUniversalTime()
            : throw new Fault($"\"{date}\" is no date. Write it as 2026-03-02T10:00.");
    }

    [GeneratedRegex("""#.*|(?<end>[;\n])|(?<word>'[^']*'|(?:"[^"]*"|[^\s;"'][^\s;"]*)+)|(?<quote>["'])""")]
    private static partial Regex Parts();

    /// <summary>Writes what stands between "repeat N" and "end" as often as it says.</summary>
    private static List<ScriptStep> Repeat(List<ScriptStep> steps)
    {
        while (true)
        {
            // The innermost first.
            var start = steps.FindLastIndex(static step => step.Words[0] == "repeat");
            if (start < 0)
                return steps;
            var end = steps.FindIndex(start, static step => step.Words[0] == "end");
            if (end < 0 || steps[start].Words is not [_, var times] || !int.TryParse(times, out var count))
                throw new Fault("Say: repeat 3; …; end");
            var body = steps[(start + 1)..end];
            steps.RemoveRange(start, end - start + 1);
            steps.InsertRange(start, Enumerable.Repeat(body, count).SelectMany(static body => body));
        }
    }
}
