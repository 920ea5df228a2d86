/*
 * Answers, one feature per method, whether it is switched off; true means off. The upper methods
 * pass a fixed bit number to CommonDataMgr.IsGoBit, while the game methods at the end go through
 * IsNotListed, which negates CommonDataMgr.CheckCommonIndexModelEntryState. Nothing is stored
 * here, so an answer holds for the moment of the call and may differ once the data behind it
 * changes. The methods do not consult one another, so a caller that depends on two switches has to
 * ask both.
 */
namespace Qel.Brenlo;

/// <summary>
/// Says which features the servers have switched off, at this moment:
/// by a bit of the feature mask, or by leaving a game out of the home page.
/// </summary>
public static class UIEntryConfig
{
    /// <summary>
    /// The bit numbers are shared with the servers, so they cannot be renumbered here alone: a
    /// method moved to another number would follow some other feature's switch. A set bit gives
    /// true, and that is passed on without negation.
    /// </summary>
    public static bool DisableBindPhoneSwitch() => CommonDataMgr.IsGoBit(4);
    public static bool DisableVisitorLoginSwitch() => CommonDataMgr.IsGoBit(5);
    public static bool DisablePhoneLoginSwitch() => CommonDataMgr.IsGoBit(6);
    public static bool DisableFacebookLoginSwitch() => CommonDataMgr.IsGoBit(7);
    public static bool DisableGoogleLoginSwitch() => CommonDataMgr.IsGoBit(8);
    public static bool DisableAppleLoginSwitch() => CommonDataMgr.IsGoBit(9);
    public static bool DisableEmailLoginSwitch() => CommonDataMgr.IsGoBit(10);
    public static bool DisableRankingSwitch() => CommonDataMgr.IsGoBit(11);
    public static bool DisableTaskSwitch() => CommonDataMgr.IsGoBit(12);
    public static bool DisablenviteSwitch() => CommonDataMgr.IsGoBit(13);
    public static bool DisableActivitySwitch() => CommonDataMgr.IsGoBit(14);
    public static bool DisableSettingSwitch() => CommonDataMgr.IsGoBit(15);
    public static bool DisableInboxSwitch() => CommonDataMgr.IsGoBit(16);
    public static bool DisableDayOnlineSwitch() => CommonDataMgr.IsGoBit(17);
    public static bool DisableRechargeSwitch() => CommonDataMgr.IsGoBit(18);
    public static bool DisableVirtualCupSwitch() => CommonDataMgr.IsGoBit(19);
    public static bool DisableVirtualCupResultsSwitch() => CommonDataMgr.IsGoBit(20);
    public static bool DisableSuperPickHelpSwitch() => CommonDataMgr.IsGoBit(21);
    public static bool DisableSuperPickResultsSwitch() => CommonDataMgr.IsGoBit(22);
    public static bool DisableSuperPickRuleSwitch() => CommonDataMgr.IsGoBit(23);
    /// <summary>
    /// The order of help, results and rule changes from game to game, so a bit cannot be worked out
    /// by an offset: help is 21 for SuperPick, 26 for SuperBall and 29 for SuperLotto.
    /// </summary>
    public static bool DisableSuperBallRuleSwitch() => CommonDataMgr.IsGoBit(24);
    public static bool DisableSuperBallResultsSwitch() => CommonDataMgr.IsGoBit(25);
    public static bool DisableSuperBallHelpSwitch() => CommonDataMgr.IsGoBit(26);
    public static bool DisableSuperLottoRuleSwitch() => CommonDataMgr.IsGoBit(27);
    public static bool DisableSuperLottoResultsSwitch() => CommonDataMgr.IsGoBit(28);
    public static bool DisableSuperLottoHelpSwitch() => CommonDataMgr.IsGoBit(29);
    public static bool DisableSlotMachineRuleSwitch() => CommonDataMgr.IsGoBit(30);
    public static bool DisableSicboRuleSwitch() => CommonDataMgr.IsGoBit(31);
    /// <summary>
    /// Numbers 32 and 33 are passed over. From here on the bits no longer fit a 32-bit integer, so
    /// a copy of the mask kept in an int would lose them.
    /// </summary>
    public static bool DisableViewMyLevelSwitch() => CommonDataMgr.IsGoBit(34);
    public static bool DisableMoneyPanelSwitch() => CommonDataMgr.IsGoBit(35);
    public static bool DisableInvitationCodeSwitch() => CommonDataMgr.IsGoBit(36);
    public static bool DisableMyWalletSwitch() => CommonDataMgr.IsGoBit(37);
    public static bool DisableTransactionsSwitch() => CommonDataMgr.IsGoBit(38);
    public static bool DisableAccountHistorySwitch() => CommonDataMgr.IsGoBit(39);
    public static bool DisableMyDividendsSwitch() => CommonDataMgr.IsGoBit(40);
    public static bool DisableBindPaypalSwitch() => CommonDataMgr.IsGoBit(41);
    public static bool DisableBindEmailSwitch() => CommonDataMgr.IsGoBit(42);
    public static bool DisableVouchersHistorySwitch() => CommonDataMgr.IsGoBit(43);
    public static bool DisableMyPrizesSwitch() => CommonDataMgr.IsGoBit(44);
    public static bool DisableMyAddressSwitch() => CommonDataMgr.IsGoBit(45);
    /// <summary>
    /// Bits 46 to 49 are independent of DisableRankingSwitch: setting bit 11 alone leaves these
    /// four answers as they were.
    /// </summary>
    public static bool DisableRankRuleSwitch() => CommonDataMgr.IsGoBit(46);
    public static bool DisableRankLastWeekSwitch() => CommonDataMgr.IsGoBit(47);
    public static bool DisableRankProfitsSwitch() => CommonDataMgr.IsGoBit(48);
    public static bool DisableRankWinRateSwitch() => CommonDataMgr.IsGoBit(49);
    public static bool DisableDailyTaskSwitch() => CommonDataMgr.IsGoBit(50);
    public static bool DisableGrowingUpTaskSwitch() => CommonDataMgr.IsGoBit(51);
    public static bool DisableCashBalanceSwitch() => CommonDataMgr.IsGoBit(52);
    public static bool DisableViewMyInviteSwitch() => CommonDataMgr.IsGoBit(53);
    public static bool DisableInviteRuleSwitch() => CommonDataMgr.IsGoBit(54);
    public static bool DisableLanguageSwitch() => CommonDataMgr.IsGoBit(55);
    public static bool DisablePrivacyPolicySwitch() => CommonDataMgr.IsGoBit(56);
    public static bool DisableTermsOfUseSwitch() => CommonDataMgr.IsGoBit(57);
    public static bool DisableContactUsSwitch() => CommonDataMgr.IsGoBit(58);
    public static bool DisableMatchRankSwitch() => CommonDataMgr.IsGoBit(59);
    public static bool DisableMatchLinespsSwitch() => CommonDataMgr.IsGoBit(60);
    public static bool DisableMatchSummarySwitch() => CommonDataMgr.IsGoBit(61);
    public static bool DisableMatchPrimarySwitch() => CommonDataMgr.IsGoBit(62);

