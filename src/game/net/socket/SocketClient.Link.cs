using System.Net.Security;
using System.Net.Sockets;

namespace Qel.Brenlo;

// The line itself. All of this runs under the lock of the clients, most of it on their thread.
public abstract partial class SocketClient
{
    private const int m_BreakInterval = 5;
    private const int m_CloseInterval = 45;

    /// <summary>Seconds from an attempt that has failed to the next one.</summary>
    private const int ConnectInterval = 2;

    /// <summary>Seconds that an attempt may take. On a slow line the greeting alone needs several.</summary>
    private const int LongestAttempt = 12;

    private static readonly TimeSpan NoConnectTime = TimeSpan.FromSeconds(5);

    private readonly OpenCommands mOpenCommands = new();
    private Queue<ClientRequest> m_RequestQueue = [];
    private volatile SocketProtocol? m_Protocol;
    private CancellationTokenSource? m_Connecting;
    private long m_LastConnect = -ConnectInterval - 1;
    private long m_LastResponse;
    private long m_LastBreak;
    private CONNECT_STATE m_LastState = CONNECT_STATE.CONNECT_INIT;
    private TimeSpan? mLastRecordNoConnectTime;
    private bool mIsShowNoConnectTip;
    private bool mIsUserDisConnect;

    private enum CONNECT_STATE
    {
        CONNECT_INIT = 0,
        CONNECT_SUCCESS = 1,
        CONNECT_DISCONNECT = 2,
        CONNECT_NOCONNECT = 3,
        CONNECT_CONNECTING = 4,
    }

    public bool Connected => m_Protocol is { Closed: false };

    /// <summary>One turn of the thread.</summary>
    private void Step()
    {
        CheckConnectState();
        CheckConnect();
        CheckConnectState();
        CheckHandleTimeout();
        if (!Connected)
            return;
        SendRequests();
        HeartBreak();
    }

    private void CheckConnectState()
    {
        switch (m_LastState)
        {
            case CONNECT_STATE.CONNECT_INIT:
                m_LastState = Connected ? CONNECT_STATE.CONNECT_SUCCESS : CONNECT_STATE.CONNECT_NOCONNECT;
                break;
            case CONNECT_STATE.CONNECT_SUCCESS when !Connected:
                m_LastState = CONNECT_STATE.CONNECT_DISCONNECT;
                OnDisconnect();
                break;
            case CONNECT_STATE.CONNECT_DISCONNECT when Connected:
                m_LastState = CONNECT_STATE.CONNECT_SUCCESS;
                OnReconnect();
                break;
            case CONNECT_STATE.CONNECT_NOCONNECT:
                m_LastState = CONNECT_STATE.CONNECT_CONNECTING;
                break;
            case CONNECT_STATE.CONNECT_CONNECTING when Connected:
                m_LastState = CONNECT_STATE.CONNECT_SUCCESS;
                OnConnectedSuccess();
                break;
            case CONNECT_STATE.CONNECT_CONNECTING:
                OnNoConnect();
                break;
        }
    }

    /// <summary>Gives up a line that has been silent for too long, and looks for a new one where there is none.</summary>
    private void CheckConnect()
    {
        var now = ForwardClock.Second;
        if (Connected)
        {
            if (now - m_LastResponse > m_CloseInterval)
                DisconnectServer();
        }
        else if (now - m_LastConnect > (m_Connecting is null ? ConnectInterval : LongestAttempt))
            ConnectServer();
    }

    /// <summary>Begins a new attempt, in place of an older one that has not ended.</summary>
    private void ConnectServer()
    {
        ApplicationManager.LogDebug("ConnectServer:{0}:{1}", m_Host.host, m_Host.port);
        m_LastConnect = ForwardClock.Second;
        CloseLine();
        var attempt = new CancellationTokenSource();
        m_Connecting = attempt;
        var errand = Outside.Begin();
        // Not on this thread: the frames would wait for its lock while a certificate is checked.
        _ = Task.Run(async () =>
        {
            SocketProtocol? protocol;
            Task reading;
            using (errand)
            {
                protocol = await Connect(attempt);
                if (protocol is null)
                    return;
                reading = protocol.BeginRead();
            }
            await reading;
            if (protocol == m_Protocol)
                mOpenCommands.EndAll();
        });
    }

    /// <summary>The new line; none when it failed, or is not wanted any more.</summary>
    private async Task<SocketProtocol?> Connect(CancellationTokenSource attempt)
    {
        var socket = new TcpClient { NoDelay = true };
        SslStream? stream = null;
        try
        {
            await socket.ConnectAsync(m_Host.host!, Host.PortNow(m_Host.port), attempt.Token);
            stream = new SslStream(socket.GetStream(), false, Trust.Check);
            await stream.AuthenticateAsClientAsync(new SslClientAuthenticationOptions { TargetHost = m_Host.host }, attempt.Token);
        }
        catch (Exception exception)
        {
            socket.Dispose();
            lock (m_Clients)
                if (attempt == m_Connecting)
                    OnConnectFailed(exception, isInHandshake: stream is not null);
            return null;
        }
        lock (m_Clients)
        {
            // Only the newest attempt of a started client becomes its line.
            if (attempt != m_Connecting)
            {
                stream.Dispose();
                return null;
            }
            m_Connecting = null;
            m_LastResponse = ForwardClock.Second;
            return m_Protocol = new SocketProtocol(socket, stream, ReadCallback);
        }
    }

