namespace Engine;

/// <summary>What a routine yields to go on later. It holds no state, so many routines can share one.</summary>
public class Wait
{
    /// <summary>After drawing, before destroyed things go.</summary>
    public static readonly Wait EndOfFrame = new() { Moment = Moment.EndOfFrame };

    /// <summary>After the next fixed step.</summary>
    public static readonly Wait FixedStep = new() { Moment = Moment.FixedStep };

    /// <summary>A wait of no kind of its own ends with the next frame.</summary>
    protected Wait() { }

    internal Moment Moment { get; private init; } = Moment.Frame;
    internal float Length { get; private init; }

    /// <summary>So many seconds of game time; 0 is the next frame.</summary>
    public static Wait Seconds(float seconds) => new() { Length = seconds };
}
