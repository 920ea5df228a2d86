using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Windows that wait to be shown one by one on the home page. What they show is read when their turn comes.</summary>
public static class UIHomeAutoPopupManager
{
    private const int S_NotRead = int.MinValue;

    /// <summary>These may stand on the home page without holding anything up.</summary>
    private static readonly string[] S_Bystanders =
    [
        NameDefine.UIHeadInforPopupName, NameDefine.UILoadingMaskPageName, NameDefine.UIOnePurchaesWinningPrizeName,
        NameDefine.UIGenerateTextPopWindowName,
    ];

    /// <summary>The line, with the next one last.</summary>
    private static readonly List<UIAutoPopupMarkInfor> s_AllWillPushPopPages = [];

    [OfDevice]
    private static int mLastLoginInTimeRecord = S_NotRead;

    static UIHomeAutoPopupManager() => PlayerEnd.Resets(typeof(UIHomeAutoPopupManager));

    /// <summary>Seconds after the first use in which windows that can wait are not shown at all.</summary>
    [field: OfDevice]
    public static int AutoPopTimeSpace { get; set; } = 3600;

    /// <summary>The first use of the app, in seconds of the local clock.</summary>
    public static int LastLoginInTimeRecord
    {
        get
        {
            if (mLastLoginInTimeRecord != S_NotRead)
                return mLastLoginInTimeRecord;
            mLastLoginInTimeRecord = PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.LastLoginTimeRecord, 0);
            if (mLastLoginInTimeRecord == 0)
            {
                mLastLoginInTimeRecord = DateTime_Ex.NowToTimestampLocal_Second();
                PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.LastLoginTimeRecord, mLastLoginInTimeRecord);
            }
            return mLastLoginInTimeRecord;
        }
    }

    public static DateTime LastLoginInDateTimeRecord => DateTime_Ex.TimestampToDateTime(LastLoginInTimeRecord);

    public static bool IsTimeOutToAutoPopup => (DateTime_Ex.Now - LastLoginInDateTimeRecord).TotalSeconds >= AutoPopTimeSpace;

    public static bool IsAtHomePage =>
        UIPageManager.IsCurPageMatch(NameDefine.UIHomePageName) && UIPageManager.CurUIBaseChangePage is not { IsLeaving: true };

    /// <summary>Whether a window is open that others have to wait for.</summary>
    public static bool IsWindowOpen => UIPageManager.IsShowingPopWindow(S_Bystanders);

    /// <summary>The same without a prize, after which the next one comes.</summary>
    public static bool IsSheetOpen => UIPageManager.IsShowingPopWindow([.. S_Bystanders, NameDefine.UIMultiplePrizeConfirmPageName]);

    /// <summary>Begins with an empty line, and watches which page is current.</summary>
    public static void RegisterUIEvent()
    {
        s_AllWillPushPopPages.Clear();
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyChangePage);
    }

    /// <summary>
    /// Has a window wait its turn; the smallest key comes first. Without isAllTime it is dropped in the first hour of the app's use.
    /// </summary>
    public static void AddPushPageToMap(int key, string PageName, string pagePath, int pageID, object? otherInfor, bool isAllTime)
    {
        if (isAllTime || IsTimeOutToAutoPopup)
            RecordPoppage(new(PageName, pagePath, pageID, key, otherInfor));
    }

    /// <summary>Adds an entry that is not in line yet, behind those of its key.</summary>
    public static void RecordPoppage(UIAutoPopupMarkInfor? uIAutoPopupMarkInfor)
    {
        if (uIAutoPopupMarkInfor is not { } entry || IsContainPopupInfor(entry))
            return;
        s_AllWillPushPopPages.Insert(s_AllWillPushPopPages.Count(other => other.mWidget > entry.mWidget), entry);
        TryCheckAutoPopup();
    }

    public static bool IsContainPopupInfor(UIAutoPopupMarkInfor popupMarkInfor) =>
        s_AllWillPushPopPages.Exists(Matching(popupMarkInfor.mPagePrefabName, popupMarkInfor.mWidget, popupMarkInfor.mPageID));

    public static void RemovePopPage(string pageName, int widget, int id) =>
        s_AllWillPushPopPages.RemoveAll(Matching(pageName, widget, id));

    /// <summary>Opens the window of an entry at once; true when nothing else shall follow it.</summary>
    public static bool OnPopupMarkInfor(UIAutoPopupMarkInfor popupMarkInfor) => UIHomeAutoPopupHelper.OnPupupHomePopWindow(popupMarkInfor);

    public static void TryCheckAutoPopup()
    {
        if (!IsWindowOpen)
            CheckAndAutoPopup();
    }

    /// <summary>Shows the next window that has something to show. When none is left, adverts that pop up anywhere get their turn.</summary>
    public static void CheckAndAutoPopup()
    {
        while (s_AllWillPushPopPages is [.., var next])
        {
            if (!IsAtHomePage || IsWindowOpen || WaitsForTutorial(next))
                return;
            s_AllWillPushPopPages.RemoveAt(s_AllWillPushPopPages.Count - 1);
            if (OnPopupMarkInfor(next))
                return;
        }
        if (IsAtHomePage)
            UIAnyWherePopwinController.S_Instance.CheckIfCanShowAd();
    }

    /// <summary>Only a member's name comes before the tutorial.</summary>
    private static bool WaitsForTutorial(UIAutoPopupMarkInfor entry)
    {
        var isMembersName = entry.mPagePrefabName == NameDefine.UIChangeUserNamePopupName && !OauthDataMgr.CheckIsVisitor();
        return UIHomeModule_Guide.CheckIfNeedShowGuide() && !isMembersName;
    }

    private static Predicate<UIAutoPopupMarkInfor> Matching(string pageName, int widget, int id) =>
        entry => entry.mWidget == widget && entry.mPagePrefabName == pageName && entry.mPageID == id;

    private static void OnNotifyChangePage(int messageID, string previousPage, string currentPage)
    {
        EventTrigger.UnRegisterMessageHandler<UIBasePopWindow>((int)UIEventUsage.NotifyHidePopWindow, OnNotifyHidePopWindow);
        if (currentPage == NameDefine.UIHomePageName)
            EventTrigger.RegisterMessageHandler<UIBasePopWindow>((int)UIEventUsage.NotifyHidePopWindow, OnNotifyHidePopWindow);
    }

    /// <summary>A frame later: the button that closed the window may lead to another page, which would take the next one away.</summary>
    private static void OnNotifyHidePopWindow(int messageID, UIBasePopWindow hidePage) =>
        AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Null, TryCheckAutoPopup);
}
