using System.Collections.Concurrent;
using System.Net.Security;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using Qel.Protocol.Sockets;

namespace Qel.Brenlo;

/// <summary>One established connection to a game room: texts come and go in frames. It never closes itself.</summary>
[OfDevice]
public sealed class SocketProtocol(TcpClient m_Socket, SslStream m_SslStream, Action<SocketProtocol, string> m_ReadCallback)
{
    private const int LongText = 1024;

    /// <summary>The lines that are being read, and how many texts each has handed on.</summary>
    private static readonly ConcurrentDictionary<SocketProtocol, long> S_Heard = [];

    private readonly byte[] m_SmallBuf = new byte[512];
    private readonly FrameReader mReader = new();
    private Task mWriting = Task.CompletedTask;
    private volatile bool mIsClosed;

    /// <summary>
    /// For each open line of the app, how many texts have arrived on it. A clock that is moved by hand waits for those on their way.
    /// </summary>
    public static long[] HeardTexts => [.. S_Heard.Values];

    /// <summary>Whether it was closed, or the other side is gone.</summary>
    public bool Closed => mIsClosed || !IsListening || !m_Socket.Connected;

    /// <summary>Whether anything can still arrive.</summary>
    public bool IsListening { get; private set; } = true;

    /// <summary>Whether the last frame is still on its way out. Only one may be, so that each arrives whole.</summary>
    public bool IsSending => !mWriting.IsCompleted;

    /// <summary>Sends a command with what every command carries. Not while <see cref="IsSending"/>.</summary>
    public void SendMsg(int cmd, JsonObject? data, JsonNode? locations, string uuid)
    {
        var text = SerializeManager.SerializeObject(new SocketRequest
        {
            version = ApplicationManager.mAppVersion,
            cmd = cmd,
            lang = LanguageController.GetLanguageString(LanguageController.GetLanguageType()),
            uid = OauthDataMgr.Uid,
            token = OauthDataMgr.GetAuthorzationToken_Socket(),
            ssid = SocketLoginManager.SessionId,
            data = data ?? [],
            locations = locations,
            uuid = uuid.Length > 0 ? uuid : null,
        }) ?? "";
        if (ApplicationManager.mIsDebugLog)
            Debug.Log("[Socket  Send] " + Secrets.Hide(text));
        if (ApplicationManager.mIsDebugLog && text.Length > LongText)
            Debug.Log("SendMsg:{0} ...", string.Concat(Secrets.Hide(text).Take(LongText)));
        mWriting = Write(FrameWriter.Write(text));
    }

    /// <summary>
    /// Hands on each text that arrives, in order, until the connection ends or talks nonsense. Then it counts as closed, and its client
    /// looks for a new one.
    /// </summary>
    public async Task BeginRead()
    {
        S_Heard[this] = 0;
        try
        {
            while (await m_SslStream.ReadAsync(m_SmallBuf) is > 0 and var count && ReadData(m_SmallBuf.AsSpan(0, count)))
            {
            }
        }
        catch (Exception exception) when (IsOfTheNetwork(exception))
        {
            if (!mIsClosed)
                Debug.LogError("Read socket exception: {0}", exception.Message);
        }
        IsListening = false;
        S_Heard.TryRemove(this, out _);
    }

    public void Close()
    {
        mIsClosed = true;
        S_Heard.TryRemove(this, out _);
        m_SslStream.Dispose();
    }

    /// <summary>False when the rest of the stream makes no sense.</summary>
    private bool ReadData(ReadOnlySpan<byte> bytes)
    {
        while (true)
        {
            switch (mReader.Read(ref bytes, out var text))
            {
                case FrameResult.Text:
                    m_ReadCallback(this, text!);
                    if (S_Heard.TryGetValue(this, out var heard))
                        S_Heard.TryUpdate(this, heard + 1, heard);
                    break;
                case FrameResult.BadMarker:
                    Debug.LogError("头标志位信息不对，直接忽略该条数据[{0}]!", mReader.Marker);
                    break;
                case FrameResult.BadLength:
                    Debug.LogWarning($"buf长度[{mReader.Length}]不对，直接忽略该条数据!");
                    break;
                case FrameResult.BadPayload:
                    Debug.Log("ReadData error: the payload does not inflate");
                    return false;
                default:
                    return true;
            }
        }
    }

    private async Task Write(byte[] frame)
    {
        try
        {
            await m_SslStream.WriteAsync(frame);
        }
        catch (Exception exception) when (IsOfTheNetwork(exception))
        {
            if (!mIsClosed)
                Debug.LogError("WriteData error: " + exception.Message);
        }
    }

    private static bool IsOfTheNetwork(Exception exception) =>
        exception is IOException or ObjectDisposedException or InvalidOperationException;
}
