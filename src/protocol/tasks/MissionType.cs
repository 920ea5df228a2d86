namespace Qel.Protocol;

/// <summary>The kind of a task.</summary>
public enum MissionType
{
    Energy = 1,
    Login = 2,
    Recharge = 3,
    MatchBet = 4,
    MatchWin = 5,
    Draw = 6,
    Share = 7,
    BindEmail = 8,
    Praise = 9,
    SimulateBet = 10,
    SimulateWin = 11,
    CoinSpend = 12,
    DimondSpend = 13,
    BeginnerGuide = 14,
    EnterInviteCode = 15,
    NewUserRegister = 16,
    Ball5Bet = 17,
    LottoBet = 18,
    PickBet = 19,
    HourseBet = 20,
    SlotBet = 21,
    SicboBet = 22,
    Online = 23, // counts down the time online
    ShareAdd = 24,
    WatchAdvert = 25, // a tap plays the advert
    Withdraw = 26,
    Invite = 27,
    AllReward = 28,
    GroupLevel = 29,
    AllBet = 30,
    ExchangeDimond = 31,
    DoubleApp = 32, // sign-in at the partner app
}
