namespace Server.Wallet;

/// <summary>What a player can withdraw, and how long it takes.</summary>
internal sealed record WithdrawSettings(
    List<int> Dollars,
    List<int> Friends,
    int FirstDollars,
    int PerDay,
    bool VideoFirst,
    int VoucherPercent,
    int VouchersPerDay,
    int MemberDay,
    int MemberDollars,
    int MemberPlaces,
    List<int> StepMinutes);
