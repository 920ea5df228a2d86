/*
 * Supplies what is special to Super Lotto in the shared lottery row: the bare height, the time
 * format, the drawn numbers and the kind of line item.
 */
namespace Qel.Brenlo;

/// <summary>A Super Lotto order with its hits.</summary>
public class UIAllSuperLottoBallItem : UILotteryOrderItem
{
    public static float GetSuperLottoRecordItemHeight(TranscaletionSuperPickRecordItemInfor infor) => infor.HeightFrom(220);

    protected override string DrawTime(long openTime) => QelCommon.DataTimeFormat(openTime);

    protected override string DrawnNumbers(string? openCode)
    {
        var draw = LottoDataMgr.NumbersOf(openCode);
        // All but the last number are green: of six, five are green and the sixth is blue. With no
        // numbers the count is -1, but DrawnNumbers returns an empty text before using it.
        return RecordViews.DrawnNumbers(draw, draw.Count - 1, RecordViews.Blue);
    }

    protected override void ShowLines(SceneObject parent, List<LotyProOrderViewModel> lines, string? openCode) =>
        parent.ShowEach<UIAllSuperLottoRecordLineItem, LotyProOrderViewModel>(lines, (item, line) => item.ShowItemView(line, openCode));
}
