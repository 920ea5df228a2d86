using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// Finds out what has become of every order. When an answer gets lost the server is asked for it by the order's number, as soon as there is
/// a line, also after a new start. Until then no second order goes the same way. If the page that asked has gone or has given up, the player
/// is told where he is.
/// </summary>
internal static partial class Orders
{
    private const int S_AskTimeOut = 5;

    /// <summary>Seconds from what has failed, or from a short message, to the next step.</summary>
    private const float S_Pause = 3;

    /// <summary>The server knows its answers for a week. What a video has earned must not be sent anew after that.</summary>
    private const int S_Days = 6;

    private static List<Order> s_Open = [];
    private static bool s_IsWatching;

    static Orders() => PlayerEnd.Resets(typeof(Orders));

    /// <summary>Whether something that a video has earned waits for a line to its room.</summary>
    public static bool HasUnsent => s_Open.Exists(static order => order.State == OrderState.Unsent);

    /// <summary>Whether a video was watched for this whose reward is still on its way.</summary>
    public static bool IsEarned(WatchType purpose) => s_Open.Exists(order => order.Purpose == purpose && !order.IsKnown);

    /// <summary>Whether the outcome of an order that went this way is unknown.</summary>
    public static bool IsOpen(OrderWay way) => s_Open.Exists(order => order.Way == way && !order.IsKnown);

    /// <summary>Whether the page still waits for the answer.</summary>
    public static bool IsAwaited(Order order) => order.State == OrderState.Awaited && s_Open.Contains(order);

    /// <summary>The orders to a room that stand like this.</summary>
    public static List<Order> Of(string room, OrderState state) => s_Open.FindAll(order => order.State == state && order.Way.To == room);

    /// <summary>Nobody waits for the answer any more. The player hears of it as soon as it is known.</summary>
    public static void Leave(Order order)
    {
        order.State = OrderState.Left;
        WatchSoon();
    }

    /// <summary>A player has signed in: finds out what an earlier run has left open, and tells what home's line had yet to show.</summary>
    public static void Resume()
    {
        foreach (var order in s_Open.Where(static order => order.State == OrderState.Known))
            order.State = OrderState.Left;
        var since = DateTime_Ex.ToTimestamp_Second(DateTime_Ex.UtcNow.AddDays(-S_Days));
        s_Open.AddRange(Kept(OauthDataMgr.Uid).Where(order => order.At > since && !s_Open.Exists(known => known.Number == order.Number)));
        WatchSoon();
    }

    /// <summary>Asks what has become of an order; none when that answer got lost too, or is about an earlier number of it.</summary>
    private static void Ask(Order order, bool isShowMask, Action<OrderOutcome?> take)
    {
        var number = order.Number;
        ServerRequests.Post<ResponseModelOfOrderOutcome>(RequestPaths.GetOrderOutcomeUrl,
            (reply, _) => take(number == order.Number ? reply?.data : null), isShowMask, S_AskTimeOut, ("number", number));
    }

    /// <summary>Whether it was carried out: some refusals come as ordinary replies with a code of their own.</summary>
    private static bool IsDone(OrderOutcome outcome) => outcome.status == ServerRequests.Success
        && SerializeManager.DeserializeObject<HttpErrorResponse>(outcome.answer) is not { code: not (0 or ServerRequests.Success) };

    private static void WatchSoon()
    {
        if (s_IsWatching || !s_Open.Exists(static order => order.State == OrderState.Left))
            return;
        s_IsWatching = true;
        Watch();
    }

    /// <summary>Asks for one after the other until all are known.</summary>
    private static void Watch()
    {
        if (s_Open.Find(static order => order.State == OrderState.Left) is not { } order)
        {
            s_IsWatching = false;
            return;
        }
        Ask(order, isShowMask: false, outcome =>
        {
            var isTold = outcome is not null && TakeLate(order, outcome);
            // The server believes in no video that ends right after another one.
            var isNextTooSoon = order.State == OrderState.Unsent
                && s_Open.Exists(static next => next is { State: OrderState.Left, Purpose: not null });
            if (outcome is null || isTold || isNextTooSoon)
                Later(Watch);
            else
                Watch();
        });
    }

    /// <summary>Does something after a pause, if the player is still there. What the last order has brought is read first.</summary>
    private static void Later(Action action)
    {
        AsyncManager.S_Instance.StartRoutine(Pause(PlayerEnd.Count));

        IEnumerator Pause(int player)
        {
            yield return Wait.Seconds(S_Pause);
            while (IsTelling)
                yield return null;
            if (player == PlayerEnd.Count)
                action();
        }
    }

    private static void Close(Order order)
    {
        if (s_Open.Remove(order))
            Save();
    }

    private static void Save() => Keep(OauthDataMgr.Uid, s_Open);

    /// <summary>It is on the disk before anything is sent: the game may be killed at any moment.</summary>
    private static void Keep(long uid, List<Order> orders)
    {
        if (orders.Count == 0)
            PlayerPrefsManager.DeleteKey(KeyOf(uid));
        else
            PlayerPrefsManager.SetString(KeyOf(uid), SerializeManager.SerializeObject(orders));
        PlayerPrefsManager.Save();
    }

    private static List<Order> Kept(long uid) => PlayerPrefsManager.HasKey(KeyOf(uid))
        ? SerializeManager.DeserializeObject<List<Order>>(PlayerPrefsManager.GetString(KeyOf(uid), "")) ?? []
        : [];

    private static string KeyOf(long uid) => string.Format(PlayerPrefsKeyDefine.OpenOrders, uid);
}
