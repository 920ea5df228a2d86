namespace Qel.Protocol;

/// <summary>A reward of the sign-in.</summary>
public class SignGiftInfo
{
    public string? giftTitle { get; set; } // a line below the amount
    public string? giftItemPic { get; set; }
    public double giftItemNum { get; set; } // dollars for cash, but cents from the wheel
    public BusiType giftItemId { get; set; }
}
