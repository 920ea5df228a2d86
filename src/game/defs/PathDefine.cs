namespace Qel.Brenlo;

/// <summary>The path of the template of every page, pop window, widget, guide step, row and share view.</summary>
public static partial class PathDefine
{
    // Common
    public const string UIProgressChangeWidgetPath = "Prefabs/UI/Common/UIProgressChangeWidget";
    public const string UIGeneralTipPopWindowPath = "Prefabs/UI/Common/UIGeneralTipPopWindow";
    public const string UIGeneratePopupPagePath = "Prefabs/UI/Common/UIGeneratePopupPage";
    public const string UIAdRewardPopupPagePath = "Prefabs/UI/Common/UIAdRewardPopupPage";
    public const string UITipsPopupPagePath = "Prefabs/UI/Common/UITipsPopupPage";
    public const string UIUnLockTipsPopupPagePath = "Prefabs/UI/Common/UIUnLockTipsPopupPage";
    public const string UISubscribePopupPagePath = "Prefabs/UI/Common/UISubscribePopupPage";
    public const string UIImageTipsPopupPagePath = "Prefabs/UI/Common/UIImageTipsPopupPage";
    public const string UIStoreDescriptionPopPath = "Prefabs/UI/Common/UIStoreDescriptionPop";
    public const string UIGetVouchersPopupPagePath = "Prefabs/UI/Common/UIGetVouchersPopupPage";
    public const string UIImageGeneratePopupPagePath = "Prefabs/UI/Common/UIImageGeneratePopupPage";
    public const string UIPurchaseTipsPopupPagePath = "Prefabs/UI/Common/UIPurchaseTipsPopupPage";
    public const string UIGenerateTextPopWindowPath = "Prefabs/UI/Common/UIGenerateTextPopWindow";
    public const string UILoadingMaskPagePath = "Prefabs/UI/Common/UILoadingMaskPage";
    public const string UIVerifyEmailPopupPath = "Prefabs/UI/Common/UIVerifyEmailPopup";
    public const string UIHelpPopWindowPath = "Prefabs/UI/Common/UIHelpPopWindow";
    public const string UINoDataTipWidgetPath = "Prefabs/UI/Common/UINoDataTipWidget";
    public const string UIAppUpgradePopWindowPath = "Prefabs/UI/Common/UIAppUpgradePopWindow";
    public const string UIAppUpgrade2PopWindowPath = "Prefabs/UI/Common/UIAppUpgrade2PopWindow";
    public const string UIInviteFriendSharePath = "Prefabs/UI/Common/UIInviteFriendShare";
    public const string UIMultiplePrizeConfirmPagePath = "Prefabs/UI/Common/UIMultiplePrizeConfirmPage";
    public const string UIHideContainerPath = "Prefabs/UI/Common/UIHideContainer";
    public const string UIMultiplePrizeItemPath = "Prefabs/UI/Common/UIMultiplePrizeItem";
    public const string UIBannerAdViewWidgetPath = "Prefabs/UI/Common/UIBannerAdViewWidget";
    public const string UIAnyWherePopwindowPath = "Prefabs/UI/Common/UIAnyWherePopwindow";
    public const string UIPointItemPath = "Prefabs/UI/Common/UIPointItem";
    public const string UICoinInsufficientPagePath = "Prefabs/UI/Common/UICoinInsufficientPage";
    public const string UIExchangeCoinPagePath = "Prefabs/UI/Common/UIExchangeCoinPage";
    public const string UIStarsRatingPagePath = "Prefabs/UI/Common/UIStarsRatingPage";
    public const string UIVerificationPopupPath = "Prefabs/UI/Common/UIVerificationPopup";
    public const string UIBindPhoneVerifyPopupPath = "Prefabs/UI/Common/UIBindPhoneVerifyPopup";
    public const string UILevelUpPopupPagePath = "Prefabs/UI/Common/UILevelUpPopupPage";
    public const string UILuckyConfirmPagePath = "Prefabs/UI/Common/UILuckyConfirmPage";
    public const string UIBingEmailPopupPath = "Prefabs/UI/Common/UIBindEmailPopup";
    public const string UISharePopWindowPath = "Prefabs/UI/Common/UISystemScreenShotPage";
    public const string UIAccountVerificationPopWindowPath = "Prefabs/UI/Common/UIAccountVerification";
    public const string UIVerificationCodePopupWindowPath = "Prefabs/UI/Common/UIVerificationCodePopup";

