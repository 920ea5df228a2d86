namespace Qel.Brenlo;

/// <summary>What the player hears of an order whose page has gone or has given up.</summary>
internal static partial class Orders
{
    /// <summary>How many orders were carried out without their pages hearing of it. What a page shows may be out of date then.</summary>
    public static int SettledLate { get; private set; }

    /// <summary>How many of them went to a game room. Its page shows nothing of what was ordered elsewhere.</summary>
    public static int SettledLateInRooms { get; private set; }

    /// <summary>Takes an outcome that no page waits for. Says whether a short message tells of it, which is read before the next one comes.</summary>
    private static bool TakeLate(Order order, OrderOutcome outcome)
    {
        // A press may have asked at the same time.
        if (order.State != OrderState.Left || !s_Open.Contains(order))
            return false;
        if (IsDone(outcome))
        {
            order.State = OrderState.Known;
            OauthDataMgr.UpdateAccount(outcome.memberInfo, false, true);
            SettledLate++;
            if (order.Way.IsToRoom)
                SettledLateInRooms++;
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifyLateOrder, order.Way, order.At);
            return Announce(order, outcome);
        }
        if (order.Purpose is not null && IsWorthAnother(outcome.status))
        {
            SendAnew(order);
            return false;
        }
        Close(order);
        if (order.IsUnasked)
            return false;
        // A video was watched for nothing, so he reads why.
        var reason = order.Purpose is null ? null : SerializeManager.DeserializeObject<HttpErrorResponse>(outcome.answer)?.message;
        TellAnywhere(reason ?? "@OrderFailed", S_Pause);
        return true;
    }

    private static bool Announce(Order order, OrderOutcome outcome)
    {
        var prizes = outcome.memberInfo?.items ?? [];
        if (prizes.Count == 0 || !IsHomeTelling(order))
        {
            var isNews = prizes.Count > 0 || !order.IsUnasked;
            if (isNews)
                TellAnywhere(outcome.text, S_Pause);
            Close(order);
            return isNews;
        }
        Action show = () =>
        {
            if (s_Open.Contains(order))
                TellBy(APPFunctionJumpManager.S_Instance.EntryMultiplePrize(prizes, null, true, AdvertHomeLocation.None, false), order);
        };
        UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.OrderPrize,
            nameof(HomeAutoPopWindoeWidgetUsage.OrderPrize), PathDefine.UIMultiplePrizeConfirmPagePath, order.Number.GetHashCode(),
            show, true);
        return false;
    }

    /// <summary>
    /// Home shows prizes in a window of their own. Who waits for word doesn't have to go there, nor to close the sheet that has ordered them.
    /// </summary>
    private static bool IsHomeTelling(Order order) =>
        !order.IsPromised || (UIHomeAutoPopupManager.IsAtHomePage && !UIHomeAutoPopupManager.IsSheetOpen);

    /// <summary>Whether a message that he hears only once still stands. The next one waits for it.</summary>
    private static bool IsTelling =>
        UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIGenerateTextPopWindowName, 1) is { mBelongChangePage: null };
}
