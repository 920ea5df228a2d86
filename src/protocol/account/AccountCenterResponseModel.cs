namespace Qel.Protocol;

/// <summary>The user's own page.</summary>
public class AccountCenterResponseModel
{
    public long uid { get; set; }
    public string? username { get; set; }
    public long goBit { get; set; } // feature mask
    public int editNameNum { get; set; } // changes left
    public int editAvatarNum { get; set; } // changes left
    public int gender { get; set; }
    public string? realName { get; set; }
    public string? mobile { get; set; } // without "+"
    public double money { get; set; } // dollars
    public double coldMoney { get; set; } // dollars, not yet available
    public int diamond { get; set; }
    public int point { get; set; }
    public int exper { get; set; }
    public double coin { get; set; }
    public int ticket { get; set; }
    public int coupon { get; set; }
    public string? avatar { get; set; }
    public string? email { get; set; }
    public EmailVfStatus emailVfStatus { get; set; }
    public InvitedStatus invitedStatus { get; set; }
    public string? myInviteCode { get; set; }
    public int avatarFrameId { get; set; }
    public string? avatarFrame { get; set; }
    public long luckyEndAt { get; set; } // 0 = not lucky
    public long createdAt { get; set; }
    public int currentLevelExper { get; set; } // where the level began
    public List<PaymentInfo>? paymentList { get; set; }
    public int level { get; set; }
    public int nextExper { get; set; } // where the next level begins
    public int totalExper { get; set; }
    public ItemNumModel? inviteItem { get; set; } // for entering an inviter's code
    public ItemNumModel? vfEmailItem { get; set; }
    public ItemNumModel? bindPaypalItem { get; set; }
    public string? paypal { get; set; } // empty when none is bound
    public float yesterdayDividend { get; set; } // dollars
}
