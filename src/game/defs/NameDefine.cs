/*
 * Gives the screens and their parts one fixed text each, so that code in different places meets on
 * the same string. There is no method, no state and no order of calls: the compiler copies the
 * text into whoever uses a constant, so an assembly built separately keeps the old value until it
 * is built again. Mostly the value is the constant less its final Name, but several differ, and at
 * run time just the value counts. The groups follow the areas of the app.
 */
namespace Qel.Brenlo;

/// <summary>The name of every page, pop window and widget: what the page manager knows them by.</summary>
public static class NameDefine
{
    // Common
    public const string UIProgressChangeWidgetName = "UIProgressChangeWidget";
    /// <summary>
    /// The usual pattern: UIGeneralTipPopWindowName less Name gives UIGeneralTipPopWindow. The
    /// compiler checks the constant but not the text, so a slip in the text still builds and shows
    /// up first where the name is looked up.
    /// </summary>
    public const string UIGeneralTipPopWindowName = "UIGeneralTipPopWindow";
    public const string UIGeneratePopupPageName = "UIGeneratePopupPage";
    public const string UIAdRewardPopupPageName = "UIAdRewardPopupPage";
    public const string UITipsPopupPageName = "UITipsPopupPage";
    public const string UIUnLockTipsPopupPageName = "UIUnLockTipsPopupPage";
    public const string UISubscribePopupPageName = "UISubscribePopupPage";
    public const string UIImageTipsPopupPageName = "UIImageTipsPopupPage";
    /// <summary>
    /// Ends in Pop alone, where its neighbours end in PopupPage or PopWindow; code that sorts names
    /// by their ending has to count this one in.
    /// </summary>
    public const string UIStoreDescriptionPopName = "UIStoreDescriptionPop";
    public const string UIGetVouchersPopupPageName = "UIGetVouchersPopupPage";
    public const string UIImageGeneratePopupPageName = "UIImageGeneratePopupPage";
    public const string UIPurchaseTipsPopupPageName = "UIPurchaseTipsPopupPage";
    public const string UIGenerateTextPopWindowName = "UIGenerateTextPopWindow";
    public const string UILoadingMaskPageName = "UILoadingMaskPage";
    /// <summary>
    /// Easily confused with UIVerificationEmailPopup in the Login group and with
    /// UIVerificationPopup and UIVerificationCodePopup further down. They are four separate texts,
    /// and taking the wrong constant still compiles.
    /// </summary>
    public const string UIVerifyEmailPopupName = "UIVerifyEmailPopup";
    /// <summary>
    /// Reads Bing where the phone names read Bind, as in UIBindPhoneVerifyPopup. Constant and value
    /// agree, so a search for Bind finds neither.
    /// </summary>
    public const string UIBingEmailPopupName = "UIBingEmailPopup";
    public const string UIHelpPopWindowName = "UIHelpPopWindow";
    public const string UINoDataTipWidgetName = "UINoDataTipWidget";
    public const string UIAppUpgradePopWindowName = "UIAppUpgradePopWindow";
    /// <summary>
    /// The 2 stands before PopWindow and not at the end, so adding a number to
    /// UIAppUpgradePopWindow doesn't give this name.
    /// </summary>
    public const string UIAppUpgrade2PopWindowName = "UIAppUpgrade2PopWindow";
    public const string UIInviteFriendShareName = "UIInviteFriendShare";
    public const string UIMultiplePrizeConfirmPageName = "UIMultiplePrizeConfirmPage";
    /// <summary>
    /// The value has nothing in common with the constant: who asks for the share pop window gets
    /// the text UISystemScreenShotPage, which even ends in Page. Search for both spellings before
    /// changing either, because at run time the second is the one to be seen.
    /// </summary>
    public const string UISharePopWindowName = "UISystemScreenShotPage";
    public const string UIBannerAdViewWidgetName = "UIBannerAdViewWidget";
    /// <summary>
    /// Popwindow has a small w here, as in UIMatchBetSuccessPopwindow and others. String equality
    /// in C# counts case, so UIAnyWherePopWindow would be a different name.
    /// </summary>
    public const string UIAnyWherePopwindowName = "UIAnyWherePopwindow";
    public const string UICoinInsufficientPageName = "UICoinInsufficientPage";
    public const string UIExchangeCoinPageName = "UIExchangeCoinPage";
    public const string UIStarsRatingPageName = "UIStarsRatingPage";
    public const string UIVerificationPopupName = "UIVerificationPopup";
    public const string UIBindPhoneVerifyPopupName = "UIBindPhoneVerifyPopup";
    /// <summary>
    /// The value stops short of PopWindow and is just UIAccountVerification, so the kind of window
    /// can be read from the constant but not from the text.
    /// </summary>
    public const string UIAccountVerificationPopWindowName = "UIAccountVerification";
    /// <summary>
    /// The constant carries both Popup and PopWindow while the value keeps Popup alone:
    /// UIVerificationCodePopup.
    /// </summary>
    public const string UIVerificationCodePopupPopWindowName = "UIVerificationCodePopup";
    public const string UILevelUpPopupPageName = "UILevelUpPopupPage";
    public const string UILuckyConfirmPageName = "UILuckyConfirmPage";

