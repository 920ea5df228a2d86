using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>A message of the scrolling band.</summary>
public class TreasureBarrageItemModel
{
    public string? username { get; set; }
    public string? avatar { get; set; }
    public string? avatarFrame { get; set; }
    public UserIdentity userIdentity { get; set; }
    public TreasureBarrageItemType type { get; set; }
    public string? tip { get; set; }
    public int cmd { get; set; }
    public int level { get; set; }

    // Layout values of the app; what the server writes here means nothing.
    public bool IsNeedCaculate { get; set; } = true;
    public bool IsSignalRowCountent { get; set; } = true; // fits into one row
    public float Width { get; set; }

    [JsonIgnore]
    public float Height => IsSignalRowCountent ? 50 : 80;
}
