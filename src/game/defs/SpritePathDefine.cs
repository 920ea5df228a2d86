/*
 * Holds the asset paths of the pictures that code puts on screen, grouped by folder under
 * "UISprites/". The values are compile-time constants, so a wrong path isn't noticed by the
 * compiler and shows up when the picture is looked up. They come in three forms: whole paths that
 * are used as they stand, patterns whose "{0}" is filled in, and stems to which a name or number
 * is appended. A user has to know which form it holds, since formatting a stem adds nothing and
 * appending to a pattern leaves "{0}" in the path. None of the paths carries a file extension.
 */
namespace Corvane;

/// <summary>
/// The paths of the pictures that code sets. A path with "{0}" is filled by its user, one that ends in "/" or "_" is continued.
/// </summary>
public static class SpritePathDefine
{
    // Avatar
    public const string DefaultAvaterIconPath = DefaultAvatarSpritePath + "Avatar_1";
    /// <summary>
    /// The default icon above is joined from this constant at compile time, giving
    /// "UISprites/Avatar/Avatar_1"; the order of the two declarations doesn't matter for constants.
    /// The closing slash is needed, as without it the result would be "UISprites/AvatarAvatar_1".
    /// </summary>
    public const string DefaultAvatarSpritePath = "UISprites/Avatar/";
    /// <summary>
    /// Written out in full, like the avatar paths below it, and not built from
    /// DefaultAvatarSpritePath. Moving the folder therefore means changing these lines as well as
    /// that constant.
    /// </summary>
    public const string AvatarAddPath = "UISprites/Avatar/Avatar_Default"; // stands in for an avatar frame
    public const string AvatarBanner1Path = "UISprites/Avatar/Avatar_banner1";
    public const string AvatarBanner2Path = "UISprites/Avatar/Avatar_banner2";
    public const string AvatarBanner3Path = "UISprites/Avatar/Avatar_banner3";
    public const string AvatarFrameSelPath = "UISprites/Avatar/Avatar_FrameSel";
    public const string AvatarFrameNorPath = "UISprites/Avatar/Avatar_FrameNor";

    // Common
    public const string DefaultNetDownloadSpritePath = "UISprites/Common/img_moren"; // stands in for any picture from the net
    /// <summary>
    /// This path and the next two share the stem "tankuang_button_" and differ in the last word
    /// alone, but each is a whole path and takes no argument.
    /// </summary>
    public const string ButtonJinseSpritePath = "UISprites/Common/tankuang_button_jinse";
    public const string ButtonZiseSpritePath = "UISprites/Common/tankuang_button_zise";
    public const string ButtonHuiseSpritePath = "UISprites/Common/tankuang_button_huise";
    /// <summary>
    /// The big buttons don't follow the stem of the three above: "BigButton_" has capitals and no
    /// "tankuang", so one set can't be derived from the other by adding a prefix.
    /// </summary>
    public const string BigButton_jinseSpritePath = "UISprites/Common/BigButton_jinse";
    public const string BigButton_ziseSpritePath = "UISprites/Common/BigButton_zise";
    public const string Turnable_huangSpritePath = "UISprites/Common/turnable_button_huang";
    public const string Turnable_huiSpritePath = "UISprites/Common/turnable_button_hui";
    /// <summary>
    /// The constant's name lacks an S before "prite", as do the two after it. Only the value finds
    /// the picture, so renaming the constant is harmless to the lookup while touching the value is
    /// not.
    /// </summary>
    public const string ExprienceSmallpritePath = "UISprites/Common/img_exp_small";
    public const string LuckypritePath = "UISprites/Common/img_Lucky";
    public const string BonuspritePath = "UISprites/Common/img_Bonus";
    public const string ButtonSelectPath = "UISprites/Common/btn_SelectStatus";
    public const string ButtonUnSelectPath = "UISprites/Common/btn_UnSelectStatus";
    public const string OnePushchaseLoadingSpritePath = "UISprites/Common/img_product_moren@2x"; // stands in for a product
    /// <summary>
    /// "witthdraw" is spelled with a double t in this value and the next. It has to match the
    /// picture's name, so it can change only together with the picture.
    /// </summary>
    public const string WithdrawPremierNorPath = "UISprites/Common/img_witthdraw_premier_nor";
    public const string WithdrawPremierSelPath = "UISprites/Common/img_witthdraw_premier_sel";
    public const string WithdrawDoubleNorBtnPath = "UISprites/Common/Button_hui";
    public const string WithdrawDoubleSelBtnPath = "UISprites/Common/Button_lv";
    /// <summary>
    /// The tab pictures are numbered from left to right: 1 is the left end, 2 any tab between, 3
    /// the right end.
    /// </summary>
    public const string TaskMenuSelectTableLeftSpritePath = "UISprites/Common/img_Task_tab_1";
    public const string TaskMenuSelectTableMiddleSpritePath = "UISprites/Common/img_Task_tab_2";
    public const string TaskMenuSelectTableRightSpritePath = "UISprites/Common/img_Task_tab_3";

