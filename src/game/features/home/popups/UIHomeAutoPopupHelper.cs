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
            case NameDefine.UIChangeUserNamePopupName when OauthDataMgr.IsShowChangeUserNamePopup && !OauthDataMgr.CheckIsVisitor():
                UIChangeUserNamePopup.ShowChangeUserNamePop();
                return true;
            case NameDefine.UIMultiplePrizeConfirmPageName:
                ShowWelcomeGifts();
                return false;

            // Levels and dividends
            case NameDefine.UILevelUpPopupPageName when AccountDataMgr.levelUpNoticeResponseInfo is { level: not 0 } news:
                UIPageManager.ShowPopWindow<UILevelUpPopupPage>()?.ShowView(news);
                return true;
            case NameDefine.UILuckyConfirmPageName when AccountDataMgr.levelUpNoticeResponseInfo is { luckyManEndAt: not 0 }:
                UILuckyConfirmPage.Show(PopType.Lucky, 0);
                return true;
            case NameDefine.UILuckyConfirmPageName when AccountDataMgr.dividendRecordInfo is { amount: > 0 } dividend:
                UILuckyConfirmPage.Show(PopType.Bonus, dividend.amount);
                return true;

            // The subscription
            case nameof(HomeAutoPopWindoeWidgetUsage.SubscribePrize) when !CommonDataMgr.IsVerify():
                APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
                    SubscribeDataMgr.m_ReceivePrizeModel?.prizes, static () => AccountModuleManager.RequestUserCenter(false), true);
                return false;
            default:
                return TryShowWin(popupMarkInfor);
        }
    }

    private static bool TryShowWin(UIAutoPopupMarkInfor popupMarkInfor)
    {
        switch (popupMarkInfor.mPagePrefabName)
        {
            // Football
            case NameDefine.UIMatchWinHistoryPopWindowName when NoticeDataMgr.mBall5Response is { matchAwards.Count: > 0 }:
                UIPageManager.ShowPopWindow<UIMatchWinHistoryPopWindow>();
                return true;

            // The draws
            case NameDefine.UIOnePushchaseWinPopwindowName when NoticeDataMgr.mBall5Response?.treasureAwards is [var win, ..] wins:
                UIOnePushchaseWinPopwindow.GetWinView()?.ShowOnePushWinSelf(win.issue, win.issueId, win.shortName, win.icon);
                wins.Clear();
                return true;
            case NameDefine.UIOnePushchaseMultiWinPopwindowName when NoticeDataMgr.mBall5Response?.treasureAwards is [_, ..] wins:
                UIOnePushchaseMultiWinPopwindow.ShowMultiWinView(true, wins);
                wins.Clear();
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
        var offersLeft = PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.guestMaxCount, 0);
        if (offersLeft <= 0 || !OauthDataMgr.CheckIsVisitor())
            return;
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.guestMaxCount, offersLeft - 1);
        UIPageManager.ShowPopWindow<UINewUserRegisterRecordPopup>()?.ShowView(advert);
    }

    /// <summary>Adverts that pop up anywhere have waited for these since the sign-in. A guest has his gifts without a window.</summary>
    private static void ShowWelcomeGifts()
    {
        static void ReleaseAdverts()
        {
            UIAnyWherePopwindow.mIsShowing = false;
            UIAnyWherePopwinController.S_Instance.CheckIfCanShowAd();
        }

        var gifts = OauthDataMgr.UserOauthInfor?.newRegisterItems;
        if (gifts is { Count: > 0 } && !OauthDataMgr.CheckIsVisitor())
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(gifts, ReleaseAdverts, true, AdvertHomeLocation.None, false);
        else
            ReleaseAdverts();
        gifts?.Clear();
    }
}
