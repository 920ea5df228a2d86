using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// News that the server keeps for the player: wins, new levels, gifts. It tells them again and again, until the app says that it has
/// shown them.
/// </summary>
public static class KeptNews
{
    /// <summary>The field by which a request for news says what has been shown.</summary>
    public static (string Name, string Value) Shown => ("shown", PlayerPrefsManager.GetString(Key, ""));

    /// <summary>An account is known by its number and age, since two servers may give the same number.</summary>
    private static string Key => string.Format(
        CultureInfo.InvariantCulture, PlayerPrefsKeyDefine.ShownNews, OauthDataMgr.Uid, OauthDataMgr.UserOauthInfor?.CreatedAt);

    /// <summary>
    /// Whether news of these kinds are to be shown, which happens once: they count as shown from now on, and the server hears of it.
    /// </summary>
    public static bool IsFirst(NewsReply told, params NewsKind[] kinds)
    {
        // A server that doesn't number them tells them only once.
        if (told.news.Count == 0)
            return true;
        var shown = SerializeManager.DeserializeObject<Dictionary<NewsKind, long>>(Shown.Value) ?? [];
        var unseen = kinds.Where(kind => told.news.GetValueOrDefault(kind) > shown.GetValueOrDefault(kind)).ToList();
        if (unseen.Count == 0)
            return false;
        foreach (var kind in unseen)
            shown[kind] = told.news[kind];
        PlayerPrefsManager.SetString(Key, SerializeManager.SerializeObject(shown) ?? "");
        NoticeMuduleManager.RequestGetNoticeAward();
        return true;
    }
}
