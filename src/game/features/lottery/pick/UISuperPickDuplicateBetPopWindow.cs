/*
 * Works out what the current table costs, lets free lines pay first, and sends the order. Stakes
 * is the base figure; FreeCount, CoinsToPay and GetTotalCostCoin are worked out from it on each
 * read and never stored, so they follow the multiplier, the table and the issue held in
 * SuperPickDataMgr. An issue message redraws the window, and a deadline message disables its play
 * button. The order's reply comes back as a message, which shows the order and closes the window
 * unless there is an error.
 */
namespace Qel.Brenlo;

/// <summary>Chooses the multiplier of a Super Pick order, sets the free lines against its cost, and places it.</summary>
public class UISuperPickDuplicateBetPopWindow() : UILotteryMultiplierPopWindow(
    AppsFlyerEventDefine.Fill_in_your_own_betting_multiplierEvent,
    AppsFlyerEventDefine.Click_on_the_first_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.Click_on_the_second_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.Click_on_the_third_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.Click_on_the_fourth_bet_amount_shortcut_optionEvent)
{
    protected override LotyIssueResponse? Issue => SuperPickDataMgr.S_Instance.mCurLotyIssueResponse;

    protected override int[] Presets => Issue?.multipleList ?? [];

    /// <summary>
    /// With 6 stakes, 2 free lines and a line price of 100, the text gives 400 coins plus 2 free
    /// lines. With 6 or more free lines it names only the free lines.
    /// </summary>
    protected override string CostText
    {
        get
        {
            if (FreeCount == 0)
                return Coins(CoinsToPay);
            var free = Say("@FreeLines", FreeCount);
            return CoinsToPay == 0 ? free : $"{Coins(CoinsToPay)} {Say("@coinsDescTitle")} + {free}";
        }
    }

    /// <summary>How many times the price of a line the order costs.</summary>
    private int Stakes =>
        DefaultSelectData * SuperPickDataMgr.S_Instance.CurLinesCount * SuperPickDataMgr.StakesPerLine(SuperPickDataMgr.mCurSuperPickMenu);

    /// <summary>The free lines that the order uses up.</summary>
    private int FreeCount => Math.Min(Stakes, Issue?.freeCount ?? 0);

    /// <summary>
    /// Cannot go below zero, because FreeCount is capped at Stakes. Without an issue the price
    /// counts as 0, and so does the result.
    /// </summary>
    private int CoinsToPay => (Stakes - FreeCount) * (Issue?.linePrice ?? 0);

    /// <summary>
    /// Also handed to the tutorial as the way to open this window, so the display event is reported
    /// there too.
    /// </summary>
    public static UISuperPickDuplicateBetPopWindow? ShowPopWindow()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Betting_pop_up_window_displayEvent);
        return UIPageManager.ShowPopWindow<UISuperPickDuplicateBetPopWindow>();
    }

    /// <summary>The cost before the free lines are taken off.</summary>
    public int GetTotalCostCoin() => Stakes * (Issue?.linePrice ?? 0);

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, ResponseModelOfLotyOrderResponse?>(UIEventUsage.ResponsePickPlaceOrder, OnResponsePickPlaceOrder);
        Listen<LotyIssueResponse?, int>(UIEventUsage.ResponseGetPickIssue, (_, issue, _) =>
        {
            // The button follows the issue in the message, while the redraw reads price, presets
            // and free lines from SuperPickDataMgr.
            m_PlayButton.SetPlayable(issue is not null && LotteryTimes.IsOnSale(issue));
            ShowOrUpdateView();
        });
        Listen(UIEventUsage.UISuperPickOnDeadline, _ => m_PlayButton.SetPlayable(false));
    }

    protected override void OnPlayButtonClick(LotyIssueResponse issue)
    {
        // The balance only has to cover what is left after the free lines; the request below
        // carries the full cost and the free count separately.
        if (!OauthDataMgr.CheckUserCoinEnough(CoinsToPay))
            return;
        var lines = SuperPickDataMgr.CurTables.GetTableNumber(SuperPickDataMgr.S_Instance.mCurSuperPickTableIndex);
        SuperPickModuleManager.S_Instance.RequestGetSuperPickPlaceOrder(issue.issue,
            SuperPickDataMgr.GetBetCodeString(SuperPickDataMgr.mCurSuperPickMenu, lines),
            DefaultSelectData, GetTotalCostCoin(), lines.Count, LotteryRequests.PickedOnPage, FreeCount);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_on_ConfirmEvent);
    }

    private void OnResponsePickPlaceOrder(int messageId, HttpErrorResponse? error, ResponseModelOfLotyOrderResponse? reply)
    {
        Answers.Take(reply?.data, error, static order =>
        {
            UIPurchaseTipsPopupPage.ShowOrder(order, BetType.SuperPick, Say("@collectSuccess"), LotteryTimes.OrderLine(order.openTime),
                AppsFlyerEventDefine.Click_on_the_View_Details_button_Jump_to_the_betting_history_pageEvent);
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Betting_is_successful_pop_up_window_will_appearEvent);
        });
        // After an error the window stays open with its multiplier.
        if (error is null)
            Close();
    }
}
