using System.Text.Json.Nodes;
using Qel.Protocol.Sockets;

namespace Qel.Brenlo;

/// <summary>
/// The line to one game room, kept up while one of the room's pages is current. Each game has one with its own commands.
/// What arrives, and every failure, reaches the game's handlers on the main thread.
/// </summary>
[OfDevice]
public abstract partial class SocketClient
{
    private const long MaxSockettNoResponseTime = 60;

    private readonly SocketHost m_Host;
    private readonly SocketHandles m_Handles = new();
    private long mLastSocketResponseTime;
    private volatile bool IsRequestting;

    protected SocketClient(SocketHost host)
    {
        m_Host = host;
        PlayerEnd.Runs(ForgetRequests);
    }

    /// <summary>
    /// Takes the data of an answer or push, its text for the player, and its code: 200, the server's, or one of
    /// <see cref="SocketCommandID"/>.
    /// </summary>
    public delegate void SocketHandle(JsonNode? data, string? message, int code);

    /// <summary>Whether the client is in use: its handlers for pushes are registered.</summary>
    public bool mIsListeningSocket { get; private set; }

    /// <summary>The result of an answer or push.</summary>
    public static SocketReply ProcessSocketReceiveData(string data) => SocketReply.Read(data);

    /// <summary>Whether a request with this answer is worth another try.</summary>
    public static bool CheckIfNeedReRequest(int code) => code is SocketCommandID.OnDisConnect or SocketCommandID.RequestTimeOut;

    /// <summary>Connects, and connects again whenever the line breaks.</summary>
    public void StartSocketPlay()
    {
        AddClient(this);
        BeginListenSocket();
    }

    /// <summary>Lets go of the line. What is still to be sent or answered waits for the next start.</summary>
    public void StopSocketPlay(bool isDisconnectServer)
    {
        ApplicationManager.LogDebug("断开Socket");
        EndListenSocket();
        lock (m_Clients)
        {
            m_LastState = CONNECT_STATE.CONNECT_DISCONNECT;
            RemoveClient(this);
            EndAttempt();
            if (isDisconnectServer)
                DisconnectServer();
        }
    }

    /// <summary>
    /// Sends a command as soon as there is a line. Its handler is called once: with the answer, with what went wrong, or after so many
    /// seconds. When the line is known to be lost that happens at once, and nothing is sent.
    /// </summary>
    public void SendRequest(ClientRequest request, SocketHandle? handle, float timeOutTime)
    {
        request.uuid = OauthModuleManager.Uuid;
        lock (m_Clients)
        {
            if (Connected || m_LastState != CONNECT_STATE.CONNECT_DISCONNECT)
            {
                m_RequestQueue.Enqueue(request);
                if (handle is not null)
                    m_Handles.AddRequest(request.Cmd, new(false, ForwardClock.Second, handle, timeOutTime));
                return;
            }
        }
        OnDisconnectSendRequest(handle);
    }

    /// <summary>Registers a handler for what the room sends by itself. Such a one has no time-out.</summary>
    public void AddNotifyCallback(int commandID, SocketHandle handle, int timeOutTime) =>
        m_Handles.AddPush(commandID, new(true, commandID, handle, timeOutTime));

    public void RemoveNotifyCallback(int commandID, SocketHandle handle) => m_Handles.Remove(commandID, handle);

    /// <summary>Handles one received text, on the thread that it came on. A game changes it where its room speaks differently.</summary>
    public virtual void ProcessOneMsg(string data)
    {
        if (ApplicationManager.mIsDebugLog)
            Debug.Log($"[{GetType().Name}]  [Receive]  {Secrets.Hide(data)}");
        HandOut(ProcessSocketReceiveData(data));
    }

    /// <summary>Asks to enter the room, if one of its pages is current.</summary>
    public abstract void RequestEntrySocket(bool isShowMask);

    /// <summary>Registers the game's handlers for pushes.</summary>
    protected abstract void OnBeginListenSocket();

