/*
 * Shows the draw time of a placed order and offers two ways on: the home page or the order's
 * details. ShowPopWindow hands over the order's time and an optional action, which
 * OnViewDetailClick later uses in place of the jump to the records.
 */
namespace Qel.Brenlo;

/// <summary>Tells when a Super Pick order is drawn, without the offer of a video.</summary>
public class UISuperPickOrderSuccessPopWindow : UILotteryPopWindow
{
    [Element] private Text m_DrawTimeText = null!;
    [Element] private Button m_HomeButton = null!;
    [Element] private Button m_ViewDetailButton = null!;

    private Action? m_ViewDetailBack;

    /// <summary>Without an action the details are the records of Super Pick.</summary>
    public static void ShowPopWindow(LotyOrderResponse order, Action? viewDetailBack) =>
        UIPageManager.ShowPopWindow<UISuperPickOrderSuccessPopWindow>(window =>
        {
            window.m_DrawTimeText.Value = LotteryTimes.OrderLine(order.openTime);
            window.m_ViewDetailBack = viewDetailBack;
        });

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_HomeButton.Clicked += APPFunctionJumpManager.JumpToHomePage;
        m_ViewDetailButton.Clicked += OnViewDetailClick;
    }

    /// <summary>
    /// While the tutorial runs, the back key cannot close the window; otherwise the base decides.
    /// </summary>
    protected override bool CheckIfCanBackMenuClose() => !UISuperPickModule_Guide.IsGuiding && base.CheckIfCanBackMenuClose();

    private void OnViewDetailClick()
    {
        Close();
        // Exactly one of the two ways is taken, since the call below does nothing on null. The
        // event reported afterwards differs in the same way.
        if (m_ViewDetailBack is null)
            APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.Pick, TradeTransactionTypeEnum.All, null);
        m_ViewDetailBack?.Invoke();
        AppsFlyerManager.AppsFlyCommonTrace(m_ViewDetailBack is null
            ? AppsFlyerEventDefine.Click_on_the_View_Details_button_Jump_to_the_betting_history_pageEvent
            : AppsFlyerEventDefine.Click_the_View_Details_button_Jump_to_the_Betting_History_pageEvent);
    }
}
