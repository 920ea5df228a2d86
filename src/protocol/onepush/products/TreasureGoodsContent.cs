namespace Qel.Protocol;

/// <summary>A picture or a text of the detail page.</summary>
public class TreasureGoodsContent
{
    public GoodsContentType type { get; set; }
    public int width { get; set; }
    public int height { get; set; }
    public string? content { get; set; } // the URL or the text
    public int fontSize { get; set; }
    public int fontColor { get; set; } // 0xRRGGBB
}