    // BigPicture
    public const string TurntableCenter8Path = "UISprites/BigPicture/center8@2x";
    public const string TurntableCenter8SuprisePath = "UISprites/BigPicture/center8_Suprise@2x";
    /// <summary>
    /// The wheel of 12 has a single centre here, while the wheel of 8 also has a "_Suprise" one;
    /// replacing 8 by 12 in that path gives a name this class doesn't list.
    /// </summary>
    public const string TurntableCenter12Path = "UISprites/BigPicture/center12@2x";

    // headpage
    public const string HeadPage_Chips_01SpritePath = "UISprites/headpage/HeadPage_Chips_01";
    public const string Homepage_jinbiSpritePath = "UISprites/headpage/Homepage_jinbi";
    public const string Homepage_zuanshiSpritePath = "UISprites/headpage/Homepage_zuanshi";
    public const string Homepage_dianquanSpritePath = "UISprites/headpage/Homepage_dianquan";
    /// <summary>
    /// Begins with "HeadPage_", unlike the three currency pictures above, which begin with
    /// "Homepage_". A path made from the currency's name by their pattern would miss this one.
    /// </summary>
    public const string Homepage_MoneySpritePath = "UISprites/headpage/HeadPage_Money";
    /// <summary>
    /// Signal 3 gives "UISprites/headpage/Cellular3". A reading of 0 would give "Cellular0", which
    /// is outside the range, so it has to be handled before the path is filled.
    /// </summary>
    public const string Sprite_CellularX = "UISprites/headpage/Cellular{0}"; // signal 1 to 4
    /// <summary>
    /// Has one step fewer than the cellular pictures, so a strength on their scale of 4 must not be
    /// put in here unchanged.
    /// </summary>
    public const string Sprite_WifiX = "UISprites/headpage/Wifi{0}"; // signal 1 to 3

    // home
    public const string Sprite_HomePageMoreMenuX = "UISprites/home/Homepage_MoreMenu_{0}";
    /// <summary>
    /// Filled with the name of the enum value and not its number, so renaming a value of that enum
    /// also changes the path, without any compile error.
    /// </summary>
    public const string UIHomepage_DynamicMenuXPath = "UISprites/home/Homepage_DynamicMenu_{0}"; // name of a HomeDynamincMenu value
    // the same, while there is nothing to receive
    public const string UIHomepage_DynamicMenuXNorPath = "UISprites/home/Homepage_DynamicMenu_{0}_nor";
    /// <summary>
    /// "GameIncon" is the spelling of the picture names. Game id 7, for instance, gives
    /// "UISprites/home/Homepage_GameIncon_7".
    /// </summary>
    public const string UIHomepage_GameIconPath = "UISprites/home/Homepage_GameIncon_{0}"; // gameId
    public const string GeneralSpritePath = "UISprites/home/General";
    public const string SpecialSpritePath = "UISprites/home/Special";

