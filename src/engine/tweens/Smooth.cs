namespace Engine;

/// <summary>Movement that follows a target which may move itself.</summary>
public static class Smooth
{
    /// <summary>What draws a moving value to its end; from anywhere in view that takes about half a second.</summary>
    private const float Spring = 12;

    /// <summary>Slower than this, in units a second, it has come to rest.</summary>
    private const float Still = 12;

    /// <summary>
    /// Where a value is after so many seconds that is to rest at an end. It begins with the speed that it has and never swings; after one
    /// long step it is where several short ones bring it. At the end the speed is 0.
    /// </summary>
    public static float Settle(float value, float end, ref float speed, float seconds)
    {
        var off = value - end;
        var push = speed + Spring * off;
        var fade = MathF.Exp(-Spring * seconds);
        off = (off + push * seconds) * fade;
        speed = (speed - Spring * push * seconds) * fade;
        if (Math.Abs(off) > 0.5f || Math.Abs(speed) > Still)
            return end + off;
        speed = 0;
        return end;
    }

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
