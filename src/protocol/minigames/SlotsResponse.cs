namespace Qel.Protocol;

/// <summary>How the slot machine is set up.</summary>
public class SlotsResponse
{
    public List<SlotsItemResponse> itemList { get; set; } = []; // the symbols
    public List<List<int>> initItems { get; set; } = []; // before the first spin: three rows, a symbol for each reel
    public List<int> betLevels { get; set; } = []; // the stakes on offer
}
