/*
 * Hosts the strip of games and the list widget of the chosen one. ShowAllTransactionView, a tap on
 * the strip and the way back all end in TrySwitchTransactionGameType, which finds the game in
 * S_Games, brings up its widget and hands it the tab. The game and tab last passed in are kept in
 * two fields. OnBeforeInVisible stores them as back-page parameters before it resets them, and
 * OnBackPageProcessCallback reads them to open the list again.
 */
namespace Qel.Brenlo;

/// <summary>What the player has staked and won, game by game.</summary>
public class UIAllTransactionPage : UIBaseChangePage
{
    private const string S_GameKey = "transacationType", S_TabKey = "tradeTransactionTypeEnum";

    /// <summary>
    /// Each entry ties a game to its button, its marker, its place on the strip and its widget. The
    /// click handlers, the markers, the hiding of buttons and the lookup of a list all run over
    /// this table, so a game without an entry here can't be shown.
    /// </summary>
    private static readonly GameTab[] S_Games =
    [
        new(TransactionGameType.ScoreGame, null, "ScoreGame", "ScoreGameSelect", 0, AdvertHomeLocation.TransactionsMatch,
            typeof(UIAllTransaction_ScoreGameWidget),
            NameDefine.UIAllTransaction_ScoreGameWidgetName, PathDefine.UIAllTransaction_ScoreGamePath),
        new(TransactionGameType.Treasure, GameId.Treasure, "SuperTreasure", "TreasureSelect", 0.5f, AdvertHomeLocation.TransactionsTreasure,
            typeof(UIAllTransaction_SuperTreasureWidget),
            NameDefine.UIAllTransaction_SuperTreasureWidgetName, PathDefine.UIAllTransaction_SuperTreasureWidgetPath),
        new(TransactionGameType.Lotto, GameId.Lotto, "SuperLotto", "LottoSelect", 0.5f, AdvertHomeLocation.TransactionsLotto,
            typeof(UIAllTransaction_SuperLottoWidget),
            NameDefine.UIAllTransaction_SuperLottoWidgetName, PathDefine.UIAllTransaction_SuperLottoWidgetPath),
        new(TransactionGameType.Pick, GameId.Pick, "SuperPick", "PickSelect", 0.5f, AdvertHomeLocation.TransactionsPick,
            typeof(UIAllTransaction_SuperPickWidget),
            NameDefine.UIAllTransaction_SuperPickWidgetName, PathDefine.UIAllTransaction_SuperPickWidgetPath),
        new(TransactionGameType.Super5Ball, GameId.Ball5, "Super5Ball", "Super5BallSelect", 1, AdvertHomeLocation.TransactionsBall5,
            typeof(UIAllTransaction_SuperBall5Widget),
            NameDefine.UIAllTransaction_SuperBall5WidgetName, PathDefine.UIAllTransaction_SuperBall5WidgetPath),
    ];

    [Element] private SceneObject m_TractionContentParent = null!;
    [Element] private ScrollView m_TitleContent = null!;

    private TransactionGameType mTransactionGameType = TransactionGameType.None;
    private TradeTransactionTypeEnum mTradeTransactionTypeEnum;
    private Action? mCloseTranctionPageCallback;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>Shows a game on one of its tabs. The action runs when the page hides.</summary>
    public void ShowAllTransactionView(TransactionGameType transactionGameType, TradeTransactionTypeEnum tradeTransactionType,
        Action? closePageCallback)
    {
        // This replaces an action left from an earlier call without running it.
        mCloseTranctionPageCallback = closePageCallback;
        TrySwitchTransactionGameType(transactionGameType, tradeTransactionType);
    }

