namespace Corvane.UI;

/// <summary>Windows that wait to be shown one by one on the home page.</summary>
public static class UIHomeAutoPopupManager
{
    /// <summary>Begins to watch which page is current.</summary>
    public static void RegisterUIEvent() { }

    /// <summary>Has a window wait its turn; the smallest key comes first.</summary>
    public static void AddPushPageToMap(int key, string PageName, string pagePath, int pageID, object? otherInfor, bool isAllTime) { }
}
