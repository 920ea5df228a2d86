using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A reward offered or granted for an action.</summary>
public class ItemNumModel
{
    public BusiType ItemId { get; set; }
    public string? ItemName { get; set; }
    public string? ItemPic { get; set; }

    /// <summary>The amount, set as it is sent (cents for Dollar) and read in dollars.</summary>
    [JsonIgnore]
    public double ItemNum
    {
        get => ItemId == BusiType.Dollar ? SentItemNum / 100.0 : SentItemNum;
        set => SentItemNum = value;
    }

    // Text holds what was sent, so that a kept record reads like a fresh one.
    [JsonInclude, JsonPropertyName("ItemNum")]
    internal double SentItemNum { get; set; }
}
