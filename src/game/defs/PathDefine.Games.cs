/*
 * Names the prefabs of the game screens as compile-time strings grouped by game, holding no state
 * and running no code. A value is built from the root Prefabs/UI, a game folder, sometimes a
 * subfolder, and the asset name, with forward slashes and no file extension. In most entries the
 * constant is the asset name plus the suffix Path; the entries that break this pattern carry a
 * comment. The compiler checks the constant's name but not the text in the string, so a wrong path
 * still builds and shows up when it is used. The class is partial, so a new name must be unique
 * across the whole class.
 */
namespace Qel.Brenlo;

/// <summary>The templates of the games.</summary>
public static partial class PathDefine
{
    // Match
    public const string UIMathlistNoDataWidgetPath = "Prefabs/UI/Match/UIMathlistNoDataWidget";
    /// <summary>
    /// Because these are const, the compiler copies the text into the code that uses it. After
    /// changing a value, rebuild every assembly that refers to it, or that assembly keeps the old
    /// path. The same property lets the names serve as case labels and attribute arguments, which a
    /// static readonly field could not do.
    /// </summary>
    public const string UIMatchListPagePath = "Prefabs/UI/Match/UIMatchListPage";
    /// <summary>
    /// The guide variant is a separate asset beside the list page, not a child of it: the two paths
    /// differ by the ending _Guide. Renaming the page therefore means changing both strings.
    /// </summary>
    public const string UIMatchListPage_GuidePath = "Prefabs/UI/Match/UIMatchListPage_Guide";
    public const string UIMatchListContentItemPath = "Prefabs/UI/Match/UIMatchListContentItem";
    public const string UIMatchMainPagePath = "Prefabs/UI/Match/UIMatchMainPage";
    /// <summary>
    /// The match guide has four assets: Function, 1, 2 and Complete. The numbered ones attach the
    /// digit straight to Guide, while the named ones put an underscore between, so one format
    /// string such as Guide_ plus a step name does not produce them all.
    /// </summary>
    public const string UIMatchMainPage_Guide_FunctionPath = "Prefabs/UI/Match/UIMatchMainPage_Guide_Function";
    public const string UIMatchMainPage_Guide1Path = "Prefabs/UI/Match/UIMatchMainPage_Guide1";
    public const string UIMatchMainPage_Guide2Path = "Prefabs/UI/Match/UIMatchMainPage_Guide2";
    public const string UIMatchMainPage_Guide_CompletePath = "Prefabs/UI/Match/UIMatchMainPage_Guide_Complete";
    /// <summary>
    /// Spelled Math, not Match, in both the constant and the string, like the no-data widget at the
    /// top of this group. A search for UIMatch misses these two, although both live in the Match
    /// folder.
    /// </summary>
    public const string UIMathFinishWidgetPath = "Prefabs/UI/Match/UIMathFinishWidget";
    /// <summary>
    /// From here the prefix changes to UITrade while the folder stays Match. The folder cannot be
    /// worked out from the prefix, so look up the constant instead of building a path from a class
    /// name.
    /// </summary>
    public const string UITradeContentWidgetPath = "Prefabs/UI/Match/UITradeContentWidget";
    public const string UITradeHotEventWidgetPath = "Prefabs/UI/Match/UITradeHotEventWidget";
    public const string UITradeScoreWidgetPath = "Prefabs/UI/Match/UITradeScoreWidget";
    /// <summary>
    /// The spelling Bettle is part of the asset path. The same goes for Clssify and Keybord below:
    /// the string has to equal the asset's name letter by letter, so correcting a word here without
    /// renaming the asset breaks the lookup.
    /// </summary>
    public const string UITradeBettleOperateWidgetPath = "Prefabs/UI/Match/UITradeBettleOperateWidget";
    public const string UITradeFiveMinuteWidgetPath = "Prefabs/UI/Match/UITradeFiveMinuteWidget";
    public const string UITradeClssifyItemPath = "Prefabs/UI/Match/UITradeClssifyItem";
    public const string UITradeBettingItemPath = "Prefabs/UI/Match/UITradeBettingItem";
    public const string UITradeInputKeybordItemPath = "Prefabs/UI/Match/UITradeInputKeybordItem";
    public const string UITradeRecordWidgetPath = "Prefabs/UI/Match/UITradeRecordWidget";
    /// <summary>
    /// The row uses UITransaction where the widget above uses UITrade, so the two do not sort or
    /// search together even though they sit in the same folder.
    /// </summary>
    public const string UITransactionRecordItemPath = "Prefabs/UI/Match/UITransactionRecordItem";
    /// <summary>
    /// This one ends in Popwindow, while the ranking, live stat, lineups, summary and jackpot
    /// windows end in PopWindow. C# names are case-sensitive, so the wrong form does not compile;
    /// inside a string the same slip would go unnoticed by the compiler.
    /// </summary>
    public const string UIMatchBetSuccessPopwindowPath = "Prefabs/UI/Match/UIMatchBetSuccessPopwindow";
    public const string UIMatchRankingItemPath = "Prefabs/UI/Match/UIMatchRankingItem";
    public const string UIMatchRankingPopWindowPath = "Prefabs/UI/Match/UIMatchRankingPopWindow";
    public const string UIMatchLiveContentWidgetPath = "Prefabs/UI/Match/UIMatchLiveContentWidget";
    public const string UIMatchFootballSystemPagePath = "Prefabs/UI/Match/UIMatchFootballSystemPage";
    public const string UIMatchLiveStatPopWindowPath = "Prefabs/UI/Match/UIMatchLiveStatPopWindow";
    public const string UIMatchLineupsPopWindowPath = "Prefabs/UI/Match/UIMatchLineupsPopWindow";
    /// <summary>
    /// The lineup rows come as two assets, a title and a player entry, and are named with Lineup in
    /// the singular, while the window above has Lineups.
    /// </summary>
    public const string UIMatchLineupTitleItemPath = "Prefabs/UI/Match/UIMatchLineupTitleItem";
    public const string UIMatchLineupPlayerInfoItemPath = "Prefabs/UI/Match/UIMatchLineupPlayerInfoItem";
    public const string UIMatchSummaryPopWindowPath = "Prefabs/UI/Match/UIMatchSummaryPopWindow";
    public const string UIMatchSummaryItemPath = "Prefabs/UI/Match/UIMatchSummaryItem";
    public const string UIMatchJackpotPopWindowPath = "Prefabs/UI/Match/UIMatchJackpotPopWindow";
    /// <summary>
    /// Writes JackPot with a capital P, whereas the window above has Jackpot. Replacing one
    /// spelling throughout by a case-sensitive search changes one entry and leaves the other.
    /// </summary>
    public const string UIMatchJackPotRollerItemPath = "Prefabs/UI/Match/UIMatchJackPotRollerItem";
    public const string UIMatchShareContentWidgetPath = "Prefabs/UI/Match/UIMatchShareContentWidget";

