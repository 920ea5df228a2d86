/*
 * Lets a line be picked on two groups of balls, reds and blue, that together form one list of
 * numbers. The base card lays out the groups and keeps the picks; this class names the groups,
 * supplies the lucky dip and draws each ball in its group's colour.
 */
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>The card of a Super Lotto line: all red balls and all blue ones.</summary>
public class UISuperLottoStraightInputNumberItem() : UILotteryInputCard(PathDefine.UISuperLottoInputNumberItemPath)
{
    private static readonly BallGroup S_Reds = new("InputNumberParent1", LottoDataMgr.mAllnputNumbers, 0, LotteryHits.Reds);
    /// <summary>
    /// The blue ball's place follows the reds: with six reds they take places 0 to 5 and it takes
    /// place 6.
    /// </summary>
    private static readonly BallGroup S_Blue = new("InputNumberParent2", LottoDataMgr.mAlSpeciallnputNumbers, LotteryHits.Reds, 1);

    protected override BallGroup[] GroupsFor(int places) => [S_Reds, S_Blue];

    protected override List<int> DipLine() => LottoDataMgr.GetLuckyDipLine();

    protected override void ShowBall(
        UILotteryInputCell cell, BallGroup group, int number, Action<UILotteryInputCell> onClick, bool isPicked)
    {
        var ball = (UISuperLottoInputNumberItem)cell;
        ball.ShowSuperPickInputNumberView(number, PickInputNumberType.SwitchButton, group == S_Blue, onClick, isPicked);
    }
}
