namespace Corvane.UI;

/// <summary>The way back through the pages. Reaching home ends it.</summary>
public static partial class UIPageManager
{
    /// <summary>The pages in the order they were opened, the current one on top.</summary>
    public static Stack<UIChangePageLoadInfor> s_ChangePageRecord { get; } = [];

    /// <summary>The page that was on top when the player last went back.</summary>
    public static string? PreviousPageMatchPage { get; private set; }

    public static void RecordChangePage(string pageName, string pagePath, LoadAssetChannelUsage loadAssetChannel, Type type) =>
        s_ChangePageRecord.Push(new(pageName, pagePath, loadAssetChannel, type));

    /// <summary>Whether going back once would lead to this page.</summary>
    public static bool IsPreviousPageMatch(string matchPageName) => s_ChangePageRecord.Skip(1).FirstOrDefault()?.mPageName == matchPageName;

    /// <summary>
    /// Goes back to the page before the current one, or further. When there are not so many nothing changes but the records.
    /// </summary>
    [Replaceable]
    public static void BackPage(int times = 1)
    {
        if (s_ChangePageRecord.Count == 0 || LuaPatch.Try(typeof(UIPageManager), nameof(BackPage), times))
            return;
        PreviousPageMatchPage = s_ChangePageRecord.Peek().mPageName;
        while (s_ChangePageRecord.TryPop(out var record))
        {
            if (string.IsNullOrEmpty(record.mPageName) || IsCurPageMatch(record.mPageName))
                continue;
            times--;
            if (times > 0)
                continue;
            if (GetOrCreateChangePage(record.mPageType, record.mPageName, record.mPagePath, record.mLoadAssetChannelUsage) is { } page)
                ChangeCurPageToTargetPage(page, record.mPageType, record.mPageName, record.mPagePath, true,
                    record.mLoadAssetChannelUsage, true);
            return;
        }
    }

    /// <summary>What it takes to make a page again.</summary>
    public sealed record UIChangePageLoadInfor(string mPageName, string mPagePath, LoadAssetChannelUsage mLoadAssetChannelUsage,
        Type mPageType);
}