    // Login
    public const string UILoginBasePageName = "UILoginBasePage";
    public const string UILanguageSelectWidgetName = "UILanguageSelectWidget";
    /// <summary>
    /// The value lacks the Widget that the other widgets of this group end in, so a test for that
    /// ending passes it by.
    /// </summary>
    public const string UILoginPlatformContentWidgetName = "UILoginPlatformContent";
    /// <summary>
    /// The constant has Page twice, the value once: UIPhoneLoginBasePage.
    /// </summary>
    public const string UIPhoneLoginBasePagePageName = "UIPhoneLoginBasePage";
    /// <summary>
    /// The phone side has three container widgets that differ in the middle, Login, SignUp and
    /// ForgotPassword. The email widgets below have no Container in their names, so swapping Phone
    /// for Email doesn't lead from one side to the other.
    /// </summary>
    public const string UIPhoneLoginContainerWidgetName = "UIPhoneLoginContainerWidget";
    public const string UIPhoneSignUpContainerWidgetName = "UIPhoneSignUpContainerWidget";
    public const string UIPhoneForgotPasswordContainerWidgetName = "UIPhoneForgotPasswordContainerWidget";
    /// <summary>
    /// Pw is short here and in UIEmailLoginSetPwPopup, whereas the phone widget above spells out
    /// ForgotPassword.
    /// </summary>
    public const string UIEmailLoginForgotPwPopupName = "UIEmailLoginForgotPwPopup";
    public const string UIEmailLoginSetPwPopupName = "UIEmailLoginSetPwPopup";
    public const string UIVerificationEmailPopupName = "UIVerificationEmailPopup";
    public const string UIEmailRegisterWidgetName = "UIEmailRegisterWidget";
    public const string UIEmailLoginWidgetName = "UIEmailLoginWidget";
    public const string UIEmailLoginPageName = "UIEmailLoginPage";
    public const string UIChangeUserNamePopupName = "UIChangeUserNamePopup";

    // Account
    public const string UINewUserRegisterRecordPopupName = "UINewUserRegisterRecordPopup";
    public const string UIFreeGiftBoxPopupName = "UIFreeGiftBoxPopup";
    public const string UIWinningSummaryPopupName = "UIWinningSummaryPopup";
    public const string UITopWinnersPopupName = "UITopWinnersPopup";
    /// <summary>
    /// The transaction widgets share the prefix UIAllTransaction_ and then name the game. The order
    /// of the parts is SuperBall5 here, but Super5Ball or SuperBall in that game's own group, so
    /// the game's part can't be carried over from there.
    /// </summary>
    public const string UIAllTransaction_SuperBall5WidgetName = "UIAllTransaction_SuperBall5Widget";
    public const string UIAllTransaction_SuperLottoWidgetName = "UIAllTransaction_SuperLottoWidget";
    public const string UIAllTransaction_SuperTreasureWidgetName = "UIAllTransaction_SuperTreasureWidget";
    public const string UIAllTransactionPageName = "UIAllTransactionPage";
    public const string UIAllTransaction_ScoreGameWidgetName = "UIAllTransaction_ScoreGameWidget";
    public const string UIAccountHistoryPageName = "UIAccountHistoryPage";
    public const string UIAccountMoneyHistoryPageName = "UIAccountMoneyHistoryPage";
    /// <summary>
    /// The account page goes by UIUserInfoPage at run time. That is close to UIUserInfoChangePage
    /// on the next line, which is a page of its own.
    /// </summary>
    public const string UIAccountPageName = "UIUserInfoPage";
    public const string UIUserInfoChangePageName = "UIUserInfoChangePage";
    public const string UIAvatarPageName = "UIAvatarPage";
    public const string UIInputRedemptionCodePopWindowName = "UIInputRedemptionCodePopWindow";
    public const string UISuperAutoHistoryPageName = "UISuperAutoHistoryPage";
    public const string UIBundleAccountPageName = "UIBundleAccountPage";
    public const string UIBindPhonePageName = "UIBindPhonePage";
    public const string UIBindPhoneSendCodePageName = "UIBindPhoneSendCodePage";
    public const string UIAddressPageName = "UIAddressPage";
    /// <summary>
    /// The value has a My that the constant lacks: UIAddMyAddressPage, beside UIAddressPage above.
    /// </summary>
    public const string UIAddAddressPageName = "UIAddMyAddressPage";
    /// <summary>
    /// Belongs by its prefix to the UIAllTransaction_ widgets higher up, as the fifth of them,
    /// though it stands apart at the end of the group.
    /// </summary>
    public const string UIAllTransaction_SuperPickWidgetName = "UIAllTransaction_SuperPickWidget";

    // HomePage
    public const string UICoinFlayEffectName = "UICoinFlayEffect";
    public const string UICoinAnimationEffectName = "UICoinAnimationEffect";
    /// <summary>
    /// Spelled Flay like UICoinFlayEffect at the head of the group; a search for Fly finds neither
    /// of the two.
    /// </summary>
    public const string UIMoneyFlayEffectName = "UIMoneyFlayEffect";
    public const string UIHeadInforPopupName = "UIHeadInforPopup";
    public const string UIHomePageName = "UIHomePage";
    public const string UIHomeNormalWidgetName = "UIHomeNormalWidget";
    public const string UIHomeReviewWidgetName = "UIHomeReviewWidget";
    public const string UIProtocolPopupWindowName = "UIProtocolPopupWindow";
    /// <summary>
    /// The four numbered guides begin with UIHmePage, without the o, although the page itself is
    /// UIHomePage. A search for names that start with UIHomePage therefore misses them: the fourth
    /// letter is already an m.
    /// </summary>
    public const string UIHmePage_Guide1Name = "UIHmePage_Guide1";
    public const string UIHmePage_Guide2Name = "UIHmePage_Guide2";
    public const string UIHmePage_Guide3Name = "UIHmePage_Guide3";
    public const string UIHmePage_Guide4Name = "UIHmePage_Guide4";
    public const string UIHomeChestPopupName = "UIHomeChestPopup";
    /// <summary>
    /// Constant and value part ways: UIHomeUnlocking_Guide against UIHmePage_Unlocking. The value
    /// shares its beginning with the numbered guides but has no Guide in it, so a test for that
    /// word passes it by.
    /// </summary>
    public const string UIHomeUnlocking_GuideName = "UIHmePage_Unlocking";
    public const string UIHomeChestFreeOrderPopWindowName = "UIHomeChestFreeOrderPopWindow";

