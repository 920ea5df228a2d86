using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// News that the server keeps for the player: wins, new levels, gifts. It tells them again and again, until the app says that he has
/// read them.
/// </summary>
public static class KeptNews
{
    /// <summary>The field by which a request for news says what has been told.</summary>
    public static (string Name, string Value) Shown => ("shown", PlayerPrefsManager.GetString(Key, ""));

    private static string Key => KeyOf(PlayerPrefsKeyDefine.ShownNews);

    private static Dictionary<NewsKind, long> Known => SerializeManager.DeserializeObject<Dictionary<NewsKind, long>>(Shown.Value) ?? [];

    /// <summary>Whether the player has yet to be told news of these kinds. A server that doesn't number them tells them once.</summary>
    public static bool IsNew(NewsReply reply, params NewsKind[] kinds) => reply.news.Count == 0 || Unknown(reply, kinds).Count > 0;

    /// <summary>The player has been told news of these kinds: they don't come again, and the server hears of it.</summary>
    public static void Told(NewsReply reply, params NewsKind[] kinds)
    {
        var known = Known;
        foreach (var kind in Unknown(reply, kinds))
            known[kind] = reply.news[kind];
        PlayerPrefsManager.SetString(Key, SerializeManager.SerializeObject(known) ?? "");
        NoticeMuduleManager.RequestGetNoticeAward();
    }

    /// <summary>
    /// Has a window tell them. They count as told once the player has closed it. If the page takes it away, or the game ends, they come
    /// again.
    /// </summary>
    public static void ToldBy(UIBasePopWindow? window, NewsReply reply, params NewsKind[] kinds) =>
        window?.WhenRead += () => Told(reply, kinds);

    /// <summary>An account is known by its number and age, since two servers may give the same number.</summary>
    internal static string KeyOf(string key) =>
        string.Format(CultureInfo.InvariantCulture, key, OauthDataMgr.Uid, OauthDataMgr.UserOauthInfor?.CreatedAt);

    private static List<NewsKind> Unknown(NewsReply reply, NewsKind[] kinds)
    {
        var known = Known;
        return [.. kinds.Where(kind => reply.news.GetValueOrDefault(kind) > known.GetValueOrDefault(kind))];
    }
}
