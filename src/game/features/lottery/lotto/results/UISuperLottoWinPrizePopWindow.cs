/*
 * Shows the result of a number check, one row for each checked line, under the date of the draw.
 * The three advert places go to the base window, which can also lead back to the check.
 */
namespace Qel.Brenlo;

/// <summary>The answer of Super Lotto's number check.</summary>
public class UISuperLottoWinPrizePopWindow() : UILotteryCheckResultPopWindow(
    AdvertHomeLocation.LottoResultSearchResultTipClose,
    AdvertHomeLocation.LottoResultSearchResultTipChange,
    AdvertHomeLocation.LottoResultSearchResultTipConfirm)
{
    [Element] private Text m_WinningNumberTime = null!;

    public void InitShowViewInfo(LotyCheckResponse check)
    {
        m_WinningNumberTime.Value = ": " + QelCommon.DataTimeFormat_DDMMYYYY(check.openTime);
        // The draw is parsed once here, and all rows compare their numbers with this same list.
        var draw = LottoDataMgr.NumbersOf(check.openCode);
        ShowRows<UISuperLottoWinPrizeNumberInfoItem>(check, (row, result) => row.SetInfo(result, draw));
    }

    protected override void OpenCheck() => UISuperLottoCheckNumberPopWindow.Open();
}
