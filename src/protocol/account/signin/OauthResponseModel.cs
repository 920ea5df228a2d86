/*
 * Carries the profile, balances and token that a login returns, wrapped in
 * ResponseModelOfOauthResponseModel. Many fields recur in AccountCenterResponseModel, but diamond,
 * point, ticket and coupon are long here and int there, so copying them across needs a cast.
 */
namespace Qel.Protocol;

/// <summary>The signed-in user.</summary>
public class OauthResponseModel : NewsReply
{
    public long uid { get; set; }
    public string? username { get; set; }
    public long goBit { get; set; } // feature mask
    public int editNameNum { get; set; } // changes left
    public string? mobile { get; set; } // without "+"
    public double money { get; set; } // dollars
    public double coldMoney { get; set; } // dollars, not yet available
    public long diamond { get; set; }
    public long point { get; set; }
    public double coin { get; set; }
    public long ticket { get; set; }
    public long coupon { get; set; }
    public string? avatar { get; set; }
    public string? email { get; set; }
    public EmailVfStatus emailVfStatus { get; set; }
    public InvitedStatus invitedStatus { get; set; }
    public string? myInviteCode { get; set; }
    public int avatarFrameId { get; set; }
    public string? avatarFrame { get; set; }
    /// <summary>
    /// Capitalised, unlike createdAt in AccountCenterResponseModel; the property name gives the
    /// JSON name, so a rename changes what is read.
    /// </summary>
    public long CreatedAt { get; set; } // seconds
    public int rechargeAmount { get; set; }
    /// <summary>
    /// No member is 0, so a reply without this key leaves a value that is neither General nor Vip.
    /// </summary>
    public UserIdentity userIdentity { get; set; }
    public List<PaymentInfo> paymentList { get; set; } = [];
    public int newUser { get; set; } // 1 = made by this login
    public OauthTokenInfo? token { get; set; }
    public List<ItemModelInfo>? newRegisterItems { get; set; }
    public string? paypalAccount { get; set; } // empty when none is bound
    public int level { get; set; }
}
