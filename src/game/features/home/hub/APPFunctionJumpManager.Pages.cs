/*
 * Turns a request to go somewhere into a page or pop-up window, looked up by its name and path
 * constants. Nearly all entries go through two private helpers: Open changes the current page,
 * Show lays a pop window over it. Both may return null, so an entry that has data or a callback to
 * pass on does so with a null-conditional call after the page exists. Entries to the wallet,
 * withdrawal, email and phone first ask AdmitMember, which sends a guest to the sign-in prompt
 * instead. Login state lives outside this class, in OauthDataMgr, and is changed here only by
 * LoginSuccessJumpHomePage and EntryLogin.
 */
namespace Qel.Brenlo;

/// <summary>Opens the pages of all features. Where a guest can't go, he is offered to sign in.</summary>
public sealed partial class APPFunctionJumpManager
{
    public static void JumpToHomePage() => Open<UIHomePage>(NameDefine.UIHomePageName, PathDefine.UIHomePagePath);

    /// <summary>A login is complete: opens the home page, and asks for its adverts.</summary>
    public static void LoginSuccessJumpHomePage()
    {
        // The flag is raised before the advert request and the page change, so that whatever these
        // two start already runs as signed in.
        OauthDataMgr.IsLogin = true;
        WatchAdvertModuleManager.RequestGetAdvert(AdvertLocation.HomeAlert, false);
        JumpToHomePage();
    }

    /// <summary>
    /// The filter and the callback reach the page only after it has opened. If Open gives null, the
    /// callback is dropped and nobody calls it.
    /// </summary>
    public static void JumpToUIAllTransactionPage(
        TransactionGameType transactionGameType, TradeTransactionTypeEnum tradeTransactionType, Action? closePageCallback) =>
        Open<UIAllTransactionPage>(NameDefine.UIAllTransactionPageName, PathDefine.UIAllTransactionPagePath)
            ?.ShowAllTransactionView(transactionGameType, tradeTransactionType, closePageCallback);

    // Games
    public void EntryHotMath() => UIPageManager.OpenChangePage<UIMatchListPage>(
        NameDefine.UIMatchListPageName, PathDefine.UIMatchListPagePath,
        beforeVisibleAct: static page => page.ShowMatchListView(MatchInforTypeEum.Hot));

    /// <summary>Chooses a match and asks for its markets; the callback gets whether they came.</summary>
    public void EntrySpecialSoloMatch(int matchid, Action<bool>? openMathCallback)
    {
        // The choice is stored before the request goes out, so code that runs on the answer and
        // reads the current match finds this one. No page opens here; that is left to the
        // callback.
        MatchTradeDataMgr.SetCurMatchID(matchid);
        MatchInforSocketClient.Instance.RequestGetMatchMarcket(matchid, openMathCallback, true);
    }

    public void EntryOnePushChase() => UIOnePushchaseProductListPage.ShowProductListView();

    public void EntrySloatMachinePage() =>
        Open<UISlotMachineListPage>(NameDefine.UISlotMachineListPageName, PathDefine.UISlotMachineListPagePath);

    /// <summary>
    /// Passes isRecorded as false, where Open's default is true. In this class only the two loading
    /// pages, this one and that of the virtual cup, do so.
    /// </summary>
    public void EntrySicbo() =>
        Open<UISicboLoadingPage>(NameDefine.UISicboLoadingPageName, PathDefine.UISicboLoadingPagePath, isRecorded: false);

    public void EntryVirtualWorlCup() =>
        Open<UIVirtualCupLoadingPage>(NameDefine.UIVirtualCupLoadingPageName, PathDefine.UIVirtualCupLoadingPagePath, isRecorded: false);

    /// <summary>
    /// EntryApp calls this directly for the American football cup, as it does EntryMLB and EntryNBA
    /// for theirs. The other games in its switch pass the advert gate first.
    /// </summary>
    public void EntryNFL() => Open<UINFLMainPage>(NameDefine.UINFLMainPageName, PathDefine.UINFLMainPagePath);

    public void EntryMLB() => Open<UIMLBMainPage>(NameDefine.UIMLBMainPageName, PathDefine.UIMLBMainPagePath);