    private void OnConnectFailed(Exception exception, bool isInHandshake)
    {
        m_Connecting = null;
        ApplicationManager.LogDebug(isInHandshake ? "Authentication failed: {0}" : "TcpConnectCallback failed: {0}", exception.Message);
        if (isInHandshake)
            DisconnectServer();
    }

    private void DisconnectServer()
    {
        ApplicationManager.LogDebug("DisconnectServer  客户端");
        mIsUserDisConnect = true;
        CloseLine();
    }

    private void CloseLine()
    {
        EndAttempt();
        m_Protocol?.Close();
        m_Protocol = null;
        mOpenCommands.EndAll();
    }

    private void EndAttempt()
    {
        var attempt = m_Connecting;
        m_Connecting = null;
        attempt?.Cancel();
    }

    /// <summary>A text has arrived, on a thread of the system.</summary>
    private void ReadCallback(SocketProtocol protocol, string text)
    {
        if (protocol != m_Protocol)
            return;
        m_LastResponse = ForwardClock.Second;
        try
        {
            ProcessOneMsg(text);
        }
        catch (Exception exception)
        {
            ApplicationManager.LogCaught(exception, "Process exception: " + exception.Message);
        }
    }

    /// <summary>What the line can't take yet stays in the queue, where an answer for the lack of one still finds it.</summary>
    private void SendRequests()
    {
        while (m_Protocol is { IsSending: false } protocol && m_RequestQueue.TryDequeue(out var request))
            Send(protocol, request);
    }

    private void HeartBreak()
    {
        var now = ForwardClock.Second;
        if (now - Math.Max(m_LastResponse, m_LastBreak) <= m_BreakInterval || m_Protocol is not { IsSending: false } protocol)
            return;
        Send(protocol, new ClientRequest
        {
            Cmd = SocketCommandID.SOCKET_COMMAND_BREAK,
            Locations = LocationData(),
            uuid = OauthModuleManager.Uuid,
        });
    }

    private void Send(SocketProtocol protocol, ClientRequest request)
    {
        if (protocol.IsListening && request.Cmd != SocketCommandID.SOCKET_COMMAND_LEAVE)
        {
            mOpenCommands.Add(request.Cmd);
            // The line may have ended in between, and nothing ends its commands any more.
            if (!protocol.IsListening)
                mOpenCommands.EndAll();
        }
        protocol.SendMsg(request.Cmd, request.Data, request.Locations, request.uuid);
        m_LastBreak = ForwardClock.Second;
    }

    private void CheckHandleTimeout()
    {
        var now = ForwardClock.Second;
        foreach (var command in m_Handles.Waiting(handler => now - handler.HandleTimestamp > handler.mTimeOutTime))
            AnswerHere(command, SocketCommandID.RequestTimeOut);
    }

    /// <summary>Answers all who wait for the room.</summary>
    private void AutoResponseSocketRequest()
    {
        foreach (var command in m_Handles.Waiting(static _ => true))
            if (command > SocketCommandID.SOCKET_COMMAND_NONE)
                AnswerHere(command, SocketCommandID.OnDisConnect);
    }

    /// <summary>
    /// Answers a command in place of the room. What has been answered is not sent any more: its sender takes it for failed.
    /// </summary>
    private void AnswerHere(int command, int code)
    {
        m_RequestQueue = new(m_RequestQueue.Where(request => request.Cmd != command));
        ProcessOneMsg($$$"""{"retCode":{{{code}}},"retData":{"cmd":{{{command}}}}}""");
    }

    private void OnNoConnect()
    {
        mLastRecordNoConnectTime ??= ForwardClock.Now;
        if (mIsShowNoConnectTip || ForwardClock.Now - mLastRecordNoConnectTime < NoConnectTime)
            return;
        mIsShowNoConnectTip = true;
        AutoResponseSocketRequest();
        OnConnectTimeOut();
    }

    private void OnConnectTimeOut() => AppObserver.RunUIAction(this, SocketCommandID.SystemBusy, null, "", 0, OnResponseConnectTimeOut);

    private void OnDisconnect()
    {
        AutoResponseSocketRequest();
        if (!mIsUserDisConnect)
            Announce(SocketCommandID.OnDisConnect, OnResponseDisconnect);
    }

    private void OnReconnect()
    {
        EndNoConnect();
        Announce(SocketCommandID.OnReConnect, OnResponseReconnect);
    }

    private void OnConnectedSuccess()
    {
        EndNoConnect();
        Announce(SocketCommandID.ConnectSuccess, OnResponseConnectSuccess);
    }

    private void EndNoConnect()
    {
        mLastRecordNoConnectTime = null;
        mIsShowNoConnectTip = false;
    }
}
