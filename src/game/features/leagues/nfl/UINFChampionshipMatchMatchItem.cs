using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The final of the American football league.</summary>
public class UINFChampionshipMatchMatchItem() : UINFLBaseMatchItem(spread: new(0.6f, 0.6f))
{
    protected override Vector2 SpreadOf(bool isHome) => isHome ? new(0.6f, 0.5f) : base.SpreadOf(isHome);
}