    public void EntryNBA() => Open<UINBAMainPage>(NameDefine.UINBAMainPageName, PathDefine.UINBAMainPagePath);

    public void EntrySuperLottoPage() =>
        Open<UISuperLottoMainPage>(NameDefine.UISuperLottoMainPageName, PathDefine.UISuperLottoMainPagePath);

    public void EntrySuperLottoHelpPage() =>
        Show<UISuperLottoHelpPopWindow>(NameDefine.UISuperLottoHelpPopWindowName, PathDefine.UISuperLottoHelpPopWindowPath);

    public void EntrySuperLottoHowToWinPage() =>
        Show<UISuperLottoHowToWinPopWindow>(NameDefine.UISuperLottoHowToWinPopWindowName, PathDefine.UISuperLottoHowToWinPopWindowPath);

    public void EntrySuperPickPage() => Open<UISuperPickMainPage>(NameDefine.UISuperPickMainPageName, PathDefine.UISuperPickMainPagePath);

    public void EntrySuper5BallPage() => Open<UISuperBallPage>(NameDefine.UISuper5BallPageName, PathDefine.UISuper5BallPagePath);

    public void EntrySuper5BallHelpPage() =>
        Show<UISuperBallHelpPopWindow>(NameDefine.UISuperBallHelpPopWindowName, PathDefine.UISuper5BallHelpPopWindowsPath);

    /// <summary>
    /// The window takes the callback after it is shown; if Show returns null, the callback is lost
    /// without a call.
    /// </summary>
    public void EntrySuper5BallHowToWinPage(Action? closePageCallback) =>
        Show<UISuper5BallHowToWinPopWindow>(NameDefine.UISuperBallHowToWinPopWindowName, PathDefine.UISuper5BallHowToWinPopWindowsPath)
            ?.EntryBallAction(closePageCallback);

    // Friends, levels and news
    public void EntryRankingPage() => Open<UIRankingPage>(NameDefine.UIRankPageName, PathDefine.UIRankPagePath);

    public void EntryMyLevel() => Open<UIMyLevelPage>(NameDefine.UIMyLevelPageName, PathDefine.UIMyLevelPagePath);

    public void EntryMyDividends() => Open<UIMyDividendsPage>(NameDefine.UIMyDividendsPageName, PathDefine.UIMyDividendsPagePath);

    public void EntryInviteCodePage() =>
        Show<UIInputInviteCodePopWindow>(NameDefine.UIInputInviteCodePopWindowName, PathDefine.UIInputInviteCodePopWindowPath);

    public void EntryBindInviteCodePage(string title, string number, string describe, string IconPic, Action? action) =>
        Show<UIBindInviteCodePage>(NameDefine.UIBindInviteCodePageName, PathDefine.UIBindInviteCodePagePath)
            ?.ShowItemView(title, number, describe, IconPic, action);

    /// <summary>
    /// The inbox is told to start on the Notice view, whatever the caller came from.
    /// </summary>
    public void EntryInboxPage() =>
        Show<UIInBoxPopWindow>(NameDefine.UIInBoxPopWindowName, PathDefine.UIInBoxPopWindowPath)?.ShowInBoxView(InBoxViewMenuEnum.Notice);

    public void EntrySettingPage() => Show<UISettingPopWindow>(NameDefine.UISettingPopWindowName, PathDefine.UISettingPopWindowPath);

    public void EntryHelp(string content, string title) => UIHelpPopWindow.ShowHelpPopWindow(content, title);

    /// <summary>Offers to share a screenshot that the player took.</summary>
    public void EntryShare(string path) =>
        Show<UISystemScreenShotPage>(NameDefine.UISharePopWindowName, PathDefine.UISharePopWindowPath)?.Show(path);

    /// <summary>Opens the wheel that a signed-in day has earned.</summary>
    public void EntryFortuneRoulettesPage(LoginSignInfo? signInfo)
    {
        // Without sign-in data, or while IsVerify holds, nothing opens and the caller is not told.
        // A missing picture is passed on as an empty string, not as null.
        if (signInfo is not null && !CommonDataMgr.IsVerify())
            UITaskSignInTurntablePage.GetTaskSignInTurntablePage(signInfo.ItemCount, signInfo.ItemsPic ?? "");
    }

