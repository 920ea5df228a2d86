/*
 * Builds a straight line's card from one group of digits per place, so the same digit may be
 * picked in several places. Lucky dips take their numbers from SuperPickDataMgr.
 */
namespace Qel.Brenlo;

/// <summary>The card of a straight line: a column of digits for each place.</summary>
public class UISuperPickStraightInputNumberItem() : UILotteryInputCard(PathDefine.UISuperPikeInputNumberItemPath)
{
    /// <summary>
    /// Three places give InputNumberParent1 to InputNumberParent3, for places 0 to 2; the node
    /// names count from 1.
    /// </summary>
    protected override BallGroup[] GroupsFor(int places) => [.. Enumerable.Range(0, places).Select(ColumnOf)];

    protected override List<int> DipLine() => SuperPickDataMgr.GetLuckyDipNumber(SuperPickDataMgr.GetCurPickNumber);

    protected override void Report(PickOperateEnum operation)
    {
        if (operation == PickOperateEnum.Random)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_number_Use_lucky_machine_selectionEvent);
        else if (operation == PickOperateEnum.Comfirm)
        {
            // Confirming reports two events, a lucky dip one.
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_manuallyEvent);
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_number_Click_on_the_OK_buttonEvent);
        }
        base.Report(operation);
    }

    private static BallGroup ColumnOf(int place) =>
        new($"InputNumberParent{place + 1}", SuperPickDataMgr.mAllnputNumbers, place, Places: 1);
}