    // OnePurchase
    public const string UIOnePushChaseBarrageItemPath = "Prefabs/UI/OnePurchase/UIOnePushChaseBarrageItem";
    /// <summary>
    /// Three beginnings occur in this group: UIOnePush, UIOnepush and UIOnePurchaes, plus
    /// UIPushchase at its end. The folder is spelled OnePurchase throughout. Use a case-insensitive
    /// search on the folder name to find the whole group.
    /// </summary>
    public const string UIOnepushChaseBarrageWidgetPath = "Prefabs/UI/OnePurchase/UIOnepushChaseBarrageWidget";
    public const string UIOnepushChaseHeadWidgetPath = "Prefabs/UI/OnePurchase/UIOnepushChaseHeadWidget";
    /// <summary>
    /// The page and its rows are spelled differently: the page has Pushchase, while
    /// UIOnePushChaseBetHistoryItem further down has PushChase. Replacing the page's asset name
    /// with Item in place of Page does not give the row's path.
    /// </summary>
    public const string UIOnePushchaseBetHistoryPagePath = "Prefabs/UI/OnePurchase/UIOnePushchaseBetHistoryPage";
    public const string UIOnePushchasePagePath = "Prefabs/UI/OnePurchase/UIOnePushchasePage";
    public const string UIOnePushchaseProductDetailPagePath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductDetailPage";
    public const string UIOnePushchaseHowToPlayPagePath = "Prefabs/UI/OnePurchase/UIOnePushchaseHowToPlayPage";
    public const string UIOnepushProductIconImageWidgetPath = "Prefabs/UI/OnePurchase/UIOnepushProductIconImageWidget";
    public const string UIOnePushchaseCurIssuseWidgetPath = "Prefabs/UI/OnePurchase/UIOnePushchaseCurIssuseWidget";
    public const string UIOnePushchaseProductBaseInforWidgetPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductBaseInforWidget";
    public const string UIOnePushchasePlayerBuyWidgetPath = "Prefabs/UI/OnePurchase/UIOnePushchasePlayerBuyWidget";
    public const string UIOnePushchaseHelpPopWindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseHelpPopWindow";
    /// <summary>
    /// Success and failure of a bet have separate assets; the failure one is
    /// UIOnePushBetFailPopwindow below. A change to the folder or naming scheme has to reach both.
    /// </summary>
    public const string UIOnePushBetSuccessPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushBetSuccessPopwindow";
    public const string UIOnePushchaseFreeOrderPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseFreeOrderPopwindow";
    public const string UIOnePushDiscountCouponPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushDiscountCouponPopwindow";
    public const string UIOnePushchasePromotionPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchasePromotionPopwindow";
    public const string UIOnePushBetFailPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushBetFailPopwindow";
    /// <summary>
    /// This is a view for the product detail, kept apart from the detail page and from its two row
    /// assets, the text item and the plain item. Four paths begin with UIOnePushchaseProductDetail,
    /// so matching on that beginning does not select a single asset.
    /// </summary>
    public const string UIOnePushchaseProductDetailShareViewPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductDetailShareView";
    public const string UIOnePushchaseWinPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseWinPopwindow";
    /// <summary>
    /// Single and multiple wins are split twice: Winner and MultiWinner for the share views, Win
    /// and MultiWin for the pop-up windows. Adding another variant of the result means looking at
    /// both pairs, which are not next to each other in the list.
    /// </summary>
    public const string UIOnePushchaseWinnerShareViewPath = "Prefabs/UI/OnePurchase/UIOnePushchaseWinnerShareView";
    public const string UIOnePushchaseMultiWinnerShareViewPath = "Prefabs/UI/OnePurchase/UIOnePushchaseMultiWinnerShareView";
    public const string UIOnePushchaseMyDrawsPopWindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseMyDrawsPopWindow";
    public const string UIOnePushchaseOpeningAnimationPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseOpeningAnimationPopwindow";
    public const string UIOnePushchaseOpenRemindPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseOpenRemindPopwindow";
    public const string UIOnePushchaseProductListPagePath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductListPage";
    public const string UIOnePushchaseMultiWinPopwindowPath = "Prefabs/UI/OnePurchase/UIOnePushchaseMultiWinPopwindow";
    public const string UIOnePushChaseBetItemPath = "Prefabs/UI/OnePurchase/UIOnePushChaseBetItem";
    public const string UIOnePushTopProductListItemPath = "Prefabs/UI/OnePurchase/UIOnePushTopProductListItem";
    public const string UIOnePushchaseWinerPlayerItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseWinerPlayerItem";
    public const string UIOnePushChaseBetHistoryItemPath = "Prefabs/UI/OnePurchase/UIOnePushChaseBetHistoryItem";
    public const string UIOnePushchaseMyDrawItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseMyDrawItem";
    public const string UIOnePushchaseParticipantItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseParticipantItem";
    /// <summary>
    /// The name is spelled ProducTopIcontem in both the constant and the path, so typing the
    /// expected words in a search does not find it. It is not the same asset as
    /// UIOnePushTopProductListItem above.
    /// </summary>
    public const string UIOnePushchaseProducTopIcontemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProducTopIcontem";
    public const string UIOnePushchaseProductDetailTextItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductDetailTextItem";
    public const string UIOnePushchaseProductDetailItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductDetailItem";
    public const string UIOnePushchaseProductListItemPath = "Prefabs/UI/OnePurchase/UIOnePushchaseProductListItem";
    /// <summary>
    /// Has neither Item, Widget nor Page at the end, so code that picks a kind of element by its
    /// suffix would not classify this path.
    /// </summary>
    public const string UIOnePurchaesWinningPrizePath = "Prefabs/UI/OnePurchase/UIOnePurchaesWinningPrize";
    public const string UIPushchaseGetFreeOrderTextPopWindowPath = "Prefabs/UI/OnePurchase/UIPushchaseGetFreeOrderTextPopWindow";