    // Guide
    public const string UIGuideCompleteRewardPopwindowName = "UIGuideCompleteRewardPopwindow";

    // HomeRecharge
    public const string UIHomeRechargeSignalPopupName = "UIHomeRechargeSignalPopup";
    public const string UIHomeRechargeMultiplePopupName = "UIHomeRechargeMultiplePopup";

    // Advertisement
    public const string UIAdvertNormalTexturePopWindowName = "UIAdvertNormalTexturePopWindow";
    public const string UIAdvertFullScreenPopWindowName = "UIAdvertFullScreenPopWindow";
    public const string UIStartUpAdFullScreenTexturePageName = "UIStartUpAdFullScreenTexturePage";
    public const string UICustomerRewardAdPageName = "UICustomerRewardAdPage";
    /// <summary>
    /// Ends in Adpage with a small p, so a case-sensitive test for the ending Page is false. It
    /// also has Startup where UIStartUpAdFullScreenTexturePage has StartUp.
    /// </summary>
    public const string UIAdvertStartupAdpageName = "UIAdvertStartupAdpage";

    // Match
    public const string UIMatchListPageName = "UIMatchListPage";
    /// <summary>
    /// Formed from the page's value plus _Guide, with no number behind it, unlike the guides of the
    /// match main page.
    /// </summary>
    public const string UIMatchListPage_GuideName = "UIMatchListPage_Guide";
    public const string UIMatchMainPageName = "UIMatchMainPage";
    public const string UIMatchMainPage_Guide1Name = "UIMatchMainPage_Guide1";
    /// <summary>
    /// A step with a word in place of a number, listed between Guide1 and Guide2. A loop that
    /// builds Guide1, Guide2 and so on reaches neither this one nor _Guide_Complete, so these have
    /// to be named outright.
    /// </summary>
    public const string UIMatchMainPage_Guide_FunctionName = "UIMatchMainPage_Guide_Function";
    public const string UIMatchMainPage_Guide2Name = "UIMatchMainPage_Guide2";
    public const string UIMatchMainPage_Guide_CompleteName = "UIMatchMainPage_Guide_Complete";
    /// <summary>
    /// Begins with UIMath and not UIMatch, as does UIMathlistNoDataWidget on the next line, which
    /// also has a small l. Searching by the prefix UIMatch leaves both out.
    /// </summary>
    public const string UIMathFinishWidgetName = "UIMathFinishWidget";
    public const string UIMathlistNoDataWidgetName = "UIMathlistNoDataWidget";
    /// <summary>
    /// Six names from here on begin with UITrade, so this group has no single prefix by which to
    /// pick it out.
    /// </summary>
    public const string UITradeContentWidgetName = "UITradeContentWidget";
    public const string UITradeHotEventWidgetName = "UITradeHotEventWidget";
    public const string UITradeScoreWidgetName = "UITradeScoreWidget";
    public const string UITradeBettleOperateWidgetName = "UITradeBettleOperateWidget";
    public const string UITradeFiveMinuteWidgetName = "UITradeFiveMinuteWidget";
    public const string UITradeRecordWidgetName = "UITradeRecordWidget";
    public const string UIMatchBetSuccessPopwindowName = "UIMatchBetSuccessPopwindow";
    public const string UIMatchLiveContentWidgetName = "UIMatchLiveContentWidget";
    public const string UIMatchFootballSystemPageName = "UIMatchFootballSystemPage";
    public const string UIMatchLiveStatPopWindowName = "UIMatchLiveStatPopWindow";
    public const string UIMatchRankingPopWindowName = "UIMatchRankingPopWindow";
    public const string UIMatchLineupsPopWindowName = "UIMatchLineupsPopWindow";
    public const string UIMatchSummaryPopWindowName = "UIMatchSummaryPopWindow";
    public const string UIMatchJackpotPopWindowName = "UIMatchJackpotPopWindow";
    public const string UIMatchShareContentWidgetName = "UIMatchShareContentWidget";

    // Task
    public const string UITaskMainPageName = "UITaskMainPage";
    public const string UITaskNoviceWidgetName = "UITaskNoviceWidget";
    public const string UITaskDailyWidgetName = "UITaskDailyWidget";
    public const string UITaskGrowUpWidgetName = "UITaskGrowUpWidget";
    public const string UITaskPointWallWidgetName = "UITaskPointWallWidget";
    public const string UITaskSignInWidgetName = "UITaskSignInWidget";
    public const string UITaskNoticeChooseTimePopWindowName = "UITaskNoticeChooseTimePopWindow";
    public const string UITaskCustomerGuideWidgetName = "UITaskCustomerGuideWidget";
    public const string UITaskReceiveDoublePopupPageName = "UITaskReceiveDoublePopupPage";
    public const string UITaskSignInTurntablePageName = "UITaskSignInTurntablePage";
    public const string UITaskReCheckInPopWindowName = "UITaskReCheckInPopWindow";

