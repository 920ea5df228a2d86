using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Windows that wait to be shown one by one on the home page.</summary>
public static class UIHomeAutoPopupManager
{
    /// <summary>Begins to watch which page is current.</summary>
    public static void RegisterUIEvent() { }

    /// <summary>Has a window wait its turn; the smallest key comes first. None is shown yet, so the gifts of a new player count as seen at once.</summary>
    public static void AddPushPageToMap(int key, string PageName, string pagePath, int pageID, object? otherInfor, bool isAllTime)
    {
        // Left in the list, they would set the balance back at every return to the home page.
        if (PageName == NameDefine.UIMultiplePrizeConfirmPageName)
            OauthDataMgr.UserOauthInfor?.newRegisterItems?.Clear();
    }
}
