/*
 * Takes a stake for the picked option, shows the possible win and sends the bet.
 * ShowBettingOperateView fills it from a cell, and fills it again when the odds of the pick
 * change. Keys, quick amounts and the clear button change mStake, and each change ends in
 * ShowBettingInputAmountView, which redraws the amount, the win and the button. OnBettingClick
 * sends the request; while MatchTradeModuleManager.IsBetting holds, the button shows a wait, which
 * UpdateCall ends. Hiding the sheet drops the pick and tells the cells.
 */
namespace Qel.Brenlo;

/// <summary>The sheet that turns the pick into a bet: it takes the stake and says what that can win. Its owner hides it again.</summary>
public class UITradeBettleOperateWidget : UIBaseWidget
{
    /// <summary>
    /// Bounds only what is typed digit by digit; the quick amounts go through SetStake, which has
    /// its own limit.
    /// </summary>
    private const int S_MostTyped = 99_999_999;
    private const int S_DefaultMinBet = 100;

    /// <summary>
    /// The order is that of the cells on the pad, since CreateKeybordItems pairs both lists by
    /// position. Fold and Delete are marks and not digits, so OnKeybordItemClick must sort them out
    /// before it types.
    /// </summary>
    private static readonly int[] mAllKeyBordValues =
        [1, 2, 3, 4, 5, 6, 7, 8, 9, UITradeInputKeybordItem.Fold, 0, UITradeInputKeybordItem.Delete];

    private static readonly Color S_WinColor = ColorExpand.HtmToColor("#DEFFA4FF");
    private static readonly Color S_HintColor = ColorExpand.HtmToColor("#BBBCB9");

    private readonly List<UITradeInputKeybordItem> mAllUITradeInputKeybordItems = [];
    private readonly TypedNumber mStake = new();

    [Element] private Text m_SlectionName = null!;
    [Element] private Text m_SlectionValue = null!;
    [Element] private Text m_SlectionRuleType = null!;
    [Element] private Text m_MatchName = null!;
    [Element] private UIOddsTrend m_SelectBettingState = null!;
    [Element] private Button m_CancleButton = null!;
    [Element] private Button m_BettingAountInput = null!;
    [Element] private Text m_BettingInputAcount = null!;
    [Element] private Button m_ClearBettingInput = null!;
    [Element] private Button m_Betting = null!;
    [Element] private SceneObject m_NormalBettingContent = null!;
    [Element] private SceneObject m_WaittingContent = null!;
    [Element] private LayoutRect m_WaitingLogo = null!;
    [Element] private Text m_BettingWinText = null!;
    [Element] private SceneObject m_BettingKeybordContentParent = null!;
    [Element] private SceneObject m_KeybordParent = null!;
    [Element] private Button m_OtherSelectionOne = null!;
    [Element] private Button m_OtherSelectionTwo = null!;
    [Element] private Button m_OtherSelectionThree = null!;
    [Element] private Button m_OtherSelectionMax = null!;
    [Element] private Text m_OtherSelectionOneAcount = null!;
    [Element] private Text m_OtherSelectionTwoAcount = null!;
    [Element] private Text m_OtherSelectionThreeAcount = null!;
    [Element] private Text m_OtherSelectionMaxAcount = null!;
    [Element] private LayoutRect m_BettingOperateContent = null!;

    private MarketSelection? mOperateGameSelection;
    private int CurOperateMathID;
    /// <summary>
    /// Remembers the sprite in use, so that ShowBettingButton loads one only on a change.
    /// </summary>
    private string mLastBettingButtonSpriteStr = "";

    /// <summary>Whether it names the match: it may cover the row from which the option was picked.</summary>
    public bool NamesMatch { get; set; }

    /// <summary>Closes it; none while it is hidden.</summary>
    public Button? Cross => mIsActivite ? m_CancleButton : null;

    /// <summary>The stake.</summary>
    public int mInputBettingAmount
    {
        // The setter replaces the whole stake and redraws. Typing goes through TypeStake instead,
        // which appends a digit and redraws by itself.
        get => mStake.Value;
        private set
        {
            mStake.Set(value);
            ShowBettingInputAmountView();
        }
    }

    /// <summary>The least stake, then the three quick amounts.</summary>
    private static List<int> mOtherBettingAmout => MatchTradeDataMgr.mCurMatchBetLevels;