    // OnePurchase/BottomWidget
    public const string UIOnePushchase_NextIssuesWidgetPath = "Prefabs/UI/OnePurchase/BottomWidget/UIOnePushchase_NextIssuesWidget";
    /// <summary>
    /// The subfolder is part of the path. Leaving out BottomWidget gives
    /// Prefabs/UI/OnePurchase/UIOnePushchase_LoginWidget, which is a different string and matches
    /// no constant here. The three entries of this group also share an underscore after
    /// UIOnePushchase, which the Middle group lacks.
    /// </summary>
    public const string UIOnePushchase_LoginWidgetPath = "Prefabs/UI/OnePurchase/BottomWidget/UIOnePushchase_LoginWidget";
    public const string UIOnePushchase_BetWidgetPath = "Prefabs/UI/OnePurchase/BottomWidget/UIOnePushchase_BetWidget";

    // OnePurchase/Middle
    public const string UIOnePushchaseCancelWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseCancelWidget";
    public const string UIOnePushchaseProgressWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseProgressWidget";
    public const string UIOnePushchaseLotteryWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseLotteryWidget";
    /// <summary>
    /// Forms a pair with UIOnePushchaseParticipatedWidget below. Since one name is the other with
    /// No inserted, a test that looks for the text ParticipatedWidget matches both paths.
    /// </summary>
    public const string UIOnePushchaseNoParticipatedWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseNoParticipatedWidget";
    public const string UIOnePushchaseTimeTickWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseTimeTickWidget";
    public const string UIOnePushchaseWinnerWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseWinnerWidget";
    /// <summary>
    /// Separate from the winner widget above. The text WinnerWidget ends both paths, so compare
    /// whole values when telling them apart.
    /// </summary>
    public const string UIOnePushchaseLastIssuseWinnerWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseLastIssuseWinnerWidget";
    public const string UIOnePushchaseParticipatedWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseParticipatedWidget";
    public const string UIOnePushchasePreViewWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchasePreViewWidget";
    public const string UIOnePushchaseSendPrizeWidgetPath = "Prefabs/UI/OnePurchase/Middle/UIOnePushchaseSendPrizeWidget";

