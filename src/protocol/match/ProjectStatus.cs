namespace Qel.Protocol;

/// <summary>The state of a bet, an order or a purchase.</summary>
public enum ProjectStatus
{
    Cancel = -2,
    Fail = -1,
    Init = 0,
    Wait = 1, // not settled yet
    Done = 2, // settled, won or lost; a one-push-chase purchase has lost
    CashOut = 3, // sold back before the end
    Win = 4, // one-push-chase only
}