    /// <summary>
    /// An empty list of levels, as before they are known, gives 100.
    /// </summary>
    private static int mMinBetAmount => mOtherBettingAmout is [var least, ..] ? least : S_DefaultMinBet;

    /// <summary>The most that he can stake: all he has, or what the option takes. The tutorial's samples name no limit.</summary>
    private long Most => (long)(mOperateGameSelection is { maxStakeLimit: > 0 and var limit }
        ? Math.Min(OauthDataMgr.UserConin, limit)
        : OauthDataMgr.UserConin);

    /// <summary>
    /// Math.Max refuses an empty stake even when the least level is 0: then 0 fails and 1 passes.
    /// With a least level of 100, 99 fails and 100 passes.
    /// </summary>
    private bool IsStakeEnough => mInputBettingAmount >= Math.Max(1, mMinBetAmount);

    /// <summary>The keys are made when they are first wanted.</summary>
    private bool mIsShowBettingInputKeybord
    {
        set
        {
            m_BettingKeybordContentParent.Active = value;
            // An empty list means that no key was made yet, so opening the pad again doesn't add a
            // second set.
            if (value && mAllUITradeInputKeybordItems.Count == 0)
                CreateKeybordItems();
        }
    }

    public static UITradeBettleOperateWidget? GetTradeWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UITradeBettleOperateWidget>(page, parent);

    /// <summary>Shows the panel for the option of a cell.</summary>
    public void ShowBettingOperateView(UITradeBettingItem cell)
    {
        var marketName = UITradeClssifyItem.GetTradeClissifyTtitleView(cell.mGameRuleType);
        ShowBettingOperateView(cell.MatchId, cell.mGameSelection, cell.TradeBettingItemLeftStr, cell.TradeBettingItemRightStr, marketName);
    }

    /// <summary>Shows the panel for an option. If it shows already, the stake stays as it was typed.</summary>
    public void ShowBettingOperateView(int matchId, MarketSelection? selection, string selectionName, string odds, string ruleName)
    {
        // Opening a hidden sheet brings OnBeforeVisible, which sets the least stake. The option is
        // stored after that, so the amount and the win are drawn once more at the end, with the
        // new odds.
        ShowPage();
        CurOperateMathID = matchId;
        mOperateGameSelection = selection;
        m_SlectionName.Value = selectionName;
        m_SlectionValue.Value = odds;
        m_SlectionRuleType.Value = ruleName;
        // Without NamesMatch, or for a match that isn't found, the name is left empty.
        var match = NamesMatch ? MatchInforDataMgr.GetMatchModelResponceByID(matchId) : null;
        m_MatchName.Value = match is null ? "" : $"{match.homeTeamName} – {match.guestTeamName}";
        ShowMost();
        ShowBettingInputAmountView();
    }

    public LayoutRect GetGuideBetSureBtn() => m_BettingOperateContent;

    protected override void RegisterButtonEvent()
    {
        m_Betting.Clicked += OnBettingClick;
        m_BettingAountInput.Clicked += () => mIsShowBettingInputKeybord = true;
        m_ClearBettingInput.Clicked += () => mInputBettingAmount = 0;
        // The numbers are places in mOtherBettingAmout. Place 0 is the least stake, so the buttons
        // start at 1, and they add to the stake, whereas the last button replaces it.
        m_OtherSelectionOne.Clicked += () => AddToStake(1, AppsFlyerEventDefine.Math_TradeOperateShow_QuickBet1);
        m_OtherSelectionTwo.Clicked += () => AddToStake(2, AppsFlyerEventDefine.Math_TradeOperateShow_QuickBet2);
        m_OtherSelectionThree.Clicked += () => AddToStake(3, AppsFlyerEventDefine.Math_TradeOperateShow_QuickBet3);
        m_OtherSelectionMax.Clicked += () => SetStake(Most, AppsFlyerEventDefine.Math_TradeOperateShow_QuickBetMax);
        m_CancleButton.Clicked += () => HidePage();
        var keypad = m_BettingOperateContent.Object.Add<UIKeypad>();
        // Digits from UIKeypad take the same way as those of the pad on the sheet, so both obey
        // the same limit.
        keypad.Digit = TypeStake;
        keypad.Erase = () => mInputBettingAmount = 0;
        // Only for who has typed, since others mean the page when they strike it.
        keypad.Confirm = () => mStake.IsTyped ? OnBettingClick : null;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_SelectBettingState.Show(0);
        mIsShowBettingInputKeybord = false;
        mInputBettingAmount = mMinBetAmount;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        ShowQuickAmount(1, m_OtherSelectionOne, m_OtherSelectionOneAcount);
        ShowQuickAmount(2, m_OtherSelectionTwo, m_OtherSelectionTwoAcount);
        ShowQuickAmount(3, m_OtherSelectionThree, m_OtherSelectionThreeAcount);

        static void ShowQuickAmount(int level, Button button, Text amount)
        {
            // With levels 100, 500 and 1000 the third button would need place 3 and is hidden.
            // AddToStake relies on this, as it reads the list without a check.
            button.Object.Active = level < mOtherBettingAmout.Count;
            amount.Value = $"+ {Coins(mOtherBettingAmout.ElementAtOrDefault(level))}";
        }
    }

