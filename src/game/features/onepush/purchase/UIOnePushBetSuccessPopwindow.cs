/*
 * Confirms a purchase and lets the player go on or look at the orders. OnAfterVisible names the
 * issue and slides the sheet in. The continue button, the back key and the banner all end in
 * OnContinueClick, which hands SlideOut to AfterDraw as the step to take.
 */
using static Qel.Brenlo.AdvertGate;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The purchase has worked.</summary>
public class UIOnePushBetSuccessPopwindow() : UIOnePushBetResultPopwindow(390, -700, "AdAreaViewParent")
{
    [Element] private Text m_DrawIfText = null!;
    [Element] private Button m_ContinueButton = null!;
    [Element] private Button m_ViewDetailButton = null!;

    public static UIOnePushBetSuccessPopwindow? ShowBetSuccssView() =>
        UIPageManager.ShowPopWindow<UIOnePushBetSuccessPopwindow>();

    protected override void RegisterButtonEvent()
    {
        m_ContinueButton.Clicked += OnContinueClick;
        m_ViewDetailButton.ClickedAfterDraw(AdvertHomeLocation.TreasurePayViewDetails, OnViewDetailClick);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_DrawIfText.Value = Say("@OnePushcha_BetSuccessDraw", Record?.issue ?? 0);
        SlideIn();
    }

    protected override void OnLeave() => OnContinueClick();

    private void OnContinueClick() => AfterDraw(AdvertHomeLocation.TreasurePayContinue, SlideOut);

    private void OnViewDetailClick()
    {
        // Closing is started first; the jump is not handed to AfterDraw and does not wait for the
        // slide.
        OnContinueClick();
        JumpToRecords(TradeTransactionTypeEnum.All);
    }
}