    // Login
    public const string UILoginBasePagePath = "Prefabs/UI/Login/UILoginBasePage";
    public const string UIPhoneLoginBasePagePath = "Prefabs/UI/Login/UIPhoneLoginBasePage";
    public const string UICountryContentBarItemPath = "Prefabs/UI/Login/UICountryContentBarItem";
    public const string UIEmailLoginForgotPwPopupPath = "Prefabs/UI/Login/UIEmailLoginForgotPwPopup";
    public const string UIEmailLoginSetPwPopupPath = "Prefabs/UI/Login/UIEmailLoginSetPwPopup";
    public const string UIVerificationEmailPopupPath = "Prefabs/UI/Login/UIVerificationEmailPopup";
    public const string UIEmailRegisterWidgetPath = "Prefabs/UI/Login/UIEmailRegisterWidget";
    public const string UIEmailLoginWidgetPath = "Prefabs/UI/Login/UIEmailLoginWidget";
    public const string UIEmailLoginPagePath = "Prefabs/UI/Login/UIEmailLoginPage";
    public const string UIChangeUserNamePopupPath = "Prefabs/UI/Login/UIChangeUserNamePopup";
    public const string UILanguageSelectWidgetPath = "Prefabs/UI/Login/UILanguageSelectContent";
    public const string UILoginPlatformContentWidgetPath = "Prefabs/UI/Login/UILoginPlatformContent";
    public const string UIPhoneLoginContainerWidgetPath = "Prefabs/UI/Login/UIPhoneLoginContainer";
    public const string UIPhoneSignUpContainerWidgetPath = "Prefabs/UI/Login/UIPhoneSignUpContainer";
    public const string UIPhoneForgotPasswordContainerWidgetPath = "Prefabs/UI/Login/UIPhoneForgotPasswordContainer";

    // Account
    public const string UINewUserRegisterRecordPopupPath = "Prefabs/UI/Account/UINewUserRegisterRecordPopup";
    public const string UIFreeGiftBoxPopupPath = "Prefabs/UI/Account/UIFreeGiftBoxPopup";
    public const string UIWinningSummaryPopupPath = "Prefabs/UI/Account/UIWinningSummaryPopup";
    public const string UITopWinnersPopupPath = "Prefabs/UI/Account/UITopWinnersPopup";
    public const string UIAllTransactionItemPath = "Prefabs/UI/Account/UIAllTransactionItem";
    public const string UIAllTransactionItem_SmallPath = "Prefabs/UI/Account/UIAllTransactionItem_Small";
    public const string UIAllTransactionPagePath = "Prefabs/UI/Account/UIAllTransactionPage";
    public const string UIAllTransaction_SuperPickWidgetPath = "Prefabs/UI/Account/UIAllTransaction_SuperPickWidget";
    public const string UIAllSuperPickRecordLineItemPath = "Prefabs/UI/Account/UIAllSuperPickRecordLineItem";
    public const string UIAllSuperLottoRecordLineItemPath = "Prefabs/UI/Account/UIAllSuperLottoRecordLineItem";
    public const string UIAvatarPagePath = "Prefabs/UI/Account/UIAvatarPage";
    public const string UIFrameItemPath = "Prefabs/UI/Account/UIFrameItem";
    public const string UIInputRedemptionCodePopWindowPath = "Prefabs/UI/Account/UIInputRedemptionCodePopWindow";
    public const string UIBundleAccountPagePath = "Prefabs/UI/Account/UIBundleAccountPage";
    public const string UIBindPhonePagePath = "Prefabs/UI/Account/UIBindPhonePage";
    public const string UIBindPhoneSendCodePagePath = "Prefabs/UI/Account/UIBindPhoneSendCodePage";
    public const string UIAllSuper5BallItemPath = "Prefabs/UI/Account/UIAllSuper5BallItem";
    public const string UIAllSuper5BallAddItemPath = "Prefabs/UI/Account/UIAllSuper5BallAddItem";
    public const string UIAllSuperLottoItemPath = "Prefabs/UI/Account/UIAllSuperLottoItem";
    public const string UIAllSuperPickBallItemPath = "Prefabs/UI/Account/UIAllSuperPickBallItem";
    public const string UIAllSuperLottoBallItemPath = "Prefabs/UI/Account/UIAllSuperLottoBallItem";
    public const string UIAllSuperLottoUnBallItemPath = "Prefabs/UI/Account/UIAllSuperLottoUnBallItem";
    public const string UIAllSuperTreasureItemPath = "Prefabs/UI/Account/UIAllSuperTreasureItem";
    public const string UIAllTransaction_SuperBall5WidgetPath = "Prefabs/UI/Account/UIAllTransaction_SuperBall5Widget";
    public const string UIAllTransaction_SuperLottoWidgetPath = "Prefabs/UI/Account/UIAllTransaction_SuperLottoWidget";
    public const string UIAllTransaction_SuperTreasureWidgetPath = "Prefabs/UI/Account/UIAllTransaction_SuperTreasureWidget";
    public const string UIRecordItemPath = "Prefabs/UI/Account/UIRecordItem";
    public const string UIAccountHistoryPagePath = "Prefabs/UI/Account/UIAccountHistoryPage";
    public const string UIAccountMoneyHistoryPagePath = "Prefabs/UI/Account/UIAccountMoneyHistoryPage";
    public const string UIUserInfoChangePagePath = "Prefabs/UI/Account/UIUserInfoChangePage";
    public const string UISuperAutoItemPath = "Prefabs/UI/Account/UISuperAutoItem";
    public const string UISuperAutoHistoryPagePath = "Prefabs/UI/Account/UISuperAutoHistoryPage";
    public const string UIAddressItemPath = "Prefabs/UI/Account/UIAddressItem";
    public const string UIAddressPagePath = "Prefabs/UI/Account/UIAddressPage";
    public const string UICountryCityItemPath = "Prefabs/UI/Account/UICountryCityItem";
    public const string UIAllTransaction_ScoreGamePath = "Prefabs/UI/Account/UIAllTransaction_ScoreGameWidget";
    public const string UIAccountPagePath = "Prefabs/UI/Account/UIUserInfoPage";
    public const string UIAddAddressPagePath = "Prefabs/UI/Account/UIAddMyAddressPage";