    // SuperLotto
    public const string UISuperLottoHowToWinItemPath = "Prefabs/UI/SuperLotto/UISuperLottoHowToWinItem";
    public const string UISuperLottoHowToWinContentItemPath = "Prefabs/UI/SuperLotto/UISuperLottoHowToWinContentItem";
    /// <summary>
    /// Starts with UILotto, not UISuperLotto, though it is in the SuperLotto folder; a filter on
    /// the longer prefix passes it over.
    /// </summary>
    public const string UILottoNumberPanelViewMorePath = "Prefabs/UI/SuperLotto/UILottoNumberPanelViewMore";
    public const string UISuperLottoMainPagePath = "Prefabs/UI/SuperLotto/UISuperLottoMainPage";
    public const string UISuperLottoMainTickWidgetPath = "Prefabs/UI/SuperLotto/UISuperLottoMainTickWidget";
    public const string UISuperLottoHowToWinPopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoHowToWinPopWindow";
    public const string UISuperLottoResultsItemPath = "Prefabs/UI/SuperLotto/UISuperLottoResultsItem";
    public const string UISuperLottoResultsPopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoResultsPopWindow";
    /// <summary>
    /// The number picker is spread over several assets: this widget, the menu item next to it and
    /// the table item further down. All three share the beginning UISuperLottoSelectNumber, so
    /// renaming that part affects three strings.
    /// </summary>
    public const string UISuperLottoSelectNumberWidgetPath = "Prefabs/UI/SuperLotto/UISuperLottoSelectNumberWidget";
    public const string UISuperLottoSelectNumberMenuItemPath = "Prefabs/UI/SuperLotto/UISuperLottoSelectNumberMenuItem";
    public const string UISuperLottoStraightInputPopwindowPath = "Prefabs/UI/SuperLotto/UISuperLottoStraightInputPopwindow";
    public const string UISuperLottoCheckNumberPopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoCheckNumberPopWindow";
    public const string UISuperLottoWinPrizePopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoWinPrizePopWindow";
    public const string UISuperLottoWinPrizeNumberInfoItemPath = "Prefabs/UI/SuperLotto/UISuperLottoWinPrizeNumberInfoItem";
    public const string UISuperLottoWinSignalPopWIndowPath = "Prefabs/UI/SuperLotto/UISuperLottoWinSignalPopWIndow";
    public const string UISuperLottoInputNumberItemPath = "Prefabs/UI/SuperLotto/UISuperLottoInputNumberItem";
    public const string UISuperLottoHelpPopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoHelpPopWindow";
    public const string UISuperLottoTableLineItemPath = "Prefabs/UI/SuperLotto/UISuperLottoTableLineItem";
    /// <summary>
    /// Three assets deal with entering numbers: UISuperLottoInputNumberItem, this straight variant,
    /// and the one for checking numbers at the end of the group. They are distinct paths and cannot
    /// stand in for one another.
    /// </summary>
    public const string UISuperLottoStraightInputNumberItemPath = "Prefabs/UI/SuperLotto/UISuperLottoStraightInputNumberItem";
    public const string UISuperLottoSelectNumberTableItemPath = "Prefabs/UI/SuperLotto/UISuperLottoSelectNumberTableItem";
    public const string UISuperLottoDuplicateBetPopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoDuplicateBetPopWindow";
    public const string UISuperLottoShowNumberItemPath = "Prefabs/UI/SuperLotto/UISuperLottoShowNumberItem";
    public const string UISuperLottoSharePopWindowPath = "Prefabs/UI/SuperLotto/UISuperLottoSharePopWindow";
    /// <summary>
    /// The lotto guide has an asset without a number and three numbered 1 to 3. A loop that appends
    /// its counter to the path reaches the numbered ones, for example 2 gives
    /// UISuperLottoMainPage_Guide2, but not this first one.
    /// </summary>
    public const string UISuperLottoMainPage_GuidePath = "Prefabs/UI/SuperLotto/UISuperLottoMainPage_Guide";
    public const string UISuperLottoMainPage_Guide1Path = "Prefabs/UI/SuperLotto/UISuperLottoMainPage_Guide1";
    public const string UISuperLottoMainPage_Guide2Path = "Prefabs/UI/SuperLotto/UISuperLottoMainPage_Guide2";
    public const string UISuperLottoMainPage_Guide3Path = "Prefabs/UI/SuperLotto/UISuperLottoMainPage_Guide3";
    /// <summary>
    /// The constant and the asset differ: the constant has Supper and ends in Item, the asset is
    /// UIAllSuperLottoUnsettled. The path cannot be derived by cutting Path off the constant's
    /// name.
    /// </summary>
    public const string UIAllSupperLottoUnsettledItemPath = "Prefabs/UI/SuperLotto/UIAllSuperLottoUnsettled";
    /// <summary>
    /// Here the constant has Super, unlike its unsettled partner, but the asset again lacks the
    /// word Item: UIAllSuperLottoSettled.
    /// </summary>
    public const string UIAllSuperLottoSettledItemPath = "Prefabs/UI/SuperLotto/UIAllSuperLottoSettled";
    /// <summary>
    /// The asset has Inputs in the plural, the constant Input in the singular.
    /// </summary>
    public const string UISuperLottoCheckNumberInputItemPath = "Prefabs/UI/SuperLotto/UISuperLottoCheckNumberInputsItem";

    // Supper5Ball
    public const string UISuperBallResultsPopWindowPath = "Prefabs/UI/Supper5Ball/UISuperBallResultsPopWindow";
    /// <summary>
    /// The folder is Supper5Ball, while the asset names use UISuperBall, UISuper5Ball, UISuper and
    /// UISupper. Neither the folder nor the prefix can be computed from the other.
    /// </summary>
    public const string UISuperBallCheckNumberPopWindowPath = "Prefabs/UI/Supper5Ball/UISuperBallCheckNumberPopWindow";
    /// <summary>
    /// The name mentions no game, but the path ties it to the Supper5Ball folder. SuperLotto has
    /// its own asset for prize numbers, UISuperLottoWinPrizeNumberInfoItem.
    /// </summary>
    public const string UIWinPrizeNumberInfoItemPath = "Prefabs/UI/Supper5Ball/UIWinPrizeNumberInfoItem";
    public const string UISuperNumberPanelPath = "Prefabs/UI/Supper5Ball/UISuperNumberPanel";
    public const string UISuperBallWinPrizePopWindowPath = "Prefabs/UI/Supper5Ball/UISuperBallWinPrizePopWindow";
    /// <summary>
    /// One of three close names: UISuperBallWinPrizePopWindow above, this one without Ball, and
    /// UISuperBallWinPrizeInfoPopWindow below. They are three different assets, so check the exact
    /// name when changing a call.
    /// </summary>
    public const string UISuperWinPrizePopWindowPath = "Prefabs/UI/Supper5Ball/UISuperWinPrizePopWindow";
    public const string UISupperWomPrizeItemPath = "Prefabs/UI/Supper5Ball/UISupperWomPrizeItem";
    public const string UISuperBallWinPrizeInfoPopWindowPath = "Prefabs/UI/Supper5Ball/UISuperBallWinPrizeInfoPopWindow";
    public const string UISuper5BallMainPage_GuidePath = "Prefabs/UI/Supper5Ball/UISuper5BallMainPage_Guide";
    public const string UISuper5BallMainPage_Guide1Path = "Prefabs/UI/Supper5Ball/UISuper5BallMainPage_Guide1";
    public const string UISuper5BallMainPage_Guide2Path = "Prefabs/UI/Supper5Ball/UISuper5BallMainPage_Guide2";
    public const string UISuper5BallMainPage_Guide3Path = "Prefabs/UI/Supper5Ball/UISuper5BallMainPage_Guide3";
    public const string UISuper5BallMainPage_Guide4Path = "Prefabs/UI/Supper5Ball/UISuper5BallMainPage_Guide4";
    /// <summary>
    /// In this and the next entries the constant and the asset part ways. Here the constant has
    /// Super5Ball and the asset SuperBall, so the value ends in UISuperBallPage.
    /// </summary>
    public const string UISuper5BallPagePath = "Prefabs/UI/Supper5Ball/UISuperBallPage";
    /// <summary>
    /// Two differences at once: the 5 is missing from the asset name, and PopWindows in the
    /// constant is PopWindow in the path.
    /// </summary>
    public const string UISuper5BallHelpPopWindowsPath = "Prefabs/UI/Supper5Ball/UISuperBallHelpPopWindow";
    /// <summary>
    /// Keeps the 5 in the path, unlike the help window above; just the plural s of the constant is
    /// absent from the asset name.
    /// </summary>
    public const string UISuper5BallHowToWinPopWindowsPath = "Prefabs/UI/Supper5Ball/UISuper5BallHowToWinPopWindow";
    /// <summary>
    /// As with the page, the asset name has no 5: UISuperBallResultsItem.
    /// </summary>
    public const string UISuper5BallResultsItemPath = "Prefabs/UI/Supper5Ball/UISuperBallResultsItem";
    /// <summary>
    /// The asset is called UICheckNumberInputsItem, without SuperBall and with Inputs in the
    /// plural. Searching the assets for the constant's name finds nothing.
    /// </summary>
    public const string UISuperBallCheckNumberInputItemPath = "Prefabs/UI/Supper5Ball/UICheckNumberInputsItem";

