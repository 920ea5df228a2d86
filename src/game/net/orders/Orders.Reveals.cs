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
    public static Order? KeepOpen()
    {
        s_Answered?.IsBeingTold = true;
        return s_Answered;
    }

    /// <summary>The player has been told.</summary>
    public static void Told(Order? order)
    {
        if (order is not null)
            Forget(order);
    }

    /// <summary>A window tells him, if there is anything to tell. Home does if it is taken away from him unread.</summary>
    public static void ToldBy(UIBasePopWindow? window, Order? order)
    {
        if (window is null || order is null)
        {
            Told(order);
            return;
        }
        order.IsBeingTold = true;
        window.WhenRead += () => Forget(order);
        window.WhenTaken += () => Leave(order);
    }
}
