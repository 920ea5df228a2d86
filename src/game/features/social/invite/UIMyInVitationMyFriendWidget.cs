/*
 * Feeds the paged list of the base with invited friends. The pager asks through RequestPage, the
 * answer comes back as a ResponseInvite message, and OnPage hands its rows to the pager or runs
 * the no-data action when the list stays empty. A row can ask for its friend's tasks; that answer
 * is heard here as well and opens the window that shows them.
 */
namespace Qel.Brenlo;

/// <summary>Every friend who has entered the player's code.</summary>
public class UIMyInVitationMyFriendWidget : UIMyInVitationListWidget<InviteRecordModel>
{
    public static UIMyInVitationMyFriendWidget? ShowMyInvitation_Friend(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIMyInVitationMyFriendWidget>(NameDefine.UIMyInVitationMyFriendWidgetName,
            PathDefine.UIMyInVitationMyFriendWidgetPath, parentPage, parent);

    protected override object? IdOf(InviteRecordModel row) => row.uid;

    protected override void RequestPage(int page) => InviteModuleManager.RequestInviteFriendRecord(Pager.pageItemCount, page);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_SecondButton.Clicked += UIInviteNewUserRegisterShareView.Share;
        // The pager is made in GetUIComponentReference, which therefore has to run before this.
        mPager.WithRows<UIMyInvitationMyFriendItem>(PathDefine.UIMyInvitationMyFriendItemPath, static (row, friend) => row.ShowItemView(friend));
    }

    protected override void RegistEventMessage()
    {
        Listen<InviteResponse?, HttpErrorResponse?>(UIEventUsage.ResponseInvite, OnResponseGetMyFriend);
        Listen<ResponseModelOfListOfInviteMissionResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseInviteMission, OnResponseInviteMission);
    }

    private void OnResponseGetMyFriend(int messageId, InviteResponse? friends, HttpErrorResponse? error) => OnPage(friends?.list, error);

    private static void OnResponseInviteMission(
        int messageId, ResponseModelOfListOfInviteMissionResponse? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // An empty or missing list of tasks opens no window.
        if (response?.data is { Count: > 0 } tasks)
            UIinvitePotentialFriendProcessPopwindow.ShowProcessPopWindow(tasks);
    }
}