    // SuperPick
    public const string UISuperPickMainPagePath = "Prefabs/UI/SuperPick/UISuperPickMainPage";
    public const string UISuperPickMainTickWidgetPath = "Prefabs/UI/SuperPick/UISuperPickMainTickWidget";
    public const string UISuperPickSelectNumberWidgetPath = "Prefabs/UI/SuperPick/UISuperPickSelectNumberWidget";
    /// <summary>
    /// The way-box and straight input windows each have their own number row further down,
    /// UISuperPickWayBoxInputNumberItem and UISuperPickStraightInputNumberItem. Window and row are
    /// linked by name alone, so keep the pairs together when renaming.
    /// </summary>
    public const string UISuperPickWayBoxInputPopwindowPath = "Prefabs/UI/SuperPick/UISuperPickWayBoxInputPopwindow";
    public const string UISuperPickStraightInputPopwindowPath = "Prefabs/UI/SuperPick/UISuperPickStraightInputPopwindow";
    public const string UISuperPickDuplicateBetPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickDuplicateBetPopWindow";
    public const string UISuperPickOrderSuccessPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickOrderSuccessPopWindow";
    public const string UISuperPickHelpPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickHelpPopWindow";
    public const string UISuperPickHowToWinPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickHowToWinPopWindow";
    public const string UISuperPickHistoryPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickHistoryPopWindow";
    public const string UISuperPickCheckNumberPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickCheckNumberPopWindow";
    public const string UISuperPickCheckResultPopWindowPath = "Prefabs/UI/SuperPick/UISuperPickCheckResultPopWindow";
    public const string UISuperPickWinSignalPopWIndowPath = "Prefabs/UI/SuperPick/UISuperPickWinSignalPopWIndow";
    public const string UISuperPickSharePopWindowPath = "Prefabs/UI/SuperPick/UISuperPickSharePopWindow";
    /// <summary>
    /// Drops Pick from its name, as does UISuperMultipleSharerResultItem below, though both paths
    /// are in the SuperPick folder. The single-share counterparts keep it.
    /// </summary>
    public const string UISuperShareMultiplePopWindowPath = "Prefabs/UI/SuperPick/UISuperShareMultiplePopWindow";
    public const string UISuperPickMainPage_Guide1Path = "Prefabs/UI/SuperPick/UISuperPickMainPage_Guide1";
    public const string UISuperPickMainPage_Guide2Path = "Prefabs/UI/SuperPick/UISuperPickMainPage_Guide2";
    public const string UISuperPickMainPage_Guide3Path = "Prefabs/UI/SuperPick/UISuperPickMainPage_Guide3";
    /// <summary>
    /// Written GuideComplete in one word. Match and VirtualCup have _Guide_Complete, so a shared
    /// suffix for the last guide step does not fit this game.
    /// </summary>
    public const string UISuperPickMainPage_GuideCompletePath = "Prefabs/UI/SuperPick/UISuperPickMainPage_GuideComplete";
    public const string UISuperPickSelectNumberTableItemPath = "Prefabs/UI/SuperPick/UISuperPickSelectNumberTableItem";
    public const string UISuperPickTableLineItemPath = "Prefabs/UI/SuperPick/UISuperPickTableLineItem";
    /// <summary>
    /// Spelled Pike here and in UISuperPikeNumberItem, and Supper in UISupperPickCheckResultItem.
    /// The constants and their strings agree, so each spelling has to be changed on both sides and
    /// in the asset together.
    /// </summary>
    public const string UISuperPikeInputNumberItemPath = "Prefabs/UI/SuperPick/UISuperPikeInputNumberItem";
    public const string UISuperPickSelectNumberMenuItemPath = "Prefabs/UI/SuperPick/UISuperPickSelectNumberMenuItem";
    public const string UISuperPickWayBoxInputNumberItemPath = "Prefabs/UI/SuperPick/UISuperPickWayBoxInputNumberItem";
    public const string UISuperPickStraightInputNumberItemPath = "Prefabs/UI/SuperPick/UISuperPickStraightInputNumberItem";
    public const string UISuperPickDuplicateItemPath = "Prefabs/UI/SuperPick/UISuperPickDuplicateItem";
    public const string UISuperPikeNumberItemPath = "Prefabs/UI/SuperPick/UISuperPikeNumberItem";
    public const string UISuperPickHistoryItemPath = "Prefabs/UI/SuperPick/UISuperPickHistoryItem";
    public const string UISuperPickCheckNumberInputItemPath = "Prefabs/UI/SuperPick/UISuperPickCheckNumberInputItem";
    public const string UISupperPickCheckResultItemPath = "Prefabs/UI/SuperPick/UISupperPickCheckResultItem";
    public const string UISuperPickSharerResultItemPath = "Prefabs/UI/SuperPick/UISuperPickSharerResultItem";
    public const string UISuperMultipleSharerResultItemPath = "Prefabs/UI/SuperPick/UISuperMultipleSharerResultItem";
    public const string UISuperPickWinSignalLineItemPath = "Prefabs/UI/SuperPick/UISuperPickWinSignalLineItem";
    /// <summary>
    /// The multiple-win window is spelled Multiplel and again ends in PopWIndow; copy the
    /// constant's name instead of typing it.
    /// </summary>
    public const string UISuperPickWinMultiplelPopWIndowPath = "Prefabs/UI/SuperPick/UISuperPickWinMultiplelPopWIndow";

