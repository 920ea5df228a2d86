using SkiaSharp;

namespace Engine;

/// <summary>
/// Makes costly pictures on other threads, all those of a frame side by side. Who asks for one that is not ready goes without it, and is
/// drawn again when it is.
/// </summary>
internal static class Workshop
{
    private static readonly Dictionary<object, (Task<SKImage> Work, List<Graphic> Customers)> Orders = [];

    /// <summary>The graphic that is being drawn for the screen; without one nobody can wait, and pictures are made on the spot.</summary>
    public static Graphic? Customer { get; set; }

    /// <summary>Whether <see cref="Customer"/> is to be set: only the screen is drawn again.</summary>
    public static bool IsOpen { get; set; }

    public static bool IsBusy => Orders.Count > 0;

    /// <summary>The kept picture under the key; none while it is being made.</summary>
    public static SKImage? Get(object key, Func<SKImage> draw)
    {
        if (Customer is null || PictureCache.Has(key))
            return PictureCache.Get(key, draw);
        if (!Orders.TryGetValue(key, out var order))
            Orders[key] = order = (Task.Run(draw), []);
        order.Customers.Add(Customer);
        return null;
    }

    /// <summary>Waits at most so long for all orders, and has those drawn again whose pictures are ready; false when none is.</summary>
    public static bool Deliver(TimeSpan patience)
    {
        if (!IsBusy)
            return false;
        Task.WaitAny([Task.WhenAll(Orders.Values.Select(static order => order.Work))], patience);
        var ready = Orders.Where(static order => order.Value.Work.IsCompleted).ToList();
        foreach (var (key, (work, customers)) in ready)
        {
            Orders.Remove(key);
            if (work.Exception is { } fault)
            {
                Log.Error($"A picture for {customers[0].Object} can't be made: {fault.GetBaseException()}");
                continue;
            }
            PictureCache.Get(key, () => work.Result);
            customers.ForEach(static customer => customer.OrNull()?.Redraw());
        }
        return ready.Count > 0;
    }
}
