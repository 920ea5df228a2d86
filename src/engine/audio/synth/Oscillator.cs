/*
 * Turns one layer into samples that are added onto a caller's span. The constructor fixes the
 * phase step and the decay factors, and for a plucked string it fills the pipe with noise. Add
 * then picks one loop by the wave and by how much shake is left. Phases, levels, noise state and
 * string carry over between calls, so a note can be made in consecutive blocks, each with its own
 * bend.
 */
namespace Engine.Synth;

/// <summary>Makes the wave of one layer of a note.</summary>
internal sealed class Oscillator
{
    private const int TableSize = 2048;
    /// <summary>
    /// The extra last entry lets Sine read index + 1 when the index is 2047.
    /// </summary>
    private static readonly float[] Sines =
        [.. Enumerable.Range(0, TableSize + 1).Select(static i => MathF.Sin(2 * MathF.PI * i / TableSize))];

    private readonly Layer layer;
    private readonly float step;
    private readonly float fade, shakeFade;
    private readonly float[] pipe = [];
    private readonly float loss;
    private uint noise;
    private float phase, shakePhase, level, shake, last;
    private int at;

    public Oscillator(Layer layer, float frequency, uint seed)
    {
        this.layer = layer;
        // The lowest bit keeps the state from being zero, where Hiss would stay forever.
        noise = (seed * 2654435761) | 1;
        // In turns of the wave per sample, so phases run from 0 to 1.
        step = frequency * layer.Ratio / AudioClip.SampleRate;
        level = layer.Level;
        fade = Fade(layer.Decay);
        shake = layer.Shake.Depth;
        shakeFade = Fade(layer.Shake.Decay);
        // Layers that lie beyond hearing would come back as false tones.
        if (step > 0.45f && layer.Wave != Wave.Noise)
            level = 0;
        if (layer.Wave != Wave.Pluck)
            return;
        // A string decays inside the pipe, so its level stays constant and IsSilent does not
        // follow its decay.
        fade = 1;
        level = layer.Level;
        // One period and two spare places for reading between neighbours: a step of 0.01 gives
        // 102.
        pipe = new float[(int)(1 / step) + 2];
        // Loss applies once per round. At 100 Hz and 2 seconds there are 200 rounds of about 0.977
        // each, which leave a hundredth.
        loss = MathF.Pow(0.01f, 1 / MathF.Max(layer.Decay, 0.05f) / (frequency * layer.Ratio));
        Strike();
    }

    /// <summary>Adds the next samples; the pitch is bent by the factor.</summary>
    public void Add(Span<float> samples, float bend)
    {
        var move = step * bend;
        if (layer.Wave == Wave.Noise)
            for (var i = 0; i < samples.Length; i++)
            {
                level *= fade;
                samples[i] += Hiss() * level;
            }
        else if (layer.Wave == Wave.Pluck)
            for (var i = 0; i < samples.Length; i++)
                samples[i] += String(1 / move) * level;
        else if (shake > 0.0001f)
            AddShaken(samples, move);
        else if (layer.Wave == Wave.Sine)
            AddSines(samples, move);
        else
            for (var i = 0; i < samples.Length; i++)
            {
                phase += move;
                phase -= (int)phase;
                level *= fade;
                samples[i] += Shape(phase, move) * level;
            }
    }

    /// <summary>True once it can no longer be heard.</summary>
    public bool IsSilent => MathF.Abs(level) < 0.0001f;

    private void AddSines(Span<float> samples, float move)
    {
        // The fields are worked on as copies, which must be written back for the next call to go
        // on without a jump.
        var at = phase;
        var loud = level;
        var less = fade;
        for (var i = 0; i < samples.Length; i++)
        {
            at += move;
            at -= (int)at;
            loud *= less;
            samples[i] += Sine(at) * loud;
        }
        phase = at;
        level = loud;
    }

    private void AddShaken(Span<float> samples, float move)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            phase += move;
            phase -= (int)phase;
            shakePhase += move * layer.Shake.Ratio;
            shakePhase -= (int)shakePhase;
            shake *= shakeFade;
            level *= fade;
            var shaken = phase + shake * Sine(shakePhase);
            // Shake can push the phase below zero, so it needs Floor and not a cast: -0.2 becomes
            // 0.8, a valid place in the table.
            samples[i] += Shape(shaken - MathF.Floor(shaken), move) * level;
        }
    }

    /// <summary>The factor a sample that leaves a hundredth after the seconds.</summary>
    public static float Fade(float seconds) => seconds <= 0 ? 1 : MathF.Pow(0.01f, 1 / (seconds * AudioClip.SampleRate));

    private float Shape(float at, float move) => layer.Wave switch
    {
        Wave.Sine => Sine(at),
        Wave.Triangle => 1 - 4 * MathF.Abs(at - 0.5f),
        Wave.Saw => 2 * at - 1 - Step(at, move),
        _ => (at < 0.5f ? 1 : -1) + Step(at, move) - Step(at < 0.5f ? at + 0.5f : at - 0.5f, move),
    };

    private static float Sine(float at)
    {
        var place = at * TableSize;
        var index = (int)place;
        return Sines[index] + (Sines[index + 1] - Sines[index]) * (place - index);
    }

    /// <summary>Rounds off a jump of the wave, which would ring shrilly otherwise.</summary>
    private static float Step(float at, float move)
    {
        // Just after the jump this rises from -1 to 0, just before it from 0 to 1. With a move of
        // 0.01, a saw at 0.005 gives -0.99 + 0.25 = -0.74.
        if (at < move)
        {
            var near = at / move;
            return near + near - near * near - 1;
        }
        if (at > 1 - move)
        {
            var near = (at - 1) / move;
            return near * near + near + near + 1;
        }
        return 0;
    }

    private float Hiss()
    {
        noise ^= noise << 13;
        noise ^= noise >> 17;
        noise ^= noise << 5;
        return noise * (2f / uint.MaxValue) - 1;
    }

    /// <summary>A soft pick: noise without its sharpest part, and without the tone that the place of the pick mutes.</summary>
    private void Strike()
    {
        var smooth = 0f;
        for (var i = 0; i < pipe.Length; i++)
        {
            smooth += (Hiss() - smooth) * 0.5f;
            pipe[i] = smooth;
        }
        // A constant offset would pass the string's averaging unchanged and fade only by the loss.
        var mean = pipe.Average();
        for (var i = 0; i < pipe.Length; i++)
            pipe[i] = (pipe[i] - mean) * 2;
    }

    /// <summary>What runs round in the string, a little duller and weaker each time.</summary>
    private float String(float period)
    {
        // Averaging with the last sample delays by half a sample, which is taken off here to keep
        // the pitch. The upper limit is the longest delay that the pipe holds.
        var back = MathF.Min(period - 0.5f, pipe.Length - 1.001f);
        var whole = (int)back;
        var part = back - whole;
        var one = pipe[(at - whole + pipe.Length) % pipe.Length];
        var two = pipe[(at - whole - 1 + 2 * pipe.Length) % pipe.Length];
        var heard = one + (two - one) * part;
        pipe[at] = (heard + last) * 0.5f * loss;
        last = heard;
        at = (at + 1) % pipe.Length;
        return heard;
    }
}
