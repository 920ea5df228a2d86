namespace Qel.Brenlo;

/// <summary>From where the player came to link a mail address.</summary>
public enum EmailBindEntry
{
    NewUser = 0,
    BagPage = 1,
    FissionHome = 2,
    RedeemPage = 3,
    GrowUpTask = 4,
    VIPInfor = 5,
    VIPVerify = 6,
    UserInfor = 7,
}
