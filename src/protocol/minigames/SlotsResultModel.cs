namespace Qel.Protocol;

/// <summary>What a spin has brought.</summary>
public class SlotsResultModel
{
    public int coin { get; set; }
    public int bonus { get; set; } // coins won
    public List<List<int>> items { get; set; } = []; // three rows, a symbol for each reel
    public List<SlotsResultHitModel> hitInfo { get; set; } = [];
}