    // TeamLogo
    public const string DefaultHomeLogoSpritePath = "UISprites/TeamLogo/default_home";
    public const string DefaultAwayLogoSpritePath = "UISprites/TeamLogo/default_away";
    public const string DefaultCountryIconSpritePath = "UISprites/TeamLogo/country_default";

    // Match
    public const string Saizhong_bukeyongPath = "UISprites/Match/saizhong_bukeyong";
    public const string Saizhong_xuanxiang_buttonPath = "UISprites/Match/saizhong_xuanxiang_button";
    public const string Saizhong_xuanzhongPath = "UISprites/Match/saizhong_xuanzhong";

    // TradingPage
    public const string Touzhu_yeqian_iconSpritePath = "UISprites/TradingPage/touzhu_yeqian_icon";
    /// <summary>
    /// The chosen form has "_xuanzhong" in the middle, before "_icon", so it can't be made by
    /// appending to the path above.
    /// </summary>
    public const string Touzhu_yeqian_xuanzhong_iconPath = "UISprites/TradingPage/touzhu_yeqian_xuanzhong_icon";
    public const string Touzhu_xialaPath = "UISprites/TradingPage/touzhu_xiala";
    public const string Touzhu_huishanPath = "UISprites/TradingPage/touzhu_huishan";
    public const string Touzhu_xiazhu_buttonPath = "UISprites/TradingPage/touzhu_xiazhu_button";
    /// <summary>
    /// Here the second form is the path above with "_hui" at its end, in contrast to the tab icons,
    /// where the extra word stands in the middle.
    /// </summary>
    public const string Touzhu_xiazhu_button_huiPath = "UISprites/TradingPage/touzhu_xiazhu_button_hui";

    // Lineup
    // huang, lan, lv, hong: from goalkeeper to attacker
    public const string zhenrong_duiyuanweizhidi_X_alPath = "UISprites/Lineup/zhenrong_duiyuanweizhidi_{0}_al";

    // Match/Jackpot
    public const string MatchJackpot_NumXPath = "UISprites/Match/Jackpot/Jackpot_Num{0}"; // digit

    // RankingCommon
    public const string HomePageRankingRank = "UISprites/RankingCommon/Ranking_icon_"; // rank 1 to 3
    /// <summary>
    /// A stem for appending, with no "{0}". Ranks beyond 3 have to be cut to 4 first: rank 2 gives
    /// "Ranking_liebiao_2", rank 7 gives "Ranking_liebiao_4".
    /// </summary>
    public const string HomePageRankingLieBiao = "UISprites/RankingCommon/Ranking_liebiao_"; // rank 1 to 3, or 4 for all below
    /// <summary>
    /// Takes the same cut number as the stem above, so one computed value serves both.
    /// </summary>
    public const string HomePageRankingShuJu = "UISprites/RankingCommon/Ranking_shuju_di_"; // rank 1 to 3, or 4 for all below
    public const string HomePageRankingChooseBtn = "UISprites/RankingCommon/Ranking_yeqian_button_jin";
    public const string HomePageRankingNotChooseBtn = "UISprites/RankingCommon/Ranking_yeqian_button_zi";
    public const string RankingNum_X = "UISprites/RankingCommon/RankingNum{0}"; // rank 1 to 3
    /// <summary>
    /// The number stands in the middle, as in "RankingNum2BG", so this pattern has to be formatted
    /// and can't be reached by appending to RankingNum_X's result without adding "BG".
    /// </summary>
    public const string RankingNumBG_X = "UISprites/RankingCommon/RankingNum{0}BG"; // rank 1 to 3
    /// <summary>
    /// One fixed picture for all lower ranks. The choice between this and the pattern above has to
    /// be made before formatting, since rank 4 would otherwise ask for "RankingNum4BG".
    /// </summary>
    public const string RankNumHomeOtherBG = "UISprites/RankingCommon/RankNumHomeOtherBG"; // ranks from 4
    public const string DefaultCountTryFlagSpritePath = "UISprites/RankingCommon/RankingCountryFlagDefault";

