namespace Engine.Synth;

/// <summary>A piece of music or a sound effect as notes for synthetic instruments.</summary>
public sealed class Score
{
    internal List<Note> Notes { get; } = [];

    /// <summary>Seconds; a loop ends with its last bar, anything else when it has died away.</summary>
    public float Length { get; internal set; }

    public bool IsLoop { get; internal set; }

    /// <summary>Decibels above the loudness that all sounds share.</summary>
    internal float Level { get; set; }

    /// <summary>Seconds that the room rings, and how dull it is, 0 to 1.</summary>
    internal (float Seconds, float Dull) Room { get; set; } = (1.2f, 0.4f);

    /// <summary>Seconds from one echo to the next, and how much of it comes back.</summary>
    internal (float Seconds, float Back) Echo { get; set; } = (0.3f, 0.3f);

    /// <summary>Reads a score; a text with instruments for many scores may stand in front of it. An error names the line.</summary>
    public static Score Read(string text, string instruments = "")
    {
        var reader = new ScoreReader();
        reader.Take(instruments);
        reader.Take(text);
        return reader.Finish();
    }

    /// <summary>Left and right samples in turns, as loud as every other score and without a step where a loop begins anew.</summary>
    public short[] Render()
    {
        using var renderer = new Renderer(this);
        return renderer.Render();
    }
}
