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
    private volatile Cut? mCut;
    private int mHeldUp;

    public RoughRoad(int target, int seed, TimeProvider time)
    {
        mTarget = target;
        mSeed = seed;
        mTime = time;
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

    /// <summary>Lets so many more bytes through to the server, or to the app, and then cuts their connection; once.</summary>
    public void CutAfter(int bytes, bool isUp) => mCut = new Cut(isUp) { Left = bytes };

    /// <summary>Calls the cut off; false when its byte has come and it is too late.</summary>
    public bool Spare() => Interlocked.Exchange(ref mCut, null) is not null;

    public void Dispose() => mListener.Dispose();

    private async Task Accept()
    {
        var seeds = new Random(mSeed);
        try
        {
            while (await mListener.AcceptTcpClientAsync() is { } app)
                _ = Carry(app, new Random(seeds.Next()));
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
            await Task.WhenAny(Pass(app.GetStream(), server.GetStream(), up, new Random(random.Next()), record),
                Pass(server.GetStream(), app.GetStream(), down, new Random(random.Next()), null));
            if (random.Next(2) == 0)
                app.Client.LingerState = new LingerOption(true, 0);
        }
    }

    private async Task Pass(Stream from, Stream to, int left, Random random, StringBuilder? record)
    {
        var buffer = new byte[2000];
        try
        {
            while ((left > 0 || IsMended)
                && await from.ReadAsync(buffer.AsMemory(0, IsMended ? buffer.Length : Math.Min(left, random.Next(1, buffer.Length)))) is > 0
                and var count)
            {
                var isLast = IsCutIn(ref count, isUp: record is not null);
                left -= count;
                if (record is not null)
                    lock (mUp)
                        record.Append(Encoding.Latin1.GetString(buffer, 0, count));
                if (!IsMended && random.Next(10) == 0)
                    await HoldUp(TimeSpan.FromSeconds(random.NextDouble() * 12));
                await to.WriteAsync(buffer.AsMemory(0, count));
                if (isLast)
                    return;
            }
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
            // One side has hung up.
        }
    }

    /// <summary>Whether the cut falls into these bytes; then only those before it are left.</summary>
    private bool IsCutIn(ref int count, bool isUp)
    {
        if (mCut is not { } cut || cut.IsUp != isUp)
            return false;
        var left = cut.Left -= count;
        // One that is called off at this moment must not swallow a byte either.
        if (left > 0 || Interlocked.CompareExchange(ref mCut, null, cut) != cut)
            return false;
        count += left;
        return true;
    }

    private async Task HoldUp(TimeSpan time)
    {
        Interlocked.Increment(ref mHeldUp);
        await Task.Delay(time, mTime);
        Interlocked.Decrement(ref mHeldUp);
    }

    private sealed record Cut(bool IsUp)
    {
        public int Left { get; set; }
    }
}
