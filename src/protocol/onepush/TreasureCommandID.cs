namespace Qel.Protocol;

/// <summary>The commands and pushes of the one-push-chase room.</summary>
public enum TreasureCommandID
{
    TreasureIssueInfo = 100,
    TreasureIssueBuy = 101,
    TreasureIssueOpen = 102, // push: the next issue, or the drawn one
    TreasureIssueStatus = 103, // push
    TreasureIssueOrders = 104, // a page of purchases
    TreasureBuyBroadcast = 105, // push: others have bought
    TreasureUserRefresh = 107, // balances, asked for or pushed
    TreasureIssueBook = 108, // book or cancel a reminder
    TreasureIssueBookInfo = 109, // push
    TreasureProductList = 110, // asked for or pushed
    TreasureProductListItemChange = 111, // push
    TreasureBarrageResponse = 114, // push: all messages of the band
    TreasureBarrageChange = 115, // push: one new message
    TreasureBuyFreeNumber = 116, // get a free order
    TreasureRelieveFrozen = 117, // buy again before the pause ends
}
