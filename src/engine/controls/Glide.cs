namespace Engine;

/// <summary>
/// How a scrolled content moves in one direction, in units from its start: slowing down by itself, drawn back like by a spring beyond its
/// ends, and harder to pull the further it is out. Every step is exact for its length, so dropped frames don't change its way.
/// </summary>
internal sealed class Glide
{
    /// <summary>What a free content loses a second: it keeps e^-2 of its speed.</summary>
    private const float Friction = 2;

    /// <summary>How willingly the content follows beyond an end.</summary>
    private const float Give = 0.55f;

    /// <summary>Slower than this it stands.</summary>
    private const float Still = 12;

    /// <summary>What long contents lose in adding up; a view at rest must not move by it.</summary>
    private const float Rounding = 0.1f;

    /// <summary>Units a second, towards the end positive.</summary>
    public float Speed { get; set; }

    /// <summary>
    /// Where a content stands after the finger moved it by so much; the pull beyond the ends never reaches the view's size.
    /// </summary>
    public static float Pull(float offset, float by, float last, float view)
    {
        if (last <= 0 || view <= 0)
            return offset;
        var end = Math.Clamp(offset, 0, last);
        var wanted = end + by + Math.Sign(offset - end) * Loose(Math.Abs(offset - end), view);
        end = Math.Clamp(wanted, 0, last);
        return end + Math.Sign(wanted - end) * Tight(Math.Abs(wanted - end), view);
    }

    /// <summary>Where a content that nobody holds stands after so many seconds.</summary>
    public float Move(float offset, float last, float seconds)
    {
        if (Speed == 0 && offset > -Rounding && offset < last + Rounding)
            return offset;
        var end = offset < 0 || (offset <= last && Speed < 0) ? 0 : last;
        if (offset >= 0 && offset <= last)
        {
            if (Math.Abs(Speed) < Still)
            {
                Speed = 0;
                return offset;
            }
            var way = Speed * (1 - MathF.Exp(-Friction * seconds)) / Friction;
            if (Math.Abs(way) <= Math.Abs(end - offset))
            {
                Speed *= MathF.Exp(-Friction * seconds);
                return offset + way;
            }
            // It reaches the end within this step and runs into the spring with what is left of speed and time.
            var kept = 1 - Friction * (end - offset) / Speed;
            seconds += MathF.Log(kept) / Friction;
            Speed *= kept;
            offset = end;
        }
        var speed = Speed;
        offset = Smooth.Settle(offset, end, ref speed, seconds);
        Speed = speed;
        return offset;
    }

    private static float Tight(float pulled, float view) => view * (1 - 1 / (pulled * Give / view + 1));

    private static float Loose(float shown, float view) => view / Give * (1 / (1 - Math.Min(shown / view, 0.99f)) - 1);
}
