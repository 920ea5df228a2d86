namespace Qel.Brenlo;

/// <summary>
/// Wins that the page of their match or draw has told. It knows orders and issues but no news, so the server still has them as news, and
/// home leaves them out.
/// </summary>
public static class ToldWins
{
    public static void Add(NewsKind kind, IEnumerable<long> wins) => Keep(kind, [.. Of(kind).Union(wins)]);

    /// <summary>Takes them out of the news.</summary>
    public static void LeaveOut(MatchAwards news)
    {
        LeaveOut(news, NewsKind.Football, news.matchAwards, static order => order.id);
        LeaveOut(news, NewsKind.Draws, news.treasureAwards, static issue => issue.issueId);
    }

    /// <summary>If no other win of the kind is left, the server hears that all have been told.</summary>
    private static void LeaveOut<T>(MatchAwards news, NewsKind kind, List<T> wins, Func<T, long> idOf)
    {
        var told = Of(kind);
        if (told.Count == 0)
            return;

        // Those that the server has dropped won't come again.
        Keep(kind, told.FindAll(id => wins.Exists(win => idOf(win) == id)));
        if (wins.RemoveAll(win => told.Contains(idOf(win))) > 0 && wins.Count == 0)
            KeptNews.Told(news, kind);
    }

    private static List<long> Of(NewsKind kind) =>
        SerializeManager.DeserializeObject<List<long>>(PlayerPrefsManager.GetString(KeyOf(kind), "")) ?? [];

    private static void Keep(NewsKind kind, List<long> wins) =>
        PlayerPrefsManager.SetString(KeyOf(kind), SerializeManager.SerializeObject(wins) ?? "");

    private static string KeyOf(NewsKind kind) => KeptNews.KeyOf(PlayerPrefsKeyDefine.ToldWins) + kind;
}
