/*
 * Builds a box's card from a single group of digits that fills all places of the line, and names
 * in a tip how many to pick.
 */
namespace Qel.Brenlo;

/// <summary>The card of a box: ten digits, of which two or three are picked.</summary>
public class UISuperPickWayBoxInputNumberItem() : UILotteryInputCard(PathDefine.UISuperPikeInputNumberItemPath)
{
    public override void ShowSuperPickInputView(List<int> numbers, int lineCount, int lineIndex, Action<int, PickOperateEnum> onOperate)
    {
        base.ShowSuperPickInputView(numbers, lineCount, lineIndex, onOperate);
        this.PartNamed<Text>("ChoseNumberTipText").Value = Say("@pick_choose_s_nums", numbers.Count);
    }

    /// <summary>
    /// One group starts at place 0 and spans all places, unlike the straight card's column for
    /// each.
    /// </summary>
    protected override BallGroup[] GroupsFor(int places) => [new("InputNumberParent", SuperPickDataMgr.mAllnputNumbers, 0, places)];

    protected override List<int> DipLine() => SuperPickDataMgr.GetLuckyDipNumber(SuperPickDataMgr.GetCurPickNumber);
}
