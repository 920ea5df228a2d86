namespace Qel.Brenlo;

/// <summary>The play types of Super Pick, by the numbers that stand behind the bar of a code.</summary>
public enum SuperPickMenu
{
    None = 0,
    Straight = 1,
    WayBox3 = 2,
    WayBox6 = 3,
}