    // NFL
    public const string UINFLMainPagePath = "Prefabs/UI/NFL/UINFLMainPage";
    /// <summary>
    /// Matches have three row assets by stage: regional, league and championship. NBA and MLB
    /// follow the same split, whereas VirtualCup has a single match item.
    /// </summary>
    public const string UINFLRegionalMatchItemPath = "Prefabs/UI/NFL/UINFLRegionalMatchItem";
    public const string UINFLLeagueMatchMatchItemPath = "Prefabs/UI/NFL/UINFLLeagueMatchMatchItem";
    /// <summary>
    /// Begins with UINF, not UINFL. Swapping NFL for NBA in this path changes the folder alone and
    /// gives Prefabs/UI/NBA/UINFChampionshipMatchMatchItem, which is not the NBA constant's value.
    /// </summary>
    public const string UINFChampionshipMatchMatchItemPath = "Prefabs/UI/NFL/UINFChampionshipMatchMatchItem";
    public const string UINFLMatchSliderItemPath = "Prefabs/UI/NFL/UINFLMatchSliderItem";
    public const string UINFLStatusTipWidgetPath = "Prefabs/UI/NFL/UINFLStatusTipWidget";
    public const string UINFLChampionshopWinPopwindowPath = "Prefabs/UI/NFL/UINFLChampionshopWinPopwindow";
    /// <summary>
    /// This row and UINFLBetShowCoin at the end of the group have no counterpart in the NBA and MLB
    /// groups. Code shared by the three games cannot assume that those assets have a constant for
    /// each.
    /// </summary>
    public const string UINFLOtherPlayerItemPath = "Prefabs/UI/NFL/UINFLOtherPlayerItem";
    public const string UINFLRulesPopWindowPath = "Prefabs/UI/NFL/UINFLRulesPopWindow";
    public const string UINFLHistoryItemPath = "Prefabs/UI/NFL/UINFLHistoryItem";
    public const string UINFLHistoryPopWindowPath = "Prefabs/UI/NFL/UINFLHistoryPopWindow";
    public const string UINFLMainPage_Guide_BeginGuidePath = "Prefabs/UI/NFL/UINFLMainPage_Guide_BeginGuide";
    /// <summary>
    /// NFL, NBA and MLB name the same three guide steps: BeginGuide, WaitForDraw and WinCoin.
    /// Within these three, the game's letters are the one part that varies, and they occur twice in
    /// a path: in the folder and in the asset name.
    /// </summary>
    public const string UINFLMainPage_Guide_WaitForDrawPath = "Prefabs/UI/NFL/UINFLMainPage_Guide_WaitForDraw";
    public const string UINFLMainPage_Guide_WinCoinPath = "Prefabs/UI/NFL/UINFLMainPage_Guide_WinCoin";
    public const string UINFLBetShowCoinPath = "Prefabs/UI/NFL/UINFLBetShowCoin";

    // NBA
    public const string UINBAMainPagePath = "Prefabs/UI/NBA/UINBAMainPage";
    /// <summary>
    /// Spelled Championshop here and in the NFL and MLB groups, while the match row below has
    /// Championship. Both spellings are part of real path strings, so a blanket replacement alters
    /// the wrong entries.
    /// </summary>
    public const string UINBAChampionshopWinPopwindowPath = "Prefabs/UI/NBA/UINBAChampionshopWinPopwindow";
    public const string UINBAStatusTipWidgetPath = "Prefabs/UI/NBA/UINBAStatusTipWidget";
    public const string UINBAMatchSliderItemPath = "Prefabs/UI/NBA/UINBAMatchSliderItem";
    public const string UINBARegionalMatchItemPath = "Prefabs/UI/NBA/UINBARegionalMatchItem";
    public const string UINBALeagueMatchMatchItemPath = "Prefabs/UI/NBA/UINBALeagueMatchMatchItem";
    public const string UINBAChampionshipMatchMatchItemPath = "Prefabs/UI/NBA/UINBAChampionshipMatchMatchItem";
    public const string UINBAMainPage_Guide_BeginGuidePath = "Prefabs/UI/NBA/UINBAMainPage_Guide_BeginGuide";
    public const string UINBAMainPage_Guide_WaitForDrawPath = "Prefabs/UI/NBA/UINBAMainPage_Guide_WaitForDraw";
    public const string UINBAMainPage_Guide_WinCoinPath = "Prefabs/UI/NBA/UINBAMainPage_Guide_WinCoin";
    public const string UINBARulesPopWindowPath = "Prefabs/UI/NBA/UINBARulesPopWindow";
    public const string UINBAHistoryItemPath = "Prefabs/UI/NBA/UINBAHistoryItem";
    public const string UINBAHistoryPopWindowPath = "Prefabs/UI/NBA/UINBAHistoryPopWindow";