    /// <summary>
    /// Shows one game's list, which is made at its first use, and hides the others. The draws always begin with all their records.
    /// </summary>
    public void TrySwitchTransactionGameType(TransactionGameType gameType, TradeTransactionTypeEnum tab)
    {
        // The fields and the markers change before the check below, so they follow the request
        // even if the page is not active yet. A type without an entry, such as None, turns all
        // markers off and leaves the list as it was.
        mTransactionGameType = gameType;
        mTradeTransactionTypeEnum = tab;
        ShowGameTypeMenuButtonState();
        if (!mIsActivite || Array.Find(S_Games, game => game.Type == gameType) is not { } shown)
            return;
        m_TitleContent.Position = m_TitleContent.Position with { X = shown.StripPosition };
        // The widget is made from the type named in the table. If it is no UITransactionWidget,
        // the cast gives null: the active widgets are still hidden, and the two calls after the
        // loop do nothing.
        var made = UIPageManager.GetOrCreateWidgetInstance(shown.Widget, shown.WidgetName, shown.WidgetPath, this, m_TractionContentParent);
        var widget = made as UITransactionWidget;
        // The widget to be shown is left out, so a tap on the game that is already open does not
        // hide its list first.
        foreach (var other in mAllContainWidgets.Where(other => other != widget && other.mIsActivite))
            other.HidePage();
        // The widget has to be shown before it gets its tab, because ShowScoreGameTransaction
        // returns at once while the widget is not active.
        widget?.ShowPage();
        // A tap on the open game leads back to its FirstTab. Football on its unsettled bets
        // changes to the settled ones; if it shows those already, the widget returns early and
        // keeps its rows.
        widget?.ShowScoreGameTransaction(gameType == TransactionGameType.Treasure ? TradeTransactionTypeEnum.All : tab);
    }

    protected override void RegisterButtonEvent()
    {
        // Each pass of the loop has its own game variable, so every handler keeps the entry of its
        // own button.
        foreach (var game in S_Games)
            GetComponentByName<Button>(game.Button)
                .ClickedAfterDraw(game.Place, () => TrySwitchTransactionGameType(game.Type, game.FirstTab));
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_TitleContent.Position = m_TitleContent.Position with { X = 0 };
        // This is asked at each showing, so an entry that has changed since takes effect the next
        // time the page opens. Only the button is hidden: TrySwitchTransactionGameType does not
        // look at IsOffered, and a caller can still open that game's list.
        foreach (var game in S_Games)
            GetGameObjectByName(game.Button).Active = game.IsOffered;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        WalletParts.ShowTopBar()?.ShowShareButton();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIAllTransactionPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCloseTranctionPageCallback?.Invoke();
        // Both values must be stored before the fields are reset below. Otherwise the way back
        // would carry None, which has no entry in S_Games, and no list would come up.
        AddBackPageParameters(S_GameKey, mTransactionGameType);
        AddBackPageParameters(S_TabKey, mTradeTransactionTypeEnum);
        RegisterBackPageProcess();
        // Dropped after its one run, so hiding the page again does not repeat it. The way back
        // passes null as well.
        mCloseTranctionPageCallback = null;
        mTransactionGameType = TransactionGameType.None;
        mTradeTransactionTypeEnum = TradeTransactionTypeEnum.None;
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The values were boxed in OnBeforeInVisible as these same enum types, which the casts
        // need; a missing key or a null value throws here. They are read into locals first, so
        // what the base call does with the dictionary no longer matters.
        var game = (TransactionGameType)parameters[S_GameKey]!;
        var tab = (TradeTransactionTypeEnum)parameters[S_TabKey]!;
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UIAllTransactionPage)?.ShowAllTransactionView(game, tab, null);
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private void ShowGameTypeMenuButtonState()
    {
        foreach (var game in S_Games)
            GetGameObjectByName(game.Marker).Active = game.Type == mTransactionGameType;
    }

    /// <summary>A game of the strip. One with an entry has its tab only while the home page offers it.</summary>
    private sealed record GameTab(TransactionGameType Type, GameId? Entry, string Button, string Marker, float StripPosition,
        AdvertHomeLocation Place, Type Widget, string WidgetName, string WidgetPath)
    {
        /// <summary>
        /// Football has a null Entry, which makes the first half true, so the entry state is not
        /// asked and its button always shows. The other games depend on the check.
        /// </summary>
        public bool IsOffered => Entry is not { } entry || CommonDataMgr.CheckCommonIndexModelEntryState(entry, true);

        /// <summary>Football has no tab for all of its bets.</summary>
        public TradeTransactionTypeEnum FirstTab =>
            Type == TransactionGameType.ScoreGame ? TradeTransactionTypeEnum.Settlemented : TradeTransactionTypeEnum.All;
    }
}