    // Record
    public const string DefaultUserCoinAvaterSpritePath = "UISprites/Record/"; // "Coin"

    // VirtualCup
    public const string VirtualCupSaibao_button_XPath = "UISprites/VirtualCup/Saibao_button_{0}"; // stake button, from 1

    // Inbox&Setting
    public const string InBox_inbox_dakaiPath = "UISprites/Inbox&Setting/inbox_dakai";
    /// <summary>
    /// The "&amp;" in the folder is an ordinary character of the path and must not be escaped.
    /// </summary>
    public const string InBox_inbox_guanbiPath = "UISprites/Inbox&Setting/inbox_guanbi";

    // SlotMachine
    public const string SlotMachine_xijiaPath = "UISprites/SlotMachine/slots_xijia";
    /// <summary>
    /// The league names are in small letters here but appear as "XiJia", "YiJia" and "YingChao" in
    /// the folders below, so neither form can be built from the other by simple joining.
    /// </summary>
    public const string SlotMachine_yijiaPath = "UISprites/SlotMachine/slots_yijia";
    public const string SlotMachine_yingchaoPath = "UISprites/SlotMachine/slots_yingchao";

    // SlotMachine/Slot_YingChao
    public const string SlotYingChaoSymbol__XPath = "UISprites/SlotMachine/Slot_YingChao/Symbol_{0}"; // symbol, from 1
    /// <summary>
    /// The auto, spin and stop buttons have the same file names for all three machines; only the
    /// folder tells them apart. A mixed-up folder would therefore still name a picture, but that of
    /// another machine.
    /// </summary>
    public const string SlotYingChaoplay_auto_buttonPath = "UISprites/SlotMachine/Slot_YingChao/play_auto_button";
    public const string SlotYingChaoplay_spin_buttonPath = "UISprites/SlotMachine/Slot_YingChao/play_spin_button";
    public const string SlotYingChaoplay_stop_buttonPath = "UISprites/SlotMachine/Slot_YingChao/play_stop_button";

    // SlotMachine/Slot_XiJia
    public const string SlotXiJiaSymbol__XPath = "UISprites/SlotMachine/Slot_XiJia/Symbol_{0}"; // symbol, from 1
    public const string SlotXiJiaplay_auto_buttonPath = "UISprites/SlotMachine/Slot_XiJia/play_auto_button";
    public const string SlotXiJiaplay_spin_buttonPath = "UISprites/SlotMachine/Slot_XiJia/play_spin_button";
    public const string SlotXiJiaplay_stop_buttonPath = "UISprites/SlotMachine/Slot_XiJia/play_stop_button";

    // SlotMachine/Slot_YiJia
    public const string SlotYiJiaSymbol__XPath = "UISprites/SlotMachine/Slot_YiJia/Symbol_{0}"; // symbol, from 1
    public const string SlotYiJiaplay_auto_buttonPath = "UISprites/SlotMachine/Slot_YiJia/play_auto_button";
    public const string SlotYiJiaplay_spin_buttonPath = "UISprites/SlotMachine/Slot_YiJia/play_spin_button";
    public const string SlotYiJiaplay_stop_buttonPath = "UISprites/SlotMachine/Slot_YiJia/play_stop_button";

