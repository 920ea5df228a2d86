using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>
/// Finds out what has become of every order. When an answer gets lost the server is asked for it by the order's number, as soon as there is
/// a line, also after a new start. Until then no second order goes the same way. If the page that asked has gone, home's line of windows
/// tells what the player got, or a short message what was done.
/// </summary>
internal static partial class Orders
{
    private const int S_AskTimeOut = 5;
    private const int S_Conflict = 409;

    /// <summary>Seconds from what has failed to the next try.</summary>
    private const float S_Pause = 3;

    /// <summary>The server knows its answers for a week. What a video has earned must not be sent anew after that.</summary>
    private const int S_Days = 6;

    private static List<Order> s_Open = [];
    private static bool s_IsWatching;

    /// <summary>The video whose reward is being asked for.</summary>
    private static EarnedBy? s_Video;

    static Orders() => PlayerEnd.Resets(typeof(Orders));

    /// <summary>Whether a video was watched for this whose reward is still on its way.</summary>
    public static bool IsEarned(WatchType purpose) => s_Open.Exists(order => order.Purpose == purpose && order.State != OrderState.Settled);

    /// <summary>Whether something that a video has earned waits for a line to its room.</summary>
    public static bool HasUnsent => s_Open.Exists(static order => order.State == OrderState.Unsent);

    /// <summary>Sends the order that a video has paid for.</summary>
    public static void Earn(EarnedBy video, Action request)
    {
        s_Video = video;
        try
        {
            request();
        }
        finally
        {
            s_Video = null;
        }
    }

    /// <summary>Begins an order; none while the outcome of an earlier one is unknown.</summary>
    /// <param name="isPressed">The player waits for it; what the app orders by itself stands in nobody's way.</param>
    public static Order? Begin(string to, bool isPressed, IEnumerable<(string Name, string Value)> fields)
    {
        if (isPressed && s_Video is null && s_Open.Exists(order => order.To == to && order.State != OrderState.Settled))
            return null;
        var order = new Order
        {
            Number = NewNumber(),
            To = to,
            At = DateTime_Ex.UtcNowToTimestamp_Second(),
            Purpose = s_Video?.Purpose,
            Fields = s_Video is null ? null : fields.ToDictionary(),
            Page = s_Video?.Page ?? UIPageManager.Changes,
            State = OrderState.Awaited,
        };
        if (s_Video is { } video && video.Uid != OauthDataMgr.Uid)
        {
            Keep(video.Uid, [.. Kept(video.Uid), order]);
            return null;
        }
        s_Open.Add(order);
        Save();
        return order;
    }

