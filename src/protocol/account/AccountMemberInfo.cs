namespace Qel.Protocol;

/// <summary>The user's balances after an action. The app copies all of them, so always send it whole.</summary>
public class AccountMemberInfo
{
    public long diamond { get; set; }
    public double coin { get; set; }
    public long coupon { get; set; }
    public double money { get; set; } // dollars
    public double exper { get; set; }
    public List<ItemModelInfo> items { get; set; } = []; // what the action granted
    public List<VoucherModuleResponse>? vouchers { get; set; }
    public int itemIndex { get; set; } // the wheel's field, from 1
    public int freeCount { get; set; } // free orders held
    public int coinFreeCount { get; set; } // free orders to be had for coins
    public int freeUseCoin { get; set; } // coins for one
    public int advertFreeCount { get; set; } // free orders to be had for videos
    public int coinGetCount { get; set; } // had for coins already
    public int advertGetCount { get; set; } // had for videos already
}
