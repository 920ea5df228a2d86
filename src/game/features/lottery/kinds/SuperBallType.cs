namespace Qel.Brenlo;

/// <summary>The play types of Super 5 Ball, by how many numbers a line holds.</summary>
public enum SuperBallType
{
    Straight2 = 2,
    Straight3 = 3,
    Lucky5 = 5,
}