    // Coins, cash and prizes
    public void EntryStorepage(StoreType type) =>
        Show<UIStorePage>(NameDefine.UIStorePopWindowName, PathDefine.UIStorePopWindowPath)?.ShowStoreType(type);

    public void EntryRedeemPage() => Open<UIRedeemPage>(NameDefine.UIRedeemPageName, PathDefine.UIRedeemPath);

    public void EntryMyPrizes() => Open<UIMyPrizesPage>(NameDefine.UIMyPrizesPageName, PathDefine.UIMyPrizesPagePath);

    public void EntryMyAddress(Action? closePageCallback)
    {
        // The assignment also happens with a null callback, which clears whatever the page object
        // held before.
        if (Open<UIAddressPage>(NameDefine.UIAddressPageName, PathDefine.UIAddressPagePath) is { } page)
            page.mCloseAddressPageCallback = closePageCallback;
    }

    public void EntryAddAddress() => Open<UIAddMyAddressPage>(NameDefine.UIAddAddressPageName, PathDefine.UIAddAddressPagePath);

    public void EntryMyWallet(bool isShowExchangeDiamond)
    {
        // AdmitMember is more than a test: for a guest it has already put up the sign-in prompt
        // when it returns false, so nothing more needs to be shown here.
        if (AdmitMember())
            Open<UIMyWalletPage>(NameDefine.UIMyWalletPageName, PathDefine.UIMyWalletPagePath)
                ?.IsShowExchangeDiamond(isShowExchangeDiamond);
    }

    public void EntryWithdraw()
    {
        // Uses ReopenChangePage and not the Open helper, which the history entry below uses for
        // the same page.
        if (AdmitMember())
            UIPageManager.ReopenChangePage<UIWithdrawPage>(NameDefine.UIWithdrawPageName, PathDefine.UIWithdrawPagePath);
    }

    /// <summary>
    /// Opens the same page as EntryWithdraw and then switches it to its history.
    /// </summary>
    public void EntryWithdrawHistory() =>
        Open<UIWithdrawPage>(NameDefine.UIWithdrawPageName, PathDefine.UIWithdrawPagePath)?.EntryHistory();

    /// <summary>Offers coins to a player who is short of them.</summary>
    public void EntryCoinInsufficient()
    {
        // The index data may be null; the patterns then fail and both offers count as absent. With
        // watchCount 3 and shareCount 0 the first test fails too, and the exchange page is shown
        // with true for videos and false for sharing. Only when both counts are above zero does
        // the other page appear.
        var index = CommonDataMgr.mCommonIndexModel;
        if (index is { watchCount: > 0, shareCount: > 0 })
            UICoinInsufficientPage.ShowCoinsufficientPop();
        else
            UIExchangeCoinPage.ShowExchangeCoinPop(index is { watchCount: > 0 }, index is { shareCount: > 0 }, index?.bankruptcyProtection);
    }

    // The account
    /// <summary>Ends the login on this device and leads to the login page.</summary>
    public void EntryLogin()
    {
        // Only the flag and the token's value are cleared. The user record itself stays in
        // OauthDataMgr, so its other fields can still be read after this. With no record or no
        // token the pattern fails and the step is skipped.
        OauthDataMgr.IsLogin = false;
        if (OauthDataMgr.UserOauthInfor?.token is { } token)
            token.tokenValue = "";
        // Has to come before the check of the current page at the end, which looks at the page
        // that this call brings up.
        UIPageHelpUtility.ShowLoginPageView(LoginPageContentEnum.LoginInfor);
        UIHeadInforPopup.HideUIHeadInforPopup();
        // Where nobody is signed in, a start may well end here.
        if (UIPageManager.CurUIBaseChangePage is UILoginBasePage { mUILoginPlatformContent.mIsActivite: true })
            PackageTrial.Pass();
    }

