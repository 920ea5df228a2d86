using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Engine.Synth;

namespace Engine;

/// <summary>Makes clips of scores and keeps what was played once, since a minute of music takes a while to make.</summary>
internal static class ScoreFile
{
    /// <summary>The instruments that all scores may use.</summary>
    private const string Instruments = "Audio/instruments";

    public static AudioClip Read(AssetFile file)
    {
        var instruments = Assets.Open(Instruments) is { } common ? Encoding.UTF8.GetString(common.Bytes) : "";
        var text = Encoding.UTF8.GetString(file.Bytes);
        var score = Score.Read(text, instruments);
        var name = Path.GetFileNameWithoutExtension(file.Path);
        return new AudioClip(name, score.Length, () => Kept(name, instruments + text) ?? Keep(name, instruments + text, score.Render()));
    }

    private static short[]? Kept(string name, string text)
    {
        if (Find(name, text) is not { } file || !File.Exists(file))
            return null;
        using var stream = File.OpenRead(file);
        if (stream.Length == 0 || stream.Length % 4 != 0)
            return null;
        var samples = new short[stream.Length / 2];
        stream.ReadExactly(MemoryMarshal.AsBytes(samples.AsSpan()));
        return samples;
    }

    /// <summary>Without room on the disk it is made anew the next time.</summary>
    private static short[] Keep(string name, string text, short[] samples)
    {
        if (Find(name, text) is not { } file)
            return samples;
        try
        {
            var folder = Path.GetDirectoryName(file)!;
            Directory.CreateDirectory(folder);
            foreach (var old in Directory.GetFiles(folder, $"{name}.*"))
                if (Path.GetFileName(old).StartsWith(name + '.', StringComparison.Ordinal))
                    File.Delete(old);
            SafeFile.Write(file, MemoryMarshal.AsBytes(samples.AsSpan()));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Info($"The sound {name} is not kept: {error.Message}");
        }
        return samples;
    }

    /// <summary>The file is named after the score and the program that plays it, so a change of either makes a new one.</summary>
    private static string? Find(string name, string text)
    {
        if (Host.CacheFolder.Length == 0)
            return null;
        var version = typeof(Score).Module.ModuleVersionId;
        var mark = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{version}{text}")))[..16];
        return Path.Combine(Host.CacheFolder, "sounds", $"{name}.{mark}");
    }
}