    // Turntable
    public const string UIGoldenTurntableWidget8_1Name = "UIGoldenTurntableWidget8_1";
    /// <summary>
    /// The digits are part of the text. Golden and Surprise each come with 8_1 and 12_1, so
    /// exchanging that one word gives the other's counterpart: UIGoldenTurntableWidget12_1 and
    /// UISurpriseTurntableWidget12_1.
    /// </summary>
    public const string UIGoldenTurntableWidget12_1Name = "UIGoldenTurntableWidget12_1";
    public const string UISurpriseTurntableWidget8_1Name = "UISurpriseTurntableWidget8_1";
    public const string UISurpriseTurntableWidget12_1Name = "UISurpriseTurntableWidget12_1";
    public const string UIHomeTurntablePageName = "UIHomeTurntablePage";
    public const string UISurpriseTurntablePageName = "UISurpriseTurntablePage";
    public const string UIHomeTurntableMultiplePrizeSharePopWindowName = "UIHomeTurntableMultiplePrizeSharePopWindow";

    // Exchange
    public const string UIExchangePageName = "UIExchangePage";
    /// <summary>
    /// A pop window by its constant, yet the value is UIStorePage; the ending of the text says
    /// nothing sure about the kind of thing it names.
    /// </summary>
    public const string UIStorePopWindowName = "UIStorePage";

    // Redeem
    public const string UIMyRedeemLisPageName = "UIMyRedeemContent";
    public const string UIRedeemPageName = "UIRedeemPage";
    /// <summary>
    /// The reverse of the store above: the constant says Page and the value PopWindow.
    /// </summary>
    public const string UIRedeemAccountPageName = "UIRedeemAccountPopWindow";
    public const string UIRedeemMaterialPopWindowName = "UIRedeemMaterialPopWindow";
    /// <summary>
    /// The value goes one word further than the constant, from Popup to PopupWindow.
    /// </summary>
    public const string UIRedeemConfirmPopupName = "UIRedeemConfirmPopupWindow";
    /// <summary>
    /// The text ends in Windos, without a second w, and has to be matched letter for letter:
    /// UIMyRedeemListPopupWindows would be a different string.
    /// </summary>
    public const string UIMyRedeemListPopupName = "UIMyRedeemListPopupWindos";

    // Withdraw
    public const string UIWithdrawPageName = "UIWithdrawPage";
    public const string UIViewCashCouponPopupPageName = "UIViewCashCouponPopupPage";
    public const string UIWithdrawDoublePopupPageName = "UIWithdrawDoublePopupPage";

    // MyWallet
    public const string UIMyWalletPageName = "UIMyWalletPage";
    /// <summary>
    /// The t comes after Record and not after Walle, in the constant and the value alike, so a
    /// search for UIMyWallet finds the page but not this widget.
    /// </summary>
    public const string UIMyWalleRecordtWidgetName = "UIMyWalleRecordtWidget";

    // MyPrizes
    public const string UIMyPrizesPageName = "UIMyPrizesPage";
    public const string UIDrawResultsPageName = "UIDrawResultsPage";

