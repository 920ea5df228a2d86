/*
 * Opens when the tasks of one friend have arrived, and shows the first few as rows with bars.
 * ShowProcessPopWindow is the way in; when it gets no window, the tasks are not shown. The remind
 * button shares a text and leaves the window open.
 */
namespace Qel.Brenlo;

/// <summary>How far an invited friend is with his tasks.</summary>
public class UIinvitePotentialFriendProcessPopwindow : UIBasePopWindowTweenEffect
{
    /// <summary>
    /// The limit of rows: of 5 tasks the first 3 are shown, of 2 both.
    /// </summary>
    private const int S_MostTasks = 3;

    private List<UIInvitePotentialProcessItem> mAllUIInvitePotentialProcessItems = [];

    [Element] private Button m_ToRemindButton = null!;
    [Element] private Button m_onClose = null!;
    [Element] private SceneObject m_ProcessContent = null!;

    public static void ShowProcessPopWindow(List<InviteMissionResponse> tasks) =>
        UIPageManager.ShowPopWindow<UIinvitePotentialFriendProcessPopwindow>()
            ?.ShowPotentialProcess(tasks);

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        m_ToRemindButton.Clicked += OnInviteRemindClick;
    }

    private static void OnInviteRemindClick() =>
        APPFunctionJumpManager.S_Instance.ShareText(Say("@Invite_ToRemindShareContent"), false, ShareType.CommonShare);

    private void ShowPotentialProcess(List<InviteMissionResponse> tasks)
    {
        mAllUIInvitePotentialProcessItems = m_ProcessContent.Items<UIInvitePotentialProcessItem>(Math.Min(tasks.Count, S_MostTasks),
            PathDefine.UIInvitePotentialProcessItemPath);
        // Zip stops at the shorter side, so tasks beyond the last row are passed over.
        foreach (var (row, task) in mAllUIInvitePotentialProcessItems.Zip(tasks))
            row.ShowItemView(task);
    }
}
