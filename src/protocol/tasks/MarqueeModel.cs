namespace Qel.Protocol;

/// <summary>One line of the scrolling broadcast about other players.</summary>
public class MarqueeModel
{
    public int ID { get; set; }
    public MarqueeType type { get; set; }
    public string? content { get; set; }
    public string? img { get; set; }
    public string? userName { get; set; }
    public string? userAvatarFrame { get; set; }
    public bool userIsVip { get; set; }
    public string? LightString { get; set; } // the highlighted part
    public int userLevel { get; set; } // 0 = no badge
}