    // OnePurchase
    public const string UIOnePushchaseBetHistoryPageName = "UIOnePushchaseBetHistoryPage";
    /// <summary>
    /// UIOnePushchase is the commonest beginning in this group but not the only one. UIOnepush,
    /// UIOnePush without chase, UIOnePurchaes and UIPushchase occur too, so take the names from
    /// here and don't build them from a prefix.
    /// </summary>
    public const string UIOnePushchaseProductDetailPageName = "UIOnePushchaseProductDetailPage";
    public const string UIOnePushchasePageName = "UIOnePushchasePage";
    public const string UIOnePushchaseHowToPlayPageName = "UIOnePushchaseHowToPlayPage";
    /// <summary>
    /// An underscore sets off the last part here and in the Login and Bet widgets below; the other
    /// widgets of the group run on without one, as in UIOnePushchaseCancelWidget.
    /// </summary>
    public const string UIOnePushchase_NextIssuesWidgetName = "UIOnePushchase_NextIssuesWidget";
    public const string UIOnePushchase_LoginWidgetName = "UIOnePushchase_LoginWidget";
    /// <summary>
    /// Onepush has a small p here, and chase is missing.
    /// </summary>
    public const string UIOnepushProductIconImageWidgetName = "UIOnepushProductIconImageWidget";
    public const string UIOnePushchase_BetWidgetName = "UIOnePushchase_BetWidget";
    public const string UIOnePushchaseCancelWidgetName = "UIOnePushchaseCancelWidget";
    public const string UIOnePushchaseNoParticipatedWidgetName = "UIOnePushchaseNoParticipatedWidget";
    public const string UIOnePushchaseTimeTickWidgetName = "UIOnePushchaseTimeTickWidget";
    public const string UIOnePushchaseParticipatedWidgetName = "UIOnePushchaseParticipatedWidget";
    public const string UIOnePushchasePreViewWidgetName = "UIOnePushchasePreViewWidget";
    public const string UIOnePushchaseProgressWidgetName = "UIOnePushchaseProgressWidget";
    public const string UIOnePushchaseWinnerWidgetName = "UIOnePushchaseWinnerWidget";
    /// <summary>
    /// Reads Issuse, as does UIOnePushchaseCurIssuseWidget, while the widget for what comes next
    /// reads NextIssues. Replacing Last with Next in this text gives a name that isn't in the list.
    /// </summary>
    public const string UIOnePushchaseLastIssuseWinnerWidgetName = "UIOnePushchaseLastIssuseWinnerWidget";
    public const string UIOnePushchaseSendPrizeWidgetName = "UIOnePushchaseSendPrizeWidget";
    public const string UIOnePushchaseLotteryWidgetName = "UIOnePushchaseLotteryWidget";
    public const string UIOnePushchasePlayerBuyWidgetName = "UIOnePushchasePlayerBuyWidget";
    public const string UIOnePushchaseProductBaseInforWidgetName = "UIOnePushchaseProductBaseInforWidget";
    public const string UIOnePushchaseCurIssuseWidgetName = "UIOnePushchaseCurIssuseWidget";
    public const string UIOnePushchaseMyDrawsPopWindowName = "UIOnePushchaseMyDrawsPopWindow";
    public const string UIOnePushchaseOpeningAnimationPopwindowName = "UIOnePushchaseOpeningAnimationPopwindow";
    public const string UIOnePushchaseHelpPopWindowName = "UIOnePushchaseHelpPopWindow";
    /// <summary>
    /// Without chase, like UIOnePushDiscountCouponPopwindow and UIOnePushBetFailPopwindow. The
    /// success and the fail window differ in that one word, so a slip between them compiles and
    /// shows the opposite result.
    /// </summary>
    public const string UIOnePushBetSuccessPopwindowName = "UIOnePushBetSuccessPopwindow";
    public const string UIOnePushchaseFreeOrderPopwindowName = "UIOnePushchaseFreeOrderPopwindow";
    public const string UIOnePushDiscountCouponPopwindowName = "UIOnePushDiscountCouponPopwindow";
    public const string UIOnePushchasePromotionPopwindowName = "UIOnePushchasePromotionPopwindow";
    public const string UIOnePushBetFailPopwindowName = "UIOnePushBetFailPopwindow";
    public const string UIOnePushchaseWinPopwindowName = "UIOnePushchaseWinPopwindow";
    public const string UIOnePushchaseOpenRemindPopwindowName = "UIOnePushchaseOpenRemindPopwindow";
    public const string UIOnePushchaseProductListPageName = "UIOnePushchaseProductListPage";
    public const string UIOnePushchaseMultiWinPopwindowName = "UIOnePushchaseMultiWinPopwindow";
    /// <summary>
    /// Stands alone in the group with the spelling Purchaes, and has no Page, Popwindow or Widget
    /// at its end.
    /// </summary>
    public const string UIOnePurchaesWinningPrizeName = "UIOnePurchaesWinningPrize";
    /// <summary>
    /// Starts with UIPushchase, without One, so it drops out of a search for UIOne.
    /// </summary>
    public const string UIPushchaseGetFreeOrderTextPopWindowName = "UIPushchaseGetFreeOrderTextPopWindow";
    /// <summary>
    /// Here and in the next name the small and capital letters are the other way round from the
    /// rest: OnepushChase, not OnePushchase. A search that ignores case finds both forms.
    /// </summary>
    public const string UIOnepushChaseBarrageWidgetName = "UIOnepushChaseBarrageWidget";
    public const string UIOnepushChaseHeadWidgetName = "UIOnepushChaseHeadWidget";

    // SuperLotto
    public const string UISuperLottoMainPageName = "UISuperLottoMainPage";
    public const string UISuperLottoMainTickWidgetName = "UISuperLottoMainTickWidget";
    public const string UISuperLottoHowToWinPopWindowName = "UISuperLottoHowToWinPopWindow";
    public const string UISuperLottoResultsPopWindowName = "UISuperLottoResultsPopWindow";
    public const string UISuperLottoSelectNumberWidgetName = "UISuperLottoSelectNumberWidget";
    public const string UISuperLottoStraightInputPopwindowName = "UISuperLottoStraightInputPopwindow";
    public const string UISuperLottoCheckNumberPopWindowName = "UISuperLottoCheckNumberPopWindow";
    public const string UISuperLottoWinPrizePopWindowName = "UISuperLottoWinPrizePopWindow";
    public const string UISuperLottoWinSignalPopWIndowName = "UISuperLottoWinSignalPopWIndow";
    public const string UISuperLottoHelpPopWindowName = "UISuperLottoHelpPopWindow";
    public const string UISuperLottoDuplicateBetPopWindowName = "UISuperLottoDuplicateBetPopWindow";
    /// <summary>
    /// The guides are this plain one and three numbered from 1, so counting Guide1 to Guide3
    /// doesn't reach this text.
    /// </summary>
    public const string UISuperLottoMainPage_GuideName = "UISuperLottoMainPage_Guide";
    public const string UISuperLottoMainPage_Guide1Name = "UISuperLottoMainPage_Guide1";
    public const string UISuperLottoMainPage_Guide2Name = "UISuperLottoMainPage_Guide2";
    public const string UISuperLottoMainPage_Guide3Name = "UISuperLottoMainPage_Guide3";

