/*
 * Draws one tab with its title and total, and reports a press with its own menu value. The page
 * supplies value, selection and callback through ShowItemView, then calls UpdateSelectMenu on a
 * switch and UpdateMenuView when earnings arrive.
 */
namespace Qel.Brenlo;

/// <summary>A tab of the player's invitations, with its total.</summary>
public class UIMyInvitationMenuItem : Component
{
    [Element] private Image m_MenuSelect = null!;
    [Element] private Image m_MenuNoSelect = null!;
    [Element] private Text m_MenuText = null!;

    private MyInviteMenuEnum mMyInviteMenuEnum;
    private Action<MyInviteMenuEnum>? mClickCallback;

    public void ShowItemView(MyInviteMenuEnum menu, MyInviteMenuEnum selected, Action<MyInviteMenuEnum> clickCallback)
    {
        mMyInviteMenuEnum = menu;
        mClickCallback = clickCallback;
        // A horizontal scale of -1 mirrors the picture for the friends' tab.
        m_MenuSelect.Rect.Scale = new(menu == MyInviteMenuEnum.MyFriend ? -1 : 1, 1);
        UpdateSelectMenu(selected);
        UpdateMenuView();
    }

    public void UpdateSelectMenu(MyInviteMenuEnum selected)
    {
        m_MenuSelect.Enabled = selected == mMyInviteMenuEnum;
        m_MenuNoSelect.Enabled = selected != mMyInviteMenuEnum;
    }

    /// <summary>Both totals come with the earnings.</summary>
    public void UpdateMenuView()
    {
        var earnings = InviteDataMgr.S_Instance.mMyInviteResponse;
        var isFriends = mMyInviteMenuEnum == MyInviteMenuEnum.MyFriend;
        var title = Say(isFriends ? "@Invite_MyInvitation_MyFriendTitle" : "@Invite_MyInvitation_TotalRewardTitle");
        // A dash stands in until earnings are known; friends show a count, the other tab dollars.
        var total = earnings is null ? "–"
            : isFriends ? $"{earnings.count}"
            : $"$ {QelCommon.HandleCurrencyDisplay(earnings.totalMoney, 2)}";
        m_MenuText.Value = $"{title} \n {total}";
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        // The fields are read at the moment of the press, so one handler serves later ShowItemView
        // calls too.
        Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke(mMyInviteMenuEnum);
    }
}
