/*
 * Ties the shared table widget to Super Pick's state. Lines, the table index and the play type are
 * read from SuperPickDataMgr each time, so after a change there it is enough to draw again. The
 * play type also decides the lucky dip's event and which input window opens.
 */
namespace Qel.Brenlo;

/// <summary>The tables of Super Pick's current play type.</summary>
public class UISuperPickSelectNumberWidget() : UILotterySelectWidget(
    PathDefine.UISuperPickSelectNumberMenuItemPath, PathDefine.UISuperPickSelectNumberTableItemPath,
    UIEventUsage.UISuperPickSwitchSelectNumberTable)
{
    protected override LineTables Lines => SuperPickDataMgr.CurTables;

    protected override int TableIndex
    {
        get => SuperPickDataMgr.S_Instance.mCurSuperPickTableIndex;
        set => SuperPickDataMgr.S_Instance.UpdateSelectTableIndex(value);
    }

    protected override string LuckyDipEvent => SuperPickDataMgr.mCurSuperPickMenu switch
    {
        SuperPickMenu.WayBox3 => AppsFlyerEventDefine.Grouping_3_Use_Lucky_PickEvent,
        SuperPickMenu.WayBox6 => AppsFlyerEventDefine.Grouping_6_Use_Lucky_PickEvent,
        _ => AppsFlyerEventDefine.Straight_Pick_Use_Lucky_PickEvent,
    };

    /// <summary>
    /// Redraws after each reply to an order, whether it succeeded or failed, from the tables as
    /// they then stand.
    /// </summary>
    protected override void RegistEventMessage() =>
        Listen<HttpErrorResponse?, ResponseModelOfLotyOrderResponse?>(UIEventUsage.ResponsePickPlaceOrder, (_, _, _) => ShowTables());

    /// <summary>
    /// The count of numbers follows the current play type, so a dipped line fits the table.
    /// </summary>
    protected override List<int> DipLine() => SuperPickDataMgr.GetLuckyDipNumber(SuperPickDataMgr.GetCurPickNumber);

    protected override void OnChooseNumberButtonClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_on_Select_numbers_buttonEvent);
        base.OnChooseNumberButtonClick();
    }

    protected override UILotteryInputPopwindow? OpenInput() => SuperPickDataMgr.mCurSuperPickMenu == SuperPickMenu.Straight
        ? UIPageManager.ShowPopWindow<UISuperPickStraightInputPopwindow>()
        : UIPageManager.ShowPopWindow<UISuperPickWayBoxInputPopwindow>();
}
