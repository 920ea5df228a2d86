using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// What the lines of all games share: a table of pushes, requests that a page waits for behind the loading mask, and leaving.
/// </summary>
/// <param name="room">Names the room in orders that are kept until a later version has found out what has become of them: it stays.</param>
public abstract class PageSocketClient(SocketHost host, string room) : SocketClient(host)
{
    /// <summary>How long an answer may take.</summary>
    protected const float ReplySeconds = 10;

    private const float SpinnerSeconds = 2;

    /// <summary>The keys of the requests that hold the loading mask.</summary>
    private readonly List<string> mMaskedRequests = [];

    private readonly RoomNotice mNotice = new();
    private int mLateOrders;

    protected string Room { get; } = room;

    /// <summary>What the room sends by itself, and who takes it. The same handlers every time, so that they can be removed again.</summary>
    protected abstract (int Command, SocketHandle Handle)[] Pushes { get; }

    /// <summary>Whether the current page lacks what the room should have sent. When that lasts, the player is told.</summary>
    protected virtual bool IsPageWaiting => false;

    /// <summary>Whether the page can take what has become known late.</summary>
    protected virtual bool CanEnterAnew => true;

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
        var player = PlayerEnd.Count;
        SendRequest(new() { Cmd = command, Data = fields }, (data, message, code) =>
        {
            if (maskKey is not null && mMaskedRequests.Remove(maskKey))
                UILoadingMaskPage.HideUILoadingMask(maskKey, false);
            if (player == PlayerEnd.Count)
                reply(data, message, code);
        }, seconds);
    }

    /// <summary>The same for what costs or gives something: an answer that gets lost is found again.</summary>
    protected void Order(int command, JsonObject fields, string maskKey, SocketHandle reply, float seconds = ReplySeconds)
    {
        var named = fields.Select(static field => (field.Key, $"{field.Value}")).ToList();
        Orders.Send(new(new(Room, command), IsMasked: true, named, SendOrder, HandOut, Fail));

        void SendOrder(Order order)
        {
            fields["order"] = order.Number;
            Ask(command, fields, maskKey, (data, message, code) =>
            {
                if (Orders.IsAwaited(order))
                    Orders.Take(order, IsLost(order, data, code) ? Orders.Lost : code, code == SocketCommandID.SOCKET_CODE_SUCCESS,
                        () => reply(data, message, code));
            }, seconds);
        }

        void HandOut(OrderOutcome outcome)
        {
            var answer = ProcessSocketReceiveData(outcome.answer ?? "");
            reply(answer.RetData, answer.RetMsg, answer.RetCode);
        }

        void Fail(HttpErrorResponse error) => reply(null, error.message, error.code switch
        {
            Orders.Lost => SocketCommandID.NotConnect,
            UnityNetworkManager.Late => SocketCommandID.RequestTimeOut,
            _ => (int)error.code,
        });
    }

    /// <summary>
    /// Lets go of the line, and of the masks that wait for it: on a stopped line nothing is answered and nothing times out.
    /// </summary>
    protected void HangUp()
    {
        StopSocketPlay(true);
        Orders.Of(Room, OrderState.Awaited).ForEach(Orders.Leave);
        mNotice.Hide();
        mMaskedRequests.ForEach(static key => UILoadingMaskPage.HideUILoadingMask(key, false));
        mMaskedRequests.Clear();
    }

    protected override void OnBeginListenSocket()
    {
        foreach (var (command, handle) in Pushes)
            AddNotifyCallback(command, handle, 0);
        mLateOrders = Orders.SettledLateInRooms;
        AppModuleTickManager.AddUpdateCallback(FollowPage);
    }

    protected override void OnEndListenSocket()
    {
        foreach (var (command, handle) in Pushes)
            RemoveNotifyCallback(command, handle);
        AppModuleTickManager.RemoveUpdateCallback(FollowPage);
    }

    private static bool IsLost(Order order, JsonNode? data, int code)
    {
        // An earlier command of this kind may be answered late. Then the answer to this one goes to nobody.
        if (data?["order"] is { } number && $"{number}" != order.Number)
            return true;
        // A video has been watched, even if there is no line to say so.
        return CheckIfNeedReRequest(code) || (order.Purpose is not null && code == SocketCommandID.NotConnect);
    }

    private void FollowPage()
    {
        mNotice.Follow(IsPageWaiting, TryAgain);
        if (!Connected)
            return;
        if (Orders.HasUnsent)
            Orders.Of(Room, OrderState.Unsent).ForEach(SendEarned);
        if (mLateOrders == Orders.SettledLateInRooms || !CanEnterAnew)
            return;
        // What the page shows is from before that order.
        mLateOrders = Orders.SettledLateInRooms;
        RequestEntrySocket(false);
    }

    /// <summary>Sends once more what a video has earned in this room and never arrived.</summary>
    private void SendEarned(Order order)
    {
        order.State = OrderState.Awaited;
        var fields = new JsonObject(order.Fields!.Select(static field => KeyValuePair.Create(field.Key, (JsonNode?)field.Value)));
        fields["order"] = order.Number;
        Ask(order.Way.Command, fields, null, (_, _, code) =>
        {
            if (Orders.IsAwaited(order))
                Orders.TakeAnew(order, code == SocketCommandID.SOCKET_CODE_SUCCESS);
        });
    }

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
