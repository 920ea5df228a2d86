using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Qel.Protocol.Sockets;

/// <summary>Cuts the bytes of one connection into texts, however the stream splits them.</summary>
public class FrameReader
{
    const int FirstBufferSize = 4096;
    const int LargeBufferSize = 10240;
    const int SmallBufferSize = 2048;

    // No text of the protocol comes near this; it keeps a small payload from inflating without end.
    const int MaxTextBytes = 16 * FrameWriter.MaxPayload;

    readonly byte[] header = new byte[FrameWriter.HeaderLength];
    byte[] body = new byte[FirstBufferSize];
    int headerCount;
    int bodyCount;
    bool isInBody;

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

            if (!isInBody && OpenBody() is not FrameResult.Text and var fault)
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
                text = Decode();
                return text is null ? FrameResult.BadPayload : FrameResult.Text;
            }
        }
        return FrameResult.NeedMore;
    }

    static int Take(ref ReadOnlySpan<byte> bytes, Span<byte> target)
    {
        var count = Math.Min(bytes.Length, target.Length);
        bytes[..count].CopyTo(target);
        bytes = bytes[count..];
        return count;
    }

    FrameResult OpenBody()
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
        return FrameResult.Text;
    }

    string? Decode()
    {
        if (Marker == FrameWriter.PlainMarker)
            return Encoding.UTF8.GetString(body, 0, Length);
        try
        {
            using var zlib = new ZLibStream(new MemoryStream(body, 0, Length), CompressionMode.Decompress);
            var text = new MemoryStream();
            var chunk = new byte[FirstBufferSize];
            for (int count; (count = zlib.Read(chunk)) > 0;)
            {
                if (text.Length + count > MaxTextBytes)
                    return null;
                text.Write(chunk, 0, count);
            }
            return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException)
        {
            return null;
        }
    }
}
