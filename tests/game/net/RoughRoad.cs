using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Net;

/// <summary>
/// Stands between the app and a server: passes bytes on in pieces of any size, holds some back for a while, and cuts
/// connections anywhere. What it does with which byte depends on the seed alone.
/// </summary>
internal sealed class RoughRoad : IDisposable
{
    private readonly TcpListener mListener = new(IPAddress.Loopback, 0);
    private readonly List<StringBuilder> mUp = [];
    private readonly int mTarget;
    private readonly int mSeed;
    private readonly TimeProvider mTime;
    private int mConnections;
    private int mHeldUp;

    public RoughRoad(int target, int seed, TimeProvider time)
    {
        (mTarget, mSeed, mTime) = (target, seed, time);
        mListener.Start();
        _ = Accept();
    }

    public int Port => ((IPEndPoint)mListener.LocalEndpoint).Port;

    /// <summary>Whether bytes wait here for the clock.</summary>
    public bool IsHeldUp => Volatile.Read(ref mHeldUp) > 0;

    /// <summary>From now on everything gets through untouched.</summary>
    public bool IsMended { get; set; }

    /// <summary>All that the app has sent, one connection after the other.</summary>
    public string Up
    {
        get
        {
            lock (mUp)
                return string.Join('\n', mUp);
        }
    }

    public void Dispose() => mListener.Dispose();

    private async Task Accept()
    {
        try
        {
            while (await mListener.AcceptTcpClientAsync() is { } app)
                _ = Carry(app, new Random(HashCode.Combine(mSeed, mConnections++)));
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Carry(TcpClient app, Random random)
    {
        using (app)
        using (var server = new TcpClient { NoDelay = true })
        {
            await server.ConnectAsync(IPAddress.Loopback, mTarget);
            app.NoDelay = true;
            var record = new StringBuilder();
            lock (mUp)
                mUp.Add(record);
            // Some are cut within the greeting, some after a while, some never.
            var (up, down) = IsMended ? (int.MaxValue, int.MaxValue) : (random.Next(200, 4000), random.Next(200, 8000));
            await Task.WhenAny(Pass(app.GetStream(), server.GetStream(), up, new Random(random.Next()), record), Pass(server.GetStream(), app.GetStream(), down, new Random(random.Next()), null));
            if (random.Next(2) == 0)
                app.Client.LingerState = new LingerOption(true, 0);
        }
    }

    private async Task Pass(Stream from, Stream to, int left, Random random, StringBuilder? record)
    {
        var buffer = new byte[2000];
        try
        {
            while ((left > 0 || IsMended) && await from.ReadAsync(buffer.AsMemory(0, IsMended ? buffer.Length : Math.Min(left, random.Next(1, buffer.Length)))) is > 0 and var count)
            {
                left -= count;
                if (record is not null)
                    lock (mUp)
                        record.Append(Encoding.Latin1.GetString(buffer, 0, count));
                if (!IsMended && random.Next(10) == 0)
                    await HoldUp(TimeSpan.FromSeconds(random.NextDouble() * 12));
                await to.WriteAsync(buffer.AsMemory(0, count));
            }
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
            // One side has hung up.
        }
    }

    private async Task HoldUp(TimeSpan time)
    {
        Interlocked.Increment(ref mHeldUp);
        await Task.Delay(time, mTime);
        Interlocked.Decrement(ref mHeldUp);
    }
}
