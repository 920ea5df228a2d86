using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Qel.Protocol.Sockets;

/// <summary>Cuts the bytes of one connection into texts, however the stream splits them.</summary>
/// <param name="maxTextBytes">Keeps a small payload from inflating without end. No text of the protocol comes near the default.</param>
public class FrameReader(int maxTextBytes = 16 * FrameWriter.MaxPayload)
{
    private const int FirstBufferSize = 4096;
    private const int LargeBufferSize = 10240;
    private const int SmallBufferSize = 2048;

    private readonly byte[] header = new byte[FrameWriter.HeaderLength];
    private byte[] body = new byte[FirstBufferSize];
    private int headerCount;
    private int bodyCount;
    private bool isInBody;

    /// <summary>The marker of the current frame.</summary>
    public int Marker { get; private set; }

    /// <summary>The payload length of the current frame.</summary>
    public int Length { get; private set; }

    /// <summary>The size of the buffer that payloads are collected in.</summary>
    public int BufferSize => body.Length;

    /// <summary>Takes bytes up to the end of the next frame. Call it again with what it leaves until it needs more.</summary>
    public FrameResult Read(ref ReadOnlySpan<byte> bytes, out string? text)
    {
        text = null;
        while (!bytes.IsEmpty)
        {
            if (headerCount < header.Length)
            {
                headerCount += Take(ref bytes, header.AsSpan(headerCount));
                continue;
            }

            if (!isInBody && OpenBody() is { } fault)
            {
                headerCount = 0;
                bytes = default;
                return fault;
            }

            bodyCount += Take(ref bytes, body.AsSpan(bodyCount, Length - bodyCount));
            if (bodyCount == Length)
            {
                headerCount = bodyCount = 0;
                isInBody = false;
                text = Marker == FrameWriter.PlainMarker ? Encoding.UTF8.GetString(body, 0, Length) : Inflate();
                return text is null ? FrameResult.BadPayload : FrameResult.Text;
            }
        }
        return FrameResult.NeedMore;
    }

    private static int Take(ref ReadOnlySpan<byte> bytes, Span<byte> target)
    {
        var count = Math.Min(bytes.Length, target.Length);
        bytes[..count].CopyTo(target);
        bytes = bytes[count..];
        return count;
    }

    // Gives what is wrong with the header, or makes room for its payload.
    private FrameResult? OpenBody()
    {
        Marker = BinaryPrimitives.ReadInt32LittleEndian(header);
        Length = BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(4));
        if (Marker is not (FrameWriter.PlainMarker or FrameWriter.ZlibMarker))
            return FrameResult.BadMarker;
        if (Length is < 1 or > FrameWriter.MaxPayload)
            return FrameResult.BadLength;

        // The buffer grows with the frames, and one large frame does not keep a large buffer.
        var fitting = (Length + 1) / 4 * 4 + 4;
        if (Length >= body.Length)
            body = new byte[fitting];
        else if (body.Length > LargeBufferSize)
            body = new byte[Length < SmallBufferSize ? SmallBufferSize : fitting];
        isInBody = true;
        return null;
    }

    private string? Inflate()
    {
        try
        {
            using var zlib = new ZLibStream(new MemoryStream(body, 0, Length), CompressionMode.Decompress);
            var text = new MemoryStream();
            var chunk = new byte[FirstBufferSize];
            while (true)
            {
                var count = zlib.Read(chunk);
                if (count == 0)
                    break;
                if (text.Length + count > maxTextBytes)
                    return null;
                text.Write(chunk, 0, count);
            }
            var inflated = text.GetBuffer().AsSpan(0, (int)text.Length);
            return EndsWithChecksumOf(inflated) ? Encoding.UTF8.GetString(inflated) : null;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException)
        {
            return null;
        }
    }

    // ZLibStream takes a stream that breaks off for a whole one. A whole one ends with the Adler-32 of its content.
    private bool EndsWithChecksumOf(ReadOnlySpan<byte> content)
    {
        const uint Modulus = 65521;
        uint low = 1, high = 0;
        foreach (var value in content)
        {
            low = (low + value) % Modulus;
            high = (high + low) % Modulus;
        }
        return Length > sizeof(uint) && BinaryPrimitives.ReadUInt32BigEndian(body.AsSpan(Length - sizeof(uint))) == (high << 16 | low);
    }
}
