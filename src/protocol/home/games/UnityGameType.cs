namespace Qel.Protocol;

/// <summary>One tab of the home page.</summary>
public class UnityGameType
{
    public string? typeName { get; set; }
    public List<GameTipModel>? topGames { get; set; } // carousel
    public List<GameTipModel>? secondGames { get; set; } // two to a row
    public List<GameTipModel>? thirdGames { get; set; }
    public List<GameTipModel>? moreGames { get; set; }
}
