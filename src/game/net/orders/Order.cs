using System.Text.Json.Serialization;

namespace Qel.Brenlo;

/// <summary>Something that costs or gives, until the player knows what has become of it. It outlives the run.</summary>
internal sealed class Order
{
    /// <summary>Names it to the server.</summary>
    public string Number { get; set; } = "";

    public OrderWay Way { get; set; }

    /// <summary>Reads the way of an order that an earlier version has left open.</summary>
    public string To { set => Way = OrderWay.OfFormer(value); }

    /// <summary>When it was first sent, in Unix seconds.</summary>
    public long At { get; set; }

    /// <summary>The video that has paid for it. Such an order is sent anew until it has arrived.</summary>
    public WatchType? Purpose { get; set; }

    /// <summary>The app has ordered it by itself, so the player hears of it only if it has brought something.</summary>
    public bool IsUnasked { get; set; }

    /// <summary>What it takes to send it anew.</summary>
    public Dictionary<string, string>? Fields { get; set; }

    /// <summary>Who waits for it in this run.</summary>
    [JsonIgnore]
    public OrderSlip? Slip { get; init; }

    /// <summary>How often the page had changed when it was sent; a later run has left that page.</summary>
    [JsonIgnore]
    public int Page { get; init; } = -1;

    /// <summary>The player has read that he'll be told what has become of it.</summary>
    [JsonIgnore]
    public bool IsPromised { get; set; }

    [JsonIgnore]
    public OrderState State { get; set; } = OrderState.Left;

    /// <summary>Whether its outcome is known.</summary>
    [JsonIgnore]
    public bool IsKnown => State is OrderState.Known or OrderState.BeingTold;
}
