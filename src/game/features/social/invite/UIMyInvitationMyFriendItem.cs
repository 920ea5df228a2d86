/*
 * Fills a row of the friends' list and picks one of three states from status and completion time.
 * A friend still at his tasks gets a button in place of the state text; pressing it requests those
 * tasks, and the answer reaches the list widget as a message.
 */
namespace Qel.Brenlo;

/// <summary>An invited friend: done, not counted, or still at his tasks.</summary>
public class UIMyInvitationMyFriendItem : EnhancedScrollerCellView
{
    [Element] private Graphic m_Stripe = null!;
    [Element] private Text m_NameText = null!;
    [Element] private Text m_DateText = null!;
    [Element] private Text m_StateText = null!;
    [Element] private Button m_ViewProgressButton = null!;
    [Element] private Text m_ViewProgressText = null!;
    [Element] private SceneObject m_ProgressImage = null!;

    /// <summary>
    /// Kept for the click handler, which is attached once and must follow the friend now shown.
    /// </summary>
    private long mFriend;

    public void ShowItemView(InviteRecordModel record)
    {
        mFriend = record.uid;
        m_Stripe.Enabled = dataIndex % 2 == 0;
        m_NameText.Tags = false;
        m_NameText.Value = record.username ?? "";
        m_DateText.Value = QelCommon.DataTimeFormat(record.createdAt);

        var isValid = record.status == InvitedUserStatus.Valid;
        // A valid friend with completedAt 0 is busy; with 1 or more he has succeeded. Another
        // status fails, whatever the time.
        var isBusy = isValid && record.completedAt < 1;
        m_StateText.Object.Active = !isBusy;
        m_ViewProgressButton.Object.Active = isBusy;
        m_StateText.Value = Say(isValid ? "@MyInvitation_Friend_Success" : "@MyInvitation_Friend_Fail");
        m_StateText.Color = ColorExpand.HtmToColor(isValid ? "#7eff7eff" : "#ff3737ff");

        // With no data, or showProgress 0, a busy friend's button stays visible but cannot be
        // pressed.
        var isOpen = InviteDataMgr.S_Instance.mInviteFriendInfor is { showProgress: not 0 };
        m_ViewProgressButton.Interactable = m_ProgressImage.Active = isOpen;
        m_ViewProgressText.Value = isOpen ? Say("@Invite_ViewProcess") + " >" : Say("@Invite_NotCompleteTask");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_ViewProgressButton.Clicked += () => InviteModuleManager.RequestGetInviteMission(mFriend);
    }
}
