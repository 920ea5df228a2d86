/*
 * Checks the player's lines against a past Super Lotto draw. Showing the window asks for the
 * recent draws, whose answer fills the dropdown; Check then sends the chosen issue and the lines
 * as one code string. The answer to that closes the window and opens the one with the results. The
 * tracking events are sent along the way and have no part in the result.
 */
namespace Qel.Brenlo;

/// <summary>The number check of Super Lotto, against one of the last 30 draws.</summary>
public class UISuperLottoCheckNumberPopWindow() : UILotteryCheckPopWindow(
    PathDefine.UISuperLottoCheckNumberInputItemPath, AdvertHomeLocation.LottoResultSearchTipClose,
    AppsFlyerEventDefine.super_lotto_Close_the_inquiry_pop_up_windowEvent)
{
    private const int DrawsOnOffer = 30;

    /// <summary>
    /// Reds and blue count together, as a line is one list of numbers.
    /// </summary>
    protected override int NumbersPerLine => LottoDataMgr.mPickMaxInputNumber;

    public static void Open() =>
        UIPageManager.ShowPopWindow<UISuperLottoCheckNumberPopWindow>();

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        // Wrapped in a lambda because AddLine returns the new line, which the button has no use
        // for.
        m_AddLineBtn.ClickedAfterAdvert(AdvertHomeLocation.LottoResultSearchTipAdd, () => AddLine());
        m_DrawDataDropdown.Changed += static _ =>
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.super_lotto_Select_the_draw_dateEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelGetLottoHistory?, HttpErrorResponse?>(UIEventUsage.ResponseGetLottoHistory, OnResponseGetLottoHistory);
        Listen<LotyCheckResponse>(UIEventUsage.ResponseGetLottoCheckNumber, OnResponseGetLottoCheckNumber);
        Listen(UIEventUsage.ResponseGetLottoAddCheckNumber, _ => UpdateAddButton());
        // Issue answers also come from the page's head, which polls for them, so Follow can run
        // while the window is merely open.
        Listen<LotyIssueResponse>(UIEventUsage.ResponseGetLottoIssue, (_, issue) => Follow(issue));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        RequestLastDraws();
    }

    protected override UILotteryCheckLine AddLine()
    {
        // Traced in the override and not in the click handler, so a line that the base adds by a
        // virtual call is counted too.
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Add_betEvent);
        return base.AddLine();
    }

    protected override void Check(int issue, List<List<int>> lines)
    {
        LottoModuleManager.RequestLottoCheckNums($"{issue}", LottoDataMgr.GetBetCodeString(lines));
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.super_lotto_Click_the_inquiry_buttonEvent);
    }

    /// <summary>
    /// An override, so the base can ask for the draws again in the same way as the first showing
    /// does.
    /// </summary>
    protected override void RequestLastDraws() =>
        RequestDraws(static () => LottoModuleManager.RequestGetLottoHistory(DrawsOnOffer, 0));

    /// <summary>The list of results below it hears the same answers, so each takes only those it has asked for.</summary>
    private void OnResponseGetLottoHistory(int messageId, ResponseModelGetLottoHistory? reply, HttpErrorResponse? error)
    {
        // An answer is dropped when the dropdown carries no RequestedContent, or when that says
        // the answer belongs to another asker.
        if (m_DrawDataDropdown.Object.Get<RequestedContent>() is { IsAnswerOfOther: false })
            Answers.Take(reply?.data, error, ShowCheckNumberView);
    }

    private void OnResponseGetLottoCheckNumber(int messageId, LotyCheckResponse check)
    {
        Close();
        // The answer carries all that the result window is given, so nothing is read from this
        // window after it has closed.
        UIPageManager.ShowPopWindow<UISuperLottoWinPrizePopWindow>()?.InitShowViewInfo(check);
    }
}
