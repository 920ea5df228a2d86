namespace Server.Wallet;

/// <summary>What a player can withdraw, and how long it takes.</summary>
internal sealed record WithdrawSettings(
    List<int> Dollars,
    int FirstDollars,
    double Fee,
    int PerDay,
    int VoucherPercent,
    int VouchersPerDay,
    int VoucherDays,
    int MemberDay,
    int MemberDollars,
    List<int> StepMinutes);
