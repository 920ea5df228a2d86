/*
 * Adds the way of playing to the shared lottery row, and reads bet and open codes through
 * SuperPickDataMgr.
 */
namespace Qel.Brenlo;

/// <summary>A Super Pick order, with the way its lines are played.</summary>
public class UIAllSuperPickBallItem : UILotteryOrderItem
{
    [Element("Card/Content/TypePanel/TypeText")] private Text m_txtTypeText = null!;

    /// <summary>
    /// A drawn order of 7 lines is 270 + 5 * 92 + 60 = 790 high while folded and 270 + 7 * 92 = 914
    /// unfolded. Before the draw each is 53 less.
    /// </summary>
    public static float GetSuperPickRecordItemHeight(TranscaletionSuperPickRecordItemInfor infor) => infor.HeightFrom(270);

    public override void ShowOrder(TranscaletionSuperPickRecordItemInfor infor, Action<int> clickMoreCallback)
    {
        base.ShowOrder(infor, clickMoreCallback);
        // The type is read from the first line alone and shown for the whole order.
        SuperPickDataMgr.GetSupePickCodeType(infor.mLotyProjectResponse.orders.FirstOrDefault()?.betCode, out var type);
        m_txtTypeText.Value = Say("@ball_t_win_prize_type") + SuperPickDataMgr.GetSuperPickTypeString(type);
    }

    protected override string DrawTime(long openTime) => DateTime_Ex.GetFormatCurCultureInfo_Second(openTime, true, "MMM dd , HH:mm");

    protected override string DrawnNumbers(string? openCode)
    {
        SuperPickDataMgr.GetSupePickCodeNumbers(openCode, out var draw);
        // Passing the full count keeps all the numbers in one colour.
        return RecordViews.DrawnNumbers(draw, draw.Count);
    }

    protected override void ShowLines(SceneObject parent, List<LotyProOrderViewModel> lines, string? openCode)
    {
        SuperPickDataMgr.GetSupePickCodeNumbers(openCode, out var draw);
        parent.ShowEach<UIAllSuperPickRecordLineItem, LotyProOrderViewModel>(lines, (item, line) => item.ShowItemView(line, draw));
    }
}