    // Supper5Ball
    public const string UISuper5BallPageName = "UISuperBallPage";
    public const string UISuperBallHelpPopWindowName = "UISuperBallHelpPopWindow";
    /// <summary>
    /// The constant says SuperBall but the value UISuper5Ball, just the other way round from the
    /// page at the head of the group, whose constant has the 5 and whose value doesn't.
    /// </summary>
    public const string UISuperBallHowToWinPopWindowName = "UISuper5BallHowToWinPopWindow";
    public const string UISuperBallResultsPopWindowName = "UISuperBallResultsPopWindow";
    public const string UISuperBallCheckNumberPopWindowName = "UISuperBallCheckNumberPopWindow";
    public const string UISuperBallWinPrizePopWindowName = "UISuperBallWinPrizePopWindow";
    /// <summary>
    /// Without Ball, and thus a different text from UISuperBallWinPrizePopWindow above and
    /// UISuperBallWinPrizeInfoPopWindow at the end of the group. Look closely at which of the three
    /// is meant.
    /// </summary>
    public const string UISuperWinPrizePopWindowName = "UISuperWinPrizePopWindow";
    /// <summary>
    /// The guides begin with UISuper5BallMainPage, but the page itself goes by UISuperBallPage.
    /// Adding _Guide to the page's value, which works for UISuperLottoMainPage, gives
    /// UISuperBallPage_Guide here, which is no name in this list.
    /// </summary>
    public const string UISuper5BallMainPage_GuideName = "UISuper5BallMainPage_Guide";
    public const string UISuper5BallMainPage_Guide1Name = "UISuper5BallMainPage_Guide1";
    public const string UISuper5BallMainPage_Guide2Name = "UISuper5BallMainPage_Guide2";
    public const string UISuper5BallMainPage_Guide3Name = "UISuper5BallMainPage_Guide3";
    public const string UISuper5BallMainPage_Guide4Name = "UISuper5BallMainPage_Guide4";
    public const string UISuperBallWinPrizeInfoPopWindowName = "UISuperBallWinPrizeInfoPopWindow";

    // SuperPick
    public const string UISuperPickWinMultiplelPopWIndowName = "UISuperPickWinMultiplelPopWIndow";
    public const string UISuperPickMainPageName = "UISuperPickMainPage";
    public const string UISuperPickMainTickWidgetName = "UISuperPickMainTickWidget";
    public const string UISuperPickSelectNumberWidgetName = "UISuperPickSelectNumberWidget";
    public const string UISuperPickWayBoxInputPopwindowName = "UISuperPickWayBoxInputPopwindow";
    public const string UISuperPickStraightInputPopwindowName = "UISuperPickStraightInputPopwindow";
    public const string UISuperPickDuplicateBetPopWindowName = "UISuperPickDuplicateBetPopWindow";
    public const string UISuperPickOrderSuccessPopWindowName = "UISuperPickOrderSuccessPopWindow";
    public const string UISuperPickHelpPopWindowName = "UISuperPickHelpPopWindow";
    public const string UISuperPickHowToWinPopWindowName = "UISuperPickHowToWinPopWindow";
    public const string UISuperPickHistoryPopWindowName = "UISuperPickHistoryPopWindow";
    public const string UISuperPickCheckNumberPopWindowName = "UISuperPickCheckNumberPopWindow";
    public const string UISuperPickCheckResultPopWindowName = "UISuperPickCheckResultPopWindow";
    /// <summary>
    /// Again PopWIndow with a capital I, while UISuperPickSharePopWindow on the next line has the
    /// common form.
    /// </summary>
    public const string UISuperPickWinSignalPopWIndowName = "UISuperPickWinSignalPopWIndow";
    public const string UISuperPickSharePopWindowName = "UISuperPickSharePopWindow";
    public const string UISuperPickMainPage_Guide1Name = "UISuperPickMainPage_Guide1";
    public const string UISuperPickMainPage_Guide2Name = "UISuperPickMainPage_Guide2";
    public const string UISuperPickMainPage_Guide3Name = "UISuperPickMainPage_Guide3";
    /// <summary>
    /// The last part is _GuideComplete in one piece; the match and virtual cup guides have
    /// _Guide_Complete with an underscore between. The text can't be formed in the same way for
    /// these games.
    /// </summary>
    public const string UISuperPickMainPage_GuideCompleteName = "UISuperPickMainPage_GuideComplete";

    // NFL
    public const string UINFLMainPageName = "UINFLMainPage";
    /// <summary>
    /// The NFL, NBA and MLB groups hold the same eight names, differing in the league's three
    /// letters alone. Code that puts the league into a pattern, as in UI + NBA + StatusTipWidget,
    /// relies on this, so change a name in all three groups together.
    /// </summary>
    public const string UINFLStatusTipWidgetName = "UINFLStatusTipWidget";
    /// <summary>
    /// Reads Championshop, with an o, in all three leagues.
    /// </summary>
    public const string UINFLChampionshopWinPopwindowName = "UINFLChampionshopWinPopwindow";
    public const string UINFLHistoryPopWindowName = "UINFLHistoryPopWindow";
    /// <summary>
    /// The guide steps have words and no numbers: BeginGuide, WaitForDraw, WinCoin. Their order
    /// can't be had by sorting or counting, so code that runs through them must set it down itself.
    /// </summary>
    public const string UINFLMainPage_Guide_BeginGuideName = "UINFLMainPage_Guide_BeginGuide";
    public const string UINFLMainPage_Guide_WaitForDrawName = "UINFLMainPage_Guide_WaitForDraw";
    public const string UINFLMainPage_Guide_WinCoinName = "UINFLMainPage_Guide_WinCoin";
    public const string UINFLRulesPopWindowName = "UINFLRulesPopWindow";

