namespace Qel.Protocol;

/// <summary>The state of the two chests on the home page.</summary>
public class TreasureBoxResponse
{
    public OrdinaryBox? ordinaryBox { get; set; }
    public SpecialBox? specialBox { get; set; }
}
