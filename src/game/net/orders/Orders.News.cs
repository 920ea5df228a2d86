namespace Qel.Brenlo;

/// <summary>What the player hears of an order whose page has gone or has given up.</summary>
internal static partial class Orders
{
    /// <summary>How many orders were carried out without their pages hearing of it. What a page shows may be out of date then.</summary>
    public static int SettledLate { get; private set; }

    /// <summary>How many of them went to a game room. Its page shows nothing of what was ordered elsewhere.</summary>
    public static int SettledLateInRooms { get; private set; }

    private static void Settle(Order order, OrderOutcome outcome)
    {
        switch (outcome.status)
        {
            case ServerRequests.Success when IsDone(outcome):
                order.State = OrderState.Settled;
                OauthDataMgr.UpdateAccount(outcome.memberInfo, false, true);
                SettledLate++;
                if (!order.To.StartsWith('/'))
                    SettledLateInRooms++;
                EventTrigger.TriggerMessage((int)UIEventUsage.NotifyLateOrder, order.To, order.At);
                Announce(order, outcome);
                break;
            case 0 when order.Purpose is not null:
                SendAnew(order);
                break;
            default:
                // Its page has said that it failed, if it was still there; but the video was watched for nothing.
                if (order.Purpose is not null)
                    Tell(SerializeManager.DeserializeObject<HttpErrorResponse>(outcome.answer)?.message);
                else if (order.IsAbandoned)
                    Tell("@OrderFailed");
                Forget(order);
                break;
        }
    }

    private static void SendAnew(Order order)
    {
        order.State = OrderState.Unsent;
        order.Number = NewNumber();
        Save();
        if (Array.Find([.. RequestPaths.All], path => path.Path == order.To) is { } path)
            ServerRequests.SendAnew(path, order);
    }

    private static void Announce(Order order, OrderOutcome outcome)
    {
        if (outcome.memberInfo is not { items: { Count: > 0 } prizes })
        {
            Tell(outcome.text);
            Forget(order);
            return;
        }
        Action show = () =>
        {
            if (s_Open.Contains(order))
                ToldBy(APPFunctionJumpManager.S_Instance.EntryMultiplePrize(prizes, null, true, AdvertHomeLocation.None, false), order);
        };
        UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.OrderPrize,
            nameof(HomeAutoPopWindoeWidgetUsage.OrderPrize), PathDefine.UIMultiplePrizeConfirmPagePath, order.Number.GetHashCode(),
            show, true);
    }
}
