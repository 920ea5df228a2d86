namespace Qel.Brenlo;

/// <summary>
/// Some pages tell what an order has brought only after a show: a wheel turns, a chest opens. Until it is told the order stays open, so
/// that home tells it when the page is left before, or the game ends.
/// </summary>
internal static partial class Orders
{
    /// <summary>The order whose answer is being handed out.</summary>
    private static Order? s_Answered;

    /// <summary>Called with the answer, by a page that tells it later: gives it the order, which it ends by one of the following.</summary>
    public static Order? BeginTelling()
    {
        s_Answered?.State = OrderState.BeingTold;
        return s_Answered;
    }

    /// <summary>The player has been told.</summary>
    public static void EndTelling(Order? order)
    {
        if (order is not null)
            Close(order);
    }

    /// <summary>A window tells him at once what the answer has brought that is being handed out, if there is one.</summary>
    public static void TellBy(UIBasePopWindow? window)
    {
        if (window is not null)
            TellBy(window, BeginTelling());
    }

    /// <summary>A window tells him, if there is anything to tell. Home does if it is taken away from him unread.</summary>
    public static void TellBy(UIBasePopWindow? window, Order? order)
    {
        if (window is null || order is null)
        {
            EndTelling(order);
            return;
        }
        order.State = OrderState.BeingTold;
        window.WhenRead += () => Close(order);
        window.WhenTaken += () => Leave(order);
    }
}
