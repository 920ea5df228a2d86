using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// What the lines of all games share: a table of pushes, requests that a page waits for behind the loading mask, and leaving.
/// </summary>
public abstract class PageSocketClient(SocketHost host) : SocketClient(host)
{
    /// <summary>How long an answer may take.</summary>
    protected const float ReplySeconds = 10;

    private const float SpinnerSeconds = 2;

    /// <summary>The keys of the requests that hold the loading mask.</summary>
    private readonly List<string> mMaskedRequests = [];

    private readonly RoomNotice mNotice = new();

    /// <summary>What the room sends by itself, and who takes it. The same handlers every time, so that they can be removed again.</summary>
    protected abstract (int Command, SocketHandle Handle)[] Pushes { get; }

    /// <summary>Whether the current page lacks what the room should have sent. When that lasts, the player is told.</summary>
    protected virtual bool IsPageWaiting => false;

    /// <summary>Asks again in a second, if the answer is still wanted then.</summary>
    protected static void Retry(Func<bool> isStillWanted, Action request) =>
        AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Second_1, () =>
        {
            if (isStillWanted())
                request();
        });

    /// <summary>What an answer or push holds; none when it has failed.</summary>
    protected static T? Read<T>(JsonNode? data, int code) where T : class =>
        code == SocketCommandID.SOCKET_CODE_SUCCESS ? SerializeManager.DeserializeObject<T>(data) : null;

    /// <summary>Sends a command; with a key the loading mask stands until its answer.</summary>
    protected void Ask(int command, JsonObject? fields, string? maskKey, SocketHandle reply, float seconds = ReplySeconds)
    {
        if (maskKey is not null)
        {
            mMaskedRequests.Add(maskKey);
            UILoadingMaskPage.ShowUILoadingMask(maskKey, SpinnerSeconds);
        }
        SendRequest(new() { Cmd = command, Data = fields }, (data, message, code) =>
        {
            if (maskKey is not null && mMaskedRequests.Remove(maskKey))
                UILoadingMaskPage.HideUILoadingMask(maskKey, false);
            reply(data, message, code);
        }, seconds);
    }

    /// <summary>
    /// Lets go of the line, and of the masks that wait for it: on a stopped line nothing is answered and nothing times out.
    /// </summary>
    protected void HangUp()
    {
        StopSocketPlay(true);
        mNotice.Hide();
        mMaskedRequests.ForEach(static key => UILoadingMaskPage.HideUILoadingMask(key, false));
        mMaskedRequests.Clear();
    }

    protected override void OnBeginListenSocket()
    {
        foreach (var (command, handle) in Pushes)
            AddNotifyCallback(command, handle, 0);
        AppModuleTickManager.AddUpdateCallback(FollowPage);
    }

    protected override void OnEndListenSocket()
    {
        foreach (var (command, handle) in Pushes)
            RemoveNotifyCallback(command, handle);
        AppModuleTickManager.RemoveUpdateCallback(FollowPage);
    }

    private void FollowPage() => mNotice.Follow(IsPageWaiting, TryAgain);

    private void TryAgain()
    {
        if (Connected)
        {
            RequestEntrySocket(true);
            return;
        }

        HangUp();
        StartSocketPlay();
    }
}
