using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Synth;

/// <summary>Plays all notes of a score into one stereo sound.</summary>
internal sealed unsafe class Renderer : IDisposable
{
    private const int Rate = AudioClip.SampleRate;

    /// <summary>What all sounds are brought to, in decibels of <see cref="Loudness"/>.</summary>
    private const float Target = -18;

    /// <summary>The highest swing that is left: about one decibel below the limit.</summary>
    private const float Ceiling = 0.89f;

    /// <summary>Samples that are held down alike, and how many such blocks ahead and behind a hold is felt.</summary>
    private const int Block = 64;
    private const int Reach = 6;

    private readonly Score score;
    private readonly int length, withTail;

    /// <summary>
    /// Those of a piece of music take 50 MB. They stand outside the collector's heap, so that they go as soon as it is made.
    /// </summary>
    private readonly float* tracks;

    private float[] scratch = [];

    public Renderer(Score score)
    {
        this.score = score;
        length = (int)(score.Length * Rate);
        // What still rings after a loop's end is heard at its beginning.
        var tail = score.IsLoop ? (int)((score.Room.Seconds + 2 * score.Echo.Seconds + 1) * Rate) : 0;
        withTail = length + tail;
        tracks = (float*)NativeMemory.AllocZeroed((nuint)withTail, 4 * sizeof(float));
    }

    private Span<float> Left => Track(0);
    private Span<float> Right => Track(1);
    private Span<float> ToRoom => Track(2);
    private Span<float> ToEcho => Track(3);

    public short[] Render()
    {
        Mix();
        Span<float> one = Fold(Left), two = Fold(Right);
        Level(one, two);
        var samples = new short[2 * length];
        for (var i = 0; i < length; i++)
            (samples[2 * i], samples[2 * i + 1]) = ((short)(one[i] * short.MaxValue), (short)(two[i] * short.MaxValue));
        return samples;
    }

    public void Dispose() => NativeMemory.Free(tracks);

    private Span<float> Track(int number) => new(tracks + (long)number * withTail, withTail);

    /// <summary>All notes with their echoes and the room, as loud as their instruments are written.</summary>
    private void Mix()
    {
        for (var i = 0; i < score.Notes.Count; i++)
            Add(score.Notes[i], i);
        if (score.Notes.Any(static note => note.Patch.Echo > 0))
            AddEchoes();
        if (score.Notes.Any(static note => note.Patch.Room > 0))
            new Room(score.Room.Seconds, score.Room.Dull).Fill(ToRoom, Left, Right);
    }

    private void Add(Note note, int seed)
    {
        var patch = note.Patch;
        var from = (int)(note.Start * Rate);
        var size = Math.Clamp((int)(patch.Ring(note.Length) * Rate), 0, Math.Max(0, withTail - from));
        if (scratch.Length < size)
            scratch = new float[2 * size];
        var sound = scratch.AsSpan(0, size);
        var strength = patch.Gain * note.Strength * 0.3f;
        var copies = patch.Wide > 0 ? 2 : 1;
        for (var copy = 0; copy < copies; copy++)
        {
            var side = copies == 1 ? 0 : copy == 0 ? -1 : 1;
            new Voice(note, 2 * seed + copy, side * patch.Wide / 2).Render(sound);
            // Equal power at every place between the ears.
            var place = Math.Clamp(patch.Pan + 0.8f * side, -1, 1);
            var (toLeft, toRight) = (strength * MathF.Sqrt((1 - place) / copies), strength * MathF.Sqrt((1 + place) / copies));
            var toRoom = strength * patch.Room / copies;
            var toEcho = strength * patch.Echo / copies;
            AddTo(Left, from, sound, toLeft);
            AddTo(Right, from, sound, toRight);
            AddTo(ToRoom, from, sound, toRoom);
            AddTo(ToEcho, from, sound, toEcho);
        }
    }

    private static void AddTo(Span<float> sum, int from, ReadOnlySpan<float> sound, float share)
    {
        if (share == 0)
            return;
        var sums = MemoryMarshal.Cast<float, Vector<float>>(sum.Slice(from, sound.Length));
        var sounds = MemoryMarshal.Cast<float, Vector<float>>(sound);
        for (var i = 0; i < sums.Length; i++)
            sums[i] += sounds[i] * share;
        for (var i = sums.Length * Vector<float>.Count; i < sound.Length; i++)
            sum[from + i] += sound[i] * share;
    }

    /// <summary>Echoes come from left and right in turns, each duller than the last.</summary>
    private void AddEchoes()
    {
        var gap = Math.Max(1, (int)(score.Echo.Seconds * Rate));
        var dulled = 0f;
        Span<float> left = Left, right = Right, room = ToRoom, echo = ToEcho;
        for (var i = gap; i < echo.Length; i++)
        {
            dulled += (echo[i - gap] * score.Echo.Back - dulled) * 0.4f;
            echo[i] += dulled;
            var side = i / gap % 2 == 0 ? left : right;
            side[i] += dulled;
            room[i] += dulled * 0.3f;
        }
    }

    private Span<float> Fold(Span<float> samples)
    {
        for (var i = length; i < samples.Length; i++)
            samples[i - length] += samples[i];
        return samples[..length];
    }

    /// <summary>Brings the sound to the common loudness; swings that would go too far are held down smoothly.</summary>
    private void Level(Span<float> one, Span<float> two)
    {
        if (length == 0)
            return;
        var gain = MathF.Pow(10, (Target + score.Level - Loudness.Of(one, two)) / 20);
        var holds = Holds(one, two, gain);
        for (var i = 0; i < length; i++)
        {
            var (block, place) = Math.DivRem(i, Block);
            var hold = gain * float.Lerp(holds[block], holds[block + 1], place / (float)Block);
            (one[i], two[i]) = (one[i] * hold, two[i] * hold);
        }
    }

    /// <summary>
    /// For the edges of all blocks the factor that keeps what lies near them below the ceiling; it goes round the end of a loop.
    /// </summary>
    private float[] Holds(Span<float> one, Span<float> two, float gain)
    {
        var needed = new float[(length + Block - 1) / Block];
        Array.Fill(needed, 1);
        for (var i = 0; i < length; i++)
        {
            var swing = MathF.Max(MathF.Abs(one[i]), MathF.Abs(two[i])) * gain;
            if (swing * needed[i / Block] > Ceiling)
                needed[i / Block] = Ceiling / swing;
        }
        if (needed.Min() == 1)
            return [.. needed, 1];
        // The mean of minima that all know of the two blocks beside an edge is never above what these need.
        var lowest = Along(needed, -Reach, Reach, static near => near.Min());
        return Along(lowest[..^1], 1 - Reach, Reach, static near => near.Average());
    }

    /// <summary>
    /// For each edge between blocks what the function gives for the values near it; the last edge is the first one again.
    /// </summary>
    private static float[] Along(float[] values, int from, int below, Func<IEnumerable<float>, float> function)
    {
        var count = values.Length;
        return [.. Enumerable.Range(0, count + 1).Select(edge =>
            function(Enumerable.Range(edge + from, below - from).Select(i => values[(i % count + count) % count])))];
    }
}
