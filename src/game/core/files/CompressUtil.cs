using System.IO.Compression;

namespace Qel.Brenlo;

/// <summary>Packs bytes as a zlib stream and unpacks them.</summary>
public static class CompressUtil
{
    /// <summary>Packs all bytes, or count of them from index on.</summary>
    public static byte[] CompressBytes(byte[] sourceByte, int index = 0, int count = 0)
    {
        using var packed = CompressStream(Part(sourceByte, index, count));
        return packed.ToArray();
    }

    /// <summary>Unpacks bytes; what is no zlib stream throws.</summary>
    public static byte[] DecompressBytes(byte[] sourceByte, int index = 0, int count = 0)
    {
        using var plain = DecompressStream(Part(sourceByte, index, count));
        return plain.ToArray();
    }

    /// <summary>The packed stream from its beginning; the caller closes it.</summary>
    public static MemoryStream CompressStream(Stream sourceStream)
    {
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            CopyStream(sourceStream, zlib);
        packed.Position = 0;
        return packed;
    }

    public static MemoryStream DecompressStream(Stream sourceStream)
    {
        var plain = new MemoryStream();
        using (var zlib = new ZLibStream(sourceStream, CompressionMode.Decompress))
            CopyStream(zlib, plain);
        plain.Position = 0;
        return plain;
    }

    public static void CopyStream(Stream input, Stream output)
    {
        input.CopyTo(output, 2000);
        output.Flush();
    }

    private static MemoryStream Part(byte[] bytes, int index, int count) =>
        index == 0 && count == 0 ? new MemoryStream(bytes, false) : new MemoryStream(bytes, index, count, false);
}
