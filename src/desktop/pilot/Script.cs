/*
 * Turns a script's text into a flat list of commands, each with at least one word. Read goes over
 * the characters once, while EndWord and EndCommand close what has gathered so far; Repeat then
 * unrolls the loops, so that callers meet neither "repeat" nor its "end".
 */
using System.Text;

namespace Desktop;

/// <summary>Splits a script into commands (at ";" and line ends) and those into words; quotes hold blanks together, "#" starts a remark; "repeat N" and "end" enclose what is done more than once.</summary>
internal static class Script
{
    public static List<string[]> Read(string script)
    {
        var commands = new List<string[]>();
        var words = new List<string>();
        var word = new StringBuilder();
        // Tells an empty quoted word from no word at all, which the length of the builder can't:
        // "" counts as a word.
        var hasWord = false;
        var quote = '\0';

        void EndWord()
        {
            if (hasWord)
                words.Add(word.ToString());
            word.Clear();
            hasWord = false;
        }

        void EndCommand()
        {
            EndWord();
            if (words.Count > 0)
                commands.Add([.. words]);
            words.Clear();
        }

        for (var i = 0; i < script.Length; i++)
        {
            var c = script[i];
            // Inside quotes only the same sign ends them. An apostrophe opens a quote only where a
            // word starts, so don't stays one word.
            if (quote != '\0')
            {
                if (c == quote)
                    quote = '\0';
                else
                    word.Append(c);
            }
            else if (c is '"' || (c is '\'' && !hasWord))
                (quote, hasWord) = (c, true);
            else if (c is ';' or '\n')
                EndCommand();
            else if (c == '#' && !hasWord)
            {
                // Stops before the line end, which then still closes the command; a ";" in the
                // remark is skipped.
                while (i + 1 < script.Length && script[i + 1] != '\n')
                    i++;
            }
            else if (char.IsWhiteSpace(c))
                EndWord();
            else
            {
                word.Append(c);
                hasWord = true;
            }
        }
        if (quote != '\0')
            throw new Fault($"The quote {quote} is not closed.");
        EndCommand();
        return Repeat(commands);
    }

    /// <summary>Writes what stands between "repeat N" and "end" as often as it says.</summary>
    private static List<string[]> Repeat(List<string[]> commands)
    {
        // The last "repeat" has no other behind it, so the next "end" must be its own; inner loops
        // thus unroll first. "repeat 2; a; repeat 3; b; end; end" becomes a b b b a b b b.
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
