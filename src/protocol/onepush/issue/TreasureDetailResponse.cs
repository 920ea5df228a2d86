namespace Qel.Protocol;

/// <summary>An issue of a product offer, as its page shows it. Prices are dollars, times are Unix seconds.</summary>
public class TreasureDetailResponse
{
    public int issueId { get; set; } // names the issue in every command and push
    public long issue { get; set; } // the number shown to users
    public int currentIssue { get; set; } // the one now on sale, when this record shows another
    public int currentIssueId { get; set; } // 0 = none
    public long currentStartTime { get; set; }
    public long currentBookEndTime { get; set; } // end of booking reminders
    public LotyIssueStatus currentStatus { get; set; }
    public int pubId { get; set; } // the offer, which runs issue after issue
    public string? title { get; set; }
    public List<string>? banner { get; set; } // picture URLs
    public double unitPrice { get; set; }
    public int totalUnit { get; set; }
    public int leftUnit { get; set; }
    public int buyNum { get; set; } // units the user has bought in this issue
    public int bookNum { get; set; } // users who booked a reminder
    public long bookEndTime { get; set; }
    public int booked { get; set; } // above 0 = the user has a reminder
    public int CurrentBooked { get; set; } // the same for the issue on sale
    public int singleLimit { get; set; } // most units in one purchase
    public int userLimit { get; set; } // most units for one user in the issue
    public List<TreasureBuyNoes>? myBuy { get; set; }
    public LotyIssueStatus status { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public string? openNo { get; set; } // the winning number, once drawn
    public long openTime { get; set; } // the draw
    public int isWinner { get; set; } // 1 when the user has won
    public string? winnerName { get; set; }
    public string? winnerAvatar { get; set; }
    public string? WinnerAvatarFrame { get; set; }
    public UserIdentity WinnerIdentity { get; set; }
    public int winnerBuyNum { get; set; }
    public int FreeCount { get; set; } // free orders the user holds; each pays for one unit
    public int AdvertFreeCount { get; set; } // free orders to be had for videos
    public int CoinFreeCount { get; set; } // free orders to be had for coins
    public int FreeUseCoin { get; set; } // coins for one
    public int AdvertGetCount { get; set; } // had for videos already
    public int CoinGetCount { get; set; } // had for coins already
    public List<int>? quickOptions { get; set; }
    public List<TreasureBuyerInfo>? buyers { get; set; } // latest purchases of all users, newest first
    public int goodsId { get; set; }
    public TreasureLastIssuseInfor? lastIssue { get; set; }
    public List<VoucherModuleResponse>? myVouchers { get; set; }
    public long frozenTime { get; set; } // the user can't buy before it
}