    // NBA
    public const string UINBAMainPageName = "UINBAMainPage";
    public const string UINBAChampionshopWinPopwindowName = "UINBAChampionshopWinPopwindow";
    public const string UINBAStatusTipWidgetName = "UINBAStatusTipWidget";
    public const string UINBAMainPage_Guide_BeginGuideName = "UINBAMainPage_Guide_BeginGuide";
    /// <summary>
    /// Same step words as in the NFL group, with the league exchanged:
    /// UINFLMainPage_Guide_WaitForDraw becomes UINBAMainPage_Guide_WaitForDraw.
    /// </summary>
    public const string UINBAMainPage_Guide_WaitForDrawName = "UINBAMainPage_Guide_WaitForDraw";
    public const string UINBAMainPage_Guide_WinCoinName = "UINBAMainPage_Guide_WinCoin";
    public const string UINBARulesPopWindowName = "UINBARulesPopWindow";
    public const string UINBAHistoryPopWindowName = "UINBAHistoryPopWindow";

    // MLB
    public const string UIMLBMainPageName = "UIMLBMainPage";
    public const string UIMLBChampionshopWinPopwindowName = "UIMLBChampionshopWinPopwindow";
    public const string UIMLBStatusTipWidgetName = "UIMLBStatusTipWidget";
    public const string UIMLBMainPage_Guide_BeginGuideName = "UIMLBMainPage_Guide_BeginGuide";
    /// <summary>
    /// The third league's form of this step; the order of lines differs between the groups, which
    /// has no effect on constants.
    /// </summary>
    public const string UIMLBMainPage_Guide_WaitForDrawName = "UIMLBMainPage_Guide_WaitForDraw";
    public const string UIMLBMainPage_Guide_WinCoinName = "UIMLBMainPage_Guide_WinCoin";
    public const string UIMLBRulesPopWindowName = "UIMLBRulesPopWindow";
    public const string UIMLBHistoryPopWindowName = "UIMLBHistoryPopWindow";

    // VirtualCup
    public const string UIVirtualCupMainPageName = "UIVirtualCupMainPage";
    public const string UIVirtualCupStatusTipWidgetName = "UIVirtualCupStatusTipWidget";
    public const string UIVirtualCupLoadingPageName = "UIVirtualCupLoadingPage";
    public const string UIVirtualCupMainPage_Guide_BeginGuideName = "UIVirtualCupMainPage_Guide_BeginGuide";
    public const string UIVirtualCupMainPage_Guide_WaitForDrawName = "UIVirtualCupMainPage_Guide_WaitForDraw";
    public const string UIVirtualCupMainPage_Guide_WinCoinName = "UIVirtualCupMainPage_Guide_WinCoin";
    /// <summary>
    /// From here the virtual cup goes beyond the three steps it shares with the leagues:
    /// InCreaseAmount, with a capital C, then BetAgain, WaitForDrawFinal and Complete.
    /// </summary>
    public const string UIVirtualCupMainPage_Guide_InCreaseAmountName = "UIVirtualCupMainPage_Guide_InCreaseAmount";
    public const string UIVirtualCupMainPage_Guide_BetAgainName = "UIVirtualCupMainPage_Guide_BetAgain";
    /// <summary>
    /// Begins with the whole of UIVirtualCupMainPage_Guide_WaitForDraw, so a StartsWith test for
    /// that step is true for this one too; compare the full text.
    /// </summary>
    public const string UIVirtualCupMainPage_Guide_WaitForDrawFinalName = "UIVirtualCupMainPage_Guide_WaitForDrawFinal";
    public const string UIVirtualCupMainPage_Guide_CompleteName = "UIVirtualCupMainPage_Guide_Complete";
    public const string UIVirtualCupRulePopWindowName = "UIVirtualCupRulePopWindow";
    public const string UIVirtualCupResultWidgetName = "UIVirtualCupResultWidget";
    public const string UIVirtualCupHistoryPopWindowName = "UIVirtualCupHistoryPopWindow";

    // Sicbo
    public const string UISicboLoadingPageName = "UISicboLoadingPage";
    public const string UISicboMainPageName = "UISicboMainPage";
    public const string UISicboRulesPopWindowName = "UISicboRulesPopWindow";
    public const string UISicboResultWidgetName = "UISicboResultWidget";
    /// <summary>
    /// PromText, not Prom: UISicboPromPopWindow in the last group is a separate name.
    /// </summary>
    public const string UISicboPromTextPopWindowName = "UISicboPromTextPopWindow";
    /// <summary>
    /// One step with a word comes before six with numbers. Counting from 1 to 6 covers the others
    /// but not this one.
    /// </summary>
    public const string UISicboMainPage_Guide_BeginGuideName = "UISicboMainPage_Guide_BeginGuide";
    public const string UISicboMainPage_Guide1Name = "UISicboMainPage_Guide1";
    public const string UISicboMainPage_Guide2Name = "UISicboMainPage_Guide2";
    public const string UISicboMainPage_Guide3Name = "UISicboMainPage_Guide3";
    public const string UISicboMainPage_Guide4Name = "UISicboMainPage_Guide4";
    public const string UISicboMainPage_Guide5Name = "UISicboMainPage_Guide5";
    public const string UISicboMainPage_Guide6Name = "UISicboMainPage_Guide6";