    // HomePage
    public const string UIHeadInforPopupPath = "Prefabs/UI/HomePage/UIHeadInforPopup";
    public const string UIHeadContentItemPath = "Prefabs/UI/HomePage/UIHeadContentItem";
    public const string UIHomeDynamicMenuItemPath = "Prefabs/UI/HomePage/UIHomeDynamicMenuItem";
    public const string UIHomePagePath = "Prefabs/UI/HomePage/UIHomePage";
    public const string UIHomeReviewWidgetPath = "Prefabs/UI/HomePage/UIHomeReviewWidget";
    public const string UIHomeNormalWidgetPath = "Prefabs/UI/HomePage/UIHomeNormalWidget";
    public const string UIProtocolPopupWindowPath = "Prefabs/UI/HomePage/UIProtocolPopupWindow";
    public const string UICoinFlayEffectPath = "Prefabs/UI/HomePage/UICoinFlayEffect";
    public const string UICoinAnimationEffectPath = "Prefabs/UI/HomePage/UICoinAnimationEffect";
    public const string UIMoneyFlayEffectPath = "Prefabs/UI/HomePage/UIMoneyFlayEffect";
    public const string UIHmePage_Guide1Path = "Prefabs/UI/HomePage/UIHmePage_Guide1";
    public const string UIHmePage_Guide2Path = "Prefabs/UI/HomePage/UIHmePage_Guide2";
    public const string UIHmePage_Guide3Path = "Prefabs/UI/HomePage/UIHmePage_Guide3";
    public const string UIHmePage_Guide4Path = "Prefabs/UI/HomePage/UIHmePage_Guide4";
    public const string UIHomeChestPopupPath = "Prefabs/UI/HomePage/UIHomeChestPopup";
    public const string UIHomeMenuItemPath = "Prefabs/UI/HomePage/UIHomeMenuItem";
    public const string UIHomeTopGameIcontemPath = "Prefabs/UI/HomePage/UIHomeTopGameIcontem";
    public const string UISecondGameItemPath = "Prefabs/UI/HomePage/UISecondGameItem";
    public const string UIOneGameItemPath = "Prefabs/UI/HomePage/UIOneGameItem";
    public const string UIHomeChestFreeOrderPopWindowPath = "Prefabs/UI/HomePage/UIHomeChestFreeOrderPopWindow";
    public const string UIHomeGameEntrytemPath = "Prefabs/UI/HomePage/UIGameEntry";
    public const string UIUIOtherInfo1Path = "Prefabs/UI/HomePage/UIOtherInfo1";
    public const string UIUIOtherInfo2Path = "Prefabs/UI/HomePage/UIOtherInfo2";
    public const string UIHomeUnlocking_GuidePath = "Prefabs/UI/HomePage/UIHmePage_Unlocking";