    protected override void RegistEventMessage()
    {
        Listen<MatchBetResponse?>(UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, OnResponseTradeBetting);
        Listen<MarketSelection, MatchMarketModel, bool, string[]>(
            UIEventUsage.ResponseTradeBettinOddsChange, OnResponseTradeBettinOddsChange);
        // The most he can stake depends on his coins, so its label must follow the account.
        Listen(UIEventUsage.Notify_AccountReflush, _ => ShowMost());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_TradeOperateShow);
    }

    /// <summary>The pick ends with its panel, or another page would find it.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Cleared before the message goes out, so that whoever handles it no longer finds the old
        // pick.
        MatchTradeDataMgr.RecordSelectBettingInfor(null, null);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseCloseTradeOperateWidget);
    }

    protected override void UpdateCall()
    {
        // Turning the logo and watching for the end of the wait matter only while a bet is on its
        // way.
        if (!m_WaittingContent.Active)
            return;
        m_WaitingLogo.Angle -= 10;
        // The answer to a bet of an earlier page ends the wait here too.
        if (!MatchTradeModuleManager.IsBetting)
            ShowBettingButton();
    }

    private static void OnResponseTradeBetting(int messageId, MatchBetResponse? response)
    {
        // No response means there is no bet to confirm, so no window opens; UpdateCall still
        // brings the button back.
        if (response is null)
            return;

        // An advertBounsMax of 0 opens the window without a video, and this text then isn't shown.
        var offer = Say("@WinningsUpto", Coins(response.advertBounsMax));
        UIMatchBetSuccessPopwindow.ShowView(offer, response.projectId, ShowOpenBets, response.advertBounsMax > 0);

        static void ShowOpenBets() => APPFunctionJumpManager.JumpToUIAllTransactionPage(
            TransactionGameType.ScoreGame, TradeTransactionTypeEnum.UnSettlemented, null);
    }

    /// <summary>The bet must go out with the odds that are shown, so the pick follows them.</summary>
    private void OnResponseTradeBettinOddsChange(
        int messageId, MarketSelection selection, MatchMarketModel market, bool hasRisen, string[] texts)
    {
        // This must come before the call below, which replaces mOperateGameSelection. Equal odds
        // show no arrow, because the message also comes when an option was only redrawn, and
        // hasRisen would then wrongly read as a fall.
        if (selection.backOdds != mOperateGameSelection?.backOdds)
            m_SelectBettingState.Show(hasRisen ? 1 : -1);
        MatchTradeDataMgr.RecordSelectBettingInfor(market, selection);
        ShowBettingOperateView(CurOperateMathID, selection, texts[0], texts[1], texts[2]);
    }

    private void ShowMost() => m_OtherSelectionMaxAcount.Value = Say("@maxBtnTxt", Coins(Most));

    /// <summary>
    /// The sum is made in long, since two ints can overflow: 2,000,000,000 + 500,000,000 gives
    /// 2,500,000,000, which SetStake then cuts to 2,147,483,647 and not to a negative stake.
    /// </summary>
    private void AddToStake(int level, string trace) => SetStake((long)mInputBettingAmount + mOtherBettingAmout[level], trace);

    private void SetStake(long coins, string trace)
    {
        mInputBettingAmount = (int)Math.Min(coins, int.MaxValue);
        AppsFlyerManager.AppsFlyCommonTrace(trace);
    }

    private void ShowBettingInputAmountView()
    {
        // Stands before the return, so that the button is right even while no option is set.
        ShowBettingButton();
        if (mOperateGameSelection is not { } selection)
            return;

        m_BettingInputAcount.Value = mInputBettingAmount < 1 ? Say("@defalutBetAmout") : Coins(mInputBettingAmount);
        if (IsStakeEnough)
        {
            // Decimal keeps odds such as 1.85 exact, and halves go up: 1.85 × 130 is 240.5 and
            // shows 241, where the default rounding to even would show 240.
            var win = Math.Round((decimal)selection.backOdds * mInputBettingAmount, MidpointRounding.AwayFromZero);
            m_BettingWinText.Value = Say("@defalutBetBtnTxt2", Coins((double)win));
            m_BettingWinText.Color = S_WinColor;
        }
        else
        {
            m_BettingWinText.Value = $"<size=16>{Say("@PlaceBetLimitText", mMinBetAmount)}</size>";
            m_BettingWinText.Color = S_HintColor;
        }
    }

    /// <summary>While a bet is on its way the button waits for the answer, whatever happens to the odds and the stake meanwhile.</summary>
    private void ShowBettingButton()
    {
        // Both contents are switched before the early return below, because the sprite can stay
        // the same while the wait begins or ends, as with a stake that is too small.
        var isWaiting = MatchTradeModuleManager.IsBetting;
        m_NormalBettingContent.Active = !isWaiting;
        m_WaittingContent.Active = isWaiting;
        var isReady = IsStakeEnough && !isWaiting;
        var sprite = isReady ? SpritePathDefine.Touzhu_xiazhu_buttonPath : SpritePathDefine.Touzhu_xiazhu_button_huiPath;
        if (sprite == mLastBettingButtonSpriteStr)
            return;
        mLastBettingButtonSpriteStr = sprite;
        m_Betting.ShowSprite(sprite);
    }

    private void CreateKeybordItems()
    {
        UIDynamicListHelper.GetMatchUIItems(m_KeybordParent, mAllKeyBordValues.Length, PathDefine.UITradeInputKeybordItemPath,
            item => mAllUITradeInputKeybordItems.Add(item.GetOrAdd<UITradeInputKeybordItem>()));
        // The callback above has filled the list by now. Each key gets its value and the shared
        // handler, which tells the keys apart by that value.
        foreach (var (key, value) in mAllUITradeInputKeybordItems.Zip(mAllKeyBordValues))
            key.InitialedBettingKeybordItem(value, OnKeybordItemClick);
    }

    private void OnKeybordItemClick(int key)
    {
        if (key is UITradeInputKeybordItem.Fold or UITradeInputKeybordItem.Delete)
            mInputBettingAmount = 0;
        else
            TypeStake(key);
        // The pad stays open after a digit or Delete, so that he can go on typing.
        mIsShowBettingInputKeybord = key != UITradeInputKeybordItem.Fold;
    }

    private void TypeStake(int digit)
    {
        // The limit goes along with each digit, so it holds at each step of the typing.
        mStake.Add(digit, S_MostTyped);
        ShowBettingInputAmountView();
    }

    private void OnBettingClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_TradeOperateShow_QuickBetSure);
        // In the tutorial no request is sent. After 0.2 seconds a made-up response with his
        // present coins goes out, so that the same handlers run as after a real bet, and then the
        // guide moves on.
        if (UIMatchModule_Guide.CheckIfNeedShowGuide())
        {
            StartCoroutine(AsyncManager.DelayDoAction(0.2f, static () =>
            {
                EventTrigger.TriggerMessage<MatchBetResponse?>(
                    (int)UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, new() { coin = OauthDataMgr.UserConin });
                UIMatchModule_Guide.Instance?.MoveNext();
            }));
        }
        else if (!MatchTradeModuleManager.IsBetting && IsStakeEnough && OauthDataMgr.CheckUserCoinEnough(mInputBettingAmount))
        {
            // Only the stake and the match are passed, which is why the recorded pick must match
            // what the sheet shows. The button is redrawn afterwards, as it reads IsBetting, and
            // that flag also turns away a second click.
            MatchTradeModuleManager.RequestMatchTradeBetting(mInputBettingAmount, CurOperateMathID);
            ShowBettingButton();
        }
    }
}
