/*
 * Lists the machines that SlotTheme knows and opens the page of the one clicked. Each opening of
 * the list fills the items and asks the server for the configuration, which SlotMachineDataMgr
 * stores and the click handler requires.
 */
namespace Qel.Brenlo;

/// <summary>The slot machines to choose from.</summary>
public class UISlotMachineListPage : UIBaseChangePage
{
    [Element] private SceneObject m_SlotListContent = null!;

    public List<SlotMachineType> mAllSlotMachines { get; } = [.. SlotTheme.All.Select(static theme => theme.Type)];

    public List<UISlotMachineListItem> mAllUISlotMachineListItem { get; } = [];

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIDynamicListHelper.GetMatchUIItems(m_SlotListContent, mAllSlotMachines.Count, PathDefine.UISlotMachineListItemPath,
            item => mAllUISlotMachineListItem.Add(item.GetAddComponentEx<UISlotMachineListItem>()!));
        // Items and machines are matched by position, so the cards follow the order of
        // SlotTheme.All.
        foreach (var (item, machine) in mAllUISlotMachineListItem.Zip(mAllSlotMachines))
            item.ShowSlotMachineItem(machine, OnSlotMachineItemClick);
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(static () => true);
        m_SlotListContent.FillFrom(SlotMachineModuleManager.RequestGetSlotMachineConfigure);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Slot_MachineListHone);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.Slot, false);
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private static void OnSlotMachineItemClick(SlotMachineType type, UISlotMachineListItem item)
    {
        // Until the configuration has arrived, or after its request has failed, a click only
        // brings a message, because a machine has no symbols or stakes without it.
        if (SlotMachineDataMgr.mCurSlotMachine is null)
            Tell("@SystemBusy");
        else if (SlotTheme.Of(type) is { } theme)
            (UIPageManager.OpenChangePage(theme.Page, theme.PageName, theme.PagePath) as UISlotMachineBasePage)?.ShowSlotMachine(type);
    }
}
