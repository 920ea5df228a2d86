/*
 * Validates one entered Super Lotto line place by place: each place yields the text key of its
 * problem, or null when its number fits.
 */
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>A Super Lotto line of the number check.</summary>
public class UISuperLottoDrawInputPanel : UILotteryCheckLine
{
    /// <summary>
    /// The blue place is matched before repeats are looked at, so blue may equal a red number.
    /// Empty also precedes the repeat case, so two blank reds ask for a number instead of reporting
    /// a duplicate.
    /// </summary>
    protected override string? ProblemAt(int place, int number, bool isRepeated) => (IsBlue: place == LotteryHits.Reds, number) switch
    {
        (true, LineTables.Empty) => "@super_lotto_sel_blue_number_tips",
        (true, _) => LottoDataMgr.mAlSpeciallnputNumbers.Contains(number) ? null : "@lotto_dialog_check_tip5",
        (_, LineTables.Empty) => "@super_lotto_sel_red_number_tips",
        _ when isRepeated => "@lotto_dialog_check_tip2",
        _ => LottoDataMgr.mAllnputNumbers.Contains(number) ? null : "@lotto_dialog_check_tip3",
    };

    protected override void OnRemoved() => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetLottoAddCheckNumber);
}
