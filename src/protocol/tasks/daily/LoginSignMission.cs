namespace Qel.Protocol;

/// <summary>The reward for a number of consecutive days.</summary>
public class LoginSignMission
{
    public int signDay { get; set; }
    public int received { get; set; } // 1 once received
    public double giftItemNum { get; set; } // cents for cash
    public string? giftItemPic { get; set; }
    public BusiType giftItemId { get; set; }
}