    /// <summary>
    /// An earlier order went the same way, and its answer got lost: finds out now what has become of it. The new one goes on
    /// if that one never arrived; else it is refused, with the reason.
    /// </summary>
    public static void MakeWay(string to, bool isShowMask, Action goOn, Action<HttpErrorResponse> refuse)
    {
        // A video of another player waits for him, and nothing of this one's stands in its way.
        if (s_Video is null && s_Open.Find(order => order.To == to && order.State == OrderState.Left) is { } order)
            Ask(order, isShowMask, outcome =>
            {
                if (order.State != OrderState.Left)
                    refuse(Refusal("@OrderAwaited"));
                else if (outcome is null)
                    refuse(Refusal("@connectErrorFailed"));
                else
                {
                    Settle(order, outcome);
                    if (IsDone(outcome))
                        refuse(Refusal(outcome.text));
                    else
                        goOn();
                }
            });
        else
            AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Null, () => refuse(Refusal("@OrderAwaited")));
    }

    /// <summary>The order has got its answer, which the action hands out. If nothing shows it, as the page has gone, it is told.</summary>
    public static void End(Order order, bool isDone, Action handOut)
    {
        order.State = OrderState.Settled;
        // Asked before, as the answer itself may lead to another page.
        var isPageGone = order.Page != UIPageManager.Changes;
        var windows = UIPageManager.ShownWindows;
        if (isDone)
            OauthDataMgr.AccountUpdates++;
        s_Answered = isDone ? order : null;
        try
        {
            handOut();
        }
        finally
        {
            s_Answered = null;
            if (!order.IsBeingTold && isDone && isPageGone && windows == UIPageManager.ShownWindows)
                Leave(order);
            else if (!order.IsBeingTold)
                Forget(order);
        }
    }

    /// <summary>
    /// The answer got lost: gets it once more from the server. Where that is not possible the page hears that it failed, and whether
    /// that is certain.
    /// </summary>
    public static void Recover(Order order, bool isShowMask, Action<bool> fail, Action<OrderOutcome> handOut) =>
        Ask(order, isShowMask, outcome =>
        {
            if (outcome is { status: not 0 })
            {
                End(order, IsDone(outcome), () => handOut(outcome));
                return;
            }
            if (outcome is null || order.Purpose is not null)
                Leave(order);
            else
                Forget(order);
            fail(outcome is not null);
        });

    /// <summary>Whether the page still waits for the answer.</summary>
    public static bool IsAwaited(Order order) => order.State == OrderState.Awaited && s_Open.Contains(order);

    /// <summary>The orders to a room that stand like this.</summary>
    public static List<Order> Of(string room, OrderState state) =>
        s_Open.FindAll(order => order.State == state && order.To.StartsWith(room, StringComparison.Ordinal));

    /// <summary>The line to a room is given up, and with it what its page waits for.</summary>
    public static void Abandon(string room)
    {
        foreach (var order in Of(room, OrderState.Awaited))
        {
            order.IsAbandoned = true;
            Leave(order);
        }
    }

    /// <summary>Nobody waits for the answer any more. The player hears of it as soon as it is known.</summary>
    public static void Leave(Order order)
    {
        order.State = OrderState.Left;
        order.IsBeingTold = false;
        WatchSoon();
    }

    /// <summary>What was sent anew has been answered. After a failure the next try waits, or a broken server would be flooded.</summary>
    public static void EndAnew(Order order, bool isDone)
    {
        if (isDone)
            Leave(order);
        else
            Later(() => Leave(order));
    }

    /// <summary>Asks what has become of an order; none when that answer got lost too, or is about an earlier number of it.</summary>
    private static void Ask(Order order, bool isShowMask, Action<OrderOutcome?> take)
    {
        var number = order.Number;
        ServerRequests.Post<ResponseModelOfOrderOutcome>(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.GetOrderOutcomeUrl,
            (reply, _) => take(number == order.Number ? reply?.data : null), isShowMask, S_AskTimeOut, ("number", number));
    }

    /// <summary>Whether it was carried out: some refusals come as ordinary replies with a code of their own.</summary>
    private static bool IsDone(OrderOutcome outcome) => outcome.status == ServerRequests.Success
        && SerializeManager.DeserializeObject<HttpErrorResponse>(outcome.answer) is not { code: not (0 or ServerRequests.Success) };

    /// <summary>A player has signed in: finds out what an earlier run has left open, and tells what home's line had yet to show.</summary>
    public static void Resume()
    {
        foreach (var order in s_Open.Where(static order => order is { State: OrderState.Settled, IsBeingTold: false }))
            order.State = OrderState.Left;
        var since = DateTime_Ex.ToTimestamp_Second(DateTime_Ex.UtcNow.AddDays(-S_Days));
        s_Open.AddRange(Kept(OauthDataMgr.Uid).Where(order => order.At > since && !s_Open.Exists(known => known.Number == order.Number)));
        WatchSoon();
    }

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
            if (outcome is not null && order.State == OrderState.Left && s_Open.Contains(order))
                Settle(order, outcome);
            // The server believes in no video that ends right after another one.
            var isNextTooSoon = order.State == OrderState.Unsent
                && s_Open.Exists(static next => next is { State: OrderState.Left, Purpose: not null });
            if (outcome is null || isNextTooSoon)
                Later(Watch);
            else
                Watch();
        });
    }

    /// <summary>Does something after a pause, if the player is still there.</summary>
    private static void Later(Action action)
    {
        var player = PlayerEnd.Count;
        AsyncManager.DelayDoActionAuto(S_Pause, () =>
        {
            if (player == PlayerEnd.Count)
                action();
        });
    }

    private static HttpErrorResponse Refusal(string? text) =>
        new() { code = S_Conflict, message = LocalizationManager.LocalizationStringCheck(text) };

    private static void Forget(Order order)
    {
        if (s_Open.Remove(order))
            Save();
    }

    private static void Save() => Keep(OauthDataMgr.Uid, s_Open);

    private static void Keep(long uid, List<Order> orders)
    {
        if (orders.Count == 0)
            PlayerPrefsManager.DeleteKey(KeyOf(uid));
        else
            PlayerPrefsManager.SetString(KeyOf(uid), SerializeManager.SerializeObject(orders));
    }

    private static List<Order> Kept(long uid) => PlayerPrefsManager.HasKey(KeyOf(uid))
        ? SerializeManager.DeserializeObject<List<Order>>(PlayerPrefsManager.GetString(KeyOf(uid), "")) ?? []
        : [];

    private static string KeyOf(long uid) => string.Format(PlayerPrefsKeyDefine.OpenOrders, uid);

    private static string NewNumber() => Guid.NewGuid().ToString("N");
}
