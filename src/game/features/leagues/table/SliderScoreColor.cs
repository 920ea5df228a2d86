namespace Qel.Brenlo;

/// <summary>The colour of a match: that of its half of the bracket, or both in the final.</summary>
public enum SliderScoreColor
{
    Red = 0,
    Blue = 1,
    RedAndBlue = 2,
}
