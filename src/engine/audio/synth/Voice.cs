/*
 * Computes one note's samples in short stretches. For each, the layers' oscillators are summed at
 * the current pitch, Shape distorts and filters the sum, and Render applies tremolo and the
 * loudness curve sample by sample. Oscillators and filters are kept from one stretch to the next,
 * so a voice is made for one note and played once, from its start.
 */
namespace Engine.Synth;

/// <summary>One sounding note.</summary>
internal sealed class Voice
{
    private const int Rate = AudioClip.SampleRate;

    /// <summary>Samples between two looks at what moves slowly: pitch and filter.</summary>
    private const int Stride = 32;

    private readonly Note note;
    private readonly Patch patch;
    private readonly Oscillator[] layers;
    private readonly float detune;
    /// <summary>
    /// Not readonly, or Tune and Next would work on copies of these structs.
    /// </summary>
    private Filter filter, highPass;

    public Voice(Note note, int seed, float detune)
    {
        this.note = note;
        this.detune = MathF.Pow(2, detune / 1200);
        patch = note.Patch;
        var frequency = Pitch.Frequency(note.Pitch);
        // The layers of a note get different seeds, and so do those of voices with different
        // seeds, as long as a note has at most 16 layers.
        layers = [.. patch.Layers.Select((layer, i) => new Oscillator(layer, frequency, (uint)(seed * 16 + i + 1)))];
        highPass.Tune(patch.High, 0.7f);
    }

    /// <summary>Fills the samples from the note's start to its last breath.</summary>
    public void Render(Span<float> samples)
    {
        var held = (int)(note.Length * Rate);
        var rise = 1 / (patch.Attack * Rate);
        var decay = Oscillator.Fade(patch.Decay);
        var release = Oscillator.Fade(patch.Release);
        var rising = true;
        var level = 0f;
        for (var from = 0; from < samples.Length; from += Stride)
        {
            var time = from / (float)Rate;
            var part = samples.Slice(from, Math.Min(Stride, samples.Length - from));
            // The layers add to what is there, and the caller's buffer may still hold an earlier
            // note.
            part.Clear();
            var bend = Bend(time);
            foreach (var layer in layers)
                if (!layer.IsSilent)
                    layer.Add(part, bend);
            Shape(part, time);
            var swell = 1 - patch.Tremolo.Depth * (0.5f - 0.5f * MathF.Cos(2 * MathF.PI * patch.Tremolo.Rate * time));
            for (var i = 0; i < part.Length; i++)
            {
                // The release fades from whatever level was reached, even in the middle of the
                // attack.
                if (from + i >= held)
                    level *= release;
                else if (rising)
                {
                    level += rise;
                    rising = level < 1;
                }
                else
                    level = patch.Sustain + (level - patch.Sustain) * decay;
                part[i] *= level * swell;
            }
        }
        // The last hundredth of a fade is taken to nothing, or it would end in a click.
        var end = Math.Min(samples.Length, Rate / 100);
        // The very last sample becomes 0 and the factor grows backwards to nearly 1; a shorter
        // sound is faded over its whole length.
        for (var i = 1; i <= end; i++)
            samples[^i] *= (i - 1) / (float)end;
    }

    /// <summary>Drive and filters.</summary>
    private void Shape(Span<float> part, float time)
    {
        // Drive comes first, so that the filters also act on the overtones it makes.
        if (patch.Drive > 0)
            for (var i = 0; i < part.Length; i++)
                part[i] = MathF.Tanh(part[i] * patch.Drive);
        TuneFilter(time);
        if (patch.Band.Hertz > 0)
            for (var i = 0; i < part.Length; i++)
                part[i] = filter.Next(part[i]).Band;
        else if (patch.Low.Hertz > 0)
            for (var i = 0; i < part.Length; i++)
                part[i] = filter.Next(part[i]).Low;
        if (patch.High > 0)
            for (var i = 0; i < part.Length; i++)
                part[i] = highPass.Next(part[i]).High;
    }

    private float Bend(float time)
    {
        var semitones = 0f;
        // After Sweep.Seconds a hundredth is left: 12 semitones have shrunk to 0.12.
        if (patch.Sweep.Seconds > 0)
            semitones = patch.Sweep.Semitones * MathF.Pow(0.01f, time / patch.Sweep.Seconds);
        var (rate, depth, delay) = patch.Vibrato;
        // Vibrato grows to its full depth within a quarter of a second, and its sine starts at 0
        // when the delay ends, so the pitch does not jump.
        if (depth > 0 && time > delay)
            semitones += depth * MathF.Min(1, (time - delay) * 4) * MathF.Sin(2 * MathF.PI * rate * (time - delay));
        return detune * (semitones == 0 ? 1 : MathF.Pow(2, semitones / 12));
    }

    /// <summary>A stronger stroke sounds brighter.</summary>
    private void TuneFilter(float time)
    {
        var (hertz, peak, octaves, seconds) = patch.Band.Hertz > 0 ? patch.Band : patch.Low;
        if (hertz <= 0)
            return;
        var open = seconds > 0 ? octaves * MathF.Pow(0.01f, time / seconds) : octaves;
        // Strength 1 raises the cutoff by a factor of 1.1, while 0.45 lowers it to 0.825.
        filter.Tune(hertz * MathF.Pow(2, open) * (0.6f + 0.5f * note.Strength), peak);
    }
}
