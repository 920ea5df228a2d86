namespace Qel.Protocol;

/// <summary>One granted item.</summary>
public class ItemModelInfo
{
    public BusiType ItemId { get; set; }
    public string? ItemName { get; set; }
    public string? ItemPic { get; set; }
    public double ItemNum { get; set; } // cents for Dollar, days for VIP and AvatarFrame
    public BusiItemProType proType { get; set; }
    public int isExperLimit { get; set; } // 1 = tasks give no more experience
}
