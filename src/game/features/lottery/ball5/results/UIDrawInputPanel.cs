/*
 * Judges one number of a line and gives the text key of its first problem, or null if it has none.
 */
namespace Qel.Brenlo;

/// <summary>A Super 5 Ball line of the number check.</summary>
public class UIDrawInputPanel : UILotteryCheckLine
{
    /// <summary>
    /// The order matters: Empty goes first, so blank places are not called repeated, and a 12
    /// marked as repeated is reported as that and not as out of range.
    /// </summary>
    protected override string? ProblemAt(int place, int number, bool isRepeated) => number switch
    {
        LineTables.Empty => "@super_lotto_sel_red_number_tips",
        _ when isRepeated => "@lotto_dialog_check_tip2",
        < 1 or > Super5BallDataMgr.HighestNumber => "@ball_5_check_tip3",
        _ => null,
    };

    protected override void OnRemoved() => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAddCheckNumber);
}
