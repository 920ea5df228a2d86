/*
 * Checks how the text of a score becomes notes, which messages wrong text gives, and how the
 * program's own scores sound. The first two tests read short scores against the small Instruments
 * text and compare pitches, times or messages. The last one renders the scores of the asset folder
 * and gathers what Faults finds, so that one failure names all the bad files together.
 */
using Engine.Synth;

namespace Engine.Tests.Audio;

public class ScoreTests
{
    private const string Instruments = """
        tone = sine; env .001 1 1 .01; from c4
        drum = noise; stroke c4
        """;

    /// <summary>
    /// At tempo 120 a bar lasts 2 seconds and its entries share it evenly, so four entries take 0.5
    /// each. A dash lengthens the note before it, a dot is a rest and brackets divide one entry. In
    /// Am7/G the 1 gives the bass 67, while 3, 5 and 8 give 72, 76 and 81 above the root A. With
    /// swing .25 a pair of 0.25 and 0.25 becomes 0.375 and 0.125.
    /// </summary>
    [Theory]
    [InlineData("tone: c4 - e4 .", "60 at 0 for 1, 64 at 1 for 0.5")]
    [InlineData("tone: c4+g4 | [d4 d4] f#4", "60 at 0 for 2, 67 at 0 for 2, 62 at 2 for 0.5, 62 at 2.5 for 0.5, 66 at 3 for 1")]
    [InlineData("drum: x.x.", "60 at 0 for 0.5, 60 at 1 for 0.5")]
    [InlineData("chords: Am7/G | F\ntone: 1358", "67 at 0 for 0.5, 72 at 0.5 for 0.5, 76 at 1 for 0.5, 81 at 1.5 for 0.5, "
            + "65 at 2 for 0.5, 69 at 2.5 for 0.5, 72 at 3 for 0.5, 77 at 3.5 for 0.5")]
    [InlineData("chords: C | G7\ntone: x", "60 at 0 for 2, 64 at 0 for 2, 67 at 0 for 2, 62 at 2 for 2, 65 at 2 for 2, 71 at 2 for 2")]
    [InlineData("swing .25\ntone: c4 c4 c4 c4 c4 c4 c4 c4",
        "60 at 0 for 0.375, 60 at 0.375 for 0.125, 60 at 0.5 for 0.375, 60 at 0.875 for 0.125, "
            + "60 at 1 for 0.375, 60 at 1.375 for 0.125, 60 at 1.5 for 0.375, 60 at 1.875 for 0.125")]
    [InlineData("order A B A\n[A]\ntone: c4\n[B like A]\ndrum: x", "60 at 0 for 2, 60 at 2 for 2, 60 at 2 for 2, 60 at 4 for 2")]
    public void Parts_become_notes(string text, string notes)
    {
        // The tempo is put in front here, so the cases hold only what differs and their times can
        // be read as seconds.
        var score = Score.Read("tempo 120\n" + text, Instruments);

        Assert.Equal(notes,
            string.Join(", ", score.Notes.Select(static note =>
                FormattableString.Invariant($"{note.Pitch} at {note.Start:0.###} for {note.Length:0.###}"))));
    }

    /// <summary>
    /// Line numbers count from 1 in the text handed to Read. A score may define instruments itself,
    /// which is why a wrong word of an instrument is found there too.
    /// </summary>
    [Theory]
    [InlineData("tempo 120\nflute: c4", "line 2: there is no instrument \"flute\"")]
    [InlineData("tone = sine; sparkle 3", "line 1: \"sparkle\" is not a word of instruments")]
    [InlineData("tone: h4", "\"h\" is not a note")]
    [InlineData("order A\n[B]\ntone: c4", "there is no section \"A\"")]
    [InlineData("chords: Cx9\ntone: x", "\"Cx9\" is not a chord")]
    [InlineData("speed 3", "line 1: \"speed\" is not a setting of scores")]
    public void An_error_says_what_is_wrong(string text, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => Score.Read(text, Instruments)).Message);

    /// <summary>All sounds of the program: even loudness, no clipping, no click at the end or where a loop begins anew.</summary>
    [Fact]
    public void Sounds_are_clean()
    {
        var folder = Path.Combine(AssetFolder.Root, "Audio");
        var instruments = File.ReadAllText(Path.Combine(folder, "instruments.txt"));
        // Rendering is the slow part and runs in parallel, so the order of the faults is not
        // fixed.
        var faults = Directory.GetFiles(folder, "*.score", SearchOption.AllDirectories).AsParallel()
            .SelectMany(file => Faults(Score.Read(File.ReadAllText(file), instruments))
                .Select(fault => $"{Path.GetFileName(file)} {fault}"))
            .ToList();

        Assert.Empty(faults);
    }

    /// <summary>
    /// Renders the score once and yields a text for each rule it breaks. Even samples are the left
    /// channel and odd ones the right, scaled to the range from -1 to 1.
    /// </summary>
    private static IEnumerable<string> Faults(Score score)
    {
        var samples = score.Render();
        var left = samples.Where(static (_, i) => i % 2 == 0).Select(static sample => sample / 32768f).ToArray();
        var right = samples.Where(static (_, i) => i % 2 == 1).Select(static sample => sample / 32768f).ToArray();
        if (left.Concat(right).Max(MathF.Abs) > 0.95f)
            yield return "clips";
        var loudness = Loudness.Of(left, right);
        // Loudness may lie between -23 and -13.
        if (MathF.Abs(loudness + 18) > 5)
            yield return $"has a loudness of {loudness:0.0}";
        // A loop has no end to fade out, so it is judged by its seam below instead.
        if (!score.IsLoop && MathF.Abs(left[^1]) > 0.01f)
            yield return "ends in a click";
        // The seam must not stand out from the steps around it.
        var largestStep = Enumerable.Range(1, 2000).Max(i => MathF.Abs(left[i] - left[i - 1]));
        // The jump from the last sample to the first may be twice the largest step among the first
        // 2000, plus a little for quiet openings: a step of 0.02 allows 0.045.
        if (score.IsLoop && MathF.Abs(left[0] - left[^1]) > 2 * largestStep + 0.005f)
            yield return "clicks where it begins anew";
    }
}
