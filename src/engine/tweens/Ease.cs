namespace Engine;

/// <summary>The course of a tween; templates store the numbers.</summary>
public enum Ease
{
    Unset = 0,
    Linear = 1,
    OutQuad = 6,
    InCirc = 20,
    InOutQuad,
    OutQuart,
    OutBack,
}

internal static class Eases
{
    /// <summary>How much of the way is done after this share of the time.</summary>
    public static double At(this Ease ease, double t) => ease switch
    {
        Ease.Linear => t,
        Ease.InCirc => 1 - Math.Sqrt(1 - t * t),
        Ease.InOutQuad => t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.OutQuart => 1 - Math.Pow(1 - t, 4),
        Ease.OutBack => 1 + 2.70158 * Math.Pow(t - 1, 3) + 1.70158 * Math.Pow(t - 1, 2),
        _ => 1 - (1 - t) * (1 - t),
    };
}
