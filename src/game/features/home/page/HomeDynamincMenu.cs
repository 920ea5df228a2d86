namespace Qel.Brenlo;

/// <summary>The buttons that come and go on the home page, in the order in which they stand.</summary>
public enum HomeDynamincMenu
{
    WatchADFreeCoin = 1,
    AwardAD = 2, // a video that pays
    DayOnline = 3, // the wheel for the time spent in the app
    Event = 4,
    LimitedRecharge = 5,
    Chest = 6,
}