    public void EntryBindEmail(EmailBindEntry entry)
    {
        if (!AdmitMember())
            return;
        // Needs a record whose email status is NotVerified. A null record or any other status
        // takes the else branch, where the entry argument is not used.
        if (OauthDataMgr.UserOauthInfor is { emailVfStatus: EmailVfStatus.NotVerified })
            Show<UIVerifyEmailPopup>(NameDefine.UIVerifyEmailPopupName, PathDefine.UIVerifyEmailPopupPath)?.SetPanelShow(true, entry);
        else
            AdvertGate.AfterDraw(AdvertHomeLocation.UserCenterEmail, UIUserInfoChangePage.ShowUserInfoChange);
    }

    public void EntryBindPhone()
    {
        if (!AdmitMember())
            return;
        // A missing user record counts like a missing number and leads to the binding page. A
        // player with a number gets a prompt instead, after the advert gate.
        if (string.IsNullOrEmpty(OauthDataMgr.UserOauthInfor?.mobile))
            Open<UIBindPhonePage>(NameDefine.UIBindPhonePageName, PathDefine.UIBindPhonePagePath);
        else
            AdvertGate.AfterDraw(AdvertHomeLocation.UserCenterPhone, static () =>
                UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", "@Bind_Mobile", "@confirm", "@cancel", null, null, true));
    }

    public void EntryBindPhoneSendCode(OauthSendCodeResponse model, string countryCode, string phone) =>
        Open<UIBindPhoneSendCodePage>(NameDefine.UIBindPhoneSendCodePageName, PathDefine.UIBindPhoneSendCodePagePath)
            ?.InitView(model, countryCode, phone);

    public void EntryBundleAccount() =>
        Open<UIBundleAccountPage>(NameDefine.UIBundleAccountPageName, PathDefine.UIBundleAccountPagePath)?.InitView();

    public void EntryAccountVerificationPage(string account, string accessKey, int userType, int timeLeft) =>
        Show<UIAccountVerification>(NameDefine.UIAccountVerificationPopWindowName, PathDefine.UIAccountVerificationPopWindowPath)
            ?.SetDeviceInfo(account, accessKey, userType, timeLeft);

    public void EntryVerificationCodePage(string code) =>
        Show<UIVerificationCodePopup>(NameDefine.UIVerificationCodePopupPopWindowName, PathDefine.UIVerificationCodePopupWindowPath)
            ?.SetNumber(code);

    /// <summary>Tells a guest what signing in brings. The button for later does the first action, that for signing in the second.</summary>
    public void ShowLoginTips(Action? confirmAct, Action? cancelAct) => UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "",
        TwoLines("@User_conter_Guest_Login", CommonDataMgr.IsVerify() ? "@Task_VisitorLoginTip_Verify" : "@Task_VisitorLoginTip"),
        "@Task_VisitorLogin_LaterBtn", "@JumpLogin", confirmAct, cancelAct, false, isCancelWanted: true);

    /// <summary>Lets only members go on: a guest is offered to sign in instead.</summary>
    public bool AdmitMember()
    {
        // Members pass without any prompt, so the check costs them nothing and may stand at the
        // head of any entry.
        if (!OauthDataMgr.CheckIsVisitor())
            return true;
        // The first argument belongs to the button for later, so null means that it starts
        // nothing; the second runs when the guest chooses to sign in. Swapping them would turn the
        // buttons round.
        ShowLoginTips(null, UISettingPopWindow.OnLogOutClick);
        // Returns at once, while the prompt is still up. The action that was refused is not
        // remembered, so after signing in the player has to start it again.
        return false;
    }

    /// <summary>
    /// For full pages, which derive from UIBaseChangePage. Callers must allow for null, as the
    /// entries above do with their null-conditional calls.
    /// </summary>
    private static T? Open<T>(string name, string path, bool isRecorded = true) where T : UIBaseChangePage, new() =>
        UIPageManager.OpenChangePage<T>(name, path, isRecorded);

    /// <summary>
    /// The counterpart of Open for classes derived from UIBasePopWindow; the type constraints keep
    /// the compiler from accepting a page in the wrong helper.
    /// </summary>
    private static T? Show<T>(string name, string path) where T : UIBasePopWindow, new() => UIPageManager.ShowPopWindow<T>(name, path);
}
