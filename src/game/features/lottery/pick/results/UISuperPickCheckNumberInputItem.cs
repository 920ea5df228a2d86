namespace Qel.Brenlo;

/// <summary>A Super Pick line of the number check.</summary>
public class UISuperPickCheckNumberInputItem : UILotteryCheckLine
{
    public Action? mDeleteCallback { get; set; }

    /// <summary>
    /// Empty is tested first, so two empty places report a missing number, not a repeated one.
    /// Repeats are refused at WayBox3's length only.
    /// </summary>
    protected override string? ProblemAt(int place, int number, bool isRepeated) =>
        number == LineTables.Empty ? "@lotto_dialog_check_tip1"
        : isRepeated && Numbers.Count == SuperPickDataMgr.GetPickNumber(SuperPickMenu.WayBox3) ? "@super_pickway3checkNumberTip"
        : null;

    protected override void OnRemoved() => mDeleteCallback?.Invoke();
}
