using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Qel.Protocol.Sockets;

/// <summary>
/// Wraps a JSON text for a socket: marker and payload length as little-endian 32-bit integers, then the text in UTF-8,
/// as it is or as a zlib stream.
/// </summary>
public static class FrameWriter
{
    public const int PlainMarker = 0x41414141;
    public const int ZlibMarker = 0x41414142;
    public const int HeaderLength = 8;

    /// <summary>The longest payload that a reader takes.</summary>
    public const int MaxPayload = 2_048_000;

    // Longer texts, counted in characters, travel compressed.
    private const int MaxPlainText = 1024;

    /// <summary>The whole frame: write it in one piece.</summary>
    public static byte[] Write(string text)
    {
        var payload = new MemoryStream();
        payload.SetLength(HeaderLength);
        payload.Position = HeaderLength;
        var isPlain = text.Length <= MaxPlainText;
        if (isPlain)
            payload.Write(Encoding.UTF8.GetBytes(text));
        else
            using (var zlib = new ZLibStream(payload, CompressionLevel.Optimal, leaveOpen: true))
                zlib.Write(Encoding.UTF8.GetBytes(text));

        var frame = payload.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(frame, isPlain ? PlainMarker : ZlibMarker);
        BinaryPrimitives.WriteInt32LittleEndian(frame.AsSpan(4), frame.Length - HeaderLength);
        return frame;
    }
}