    // MLB
    public const string UIMLBMainPagePath = "Prefabs/UI/MLB/UIMLBMainPage";
    /// <summary>
    /// The group has the same thirteen entries as NBA, in the same order. An asset added for one of
    /// them usually needs a decision about the other.
    /// </summary>
    public const string UIMLBChampionshopWinPopwindowPath = "Prefabs/UI/MLB/UIMLBChampionshopWinPopwindow";
    public const string UIMLBStatusTipWidgetPath = "Prefabs/UI/MLB/UIMLBStatusTipWidget";
    public const string UIMLBMatchSliderItemPath = "Prefabs/UI/MLB/UIMLBMatchSliderItem";
    public const string UIMLBRegionalMatchItemPath = "Prefabs/UI/MLB/UIMLBRegionalMatchItem";
    public const string UIMLBLeagueMatchMatchItemPath = "Prefabs/UI/MLB/UIMLBLeagueMatchMatchItem";
    public const string UIMLBChampionshipMatchMatchItemPath = "Prefabs/UI/MLB/UIMLBChampionshipMatchMatchItem";
    public const string UIMLBMainPage_Guide_BeginGuidePath = "Prefabs/UI/MLB/UIMLBMainPage_Guide_BeginGuide";
    public const string UIMLBMainPage_Guide_WaitForDrawPath = "Prefabs/UI/MLB/UIMLBMainPage_Guide_WaitForDraw";
    public const string UIMLBMainPage_Guide_WinCoinPath = "Prefabs/UI/MLB/UIMLBMainPage_Guide_WinCoin";
    public const string UIMLBRulesPopWindowPath = "Prefabs/UI/MLB/UIMLBRulesPopWindow";
    public const string UIMLBHistoryItemPath = "Prefabs/UI/MLB/UIMLBHistoryItem";
    public const string UIMLBHistoryPopWindowPath = "Prefabs/UI/MLB/UIMLBHistoryPopWindow";

    // VirtualCup
    public const string UIVirtualCupMainPagePath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage";
    public const string UIVirtualCupStatusTipWidgetPath = "Prefabs/UI/VirtualCup/UIVirtualCupStatusTipWidget";
    public const string UIVirtualCupRulePopWindowPath = "Prefabs/UI/VirtualCup/UIVirtualCupRulePopWindow";
    public const string UIVirtualCupResultWidgetPath = "Prefabs/UI/VirtualCup/UIVirtualCupResultWidget";
    /// <summary>
    /// VirtualCup and Sicbo are the two groups with a loading page of their own next to the main
    /// page.
    /// </summary>
    public const string UIVirtualCupLoadingPagePath = "Prefabs/UI/VirtualCup/UIVirtualCupLoadingPage";
    public const string UIVirtualCupMainPage_Guide_BeginGuidePath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_BeginGuide";
    public const string UIVirtualCupMainPage_Guide_WaitForDrawPath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_WaitForDraw";
    public const string UIVirtualCupMainPage_Guide_WinCoinPath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_WinCoin";
    /// <summary>
    /// InCrease has a capital C in the middle. This step, BetAgain, WaitForDrawFinal and Complete
    /// extend the three guide steps that the league games have.
    /// </summary>
    public const string UIVirtualCupMainPage_Guide_InCreaseAmountPath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_InCreaseAmount";
    public const string UIVirtualCupMainPage_Guide_BetAgainPath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_BetAgain";
    /// <summary>
    /// Contains the whole path of the WaitForDraw step as its beginning. A StartsWith test on the
    /// shorter path is true for both, so the two steps have to be compared for equality.
    /// </summary>
    public const string UIVirtualCupMainPage_Guide_WaitForDrawFinalPath =
        "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_WaitForDrawFinal";
    public const string UIVirtualCupMainPage_Guide_CompletePath = "Prefabs/UI/VirtualCup/UIVirtualCupMainPage_Guide_Complete";
    public const string UIVirtualCupPlayerItemPath = "Prefabs/UI/VirtualCup/UIVirtualCupPlayerItem";
    public const string UIVirtualCupOtherPlayerItemPath = "Prefabs/UI/VirtualCup/UIVirtualCupOtherPlayerItem";
    public const string UIVirtualCupBetItemPath = "Prefabs/UI/VirtualCup/UIVirtualCupBetItem";
    public const string UIVirtualCupMatchItemPath = "Prefabs/UI/VirtualCup/UIVirtualCupMatchItem";
    public const string UIVirtualCupMatchSliderItemPath = "Prefabs/UI/VirtualCup/UIVirtualCupMatchSliderItem";
    public const string UIVirtualCupGoalIconPath = "Prefabs/UI/VirtualCup/UIVirtualCupGoalIcon";
    public const string UIVirtualCupBetShowCoinPath = "Prefabs/UI/VirtualCup/UIVirtualCupBetShowCoin";
    public const string UIVirtualCupHistoryPopWindowPath = "Prefabs/UI/VirtualCup/UIVirtualCupHistoryPopWindow";
    /// <summary>
    /// Spelled Cuo, not Cup, in the constant and the asset name, while the folder is VirtualCup. A
    /// search for UIVirtualCup finds the history window but not its row.
    /// </summary>
    public const string UIVirtualCuoHistoryItemPath = "Prefabs/UI/VirtualCup/UIVirtualCuoHistoryItem";