    /// <summary>Removes them, maybe on the thread of the sockets.</summary>
    protected abstract void OnEndListenSocket();

    /// <summary>Sent with each heartbeat.</summary>
    protected virtual JsonNode? LocationData() => null;

    // What the line tells, on the main thread. The code is 0.

    protected virtual void OnResponseDisconnect(JsonNode? data, string? message, int code) { }

    /// <summary>The line is back, after a loss or a stop.</summary>
    protected virtual void OnResponseReconnect(JsonNode? data, string? message, int code) { }

    /// <summary>The first line of this run is there.</summary>
    protected virtual void OnResponseConnectSuccess(JsonNode? data, string? message, int code) { }

    /// <summary>After five seconds there is still no first line.</summary>
    protected virtual void OnResponseConnectTimeOut(JsonNode? data, string? message, int code) { }

    /// <summary>Something could not be sent.</summary>
    protected virtual void OnNotConnectSendRequest(JsonNode? data, string? message, int code) { }

    /// <summary>Brings a message to all who wait for its command.</summary>
    protected void HandOut(SocketReply reply)
    {
        OnReceiveMessage();
        if (reply.Cmd != SocketCommandID.SOCKET_COMMAND_BREAK)
            foreach (var handler in m_Handles.Take(reply.Cmd))
                AppObserver.RunUIAction(new SocketDataPackage(this, 0, reply.RetData, reply.RetMsg, reply.RetCode, handler.Handle));
        // A code below 0 is not from the room, which may still answer.
        if (reply.RetCode >= 0)
            mOpenCommands.End(reply.Cmd);
    }

    /// <summary>Notes that the room has said something.</summary>
    protected void OnReceiveMessage()
    {
        IsRequestting = false;
        mLastSocketResponseTime = ForwardClock.Second;
    }

    /// <summary>What a player has still to send or to hear is nobody else's business.</summary>
    private void ForgetRequests()
    {
        lock (m_Clients)
            m_RequestQueue.Clear();
        m_Handles.ForgetRequests();
    }

    private void OnDisconnectSendRequest(SocketHandle? handle)
    {
        ApplicationManager.LogDebug(">>> Socket 没有连接 发送消息失败");
        handle?.Invoke(null, "", SocketCommandID.NotConnect);
        Announce(SocketCommandID.NotConnect, OnNotConnectSendRequest);
    }

    private void BeginListenSocket()
    {
        if (mIsListeningSocket)
            return;
        mIsListeningSocket = true;
        AppModuleTickManager.AddUpdateCallback(Tick);
        OnBeginListenSocket();
    }

    private void EndListenSocket()
    {
        if (!mIsListeningSocket)
            return;
        mIsListeningSocket = false;
        mLastSocketResponseTime = 0;
        IsRequestting = false;
        AppModuleTickManager.RemoveUpdateCallback(Tick);
        OnEndListenSocket();
    }

    /// <summary>Enters the room again when nothing has come for a minute; once, until something comes.</summary>
    private void Tick()
    {
        var now = ForwardClock.Second;
        if (mLastSocketResponseTime == 0)
            mLastSocketResponseTime = now;
        else if (!IsRequestting && now - mLastSocketResponseTime >= MaxSockettNoResponseTime)
        {
            IsRequestting = true;
            RequestEntrySocket(false);
        }
    }

    private void Announce(int commandID, SocketHandle handle) =>
        AppObserver.RunUIAction(this, commandID, JsonValue.Create(""), "", 0, handle);

    /// <summary>A command on its way to the room.</summary>
    public sealed class ClientRequest
    {
        public int Cmd;
        public JsonObject? Data;
        public JsonNode? Locations;
        public string uuid = "";
    }

    /// <summary>A handler of a command: of one request, or for every push.</summary>
    /// <param name="HandleTimestamp">The second of the request.</param>
    public sealed record HandleRequest(bool mIsPushMessage, long HandleTimestamp, SocketHandle Handle, float mTimeOutTime);
}