    // Sicbo
    public const string SicboBetSelectionIconPath = "UISprites/Sicbo/Saibao_button_{0}"; // chip
    /// <summary>
    /// The number is the sum itself and not the position of the option, so the first option uses
    /// "hezhi_4" and not "hezhi_0" or "hezhi_1".
    /// </summary>
    public const string SicboTotalOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_hezhi_{0}"; // sum, from 4
    /// <summary>
    /// A double is named by one of its dice: two fives use "saizi_5".
    /// </summary>
    public const string SicboDoubleOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_saizi_{0}"; // die 1 to 6
    /// <summary>
    /// The constant says "Event" while the path ends in "even"; it is the counterpart of the odd
    /// option below.
    /// </summary>
    public const string SicboEventOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_even";
    public const string SicboOddOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_odd";
    public const string SicboBigOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_big";
    public const string SicboSmallOptionIconPath = "UISprites/Sicbo/Saibao_paizhuo_small";
    /// <summary>
    /// Three sets are numbered by die face: "saizi" for doubles, "touzhu" for past results and
    /// "touzi" below. The last two names are easily confused, and either accepts the same numbers.
    /// </summary>
    public const string SicboWhiteIconPath = "UISprites/Sicbo/Saibao_touzhu_{0}"; // die 1 to 6, past results
    public const string SicboTouZiIconPath = "UISprites/Sicbo/Saibao_touzi_{0}"; // die 1 to 6

    // Promotion
    public const string DefaultPromotionSpritePath = "UISprites/Promotion/";

    // Supper5Ball
    public const string SuperBallWinSpritePath = "UISprites/Supper5Ball/Preject_Win";
    public const string SuperBallLosetSpritePath = "UISprites/Supper5Ball/Preject_Loset";
    public const string SuperBallNumberPurpleSpritePath = "UISprites/Supper5Ball/img_number_nor_bg";
    /// <summary>
    /// The golden ball has the plain "sel" picture, and the colour is named only for the blue one,
    /// so the purple, golden and blue paths don't follow one pattern.
    /// </summary>
    public const string SuperBallNumberGoldenSpritePath = "UISprites/Supper5Ball/img_number_sel_bg";
    public const string SuperBallNumberBlueSpritePath = "UISprites/Supper5Ball/img_number_sel_blue_bg";
    public const string SuperBallNumberWinSpritePath = "UISprites/Supper5Ball/img_win_number_bg";
    public const string SuperBallNumberWinBlueSpritePath = "UISprites/Supper5Ball/img_win_number_blue_bg";

    // Level
    public const string LevelBottomProgressSpritePath = "UISprites/Level/LevelBottomProgress{0}"; // first 1, middle 2, last 3
    /// <summary>
    /// Starts like the numbered pattern above but is a separate, complete path, with "Bar" where
    /// that one has its number.
    /// </summary>
    public const string LevelBottomProgressBarSpritePath = "UISprites/Level/LevelBottomProgressBar";
    public const string LevelDoneSpritePath = "UISprites/Level/LevelDone";
    public const string LevelUnDoneSpritePath = "UISprites/Level/LevelUnDone";
    /// <summary>
    /// Level 3 gives "LevelIcon3"; 0 and 6 lie outside the range and have to be caught by the user
    /// of the path.
    /// </summary>
    public const string LevelIconSpritePath = "UISprites/Level/LevelIcon{0}"; // level 1 to 5
    public const string LevelVIPSpritePath = "UISprites/Level/LevelVIP{0}";
    public const string LevelVIPSelPath = "UISprites/Level/LevelSel";
    public const string LevelVIPNorPath = "UISprites/Level/LevelNor";
    public const string LevelPath = "UISprites/Level/Lv{0}"; // level

