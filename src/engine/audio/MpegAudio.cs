using NLayer;

namespace Engine;

/// <summary>Reads MP3 files and their older relatives.</summary>
public static class MpegAudio
{
    private const int LongestSeconds = 600;

    /// <summary>The sound in the bytes; an <see cref="InvalidDataException"/> when there is none.</summary>
    public static AudioClip Decode(string name, byte[] bytes)
    {
        using var file = new MpegFile(new MemoryStream(bytes));
        var channels = file.Channels;
        var step = (double)file.SampleRate / AudioClip.SampleRate;
        var read = new List<float>();
        var buffer = new float[8192];
        var most = LongestSeconds * file.SampleRate * channels;
        while (read.Count < most && file.ReadSamples(buffer, 0, buffer.Length) is > 0 and var count)
            read.AddRange(buffer.AsSpan(0, count));
        var frames = read.Count / channels;
        if (frames < 2)
            throw new InvalidDataException("There is no sound in it.");

        // The mixer takes two channels at one rate.
        var samples = new short[2 * (int)((frames - 1) / step)];
        for (var i = 0; i < samples.Length; i++)
        {
            var at = i / 2 * step;
            var first = (int)at * channels + i % channels;
            samples[i] = (short)(Math.Clamp(float.Lerp(read[first], read[first + channels], (float)(at % 1)), -1, 1) * short.MaxValue);
        }
        return new AudioClip(name, samples);
    }
}
