namespace Qel.Brenlo;

/// <summary>How cash leaves the game: as a voucher with a bonus, or to an account.</summary>
public enum UserWithdrawType
{
    None = 0,
    Premier = 1,
    General = 2,
}
