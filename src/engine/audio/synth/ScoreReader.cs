/*
 * Gathers a score's text line by line, then turns it into timed notes. Take may run several times,
 * first for shared instruments and then for the score itself, and what it reads piles up in the
 * same fields; Finish comes last, and once. TakeLine sorts each line by its shape and keeps bars
 * as plain text. Finish lays the sections end to end and lets a Player read each part's bars, with
 * Seconds and ChordAt answering for time and harmony.
 */
using System.Globalization;

namespace Engine.Synth;

/// <summary>Reads the lines of a score: settings, instruments, sections and their parts.</summary>
internal sealed class ScoreReader
{
    private readonly Score score = new();
    private readonly Dictionary<string, Patch> patches = [];
    private readonly Dictionary<string, Section> sections = [];
    private readonly List<string> order = [];
    private Section section = new();
    private string[]? lastPart;
    /// <summary>
    /// Finish reads these after all lines are in, so the last value given counts for the whole
    /// score, whichever section it stands in. The echo is in beats.
    /// </summary>
    private float tempo = 120, beats = 4, swing, loose, echo = 0.75f, back = 0.3f;
    private int swingParts = 1;

    /// <summary>The instruments' lines by name, with their share of the loudness.</summary>
    private sealed class Section
    {
        public List<string> Chords { get; set; } = [];
        public Dictionary<string, (float Level, List<string> Bars)> Parts { get; init; } = [];
        /// <summary>
        /// Chords decide the length where there are some; otherwise the longest part does, and an
        /// empty section has 0 bars.
        /// </summary>
        public int Bars => Chords.Count > 0 ? Chords.Count : Parts.Values.Select(static part => part.Bars.Count).DefaultIfEmpty().Max();
    }