    /// <summary>
    /// The games have no bit of their own. For a listed game the check gives true and the negation
    /// false, so it is not disabled.
    /// </summary>
    public static bool DisableSicboSwitch() => IsNotListed(GameId.SicBo);
    public static bool DisableHorseSwitch() => IsNotListed(GameId.Horse);
    public static bool DisableVirtualInplaySwitch() => IsNotListed(GameId.VirtualInplay);
    public static bool DisableDiceSwitch() => IsNotListed(GameId.Dice);
    /// <summary>
    /// These five games pass isReviewed, the four above leave it at false; a game added here has to
    /// choose between the two.
    /// </summary>
    public static bool DisableSuper5BallSwitch() => IsNotListed(GameId.Ball5, isReviewed: true);
    public static bool DisableSuperPickSwitch() => IsNotListed(GameId.Pick, isReviewed: true);
    public static bool DisableSuperLottoSwitch() => IsNotListed(GameId.Lotto, isReviewed: true);
    public static bool DisableSuperTreasureSwitch() => IsNotListed(GameId.Treasure, isReviewed: true);
    public static bool DisableSlotMachineSwitch() => IsNotListed(GameId.Slot, isReviewed: true);

    /// <summary>Whether the home page leaves the game out; reviewed ones are off in review mode too.</summary>
    private static bool IsNotListed(GameId game, bool isReviewed = false) =>
        !CommonDataMgr.CheckCommonIndexModelEntryState(game, isReviewed);
}
