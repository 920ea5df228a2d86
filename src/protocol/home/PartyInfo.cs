/*
 * Describes one banner and where a tap leads, with clickValue holding the details for clickType.
 * Banners arrive as a list in ResponseModelOfPartyResponseModel.
 */
namespace Qel.Protocol;

/// <summary>A promotion banner.</summary>
public class PartyInfo
{
    public int id { get; set; }
    public int type { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
    public string? imageUrl { get; set; }
    public int height { get; set; }
    public int width { get; set; }
    public string? gotag { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
}
