namespace Qel.Brenlo;

/// <summary>The keys of everything the app remembers between runs. "{0}" stands for a user id; the strings are fixed, odd spellings and trailing blanks included.</summary>
public static class PlayerPrefsKeyDefine
{
    // Game servers and API hosts; the second half is for development builds
    public const string MatchSocketKey = "socket_match";
    public const string InforSocketKey = "socket_infoServer";
    public const string simulateCupSocketKey = "socket_simulateCup";
    public const string sicBoSocketKey = "socket_sicBo";
    public const string treasureSocketKey = "socket_treasure";
    public const string nflSocketKey = "socket_nfl";
    public const string mlbSocketKey = "socket_mlb";
    public const string nbaSocketKey = "socket_nba";
    public const string MatchSocketKey_Local = "socket_match_Local ";
    public const string InforSocketKey_Local = "socket_infoServer_Local ";
    public const string simulateCupSocketKey_Local = "socket_simulateCup_Local ";
    public const string simulateNFLSocketKey_Local = "socket_simulateNFL_Local ";
    public const string simulateMLBSocketKey_Local = "socket_simulateMLB_Local ";
    public const string simulateNBASocketKey_Local = "socket_simulateNBA_Local ";
    public const string sicBoSocketKey_Local = "socket_sicBo_Local ";
    public const string treasureSocketKey_Local = "socket_Treasure_Local ";
    public const string preserverHttpKey = "PreServeConfigurerHostUrl";
    public const string preserverTradeHttpKey = "PreServeTraderHostUrl";
    public const string preserverInforHttpKey = "PreServeInforHostUrl";
    public const string preserverPayHttpKey = "PreServePayHostUrl";
    public const string preserverHttpKey_Local = "PreServeConfigurerHostUrl_Local";
    public const string preserverTradeHttpKey_Local = "PreServeTraderHostUrl_Local";
    public const string preserverInforHttpKey_Local = "PreServeInforHostUrl_Local";
    public const string preserverPayHttpKey_Local = "PreServePayHostUrl_Local";

    // Language, account and sign-in
    public const string LocalizationLanguage_Key = "LastLocalizationLanguage";
    public const string IsLoginEntry = "IsLoginEntry";
    public const string LastRecordUserID = "LastRecordUserID";
    public const string LastVisitorUserID = "LastVisitorUserID";
    public const string LastRecordToken = "LastRecordToken{0}";
    public const string LastRecordTokenExpires = "LastRecordTokeneEpires{0}";
    public const string LastRecordAuthorToken = "LastRecordAuthorToken";
    public const string LastEntryAccountType = "AccountType";
    public const string IsFirstEntrySuperBall = "FirstEntrySuperBall";
    public const string IsNewUserState = "NewUserState_{0}";
    public const string IsOneEntryMyLevel = "EntryLevel";
    public const string IsCloseMyLevelTips = "CloseMyLevelTips";
    public const string IsCloseWithdrawTips = "CloseWithdrawTips";
    public const string IsNewDay = "IsNewDay";
    public const string guestMaxCount = "guestMaxCount";
    public const string userCheck = "userLoginCheck";
    public const string m_LastLoginEmail = "EmailLogin";
    public const string userLoginInfo = "userLoginInfo";
    public const string SubscribeDay = "SubscribeDay";
    public const string LastServerConfigure = "LastServerConfigure";
    public const string LastLoginTimeRecord = "LastLoginTimeRecord";
    public const string IsFirstTimeOpenClient = "IsFirstTimeOpenClient";

    // Versions, kept replies and settings
    public const string LastRecordAppVersion = "LastRecordAppVersion";
    public const string LastUpdateResourcesVersion = "LastUpdateResourcesVersion";
    public const string LastUpdateResourcesMd5 = "LastUpdateResourcesMd5";
    public const string LastUpdateProtocalVersion = "LastUpdateProtocalVersion";
    public const string LastShowNotForceUpdateTime = "LastShowNoForceUpgradeTime";
    public const string CacheLastGoBit = "LastCacheLastGoBit";
    public const string CacheLastLoginTip = "LastCacheLastLoginTip";
    public const string CacheLastCommonIndex = "LastCacheLastCommonIndex";
    public const string CacheLastStartupAdvert = "CacheLastStartupAdvert";
    public const string CacheLastStartupAdvertPlayIndex = "CacheLastStartupAdvertPlayIndex";
    public const string LastShowStarsRatingVersion = "LastShowStarsRatingVersion";
    public const string SingleLastBetAmount = "SingleLastBetAmount_{0}";
    public const string TournamentLastBetAmount = "TournamentLastBetAmount_{0}";
    public const string LastRequestWonTime = "LastRequestWonTime{0}";
    public const string lastShareTournamentData = "lastShareTournamentData{0}";
    public const string IsMusicOn = "IsMusicOn";
    public const string IsSoundOn = "IsSoundOn";
    public const string RecordLastSelectLanguage = "SelectLanguage";
    public const string DefaultSlotMachineAccount = "LastSlotBetAmount_{0}_Slot_{1}";
    public const string LastRecordMessageCount = "LastReceiveMessageCount{0}";
    public const string LastRecordNoticeCount = "LastReceiveNoticeCount{0}";
    public const string AllUnConfirmOrders = "OrdersNeedComfirm_{0}";

    // Games, tasks, store and adverts
    public const string SuperPickStarightChooseTip = "SuperPickStarightChooseTip";
    public const string SuperPickWayBox3ChooseTip = "SuperPickWayBox3ChooseTip";
    public const string SuperPickWayBox6ChooseTip = "SuperPickWayBox6ChooseTip";
    public const string SuperPickLastTimeShowTipIssue = "SuperPickLastTimeShowTipIssue";
    public const string SuperLottoLastTimeShowTipIssue = "SuperLottoLastTimeShowTipIssue";
    public const string TaskIsOpenNoviceNotifyToggleKey = "IsOpenNoviceTaskLoginNotifyToggle_{0}";
    public const string TaskIsOpenDailyNotifyToggleKey = "IsOpenDailyTaskLoginNotifyToggle_{0}";
    public const string TaskNoviceGuideKey = "IsShowNoviceTaskGuideView_{0}";
    public const string TaskGoto_CustomerTipTime = "LastshowTaskCustomerTipTime";
    public const string TaskGoto_CustomerTipTimeCount = "LastshowTaskCustomerTipTimeCount";
    public const string OnePushchaseShowBetTipKey = "onePushchaseShowTipKey";
    public const string OnePushchaseFirstTimeEntryKey = "onePushchaseFistTimeEntryKey";
    public const string OnePushchaseFirstTime_VoucherEntryKey = "onePushchaseFistTimeVoucherEntryKey";
    public const string OnePushchaseEntranceIsOpenKey = "onePushchaseEntrancelsOpenKey";
    public const string AllShowFullAdTimesKey = "allShowAdTimeKey";
    public const string StoreFirstTimeEntryKey = "StoreFistTimeEntryKey";
}
