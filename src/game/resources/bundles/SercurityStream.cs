using System.Globalization;

namespace Corvane;

/// <summary>
/// A file of the local store, whose bytes are scrambled one by one. That hides nothing: <see cref="PackageSeal"/> is what protects them.
/// </summary>
public sealed class SercurityStream(string path, FileMode mode, FileAccess access = FileAccess.ReadWrite, FileShare share = FileShare.None,
    int bufferSize = 4096, bool useAsync = false)
    : FileStream(path, mode, access, share, bufferSize, useAsync)
{
    private static readonly byte KEY = Convert.ToByte(AppContext.GetData("Brenlo.ScramblingKey"), CultureInfo.InvariantCulture);

    /// <summary>Scrambles plain bytes, and makes scrambled ones plain.</summary>
    public static void Turn(Span<byte> bytes)
    {
        foreach (ref var value in bytes)
            value ^= KEY;
    }

    // The forms that take spans lead here by themselves in a derived file stream.
    public override int Read(byte[] buffer, int offset, int count)
    {
        var read = base.Read(buffer, offset, count);
        Turn(buffer.AsSpan(offset, read));
        return read;
    }

    /// <summary>Scrambles the caller's bytes in place, and writes them.</summary>
    public override void Write(byte[] buffer, int offset, int count)
    {
        Turn(buffer.AsSpan(offset, count));
        base.Write(buffer, offset, count);
    }
}
