namespace Qel.Brenlo;

/// <summary>The final of the basketball league.</summary>
public class UINBAChampionshipMatchMatchItem() : UINBABaseMatchItem(spread: new(0.08f, 0.7f))
{
    protected override bool KeepsVS => true;
}