    public void Take(string text)
    {
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            number++;
            var line = raw.Trim();
            if (line.Length == 0 || line[0] == '#')
                continue;
            try
            {
                TakeLine(line);
            }
            catch (FormatException error)
            {
                throw new FormatException($"line {number}: {error.Message}");
            }
        }
    }

    public Score Finish()
    {
        // Without any header, everything was gathered in the section that the reader began with.
        if (sections.Count == 0)
            sections[""] = section;
        var bar = beats * 60 / tempo;
        var start = 0f;
        foreach (var name in order.Count > 0 ? order : [.. sections.Keys])
        {
            var next = sections.GetValueOrDefault(name) ?? throw new FormatException($"there is no section \"{name}\"");
            foreach (var (instrument, part) in next.Parts)
                Play(Find(instrument), part.Level, part.Bars, next, start);
            start += next.Bars * bar;
        }
        // Beats become seconds here, 0.75 at tempo 120 being 0.375, and this must come before
        // Ending uses them.
        score.Echo = (echo * 60 / tempo, back);
        score.Length = score.IsLoop || score.Notes.Count == 0 ? start : score.Notes.Max(Ending);
        return score;
    }

    private float Ending(Note note) =>
        note.Start + note.Patch.Ring(note.Length) + note.Patch.Room * score.Room.Seconds
            + (note.Patch.Echo > 0 ? 3 * score.Echo.Seconds : 0);

    private void TakeLine(string line)
    {
        // The order of the tests matters: "=" is tried before ":", so an instrument's line with a
        // colon among its settings is not taken for a part.
        var (equals, colon) = (line.IndexOf('='), line.IndexOf(':'));
        if (line[0] == '[' && line[^1] == ']' && !line.Contains('|'))
        {
            var names = line[1..^1].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            section = names is [_, "like", var model] ? Copy(model) : new Section();
            sections[names[0]] = section;
        }
        else if (line[0] == '|' && lastPart is not null)
            AddBars(lastPart[0], line[1..]);
        else if (equals > 0)
            patches[line[..equals].Trim()] = Patch.Read(line[(equals + 1)..], Find);
        else if (colon > 0)
            TakePart(line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries), line[(colon + 1)..]);
        else
            TakeSetting(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    private Section Copy(string name)
    {
        var model = sections.GetValueOrDefault(name) ?? throw new FormatException($"there is no section \"{name}\" above");
        // The lists are shared with the model; TakePart puts new ones in their place, so a part
        // written anew leaves the model as it was.
        return new Section { Chords = model.Chords, Parts = new(model.Parts) };
    }

    private Patch Find(string name) => patches.GetValueOrDefault(name) ?? throw new FormatException($"there is no instrument \"{name}\"");

    private void TakePart(string[] head, string bars)
    {
        lastPart = head;
        if (head[0] == "chords")
            section.Chords = [];
        else
        {
            // Called just for its error, to which Take can still add the line number; the patch
            // that plays is looked up in Finish.
            Find(head[0]);
            section.Parts[head[0]] = (head.Length > 1 ? Number(head[1]) : 1, []);
        }
        AddBars(head[0], bars);
    }

    /// <summary>
    /// The closing "|" is cut off, or it would make an empty bar. Even an empty text gives one bar,
    /// so the remainder in Play never divides by zero.
    /// </summary>
    private void AddBars(string name, string bars) =>
        (name == "chords" ? section.Chords : section.Parts[name].Bars)
            .AddRange(bars.Trim().TrimEnd('|').Split('|', StringSplitOptions.TrimEntries));

    private void TakeSetting(string[] words)
    {
        float At(int index, float usual) => index < words.Length ? Number(words[index]) : usual;
        switch (words[0])
        {
            case "tempo": tempo = At(1, tempo); break;
            case "beats": beats = At(1, beats); break;
            case "swing": (swing, swingParts) = (At(1, 0), (int)At(2, 1)); break;
            case "loose": loose = At(1, 0); break;
            case "loop": score.IsLoop = true; break;
            case "level": score.Level = At(1, 0); break;
            case "room": score.Room = (At(1, 1.2f), At(2, 0.4f)); break;
            case "echo": (echo, back) = (At(1, echo), At(2, back)); break;
            case "order": order.AddRange(words[1..]); break;
            default: throw new FormatException($"\"{words[0]}\" is not a setting of scores");
        }
    }

    private void Play(Patch patch, float level, List<string> bars, Section section, float start)
    {
        var player = new Player(patch, level, loose, score.Notes.Count);
        for (var bar = 0; bar < section.Bars; bar++)
        {
            var first = bar;
            // A part shorter than its section starts over: two bars in a section of eight are
            // played four times.
            player.Bar(bars[bar % bars.Count], at => start + Seconds(first * beats + at * beats), at => ChordAt(section, first, at));
        }
        score.Notes.AddRange(player.Notes);
    }

    /// <summary>The time of a beat; swing lets every second part of it come late.</summary>
    private float Seconds(float beat)
    {
        var scaled = beat * swingParts;
        // The small addend keeps a beat such as 1.99999 from counting as the end of the part
        // before.
        var whole = MathF.Floor(scaled + 0.0001f);
        var rest = scaled - whole;
        // With swingParts 2 and swing 0.1, beat 0.25 lies halfway through its part and moves to
        // 0.6 of it, which is beat 0.3. Both halves are scaled to meet there, so whole parts stay
        // in place.
        rest = rest < 0.5f ? rest * (1 + 2 * swing) : 0.5f + swing + (rest - 0.5f) * (1 - 2 * swing);
        return (whole + rest) / swingParts * 60 / tempo;
    }

    private static Chord ChordAt(Section section, int bar, float at)
    {
        if (section.Chords.Count == 0)
            throw new FormatException("a part plays chords where none are given");
        var names = section.Chords[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // With four names a place of 0.3 gives index 1; if a "-" stands there, the chord before it
        // still sounds.
        var index = Math.Min((int)(at * names.Length + 0.001f), names.Length - 1);
        while (index > 0 && names[index] == "-")
            index--;
        return Chord.Read(names[index]);
    }

    private static float Number(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
        ? number : throw new FormatException($"\"{word}\" is not a number");
}
