namespace Qel.Brenlo;

// One thread serves the lines of all started clients.
public abstract partial class SocketClient
{
    private const long MaxBackGroundTimeSecond = 60;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>The started clients, and the lock for them.</summary>
    private static readonly List<SocketClient> m_Clients = [];
    private static readonly AutoResetEvent S_Turn = new(false);
    private static IDisposable? s_Errand;
    private static volatile bool s_IsStepping;
    private static bool IsAppFocus = true;
    private static long BackGroundTimeSecond;

    private bool mIsRecordClient;

    static SocketClient() => new Thread(Run) { Name = "Sockets", IsBackground = true }.Start();

    /// <summary>Whether the thread's turn has come and is not over.</summary>
    internal static bool IsAtWork => s_IsStepping || Volatile.Read(ref s_Errand) is not null;

    /// <summary>Notes when the app went to the background: after a minute there the lines are closed.</summary>
    public static void OnAppFocusChange(bool isFocus)
    {
        lock (m_Clients)
        {
            IsAppFocus = isFocus;
            BackGroundTimeSecond = isFocus ? 0 : ForwardClock.Second;
        }
    }

    /// <summary>Closes all lines when the app ends.</summary>
    public static void StopAllSocket(bool isDisconnectServer)
    {
        lock (m_Clients)
            for (var index = m_Clients.Count - 1; index >= 0; index--)
                m_Clients[index].StopSocketPlay(true);
    }

    private static void AddClient(SocketClient client)
    {
        lock (m_Clients)
            if (!client.mIsRecordClient)
            {
                client.mIsRecordClient = true;
                m_Clients.Add(client);

                // Who starts it wants it now, whenever the last attempt was.
                client.m_LastConnect = ForwardClock.Second - ConnectInterval - 1;
            }
        Outside.Dispatch(TakeTurn);
    }

    private static void RemoveClient(SocketClient client)
    {
        ApplicationManager.LogDebug("移除Socket 客户端");
        client.mIsRecordClient = false;
        m_Clients.Remove(client);
    }

    private static void Run()
    {
        S_Turn.WaitOne();
        while (true)
        {
            s_IsStepping = true;
            var errand = Interlocked.Exchange(ref s_Errand, null);
            bool isIdle;
            lock (m_Clients)
            {
                StepAll();
                isIdle = m_Clients.Count == 0;
            }
            using var pause = isIdle ? null : Clock.Provider.CreateTimer(static _ => TakeTurn(), null, Pause, Timeout.InfiniteTimeSpan);
            errand?.Dispose();
            s_IsStepping = false;
            S_Turn.WaitOne();
        }
    }

    private static void StepAll()
    {
        // A game may stop its client on hearing of a failure.
        foreach (var client in m_Clients.ToArray().Where(static client => client.mIsRecordClient))
            Guard(client.Step);
        Guard(CheckDisconnectSocketTimeOut);
    }

    private static void CheckDisconnectSocketTimeOut()
    {
        if (IsAppFocus || ForwardClock.Second - BackGroundTimeSecond < MaxBackGroundTimeSecond)
            return;
        ApplicationManager.LogDebugError("在后台持续时间{0}  自动断开所有Socket连接", MaxBackGroundTimeSecond);
        StopAllSocket(true);
        IsAppFocus = true;
    }

    private static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            ApplicationManager.LogCaught(exception, "[Socket] Exception  " + exception);
        }
    }

    /// <summary>Wakes the thread. A clock that is moved by hand waits until it has had its turn.</summary>
    private static void TakeTurn()
    {
        var errand = Outside.Begin();
        if (Interlocked.CompareExchange(ref s_Errand, errand, null) is not null)
            errand.Dispose();
        S_Turn.Set();
    }
}
