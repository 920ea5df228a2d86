/*
 * Keeps a line of picture adverts and opens them one at a time over whatever page is showing.
 * SetPopwindowContent fills the line, GetNewAdverForShow picks one that is due, and its picture is
 * loaded before anything opens. When the picture arrives the advert is shown at once if nothing is
 * in the way; otherwise it waits until a page change or a closed window starts DelayCheck. The
 * window reports back through OnCompleteShowPopWindow, which starts on the next one. Show times
 * are saved on the device, so that an advert's pause outlasts a restart.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Shows adverts over any page, and holds them back while a page or window that must not be covered shows.</summary>
public sealed class UIAnyWherePopwinController : SingleMono<UIAnyWherePopwinController>
{
    /// <summary>For so long it remembers that an advert was shown.</summary>
    private const long S_RememberedSeconds = 7 * DateTime_Ex.DaySecondCount;

    /// <summary>When each advert was last shown, in seconds of the local clock.</summary>
    [OfDevice]
    private static Dictionary<int, long> mAllWathAdRecords = [];

    /// <summary>
    /// An advert stays here while its picture loads and leaves when it is shown, so the check for
    /// duplicates covers the current one too.
    /// </summary>
    private readonly List<AdvertResponseModel> mAllWaitingForShowPopData = new(5);

    /// <summary>The pages, windows and widgets that must not be covered.</summary>
    [OfDevice]
    private readonly HashSet<UIBasePage> mAllBlockingUIRecords = [];

    /// <summary>The advert that comes next, once its picture is there.</summary>
    private AdvertResponseModel? mCurAdvertData;
    /// <summary>
    /// DelayCheck shows an advert only in LoadContentComplete.
    /// </summary>
    private UIAnyWherePopState mCurUIAnyWherePopState;

    [OfDevice]
    private bool mIsChecking;

    public UIAnyWherePopwinController() => PlayerEnd.Resets(this);

    private enum UIAnyWherePopState
    {
        WaitForContent = 0,
        LoadingContent = 1,
        LoadContentComplete = 2,
        Showing = 3,
    }

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>On the home page any other window comes first.</summary>
    public bool IsHomePopBlock => UIHomeAutoPopupManager.IsAtHomePage && UIHomeAutoPopupManager.IsWindowOpen;

    private bool mIsBlockIng => mAllBlockingUIRecords.Count > 0;

    /// <summary>Whether an advert's pause since its last show is over.</summary>
    public static bool CheckIfCanShowAd(AdvertResponseModel? advert)
    {
        if (advert is null)
            return false;
        // An advert with no record may be shown. With an interval of 3600 and a show at 1000, it
        // is held back at 4599 and due again at 4600.
        return !mAllWathAdRecords.TryGetValue(advert.id, out var shownAt)
            || DateTime_Ex.NowToTimestampLocal_Second() - shownAt >= advert.interval;
    }

    /// <summary>Puts adverts in line.</summary>
    public void SetPopwindowContent(List<AdvertResponseModel>? adverts)
    {
        if (adverts is not { Count: > 0 })
            return;
        // Adverts with another position are dropped here.
        adverts.FindAll(static advert => advert.position == 0).ForEach(TryAddPopData);
        GetNewAdverForShow();
    }

    public void SetPopwindowContent(AdvertResponseModel? advert) => SetPopwindowContent(advert is null ? null : [advert]);

    /// <summary>Shows the advert that is ready as soon as nothing stands in its way.</summary>
    public void CheckIfCanShowAd()
    {
        // One waiting routine serves all callers, so a burst of page changes and closed windows
        // does not start several.
        if (mIsChecking)
            return;
        mIsChecking = true;
        StartRoutine(DelayCheck());
    }

    public void OnCompleteShowPopWindow()
    {
        // Leaves Showing first, because TryPreloadContent moves to LoadingContent only from
        // WaitForContent.
        mCurUIAnyWherePopState = UIAnyWherePopState.WaitForContent;
        if (mAllWaitingForShowPopData.Count > 0)
            GetNewAdverForShow();
    }

    public void BlockAnyWherePopwindowShow_Page(UIBaseChangePage? page) => Block(page, true);

    public void UnBlockAnyWherePopwindowShow_Page(UIBaseChangePage? page) => Block(page, false);

    public void BlockAnyWherePopwindowShow_PopWindow(UIBasePopWindow? popWindow) => Block(popWindow, true);

    public void UnBlockAnyWherePopwindowShow_PopWindow(UIBasePopWindow? popWindow) => Block(popWindow, false);

    public void BlockAnyWherePopwindowShow_Widget(UIBaseWidget? widget) => Block(widget, true);

    public void UnBlockAnyWherePopwindowShow_Widget(UIBaseWidget? widget) => Block(widget, false);

    protected override void OnCreated()
    {
        base.OnCreated();
        var stored = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.AllShowFullAdTimesKey, "");
        var shows = stored == "" ? null : SerializeManager.DeserializeObject<Dictionary<int, long>>(stored);
        var oldest = DateTime_Ex.NowToTimestampLocal_Second() - S_RememberedSeconds;
        // Drops old entries from memory; the stored text keeps them until the next show writes it
        // anew.
        mAllWathAdRecords = (shows ?? []).Where(show => show.Value >= oldest).ToDictionary();
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyAfterChangePage);
        EventTrigger.RegisterMessageHandler<UIBasePopWindow>((int)UIEventUsage.NotifyHidePopWindow, OnNotifyHidePopWindow);
    }

    protected override void OnDestroyed()
    {
        EventTrigger.UnRegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyAfterChangePage);
        EventTrigger.UnRegisterMessageHandler<UIBasePopWindow>((int)UIEventUsage.NotifyHidePopWindow, OnNotifyHidePopWindow);
        base.OnDestroyed();
    }

    private void OnNotifyAfterChangePage(int messageId, string previousPage, string currentPage) => CheckIfCanShowAd();

    private void OnNotifyHidePopWindow(int messageId, UIBasePopWindow window) => CheckIfCanShowAd();

    private void Block(UIBasePage? page, bool isBlocking)
    {
        // A page counts once however often it is added, so a single removal frees it. Removing the
        // last one starts no check: a waiting DelayCheck notices it, or else the next page change
        // or closed window does.
        if (page is not null && isBlocking)
            mAllBlockingUIRecords.Add(page);
        else if (page is not null)
            mAllBlockingUIRecords.Remove(page);
    }

    private void TryAddPopData(AdvertResponseModel advert)
    {
        // The boxed tuples compare by value, so an advert that arrives again as a new object is
        // not queued twice. Title, interval and forceConfirm are left out: if just those differ,
        // the waiting advert stays and the new one is ignored.
        static object Content(AdvertResponseModel of) =>
            (of.id, of.location, of.position, of.adUrl, of.adIdentifier, of.clickType, of.clickValue);

        if (!mAllWaitingForShowPopData.Exists(waiting => Content(waiting).Equals(Content(advert))))
            mAllWaitingForShowPopData.Add(advert);
    }

    private void GetNewAdverForShow()
    {
        // A chosen advert is kept until it is shown; new arrivals do not displace it. Otherwise
        // the first in line with an address and no running pause is taken.
        mCurAdvertData ??=
            mAllWaitingForShowPopData.Find(static advert => !string.IsNullOrEmpty(advert.adUrl) && CheckIfCanShowAd(advert));
        if (mCurAdvertData is null)
            ApplicationManager.LogDebug("没有能显示的广告");
        else
            TryPreloadContent(mCurAdvertData);
    }

    private void TryPreloadContent(AdvertResponseModel advert)
    {
        // While another advert is showing, the state stays Showing although the next picture
        // already loads.
        if (mCurUIAnyWherePopState == UIAnyWherePopState.WaitForContent)
            mCurUIAnyWherePopState = UIAnyWherePopState.LoadingContent;
        RealtimeImageTempDownloadHelper.PreDownloadTexturePro(advert.adUrl, OnPreDownloadImgaCallback);
    }

    /// <summary>The answer comes for a picture that failed as well, and that one is not shown.</summary>
    private void OnPreDownloadImgaCallback(string url)
    {
        // Ignores a late answer for an advert that is no longer the current one.
        if (mCurAdvertData?.adUrl != url || !RealtimeImageTempDownloadHelper.IsAlreadyDownload(url))
            return;
        mCurUIAnyWherePopState = UIAnyWherePopState.LoadContentComplete;
        // ShowAnyWhereAd does not test for this itself. The loaded advert stays current, for
        // DelayCheck to show later.
        if (!IsHomePopBlock)
            ShowAnyWhereAd();
    }

    private void ShowAnyWhereAd()
    {
        // Tested here again because the download's answer comes straight to this method, without
        // the waiting in DelayCheck.
        if (mCurAdvertData is not { } advert || UIAnyWherePopwindow.mIsShowing || mIsBlockIng || UILoadingMaskPage.IsShowing)
            return;
        mAllWaitingForShowPopData.Remove(advert);
        mCurAdvertData = null;
        mCurUIAnyWherePopState = UIAnyWherePopState.Showing;
        // The pause counts from the opening, not from the closing.
        mAllWathAdRecords[advert.id] = DateTime_Ex.NowToTimestampLocal_Second();
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.AllShowFullAdTimesKey, SerializeManager.SerializeObject(mAllWathAdRecords));
        UIAnyWherePopwindow.ShowAnyWherePopwindow(true, advert);
    }

    private IEnumerator DelayCheck()
    {
        yield return AsyncManager.WaitFor_Null;
        // An open advert window ends the wait at once; ShowAnyWhereAd then refuses, and the advert
        // stays current.
        while (!UIAnyWherePopwindow.mIsShowing
               && (mIsBlockIng || UILoadingMaskPage.IsShowing || CommonDataMgr.IsVerify() || IsHomePopBlock))
            yield return AsyncManager.WaitFor_Null;
        // The wait may have been long, so the state and the pause are looked at only now.
        if (mCurUIAnyWherePopState == UIAnyWherePopState.LoadContentComplete && CheckIfCanShowAd(mCurAdvertData))
            ShowAnyWhereAd();
        mIsChecking = false;
    }
}