    // SlotMachine
    public const string UISlotMachineListPageName = "UISlotMachineListPage";
    /// <summary>
    /// The slot games come in threes: a page, a big win window and a small win window, with
    /// YingChao, XiJia or YiJia in the same place. A further game that follows the pattern needs
    /// all three names.
    /// </summary>
    public const string UISlotYingChaoPageName = "UISlotYingChaoPage";
    public const string UISlotYingChaoBigWinPopWindowName = "UISlotYingChaoBigWinPopWindow";
    public const string UISlotYingChaoSmallWinPopWindowName = "UISlotYingChaoSmallWinPopWindow";
    public const string UISlotXiJiaPageName = "UISlotXiJiaPage";
    public const string UISlotXiJiaBigWinPopWindowName = "UISlotXiJiaBigWinPopWindow";
    public const string UISlotXiJiaSmallWinPopWindowName = "UISlotXiJiaSmallWinPopWindow";
    /// <summary>
    /// One letter group apart from the game before, YiJia against XiJia, and both compile anywhere,
    /// so check the pair when copying code between the two.
    /// </summary>
    public const string UISlotYiJiaPageName = "UISlotYiJiaPage";
    public const string UISlotYiJiaBigWinPopWindowName = "UISlotYiJiaBigWinPopWindow";
    public const string UISlotYiJiaSmallWinPopWindowName = "UISlotYiJiaSmallWinPopWindow";
    public const string UISlotMachineRulePopWindowName = "UISlotMachineRulePopWindow";
    public const string UISlotMachinePayTableWidgetName = "UISlotMachinePayTableWidget";
    public const string UISlotMachinePlayTipWidgetName = "UISlotMachinePlayTipWidget";
    public const string UISlotMachineWinLineWidgetName = "UISlotMachineWinLineWidget";

    // Invite
    public const string UIInviteMainPageName = "UIInviteMainPage";
    public const string UIMyInvitationInforPageName = "UIMyInvitationInforPage";
    /// <summary>
    /// The three widgets have a capital V, InVitation, while the page above them is
    /// UIMyInvitationInforPage with a small one.
    /// </summary>
    public const string UIMyInVitationTotalWidgetName = "UIMyInVitationTotalWidget";
    public const string UIMyInVitationNoDataWidgetName = "UIMyInVitationNoDataWidget";
    public const string UIMyInVitationMyFriendWidgetName = "UIMyInVitationMyFriendWidget";
    /// <summary>
    /// The i after UI is small, so a case-sensitive search for UIInvite doesn't find it.
    /// </summary>
    public const string UIinvitePotentialFriendProcessPopwindowName = "UIinvitePotentialFriendProcessPopwindow";
    public const string UIInputInviteCodePopWindowName = "UIInputInviteCodePopWindow";
    public const string UIBindInviteCodePageName = "UIBindInviteCodePage";
    public const string UIInputBindPaypalPopWindowName = "UIInputBindPaypalPopWindow";

    // Rank
    public const string UIRankPageName = "UIRankingPage";

    // MyLevel
    public const string UIMyLevelPageName = "UIMyLevelPage";

    // MyDividends
    public const string UIMyDividendsPageName = "UIMyDividendsPage";
    public const string UIMyDividendsHelpPopWindowName = "UIMyDividendsHelpPopWindow";
    public const string UIMyDividendsIntroduceWidgetName = "UIMyDividendsIntroduceWidget";

    // InBox
    public const string UIInBoxPopWindowName = "UIInBoxPopWindow";
    public const string UIInBoxDetailPopWindowName = "UIInBoxDetailPopWindow";

    // Setting
    public const string UISettingPopWindowName = "UISettingPopWindow";
    public const string UISwitchLanguagePopWindowName = "UISwitchLanguagePopWindow";
    public const string UIFeedbackPopWindowName = "UIFeedbackPopWindow";
    public const string UIRecommendChangePageName = "UIRecommendChangePage";

    // Promotion
    public const string UIPromotionPopWindowName = "UIPromtioinPop";

    // ActivityTemplate
    public const string UIMatchWinHistoryPopWindowName = "UIMatchWinHistoryPopWindow";

    // Without a template
    public const string UIFissionWithdrawPromptPageName = "UIFissionWithdrawPromptPage";
    /// <summary>
    /// Differs from UITaskSignInWidget in the Task group by Old alone, and that one stands outside
    /// this group.
    /// </summary>
    public const string UITaskSignInOldWidgetName = "UITaskSignInOldWidget";
    public const string UIInvitePageName = "UIInvitePage";
    /// <summary>
    /// The value has a Page at its end that the constant leaves out: UIFissionHomePage.
    /// </summary>
    public const string UIFissionHomeName = "UIFissionHomePage";
    public const string UINoticePopupName = "UINoticePopup";
    public const string UITournamentInfoWidgetName = "UITournamentInfoWidget";
    public const string UITournamentResultWidgetName = "UITournamentResultWidget";
    public const string UIDiamondRouletePageName = "UIDiamondRouletePage";
    /// <summary>
    /// This name and the next read Diamong, the others of the family Diamond. Searching for
    /// UIDiamondRoulete finds the page, the Brocast widget and the win window but neither of these
    /// two widgets.
    /// </summary>
    public const string UIDiamongRouleteNormalWidgetName = "UIDiamongRouleteNormalWidget";
    public const string UIDiamongRouleteSeniorWidgetName = "UIDiamongRouleteSeniorWidget";
    public const string UIDiamondRouleteBrocastWidgetName = "UIDiamondRouleteBrocastWidget";
    public const string UIDiamondRouleteWinPopWindowName = "UIDiamondRouleteWinPopWindow";
    public const string UISicboPromPopWindowName = "UISicboPromPopWindow";
    /// <summary>
    /// The longer form of UISuperPickSharePopWindow, with Multiple in the middle; the shorter one
    /// is in the SuperPick group and not under this heading.
    /// </summary>
    public const string UISuperPickShareMultiplePopWindowName = "UISuperPickShareMultiplePopWindow";
}
