/*
 * Decides whether the window of one waiting entry opens now, and opens it. OnPupupHomePopWindow
 * matches the entry's name together with a condition on the data of the moment; what matches
 * nothing there goes on to TryShowWin, which handles wins. Windows that tell news are handed to
 * KeptNews.ToldBy, so the news counts as told only when read. UIHomeAutoPopupManager takes an
 * entry out of its line before it calls this, so an entry that shows nothing is gone until someone
 * adds it again.
 */
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Knows for each window of the home page's line when it has something to show, and how it opens.</summary>
public static class UIHomeAutoPopupHelper
{
    /// <summary>
    /// Opens the window of an entry if its data are there. True stops the line; it stops by itself too while a window is open.
    /// </summary>
    public static bool OnPupupHomePopWindow(UIAutoPopupMarkInfor popupMarkInfor)
    {
        // For entries that carry something else or nothing, the cast gives null. An advert whose
        // picture isn't downloaded becomes null as well, so the three advert cases fail and the
        // entry passes without a window.
        var advert = popupMarkInfor.mOtherConfigure as AdvertResponseModel;
        if (!RealtimeImageDownloadHelper.IsAlreadyDownload(advert?.adUrl))
            advert = null;
        switch (popupMarkInfor.mPagePrefabName)
        {
            // Adverts, if their picture is there
            case NameDefine.UIAdvertNormalTexturePopWindowName when advert is not null:
                UIAdvertNormalTexturePopWindow.ShowAdvertNormalTexturePopWindow(advert);
                return true;
            case NameDefine.UIAdvertFullScreenPopWindowName when advert is not null:
                UIAdvertFullScreenPopWindow.ShowAdvertFullScreenPopWindow(advert);
                return true;
            case NameDefine.UINewUserRegisterRecordPopupName when advert is not null:
                OfferSignUp(advert);
                return true;

            // New players
            case NameDefine.UIChangeUserNamePopupName when OauthDataMgr.IsShowChangeUserNamePopup && !OauthDataMgr.CheckIsVisitor()
                    && KeptNews.IsNew(OauthDataMgr.UserOauthInfor!, NewsKind.Name):
                KeptNews.ToldBy(UIChangeUserNamePopup.ShowChangeUserNamePop(), OauthDataMgr.UserOauthInfor!, NewsKind.Name);
                return true;
            case NameDefine.UIMultiplePrizeConfirmPageName:
                ShowWelcomeGifts();
                // There may have been no gifts and so no window. If one did open, the manager's
                // loop finds it through IsWindowOpen and stops without being told.
                return false;

            // Levels and dividends
            case NameDefine.UILevelUpPopupPageName when AccountDataMgr.levelUpNoticeResponseInfo is { level: not 0 } news
                    && KeptNews.IsNew(news, NewsKind.Level):
                var levelUp = UIPageManager.ShowPopWindow<UILevelUpPopupPage>();
                levelUp?.ShowView(news);
                KeptNews.ToldBy(levelUp, news, NewsKind.Level);
                return true;
            // Two cases share this name, and one entry opens only one of them. The dividend gets
            // its turn only when there is no new lucky news: with luckyManEndAt 0 and an amount of
            // 5, the Bonus window opens with 5.
            case NameDefine.UILuckyConfirmPageName when AccountDataMgr.levelUpNoticeResponseInfo is { luckyManEndAt: not 0 } news
                    && KeptNews.IsNew(news, NewsKind.Lucky):
                KeptNews.ToldBy(UILuckyConfirmPage.Show(PopType.Lucky, 0), news, NewsKind.Lucky);
                return true;
            case NameDefine.UILuckyConfirmPageName when AccountDataMgr.dividendRecordInfo is { amount: > 0 } dividend
                    && KeptNews.IsNew(dividend, NewsKind.Dividend):
                KeptNews.ToldBy(UILuckyConfirmPage.Show(PopType.Bonus, dividend.amount), dividend, NewsKind.Dividend);
                return true;

            // The subscription
            case nameof(HomeAutoPopWindoeWidgetUsage.SubscribePrize) when !CommonDataMgr.IsVerify()
                    && SubscribeDataMgr.m_ReceivePrizeModel is { } gift && KeptNews.IsNew(gift, NewsKind.Reserved):
                var prizes = APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
                    gift.prizes, static () => AccountModuleManager.RequestUserCenter(false), true);
                KeptNews.ToldBy(prizes, gift, NewsKind.Reserved);
                return false;

            // An order whose page has gone
            case nameof(HomeAutoPopWindoeWidgetUsage.OrderPrize) when popupMarkInfor.mOtherConfigure is Action show:
                // The entry brings its own action, which runs without a look at KeptNews.
                show();
                return false;
            default:
                // Entries whose condition failed above come here too. Their names match no win, so
                // they give false and the line moves on.
                return TryShowWin(popupMarkInfor);
        }
    }

    /// <summary>
    /// Football and draws are judged by what NoticeDataMgr holds now, not by what was known when
    /// the entry joined the line. False lets the next entry have its turn.
    /// </summary>
    private static bool TryShowWin(UIAutoPopupMarkInfor popupMarkInfor)
    {
        // What is known may have been told meanwhile. The answer puts the rest in line again.
        if (NoticeMuduleManager.IsAwardAwaited)
            return false;
        switch (popupMarkInfor.mPagePrefabName)
        {
            // Football
            case NameDefine.UIMatchWinHistoryPopWindowName when NoticeDataMgr.mBall5Response is { matchAwards.Count: > 0 } wins
                    && KeptNews.IsNew(wins, NewsKind.Football):
                KeptNews.ToldBy(UIPageManager.ShowPopWindow<UIMatchWinHistoryPopWindow>(), wins, NewsKind.Football);
                return true;

            // The draws
            case NameDefine.UIOnePushchaseWinPopwindowName when NoticeDataMgr.mBall5Response is { treasureAwards: [var win] } wins
                    && KeptNews.IsNew(wins, NewsKind.Draws):
                var window = UIOnePushchaseWinPopwindow.GetWinView();
                window?.ShowOnePushWinSelf(win.issue, win.issueId, win.shortName, win.icon);
                KeptNews.ToldBy(window, wins, NewsKind.Draws);
                return true;
            // The pattern [_, ..] takes one win or more, while the case above needs exactly one.
            // With three wins, an entry under the single name opens nothing, and one under this
            // name lists all three.
            case NameDefine.UIOnePushchaseMultiWinPopwindowName when NoticeDataMgr.mBall5Response is { treasureAwards: [_, ..] } wins
                    && KeptNews.IsNew(wins, NewsKind.Draws):
                KeptNews.ToldBy(UIOnePushchaseMultiWinPopwindow.ShowMultiWinView(true, wins.treasureAwards), wins, NewsKind.Draws);
                return true;

            // The lotteries
            case NameDefine.UISuperLottoWinSignalPopWIndowName or NameDefine.UISuperPickWinSignalPopWIndowName
                or NameDefine.UISuperBallWinPrizeInfoPopWindowName or NameDefine.UISuperPickWinMultiplelPopWIndowName:
                return LotteryWins.TryShowQueued(popupMarkInfor.mPagePrefabName, popupMarkInfor.mPagePrefabPath);
            default:
                return false;
        }
    }

    /// <summary>Guests are asked only so often a day.</summary>
    private static void OfferSignUp(AdvertResponseModel advert)
    {
        // With 2 offers left, two windows are shown and the third call ends here. A missing value
        // reads as 0, so nobody is asked until a count has been stored. The count goes down before
        // the window opens.
        var offersLeft = PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.guestMaxCount, 0);
        if (offersLeft <= 0 || !OauthDataMgr.CheckIsVisitor())
            return;
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.guestMaxCount, offersLeft - 1);
        UIPageManager.ShowPopWindow<UINewUserRegisterRecordPopup>()?.ShowView(advert);
    }

    /// <summary>Adverts that pop up anywhere have waited for these since the sign-in. A guest has his gifts without a window.</summary>
    private static void ShowWelcomeGifts()
    {
        // Called directly when no window is needed, otherwise handed to EntryMultiplePrize as its
        // callback. The flag is cleared first, so that the check already finds it false.
        static void ReleaseAdverts()
        {
            UIAnyWherePopwindow.mIsShowing = false;
            UIAnyWherePopwinController.S_Instance.CheckIfCanShowAd();
        }

        var user = OauthDataMgr.UserOauthInfor;
        if (user?.newRegisterItems is not { Count: > 0 } gifts)
        {
            ReleaseAdverts();
            return;
        }
        // The name is told along with the gifts, so once they are read the window for changing the
        // name no longer finds its news new. IsNew needs only one of the two to be unknown.
        NewsKind[] kinds = [NewsKind.Name, NewsKind.Welcome];
        if (KeptNews.IsNew(user, kinds) && !OauthDataMgr.CheckIsVisitor())
        {
            var window = APPFunctionJumpManager.S_Instance.EntryMultiplePrize(gifts, ReleaseAdverts, true, AdvertHomeLocation.None, false);
            KeptNews.ToldBy(window, user, kinds);
            // This is the user's own list, so a later call finds it empty and only releases the
            // adverts. It is emptied on reading and not on opening, so a window that is taken away
            // unread leaves the gifts in place.
            window?.WhenRead += gifts.Clear;
            return;
        }
        // Reached by guests, and by members who have been told already. No window will report the
        // reading, so the news is marked and the list emptied at once.
        ReleaseAdverts();
        KeptNews.Told(user, kinds);
        gifts.Clear();
    }
}
