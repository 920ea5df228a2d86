namespace Qel.Protocol;

/// <summary>One place of a ranking.</summary>
public class RankInfo
{
    public long time { get; set; }
    public long uid { get; set; }
    public string? username { get; set; }
    public string? avatar { get; set; }
    public string? avatarFrame { get; set; }
    public int rank { get; set; }
    public double sum { get; set; } // winnings, or a rate in hundredths of a percent
    public int prizeItemId { get; set; } // a BusiType
    public double prizeItemNum { get; set; } // dollars for cash
    public string? prizeItemPic { get; set; }
    public long updatedAt { get; set; }
    public int isVip { get; set; } // 1 = yes
    public UserIdentity userIdentity { get; set; }
    public int level { get; set; }
    public string? countryFlag { get; set; }
}
