namespace Qel.Brenlo;

/// <summary>Whether the phone's store is ready to sell.</summary>
public enum AppIAPInitialedState
{
    NoInitial = 0,
    Initialing = 1,
    InitialedSuccess = 2,
    InitialedFail = 3,
}
