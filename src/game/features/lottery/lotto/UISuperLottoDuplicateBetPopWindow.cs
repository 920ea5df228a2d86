/*
 * Lets the player choose a multiplier for the lines of the current table, shows the cost and sends
 * the order. The base window keeps the multiplier in DefaultSelectData and calls OnPlayButtonClick
 * with the issue on sale. The window stays open until the order's answer arrives, which shows the
 * receipt, updates the coins and closes it.
 */
namespace Qel.Brenlo;

/// <summary>Chooses the multiplier of a Super Lotto order, and places it.</summary>
public class UISuperLottoDuplicateBetPopWindow() : UILotteryMultiplierPopWindow(
    AppsFlyerEventDefine.super_lotto_Fill_in_your_own_betting_multiplierEvent,
    AppsFlyerEventDefine.super_lotto_Click_on_the_first_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.super_lotto_Click_on_the_second_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.super_lotto_Click_on_the_third_bet_amount_shortcut_optionEvent,
    AppsFlyerEventDefine.super_lotto_Click_on_the_fourth_bet_amount_shortcut_optionEvent)
{
    protected override LotyIssueResponse? Issue => LottoDataMgr.m_IssueInfo;

    protected override int[] Presets { get; } = [5, 10, 20, 50];

    /// <summary>
    /// The tutorial shows a fixed sample price, since no issue has been requested by then to work
    /// out a real one.
    /// </summary>
    protected override string CostText => UISuperLottoModule_Guide.CheckIfNeedShowGuide() ? "200" : $"{Cost:D0}";

    /// <summary>
    /// Lines times multiplier times line price: 3 lines at multiplier 5 and a price of 100 cost
    /// 1500. Without an issue the price counts as 0, and so does the cost.
    /// </summary>
    private int Cost => LottoDataMgr.S_Instance.CurLinesCount * DefaultSelectData * (Issue?.linePrice ?? 0);

    public static UISuperLottoDuplicateBetPopWindow? ShowPopWindow() =>
        UIPageManager.ShowPopWindow<UISuperLottoDuplicateBetPopWindow>();

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<LotyOrderResponse>(UIEventUsage.ResponseGetLottoPlaceOrder, OnResponseGetLottoPlaceOrder);
    }

    protected override void OnPlayButtonClick(LotyIssueResponse issue)
    {
        // Stops before anything is sent when the player's coins do not cover the cost.
        if (!OauthDataMgr.CheckUserCoinEnough(Cost))
            return;
        // The lines come from the table that is selected now. The cost is worked out from
        // CurLinesCount, so both must speak of the same table.
        var lines = LottoDataMgr.mAllStraightTables_LineNumbers.GetTableNumber(LottoDataMgr.S_Instance.mCurSuperLottoTableIndex);
        LottoModuleManager.RequestGetLottoPlaceOrder(issue.issue, LottoDataMgr.GetBetCodeString(lines),
            DefaultSelectData, Cost, lines.Count, LotteryRequests.PickedOnPage);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.super_lotto_Click_on_ConfirmEvent);
    }

    private void OnResponseGetLottoPlaceOrder(int messageId, LotyOrderResponse order)
    {
        UIPurchaseTipsPopupPage.ShowOrder(order, BetType.SuperLotto, Say("@collectSuccess"), LotteryTimes.OrderLine(order.openTime),
            AppsFlyerEventDefine.Click_the_View_Details_button_Jump_to_the_Betting_History_pageEvent);
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Bet_successfully_a_pop_up_window_will_appearEvent);
        // The balance is taken from the server's answer, not reckoned here by subtracting the
        // cost.
        OauthDataMgr.UpdateCoinAmount(order.coin, false, true);
        Close();
    }
}
