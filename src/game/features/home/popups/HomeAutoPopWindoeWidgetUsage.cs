namespace Corvane.UI;

/// <summary>The order of the windows that wait for the home page; the smallest comes first.</summary>
public enum HomeAutoPopWindoeWidgetUsage
{
    Advert = 0,
    SetUserName = 2,
    RegisterReward = 3,
    NewUserReward = 4,
    AnyWherePopWindow = 10,
    MatchReward = 15,
    Level = 16,
    Lucky = 17,
    SubscribePrize = 18,
    OrderPrize = 19,
}