    // Guide
    public const string UIGuideCompleteRewardPopwindowPath = "Prefabs/UI/Guide/UIGuideCompleteRewardPopwindow";

    // HomeRecharge
    public const string UIHomeRechargeSignalPopupPath = "Prefabs/UI/HomeRecharge/UIHomeRechargeSignalPopup";
    public const string UIHomeRechargeMultiplePopupPath = "Prefabs/UI/HomeRecharge/UIHomeRechargeMultiplePopup";
    public const string UIHomeRechargeItemPath = "Prefabs/UI/HomeRecharge/UIHomeRechargeItem";

    // Advertisement
    public const string UIAdvertNormalTexturePopWindowPath = "Prefabs/UI/Advertisement/UIAdvertNormalTexturePopWindow";
    public const string UIAdvertFullScreenPopWindowPath = "Prefabs/UI/Advertisement/UIAdvertFullScreenPopWindow";
    public const string UIStartUpAdFullScreenTexturePagePath = "Prefabs/UI/Advertisement/UIStartUpAdFullScreenTexturePage";
    public const string UICustomerRewardAdPagePath = "Prefabs/UI/Advertisement/UICustomerRewardAdPage";
    public const string UIAdvertStartupAdpagePath = "Prefabs/UI/Advertisement/UIAdvertStartupAdpage";

    // Task
    public const string UITaskNoviceWidgetPath = "Prefabs/UI/Task/UITaskNoviceWidget";
    public const string UITaskDailyWidgetPath = "Prefabs/UI/Task/UITaskDailyWidget";
    public const string UITaskGrowUpWidgetPath = "Prefabs/UI/Task/UITaskGrowUpWidget";
    public const string UITaskPointWallWidgetPath = "Prefabs/UI/Task/UITaskPointWallWidget";
    public const string UITaskNoticeChooseTimePopWindowPath = "Prefabs/UI/Task/UITaskNoticeChooseTimePopWindow";
    public const string UITaskCustomerGuideWidgetPath = "Prefabs/UI/Task/UITaskCustomerGuideWidget";
    public const string UITaskSignInTurntablePagePath = "Prefabs/UI/Task/UITaskSignInTurntablePage";
    public const string UITaskSignInRewardItemPath = "Prefabs/UI/Task/UITaskSignInRewardItem";
    public const string UITaskSignInWidgetPath = "Prefabs/UI/Task/UITaskSignInWidget";
    public const string UITaskNoviceTimerItemPath = "Prefabs/UI/Task/UITaskNoviceTimerItem";
    public const string UITaskMenuItemPath = "Prefabs/UI/Task/UITaskMenuItem";
    public const string UITaskListItem2Path = "Prefabs/UI/Task/UITaskListItem2";
    public const string UITaskListItemAwardItemPath = "Prefabs/UI/Task/UITaskListItemAwardItem";
    public const string UITaskReceiveDoublePopupPagePath = "Prefabs/UI/Task/UITaskReceiveDoublePopupPage";
    public const string UITaskReCheckInPopWindowPath = "Prefabs/UI/Task/UITaskReCheckInPopWindow";
    public const string UITaskSignInShareViewPath = "Prefabs/UI/Task/UITaskSignInShareView";
    public const string UITaskMaminPagePath = "Prefabs/UI/Task/UITaskMainPage";

    // Turntable
    public const string UTurntableBaseAwardItemPath = "Prefabs/UI/Turntable/UTurntableBaseAwardItem";
    public const string UIGoldenTurntableWidget8_1Path = "Prefabs/UI/Turntable/UIGoldenTurntableWidget8_1";
    public const string UIGoldenTurntableWidget12_1Path = "Prefabs/UI/Turntable/UIGoldenTurntableWidget12_1";
    public const string UISurpriseTurntableWidget8_1Path = "Prefabs/UI/Turntable/UISurpriseTurntableWidget8_1";
    public const string UISurpriseTurntableWidget12_1Path = "Prefabs/UI/Turntable/UISurpriseTurntableWidget12_1";

