namespace Server.Tasks;

/// <summary>Where a wheel stopped, counted from 1, what that paid, and what is offered after it.</summary>
internal sealed record Spin(int Sector, Amount Prize, SpinBonus Bonus);

/// <summary>What may follow a spin.</summary>
internal enum SpinBonus
{
    None,
    Double,
    Surprise,
}
