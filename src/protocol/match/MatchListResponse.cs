namespace Qel.Protocol;

/// <summary>The list of matches, or what has changed in it.</summary>
public class MatchListResponse
{
    public List<MatchModelResponce> list { get; set; } = []; // each with its first market only
    public int update { get; set; } // 0 = the whole list, else changed and new rows
    public List<int>? betLevels { get; set; } // the least stake and three quick amounts
}