    // Turntable/HomeTurntable
    public const string UIHomeTurntablePagePath = "Prefabs/UI/Turntable/HomeTurntable/UIHomeTurntablePage";
    public const string UISurpriseTurntablePagePath = "Prefabs/UI/Turntable/HomeTurntable/UISurpriseTurntablePage";
    public const string UIHomeTurntableMultiplePrizeSharePopWindowPath =
        "Prefabs/UI/Turntable/HomeTurntable/UIHomeTurntableMultiplePrizeSharePopWindow";

    // Exchange
    public const string UIExchangePagePath = "Prefabs/UI/Exchange/UIExchangePage";
    public const string UIPayItemPath = "Prefabs/UI/Exchange/UIPayItem";
    public const string UIIconFramePayItemPath = "Prefabs/UI/Exchange/UIIconFramePayItem";
    public const string UIExchangeCoinItemPath = "Prefabs/UI/Exchange/UICoinItem";
    public const string UIRechargeDiamondItemPath = "Prefabs/UI/Exchange/UIDiamondItem";
    public const string UIExchangeRecordItemPath = "Prefabs/UI/Exchange/UIMyRedeemContentItem";
    public const string UIAvatarItemPath = "Prefabs/UI/Exchange/UIIconFramePayItem";
    public const string UIAwardItemPath = "Prefabs/UI/Exchange/UIAwardAdItem";
    public const string UIStorePopWindowPath = "Prefabs/UI/Exchange/UIStorePage";

    // Redeem
    public const string UIRedeemItemPath = "Prefabs/UI/Redeem/UIRedeemItem";
    public const string UIRedeemConfirmPopupPath = "Prefabs/UI/Redeem/UIRedeemConfirmPopup";
    public const string UIMyRedeemListPopupPath = "Prefabs/UI/Redeem/UIMyRedeemListPopup";
    public const string UIExchangeRecordPagePath = "Prefabs/UI/Redeem/UIMyRedeemContent";
    public const string UIRedeemPath = "Prefabs/UI/Redeem/UIRedeemPage";
    public const string UIRedeemAccountPagePath = "Prefabs/UI/Redeem/UIRedeemAccountPopWindow";
    public const string UIRedeemMaterialPagePath = "Prefabs/UI/Redeem/UIRedeemMaterialPopWindow";

    // Withdraw
    public const string UIWithdrawPagePath = "Prefabs/UI/Withdraw/UIWithdrawPage";
    public const string UIWithdrawHistoryItemPath = "Prefabs/UI/Withdraw/UIWithdrawHistoryItem";
    public const string UIWithdrawItemPath = "Prefabs/UI/Withdraw/UIWithdrawItem";
    public const string UIWithdrawPremierItemPath = "Prefabs/UI/Withdraw/UIWithdrawPremierItem";
    public const string UIViewCashCouponPopupPagePath = "Prefabs/UI/Withdraw/UIViewCashCouponPopupPage";
    public const string UIWithdrawDoublePopupPagePath = "Prefabs/UI/Withdraw/UIWithdrawDoublePopupPage";

    // MyWallet
    public const string UIMyWalletPagePath = "Prefabs/UI/MyWallet/UIMyWalletPage";
    public const string UIMyWalleRecordtWidgetPath = "Prefabs/UI/MyWallet/UIMyWalleRecordtWidget";
    public const string UIMyWalleRecordItemPath = "Prefabs/UI/MyWallet/UIMyWalleRecordItem";
    public const string UIUserEarningsShareViewPath = "Prefabs/UI/MyWallet/UIUserEarningsShareView";
    public const string UIUserLuckyShareViewPath = "Prefabs/UI/MyWallet/UIUserLuckyShareView";

    // MyPrizes
    public const string UIDrawResultsItemPath = "Prefabs/UI/MyPrizes/UIDrawResultsItem";
    public const string UIMyPrizesPagePath = "Prefabs/UI/MyPrizes/UIMyPrizesPage";
    public const string UIDrawResultsPagePath = "Prefabs/UI/MyPrizes/UIDrawResultsPage";
    public const string UIUIAllMyPrizesItemPath = "Prefabs/UI/MyPrizes/UIAllMyPrizesItem";