    // PurchaseAsset
    public const string OnePushchaseAdd1SpritePath = "UISprites/PurchaseAsset/img_product_add_highlight@2x";
    /// <summary>
    /// In both the add and the reduce pair, 1 is the highlighted picture and 2 the disabled one.
    /// </summary>
    public const string OnePushchaseAdd2SpritePath = "UISprites/PurchaseAsset/img_product_add_disable@2x";
    public const string OnePushchaseReduce1SpritePath = "UISprites/PurchaseAsset/img_product_minus_highlight@2x";
    public const string OnePushchaseReduce2SpritePath = "UISprites/PurchaseAsset/img_product_minus_disable@2x";
    public const string OnePushchaseRemindUnSelectedSpritePath = "UISprites/PurchaseAsset/select_2@2x";
    /// <summary>
    /// The numbers run against what one may expect: "select_1" is the chosen state and "select_2"
    /// the other.
    /// </summary>
    public const string OnePushchaseRemindSelectedSpritePath = "UISprites/PurchaseAsset/select_1@2x";
    public const string OnePushchaseListItemDrawingSpritePath = "UISprites/PurchaseAsset/jaingbei@2x";
    public const string OnePushchaseListItemPresellSpritePath = "UISprites/PurchaseAsset/clock@2x";
    public const string OnePushchaseRemindSpritePath = "UISprites/PurchaseAsset/remind@2x";
    /// <summary>
    /// Written with a hyphen, where most paths here use underscores.
    /// </summary>
    public const string OnePushchaseCancelRemindSpritePath = "UISprites/PurchaseAsset/cancel-remind@2x";
    public const string OnePushchaseFreeSelSpritePath = "UISprites/PurchaseAsset/FreeSel";
    public const string OnePushchaseFreeNorSpritePath = "UISprites/PurchaseAsset/FreeNor";

    // Ad
    public const string AdvertAudioCloseSpritePath = "UISprites/Ad/Mute@2x";
    /// <summary>
    /// Has a small first letter, while its counterpart "Mute@2x" has a capital one; neither name
    /// follows the words Open and Close of the constants.
    /// </summary>
    public const string AdvertAudioOpenSpritePath = "UISprites/Ad/sound@2x";

    // Banner
    public const string CoinBannerSpritePath = "UISprites/Banner/CoinBanner";
    public const string AvatarFrameBannerSpritePath = "UISprites/Banner/AvatarFrameBanner";

    // NFL
    public const string NFLGameStartsSpritePath = "UISprites/NFL/NFLGameStarts";
    public const string NFLSuperBowlSpritePath = "UISprites/NFL/NFLSuperBowl";
    public const string NFLHomeWInSpritePath = "UISprites/NFL/NFLHomeWIn";
    public const string NFLGuestWInSpritePath = "UISprites/NFL/NFLGuestWIn";

    // NFL/Logo
    public const string NFLTeamLogoSpritePath = "UISprites/NFL/Logo/{0}"; // team

    // MLB
    public const string MLBHomeWInSpritePath = "UISprites/MLB/MLBHomeWIn";
    public const string MLBGuestWInSpritePath = "UISprites/MLB/MLBGuestWIn";
    public const string MLBGameStartsSpritePath = "UISprites/MLB/MLBGameStarts";
    public const string MLBChampionshipSpritePath = "UISprites/MLB/MLBChampionship";
    public const string MLBWorldSeriesSpritePath = "UISprites/MLB/MLBWorldSeries";
    public const string MLBSliderScoreBgBlueSpritePath = "UISprites/MLB/MLBSliderScoreBgBlue";
    public const string MLBSliderScoreBgRedSpritePath = "UISprites/MLB/MLBSliderScoreBgRed";
    public const string MLBGameBetEndSpritePath = "UISprites/MLB/MLBGameBetEnd";

    // MLB/Logo
    public const string MLBTeamLogoSpritePath = "UISprites/MLB/Logo/{0}"; // team

    // NBA/Logo
    public const string NBATeamLogoSpritePath = "UISprites/NBA/Logo/{0}"; // team

    // NBA
    public const string NBAGameStartsSpritePath = "UISprites/NBA/NBAGameStarts";
    public const string NBAChampionshipSpritePath = "UISprites/NBA/NBAChampionship";
    public const string NBAWorldSeriesSpritePath = "UISprites/NBA/NBAWorldSeries";
    public const string NBAHomeWInSpritePath = "UISprites/NBA/NBAHomeWIn";
    /// <summary>
    /// Ends in the same words as the NFL and MLB guest pictures, but both the folder and the prefix
    /// name the league, so both have to change to get from one league to another.
    /// </summary>
    public const string NBAGuestWInSpritePath = "UISprites/NBA/NBAGuestWIn";
}
