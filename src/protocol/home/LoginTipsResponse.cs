namespace Qel.Protocol;

/// <summary>What the login pages offer.</summary>
public class LoginTipsResponse
{
    public double loginRewardMoney { get; set; } // dollars
    public int guestRegisterShowCount { get; set; } // sign-up pop-ups a day
    public string? inviteCoinRange { get; set; }
    public ItemNumModel? bindPaypalItem { get; set; }
    public ItemNumModel? VfEmailItem { get; set; }
    public List<LoginType>? loginTypes { get; set; }
    public long refusePhoneLoginTime { get; set; } // phone numbers are refused from then on
}
