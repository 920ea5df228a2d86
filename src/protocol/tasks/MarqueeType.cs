namespace Qel.Protocol;

/// <summary>What a line of the broadcast tells.</summary>
public enum MarqueeType
{
    Mission = 1,
    WithDraw = 2,
}
