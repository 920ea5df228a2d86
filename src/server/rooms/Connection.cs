using System.Net.Security;
using System.Threading.Channels;
using Qel.Protocol.Sockets;

namespace Server;

/// <summary>
/// One connection to a room. Frames leave whole and in order, by one writer; nobody waits for a slow reader: once too many
/// frames wait for him he is dropped.
/// </summary>
internal sealed class Connection(Room room, SslStream stream, Services services, Disturbances disturbances, int waitingFrames)
{
    private readonly Channel<byte[]> frames =
        Channel.CreateBounded<byte[]>(new BoundedChannelOptions(waitingFrames) { SingleReader = true });
    private readonly CancellationTokenSource gone = new();
    private Task taking = Task.CompletedTask;

    /// <summary>When the latest delayed command is taken, by the clock's own count.</summary>
    private long takenAt;
    private long sent;

    /// <summary>How many frames the other side is to get. A drop counts as one that never arrives.</summary>
    public long Sent => Interlocked.Read(ref sent);

    /// <summary>When a player last proved himself here, in Unix seconds. Bytes alone keep no connection open.</summary>
    public long HeardAt { get; set; } = services.Clock.Now;

    /// <summary>When it was last sent something. An app that hears from its room sends no heartbeats.</summary>
    public long ToldAt { get; private set; }

    /// <summary>Uses the token of the last command once more; false when it has ended.</summary>
    public Func<bool> Prove { get; set; } = static () => false;

    /// <summary>Who sits here; nobody before the first command that proves it.</summary>
    public Seat? Seat { get; set; }

    public void Send(byte[] frame)
    {
        ToldAt = services.Clock.Now;
        services.Work.Begin();
        Interlocked.Increment(ref sent);
        if (frames.Writer.TryWrite(frame))
            return;
        services.Work.End();
        Drop();
    }

    /// <summary>Closes it at once; what still waits is lost.</summary>
    public void Drop()
    {
        Interlocked.Increment(ref sent);
        frames.Writer.TryComplete();
        stream.Dispose();
    }

    /// <summary>Reads commands until the other side goes or talks nonsense.</summary>
    public async Task Run()
    {
        var writing = Write();
        try
        {
            await Read();
        }
        catch (Exception fault)
        {
            if (!IsEnd(fault))
                services.Log($"A connection broke: {fault}");
        }
        frames.Writer.TryComplete();
        await gone.CancelAsync();
        await room.Leave(this);
        await writing;
        await stream.DisposeAsync();
    }

    /// <summary>Whether the other side is gone, or has been dropped.</summary>
    private static bool IsEnd(Exception fault) => fault is IOException or ObjectDisposedException or InvalidOperationException;

    private async Task Read()
    {
        var reader = new FrameReader(maxTextBytes: FrameWriter.MaxPayload);
        var buffer = new byte[4096];
        while (await stream.ReadAsync(buffer) is > 0 and var count)
        {
            for (var position = 0; position < count;)
            {
                var result = Next(reader, buffer.AsSpan(position..count), out var used, out var text);
                position += used;
                if (result == FrameResult.NeedMore)
                    break;
                if (result != FrameResult.Text || SocketRequest.Read(text!) is not { } request)
                {
                    Send(FrameWriter.Write(SocketReply.Write(0, retCode: 400)));
                    return;
                }
                if ((disturbances.AreRoomsDisturbed || !taking.IsCompleted) && request.cmd != Room.Gone)
                    taking = TakeLater(taking, request);
                else
                    await room.Take(this, request);
            }
        }
    }

    /// <summary>Takes a command as on a bad line: late, while the next ones are read, or without an answer.</summary>
    private async Task TakeLater(Task earlier, SocketRequest request)
    {
        services.Work.Begin();
        try
        {
            // It overtakes none of those before it, also when the line has become better.
            var time = services.Clock.Time;
            var now = time.GetTimestamp();
            takenAt = Math.Max(takenAt, now + (long)(disturbances.RoomDelay.TotalSeconds * time.TimestampFrequency));
            var isLost = await disturbances.MeetCommand(time.GetElapsedTime(now, takenAt), gone.Token);
            await earlier;
            if (gone.IsCancellationRequested)
                return;
            if (isLost)
                frames.Writer.TryComplete(); // The answer finds no way out, and the line breaks.
            await room.Take(this, request);
        }
        finally
        {
            services.Work.End();
        }
    }

    private static FrameResult Next(FrameReader reader, ReadOnlySpan<byte> bytes, out int used, out string? text)
    {
        var rest = bytes;
        var result = reader.Read(ref rest, out text);
        used = bytes.Length - rest.Length;
        return result;
    }

    private async Task Write()
    {
        try
        {
            await foreach (var frame in frames.Reader.ReadAllAsync())
            {
                try
                {
                    await stream.WriteAsync(frame);
                }
                finally
                {
                    services.Work.End();
                }
            }
        }
        catch (Exception fault) when (IsEnd(fault))
        {
            // The reader finds the same.
        }
        finally
        {
            frames.Writer.TryComplete();
            while (frames.Reader.TryRead(out _))
                services.Work.End();
        }
    }
}