    // Invite
    public const string UIInviteMainPagePath = "Prefabs/UI/Invite/UIInviteMainPage";
    public const string UIMyInvitationInforPagePath = "Prefabs/UI/Invite/UIMyInvitationInforPage";
    public const string UIMyInVitationTotalWidgetPath = "Prefabs/UI/Invite/UIMyInVitationTotalWidget";
    public const string UIMyInVitationNoDataWidgetPath = "Prefabs/UI/Invite/UIMyInVitationNoDataWidget";
    public const string UIMyInVitationMyFriendWidgetPath = "Prefabs/UI/Invite/UIMyInVitationMyFriendWidget";
    public const string UIinvitePotentialFriendProcessPopwindowPath = "Prefabs/UI/Invite/UIinvitePotentialFriendProcessPopwindow";
    public const string UIInviteNewUserRegisterShareViewPath = "Prefabs/UI/Invite/UIInviteNewUserRegisterShareView";
    public const string UIInviteWithDrawShareViewPath = "Prefabs/UI/Invite/UIInviteWithDrawShareView";
    public const string UIMyInvitationMenuItemPath = "Prefabs/UI/Invite/UIMyInvitationMenuItem";
    public const string UIMyInvitationTotalItemPath = "Prefabs/UI/Invite/UIMyInvitationTotalItem";
    public const string UIMyInvitationMyFriendItemPath = "Prefabs/UI/Invite/UIMyInvitationMyFriendItem";
    public const string UIInvitePotentialProcessItemPath = "Prefabs/UI/Invite/UIInvitePotentialProcessItem";
    public const string UIInputInviteCodePopWindowPath = "Prefabs/UI/Invite/UIInputInviteCodePopWindow";
    public const string UIBindInviteCodePagePath = "Prefabs/UI/Invite/UIBindInviteCodePage";
    public const string UIInputBindPaypalPopWindowPath = "Prefabs/UI/Invite/UIInputBindPaypalPopWindow";

    // Rank
    public const string UIRankPagePath = "Prefabs/UI/Rank/UIRankingPage";
    public const string UIRankItemPath = "Prefabs/UI/Rank/UIRankingContentItem";

    // MyLevel
    public const string UIMyLevelPagePath = "Prefabs/UI/MyLevel/UIMyLevelPage";
    public const string UIMyLevelProgressItemPath = "Prefabs/UI/MyLevel/UIMyLevelProgressItem";
    public const string UIMyLevelInfoItemPath = "Prefabs/UI/MyLevel/UIMyLevelInfoItem";
    public const string UIMyLevelUpgradeStrategyItemPath = "Prefabs/UI/MyLevel/UIMyLevelUpgradeStrategyItem";
    public const string UIUserLevelShareViewPath = "Prefabs/UI/MyLevel/UIUserLevelShareView";

    // MyDividends
    public const string UIMyDividendsPagePath = "Prefabs/UI/MyDividends/UIMyDividendsPage";
    public const string UIMyDividendsIntroduceWidgetPath = "Prefabs/UI/MyDividends/UIMyDividendsIntroduceWidget";
    public const string UIMyDividendsHelpPopWindowPath = "Prefabs/UI/MyDividends/UIMyDividendsHelpPopWindow";

    // InBox
    public const string UIInBoxPopWindowPath = "Prefabs/UI/InBox/UIInBoxPopWindow";
    public const string UIInBoxDetailPopWindowPath = "Prefabs/UI/InBox/UIInBoxDetailPopWindow";
    public const string UIInBoxItemPath = "Prefabs/UI/InBox/UIInBoxItem";
    public const string UIInBoxRewardItemPath = "Prefabs/UI/InBox/UIInBoxRewardItem";

    // Setting
    public const string UISettingPopWindowPath = "Prefabs/UI/Setting/UISettingPopWindow";
    public const string UISwitchLanguagePopWindowPath = "Prefabs/UI/Setting/UISwitchLanguagePopWindow";
    public const string UIFeedbackPopWindowPath = "Prefabs/UI/Setting/UIFeedbackPopWindow";
    public const string UIFeedbackPictureItemPath = "Prefabs/UI/Setting/UIFeedbackPictureItem";
    public const string UIRecommendChangePagePath = "Prefabs/UI/Setting/UIRecommendChangePage";
    public const string UIRecommendItemPath = "Prefabs/UI/Setting/UIRecommendItem";
    public const string UISwitchLangaugeContentItemPath = "Prefabs/UI/Setting/UISwitchLangaugeContentItem";

    // Promotion
    public const string UIPromotionItemPath = "Prefabs/UI/Promotion/UIPromotionContentItem";
    public const string UIPromotionPopWindowPath = "Prefabs/UI/Promotion/UIPromotionPage";

    // ActivityTemplate
    public const string UIMatchWinHistoryPopWindowPath = "Prefabs/UI/ActivityTemplate/UIMatchWinHistoryPopWindow";
}
