namespace Engine;

/// <summary>Movement that follows a target which may move itself.</summary>
public static class Smooth
{
    /// <summary>Moves a value towards its target like a spring that does not swing; the velocity carries on between calls.</summary>
    public static float Damp(float value, float target, ref float velocity, float time, float step, float limit = float.PositiveInfinity)
    {
        time = Math.Max(0.0001f, time);
        var omega = 2 / time;
        var x = omega * step;
        var fade = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var gap = Math.Clamp(value - target, -limit * time, limit * time);
        var push = (velocity + omega * gap) * step;
        var next = value - gap + (gap + push) * fade;
        if (target > value == next > target)
        {
            velocity = 0;
            return target;
        }
        velocity = (velocity - omega * push) * fade;
        return next;
    }
}
