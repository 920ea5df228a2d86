namespace Qel.Brenlo;

/// <summary>
/// The keys of everything the app remembers between runs. "{0}" stands for a user id; the strings are fixed, odd spellings and trailing
/// blanks included.
/// </summary>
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
    public const string IsLoginEntry = "IsLoginEntry"; // "1": this run began signed out
    public const string LastRecordUserID = "LastRecordUserID"; // long; members only
    public const string LastVisitorUserID = "LastVisitorUserID"; // long; the guest that the guest button returns to
    public const string LastRecordToken = "LastRecordToken{0}"; // text, protected
    public const string LastRecordTokenExpires = "LastRecordTokeneEpires{0}";
    public const string LastRecordAuthorToken = "LastRecordAuthorToken"; // text, protected: the whole Authorization header
    public const string LastEntryAccountType = "AccountType"; // int: LoginType
    public const string IsFirstEntrySuperBall = "FirstEntrySuperBall";
    public const string IsNewUserState = "NewUserState_{0}"; // bool
    public const string IsOneEntryMyLevel = "EntryLevel"; // "Entry" once the level page was opened
    public const string IsCloseMyLevelTips = "CloseMyLevelTips"; // "Close" once the tip was seen
    public const string IsCloseWithdrawTips = "CloseWithdrawTips"; // "Close" once the banner was closed
    public const string IsNewDay = "IsNewDay"; // int: day of the month on this machine
    public const string guestMaxCount = "guestMaxCount"; // int: reminders left today
    public const string userCheck = "userLoginCheck";
    public const string m_LastLoginEmail = "EmailLogin"; // text
    public const string userLoginInfo = "userLoginInfo"; // JSON of OauthResponseModel, protected
    public const string SubscribeDay = "SubscribeDay"; // int: day of the month on the server
    public const string LastServerConfigure = "LastServerConfigure";
    public const string LastLoginTimeRecord = "LastLoginTimeRecord"; // int: local seconds, written once
    public const string IsFirstTimeOpenClient = "IsFirstTimeOpenClient"; // int

    // Versions, kept replies and settings
    public const string LastRecordAppVersion = "LastRecordAppVersion"; // text
    public const string LastUpdateResourcesVersion = "LastUpdateResourcesVersion"; // text
    public const string LastUpdateResourcesMd5 = "LastUpdateResourcesMd5"; // text
    public const string LastRefusedPackage = "LastRefusedPackage"; // text: its checksum, and that of the key
    public const string PackageTrial = "PackageTrial"; // text: how starts went with the downloaded package
    public const string LastUpdateProtocalVersion = "LastUpdateProtocalVersion"; // text: the terms agreed to
    public const string LastShowNotForceUpdateTime = "LastShowNoForceUpgradeTime"; // long: UTC seconds
    public const string CacheLastGoBit = "LastCacheLastGoBit"; // long: feature mask
    public const string CacheLastLoginTip = "LastCacheLastLoginTip"; // JSON of LoginTipsResponse
    public const string CacheLastCommonIndex = "LastCacheLastCommonIndex"; // JSON of CommonIndexModel
    public const string CacheLastStartupAdvert = "CacheLastStartupAdvert"; // JSON list of AdvertResponseModel
    public const string CacheLastStartupAdvertPlayIndex = "CacheLastStartupAdvertPlayIndex"; // int
    public const string LastShowStarsRatingVersion = "LastShowStarsRatingVersion"; // text
    public const string SingleLastBetAmount = "SingleLastBetAmount_{0}";
    public const string TournamentLastBetAmount = "TournamentLastBetAmount_{0}";
    public const string LastRequestWonTime = "LastRequestWonTime{0}";
    public const string lastShareTournamentData = "lastShareTournamentData{0}";
    public const string IsMusicOn = "IsMusicOn"; // bool
    public const string IsSoundOn = "IsSoundOn"; // bool
    public const string RecordLastSelectLanguage = "SelectLanguage"; // int: LanguageType, 0 follows the device
    public const string ShownNews = "ShownNews_{0}_{1}"; // JSON: NewsKind to the number of the newest; "{1}": when the account began
    public const string ToldWins = "ToldWins_{0}_{1}_"; // and a NewsKind; JSON list: what the news still hold of them; "{1}" as above
    public const string OpenOrders = "OpenOrders_{0}"; // JSON: orders whose outcome the player doesn't know yet
    public const string DefaultSlotMachineAccount = "LastSlotBetAmount_{0}_Slot_{1}"; // int; "{1}": SlotMachineType
    public const string LastRecordMessageCount = "LastReceiveMessageCount{0}";
    public const string LastRecordNoticeCount = "LastReceiveNoticeCount{0}";
    public const string AllUnConfirmOrders = "OrdersNeedComfirm_{0}";

    // Games, tasks, store and adverts
    public const string SuperPickStarightChooseTip = "SuperPickStarightChooseTip"; // bool
    public const string SuperPickWayBox3ChooseTip = "SuperPickWayBox3ChooseTip"; // bool
    public const string SuperPickWayBox6ChooseTip = "SuperPickWayBox6ChooseTip"; // bool
    public const string SuperPickLastTimeShowTipIssue = "SuperPickLastTimeShowTipIssue"; // int: issue
    public const string SuperLottoLastTimeShowTipIssue = "SuperLottoLastTimeShowTipIssue"; // int: issue
    public const string TaskIsOpenNoviceNotifyToggleKey = "IsOpenNoviceTaskLoginNotifyToggle_{0}"; // bool
    public const string TaskIsOpenDailyNotifyToggleKey = "IsOpenDailyTaskLoginNotifyToggle_{0}"; // bool
    public const string TaskNoviceGuideKey = "IsShowNoviceTaskGuideView_{0}"; // bool
    public const string TaskGoto_CustomerTipTime = "LastshowTaskCustomerTipTime"; // long: UTC seconds
    public const string TaskGoto_CustomerTipTimeCount = "LastshowTaskCustomerTipTimeCount"; // int
    public const string OnePushchaseShowBetTipKey = "onePushchaseShowTipKey"; // bool
    public const string OnePushchaseFirstTimeEntryKey = "onePushchaseFistTimeEntryKey"; // bool
    public const string OnePushchaseFirstTime_VoucherEntryKey = "onePushchaseFistTimeVoucherEntryKey"; // bool
    public const string OnePushchaseEntranceIsOpenKey = "onePushchaseEntrancelsOpenKey"; // JSON list of draw ids
    public const string AllShowFullAdTimesKey = "allShowAdTimeKey"; // JSON: advert id to local seconds
    public const string StoreFirstTimeEntryKey = "StoreFistTimeEntryKey"; // bool
}