    // Sicbo
    public const string UISicboLoadingPagePath = "Prefabs/UI/Sicbo/UISicboLoadingPage";
    public const string UISicboMainPagePath = "Prefabs/UI/Sicbo/UISicboMainPage";
    public const string UISicboRulesPopWindowPath = "Prefabs/UI/Sicbo/UISicboRulesPopWindow";
    public const string UISicboResultWidgetPath = "Prefabs/UI/Sicbo/UISicboResultWidget";
    /// <summary>
    /// PromText and the BetAmout in the next entry are the literal spellings in the paths.
    /// </summary>
    public const string UISicboPromTextPopWindowPath = "Prefabs/UI/Sicbo/UISicboPromTextPopWindow";
    public const string UISicboBetAmoutItemPath = "Prefabs/UI/Sicbo/UISicboBetAmoutItem";
    /// <summary>
    /// The bet areas have a row asset per kind: total, each double, big/small, any triple, and
    /// odd/even. The last one is not next to the others but at the end of the group.
    /// </summary>
    public const string UISicboTotalContentItemPath = "Prefabs/UI/Sicbo/UISicboTotalContentItem";
    public const string UISicboEachDoubleContentItemPath = "Prefabs/UI/Sicbo/UISicboEachDoubleContentItem";
    public const string UISicboBigSmallContentItemPath = "Prefabs/UI/Sicbo/UISicboBigSmallContentItem";
    public const string UISicboAnyTripleContentItemPath = "Prefabs/UI/Sicbo/UISicboAnyTripleContentItem";
    public const string UISicboResultRecordItemPath = "Prefabs/UI/Sicbo/UISicboResultRecordItem";
    public const string UISicboBetShowCoinPath = "Prefabs/UI/Sicbo/UISicboBetShowCoin";
    public const string UISicboMainPage_Guide_BeginGuidePath = "Prefabs/UI/Sicbo/UISicboMainPage_Guide_BeginGuide";
    /// <summary>
    /// The numbered steps run from 1 to 6 and come after BeginGuide, which has no number. A seventh
    /// step needs its own constant, since nothing here builds these paths from a counter.
    /// </summary>
    public const string UISicboMainPage_Guide1Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide1";
    public const string UISicboMainPage_Guide2Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide2";
    public const string UISicboMainPage_Guide3Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide3";
    public const string UISicboMainPage_Guide4Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide4";
    public const string UISicboMainPage_Guide5Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide5";
    public const string UISicboMainPage_Guide6Path = "Prefabs/UI/Sicbo/UISicboMainPage_Guide6";
    /// <summary>
    /// The constant starts with UIUI, the asset name with a single UI, so the path ends in
    /// UISicboOddEvenContentItem.
    /// </summary>
    public const string UIUISicboOddEvenContentItemPath = "Prefabs/UI/Sicbo/UISicboOddEvenContentItem";

    // SlotMachine
    public const string UISlotMachineListPagePath = "Prefabs/UI/SlotMachine/UISlotMachineListPage";
    public const string UISlotMachineListItemPath = "Prefabs/UI/SlotMachine/UISlotMachineListItem";
    public const string UISlotMachineRulePopWindowPath = "Prefabs/UI/SlotMachine/UISlotMachineRulePopWindow";
    public const string UISlotMachinePayTableWidgetPath = "Prefabs/UI/SlotMachine/UISlotMachinePayTableWidget";
    public const string UISlotMachinePlayTipWidgetPath = "Prefabs/UI/SlotMachine/UISlotMachinePlayTipWidget";
    public const string UISlotMachineWinLineWidgetPath = "Prefabs/UI/SlotMachine/UISlotMachineWinLineWidget";
    public const string UISlotMachineWinRuleItemPath = "Prefabs/UI/SlotMachine/UISlotMachineWinRuleItem";
    public const string UISlotMachineWinLineItemPath = "Prefabs/UI/SlotMachine/UISlotMachineWinLineItem";
    public const string UISlotMachineWinLineSubItemPath = "Prefabs/UI/SlotMachine/UISlotMachineWinLineSubItem";
    /// <summary>
    /// Has the doubled UI too; the asset is UISlotMachineWheelItem.
    /// </summary>
    public const string UIUISlotMachineWheelItemPath = "Prefabs/UI/SlotMachine/UISlotMachineWheelItem";

    // SlotMachine/Slot_YingChao
    public const string UISlotYingChaoPagePath = "Prefabs/UI/SlotMachine/Slot_YingChao/UISlotYingChaoPage";
    /// <summary>
    /// The three slot themes follow one pattern, with the theme name used twice. For XiJia, the
    /// folder is Slot_XiJia and the page UISlotXiJiaPage, giving
    /// Prefabs/UI/SlotMachine/Slot_XiJia/UISlotXiJiaPage. Each theme has a page, a small-win window
    /// and a big-win window.
    /// </summary>
    public const string UISlotYingChaoSmallWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_YingChao/UISlotYingChaoSmallWinPopWindow";
    public const string UISlotYingChaoBigWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_YingChao/UISlotYingChaoBigWinPopWindow";

    // SlotMachine/Slot_XiJia
    public const string UISlotXiJiaPagePath = "Prefabs/UI/SlotMachine/Slot_XiJia/UISlotXiJiaPage";
    public const string UISlotXiJiaSmallWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_XiJia/UISlotXiJiaSmallWinPopWindow";
    public const string UISlotXiJiaBigWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_XiJia/UISlotXiJiaBigWinPopWindow";

    // SlotMachine/Slot_YiJia
    public const string UISlotYiJiaPagePath = "Prefabs/UI/SlotMachine/Slot_YiJia/UISlotYiJiaPage";
    /// <summary>
    /// To add a theme, supply the same three constants and change the name in both the folder and
    /// the asset part. Changing one of them yields a string that compiles but mixes two themes.
    /// </summary>
    public const string UISlotYiJiaSmallWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_YiJia/UISlotYiJiaSmallWinPopWindow";
    public const string UISlotYiJiaBigWinPopWindowPath = "Prefabs/UI/SlotMachine/Slot_YiJia/UISlotYiJiaBigWinPopWindow";
}
