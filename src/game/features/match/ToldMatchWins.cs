namespace Qel.Brenlo;

/// <summary>
/// The won orders that the page of their match has told. It knows orders but no news, so the server still has them as news, and home
/// leaves them out.
/// </summary>
public static class ToldMatchWins
{
    private static string Key => KeptNews.KeyOf(PlayerPrefsKeyDefine.ToldMatchWins);

    private static List<long> Orders => SerializeManager.DeserializeObject<List<long>>(PlayerPrefsManager.GetString(Key, "")) ?? [];

    public static void Add(IEnumerable<long> orders) => Keep([.. Orders, .. orders]);

    /// <summary>Takes them out of the news. If no other win is left, the server hears that all have been told.</summary>
    public static void LeaveOut(MatchAwards news)
    {
        var told = Orders;
        if (told.Count == 0)
            return;

        // Those that the server has dropped won't come again.
        Keep(told.FindAll(order => news.matchAwards.Exists(win => win.id == order)));
        if (news.matchAwards.RemoveAll(win => told.Contains(win.id)) > 0 && news.matchAwards.Count == 0)
            KeptNews.Told(news, NewsKind.Football);
    }

    private static void Keep(List<long> orders) => PlayerPrefsManager.SetString(Key, SerializeManager.SerializeObject(orders) ?? "");
}
