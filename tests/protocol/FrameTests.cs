/*
 * Pins down the socket framing: a four-byte marker, a little-endian payload length, then the text,
 * plain or zlib-compressed. FrameWriter supplies good frames and Header the start of bad ones. The
 * helper Read feeds them to a FrameReader in chosen pieces and lists texts and failures in order,
 * so one expected list shows both what was read and what was lost. The reader keeps unfinished
 * frames between reads, so the way a stream is split matters.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using FsCheck;
using FsCheck.Fluent;
using Qel.Protocol.Sockets;

namespace Protocol.Tests;

public class FrameTests
{
    private const string Short = """{"cmd":10}""";
    /// <summary>
    /// 600 numbers, each followed by a three-byte character, come to well over 1024 characters, so
    /// this text is written compressed.
    /// </summary>
    private static readonly string Long = $$"""{"cmd":102,"text":"{{string.Concat(Enumerable.Range(0, 600).Select(n => $"{n}你"))}}"}""";

    [Fact]
    public void A_frame_is_marker_length_and_text()
    {
        Assert.Equal("414141410A0000007B22636D64223A31307D", Convert.ToHexString(FrameWriter.Write(Short)));

        // The limit counts characters, not bytes.
        var plain = FrameWriter.Write(new string('你', 1024));
        // 1024 characters of three bytes each give 3072 bytes after the 8-byte header and still go
        // out plain. One character more switches to compression.
        Assert.Equal((FrameWriter.PlainMarker, 3072), (BinaryPrimitives.ReadInt32LittleEndian(plain), plain.Length - 8));
        Assert.Equal("42414141", Convert.ToHexString(FrameWriter.Write(new string('你', 1025))[..4]));
    }

    [Fact]
    public void Frames_are_read_from_any_split()
    {
        byte[] stream = [.. FrameWriter.Write(Short), .. FrameWriter.Write(Long), .. FrameWriter.Write(Short)];
        // The first and last cuts leave one of the two reads empty, which must do no harm.
        for (var cut = 0; cut <= stream.Length; cut++)
            Assert.Equal([Short, Long, Short], Read(new FrameReader(), stream[..cut], stream[cut..]));
        Assert.Equal([Short, Long, Short], Read(new FrameReader(), stream.Chunk(1).ToArray()));
    }

    [Fact]
    public void A_bad_frame_costs_the_rest_of_its_read()
    {
        var good = FrameWriter.Write(Short);
        byte[] marker = [0x43, 0x41, 0x41, 0x41, 1, 0, 0, 0];
        // After a bad marker or length the next frame's start is unknown, so the good frame in the
        // same read is lost and only the one in the next read arrives.
        Assert.Equal(["BadMarker", Short], Read(new FrameReader(), [.. marker, .. good], good));
        Assert.Equal([Short, "BadLength", Short], Read(new FrameReader(), [.. good, .. Header(0), .. good], good));
        Assert.Equal(["BadLength"], Read(new FrameReader(), [.. Header(FrameWriter.MaxPayload + 1), 1]));
        // Here the length was valid, so the frame's end is known: only the damaged payload is
        // dropped, and the good frame behind it in the same read survives.
        Assert.Equal(["BadPayload", Short], Read(new FrameReader(), [.. Header(3, FrameWriter.ZlibMarker), 1, 2, 3, .. good]));

        // This one asks for a dictionary, which zlib tells in another way than damage.
        byte[] needsDictionary = [0x78, 0xBB, 1, 2, 3, 4];
        byte[] asking = [.. Header(needsDictionary.Length, FrameWriter.ZlibMarker), .. needsDictionary];
        Assert.Equal(["BadPayload", Short], Read(new FrameReader(), [.. asking, .. good]));

        // A header that ends with its read is judged by the next one.
        Assert.Equal(["BadMarker", Short], Read(new FrameReader(), marker, good, good));

        // Exactly MaxPayload bytes are still accepted, as each x is one byte; one more was refused
        // above.
        var largest = new string('x', FrameWriter.MaxPayload);
        Assert.Equal([largest], Read(new FrameReader(), Header(largest.Length), Encoding.UTF8.GetBytes(largest)));
    }

    [Fact]
    public void A_compressed_payload_that_breaks_off_gives_no_part_of_its_text()
    {
        var payload = FrameWriter.Write(Long)[FrameWriter.HeaderLength..];
        // The header states the shortened length, so the frame is complete but its zlib stream is
        // not. The loop starts at 1 because a length of 0 would be reported as BadLength instead.
        for (var length = 1; length < payload.Length; length++)
            Assert.Equal(["BadPayload"], Read(new FrameReader(), [.. Header(length, FrameWriter.ZlibMarker), .. payload[..length]]));
    }

    [Fact]
    public void The_buffer_follows_the_frames()
    {
        var reader = new FrameReader();
        // One reader serves all lengths, so each size depends on the frames before it. Room is
        // made for the payload plus 4 bytes; a small frame leaves 5004 as it is but shrinks 20004
        // to 2048.
        var sizes = new[] { 100, 5000, 100, 20000, 100, 20000, 3000 }.Select(length =>
        {
            Read(reader, [.. Header(length), .. new byte[length]]);
            return reader.BufferSize;
        });
        Assert.Equal([4096, 5004, 5004, 20004, 2048, 20004, 3004], sizes);
    }

    [Fact]
    public void A_small_payload_cannot_inflate_without_end()
    {
        var payload = new MemoryStream();
        // The stream must be closed before the payload is measured, as that writes its end;
        // leaveOpen keeps the memory stream usable. 64 MiB of zeros shrink to a small frame.
        using (var zlib = new ZLibStream(payload, CompressionLevel.Optimal, leaveOpen: true))
            for (var n = 0; n < 64; n++)
                zlib.Write(new byte[1 << 20]);
        byte[] frame = [.. Header((int)payload.Length, FrameWriter.ZlibMarker), .. payload.ToArray()];
        Assert.Equal(["BadPayload"], Read(new FrameReader(), frame));
    }

    [Fact]
    public void Any_bytes_are_read_to_their_end()
    {
        // Whole frames, frames with a damaged byte, headers that promise too much, and noise, in reads of any size.
        var whole = Gen.Elements(FrameWriter.Write(Short), FrameWriter.Write(Long));
        // The new value may happen to equal the old one, so some of these frames are intact.
        var damaged = from frame in whole
                      from at in Gen.Choose(0, frame.Length - 1)
                      from value in Gen.Choose(0, 255)
                      select frame.Select((old, n) => n == at ? (byte)value : old).ToArray();
        // Lengths reach five beyond the limit and five below zero, so valid and refused headers
        // both occur.
        var promise = from length in Gen.Choose(-5, FrameWriter.MaxPayload + 5)
                      from marker in Gen.Elements(FrameWriter.PlainMarker, FrameWriter.ZlibMarker)
                      select Header(length, marker);
        var noise = Gen.Choose(0, 255).Select(value => (byte)value).ArrayOf();
        // The parts are joined and cut again into reads of 1 to 600 bytes, so frames rarely begin
        // where a read begins.
        var reads = Gen.OneOf(whole, damaged, promise, noise).ArrayOf().SelectMany(
            parts => Gen.Choose(1, 600), (parts, size) => parts.SelectMany(part => part).Chunk(size).ToArray());

        Prop.ForAll(reads.ToArbitrary(), chunks =>
        {
            var reader = new FrameReader();
            Read(reader, chunks);
            // Whatever a header promises, the buffer may not outgrow the largest payload plus 4
            // bytes.
            return reader.BufferSize <= FrameWriter.MaxPayload + 4;
        }).QuickCheckThrowOnFailure();
    }

    private static byte[] Header(int length, int marker = FrameWriter.PlainMarker)
    {
        var header = new byte[8];
        BinaryPrimitives.WriteInt32LittleEndian(header, marker);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(4), length);
        return header;
    }

    // The texts of some reads, and the names of what went wrong between them.
    private static List<string> Read(FrameReader reader, params byte[][] reads)
    {
        var texts = new List<string>();
        foreach (var read in reads)
        {
            ReadOnlySpan<byte> bytes = read;
            // The reader moves bytes forward by reference, so one read can give several results. A
            // failure has no text and is listed by its name.
            while (reader.Read(ref bytes, out var text) is not FrameResult.NeedMore and var result)
                texts.Add(text ?? result.ToString());
            // NeedMore must mean that the read is used up, since nothing left over is passed in
            // again.
            Assert.True(bytes.IsEmpty);
        }
        return texts;
    }
}
