using Corvane.Localization;

namespace Qel.Brenlo;

/// <summary>The road of every order, to a path or to a room, until its answer is there or is given up.</summary>
internal static partial class Orders
{
    /// <summary>The code of an order that wasn't sent because of an earlier one. What has ordered it stays as it was.</summary>
    public const long NotSent = 409;

    /// <summary>The code of what got no answer.</summary>
    public const long Lost = 0;

    private const int S_Unauthorized = 401;
    private const int S_TooSoon = 429;
    private const int S_ServerFault = 500;

    /// <summary>The video whose reward is being asked for.</summary>
    private static EarnedBy? s_Video;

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

    /// <summary>Sends an order, unless the outcome of an earlier one that went the same way is unknown.</summary>
    public static void Send(OrderSlip slip)
    {
        var gift = s_Video is { IsGift: true } ? s_Video : null;
        if (slip.IsMasked && gift is null && IsOpen(slip.Way))
        {
            MakeWay(slip);
            return;
        }
        var order = new Order
        {
            Number = NewNumber(),
            Way = slip.Way,
            At = DateTime_Ex.UtcNowToTimestamp_Second(),
            Purpose = gift?.Purpose,
            IsUnasked = gift is null && !slip.IsMasked,
            Fields = gift is null ? null : slip.Fields.ToDictionary(),
            Slip = slip,
            Page = s_Video?.Page ?? UIPageManager.Changes,
            State = OrderState.Awaited,
        };
        if (s_Video is { } video && video.Uid != OauthDataMgr.Uid)
        {
            // It waits for the player who has watched it.
            Keep(video.Uid, [.. Kept(video.Uid), order]);
            return;
        }
        s_Open.Add(order);
        Save();
        slip.Send(order);
    }

    /// <summary>
    /// Takes what has come back. An answer that got lost is asked for first, and what a video has earned is sent anew after a fault of the
    /// server too.
    /// </summary>
    public static void Take(Order order, long code, bool isDone, Action handOut)
    {
        if (code is Lost or UnityNetworkManager.Late)
            Recover(order);
        else if (order.Purpose is not null && IsWorthAnother(code))
            Promise(order);
        else
            HandOut(order, isDone, handOut);
    }

    /// <summary>What was sent anew has been answered. After a failure the next try waits, or a broken server would be flooded.</summary>
    public static void TakeAnew(Order order, bool isDone)
    {
        if (isDone)
            Leave(order);
        else
            Later(() => Leave(order));
    }

    /// <summary>
    /// Finds out now what has become of the earlier order. The new one goes on if that one was never carried out; else it stays where it is.
    /// </summary>
    private static void MakeWay(OrderSlip slip)
    {
        if (s_Open.Find(order => order.Way == slip.Way && order.State == OrderState.Left) is not { } order)
        {
            AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Null, () => Refuse("@OrderAwaited"));
            return;
        }
        Ask(order, slip.IsMasked, outcome =>
        {
            if (outcome is null)
            {
                Refuse("@OrderAwaited");
                return;
            }
            TakeLate(order, outcome);
            if (IsDone(outcome))
                Refuse(outcome.text);
            else
                Send(slip);
        });

        void Refuse(string? earlier) =>
            slip.Fail(Error(NotSent, Say("@OrderNotSent", LocalizationManager.LocalizationStringCheck(earlier))));
    }

    /// <summary>Gets the answer once more from the server. If it never had the order, the page hears that it failed.</summary>
    private static void Recover(Order order) => Ask(order, order.Slip!.IsMasked, outcome =>
    {
        if (!IsAwaited(order))
            return;
        if (outcome is null || (order.Purpose is not null && IsWorthAnother(outcome.status)))
            Promise(order);
        else if (outcome.status != 0)
            HandOut(order, IsDone(outcome), () => order.Slip.HandOut(outcome));
        else
        {
            Close(order);
            order.Slip.Fail(Error(Lost, Say("@connectErrorFailed")));
        }
    });

    /// <summary>The page waits no longer. The player reads that he'll be told.</summary>
    private static void Promise(Order order)
    {
        order.IsPromised = true;
        Leave(order);
        order.Slip!.Fail(Error(UnityNetworkManager.Late, Say(order.Purpose is null ? "@OrderUnknown" : "@RewardAwaited")));
    }

    /// <summary>The order has got its answer, which the action hands out. If nothing shows it, as the page has gone, it is told.</summary>
    private static void HandOut(Order order, bool isDone, Action handOut)
    {
        order.State = OrderState.Known;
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
            var isUntold = isDone && isPageGone && windows == UIPageManager.ShownWindows;
            if (order.State == OrderState.Known && isUntold)
                Leave(order);
            else if (order.State == OrderState.Known)
                Close(order);
        }
    }

    private static void SendAnew(Order order)
    {
        order.State = OrderState.Unsent;
        order.Number = NewNumber();
        Save();
        order.Way.SendAnew(order);
    }

    /// <summary>Whether what a video has earned may still be had after this answer: it never arrived, or the server wasn't ready for it.</summary>
    private static bool IsWorthAnother(long code) => code is Lost or S_Unauthorized or S_TooSoon or >= S_ServerFault;

    private static HttpErrorResponse Error(long code, string text) => new() { code = code, message = text };

    private static string NewNumber() => Guid.NewGuid().ToString("N");
}
