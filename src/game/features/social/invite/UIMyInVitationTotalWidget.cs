/*
 * Feeds the paged list of the base with the sums earned. The pager asks through RequestPage, and
 * the ResponseGetMyInvited message brings the records to OnPage. The page listens to the same
 * message to refresh the totals on its tabs.
 */
namespace Qel.Brenlo;

/// <summary>Every sum that inviting has earned.</summary>
public class UIMyInVitationTotalWidget : UIMyInVitationListWidget<MoneyReocrdModel>
{
    public static UIMyInVitationTotalWidget? ShowMyInvitation_Total(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIMyInVitationTotalWidget>(NameDefine.UIMyInVitationTotalWidgetName,
            PathDefine.UIMyInVitationTotalWidgetPath, parentPage, parent);

    /// <summary>
    /// Time, title and sum together stand for a record's identity.
    /// </summary>
    protected override object? IdOf(MoneyReocrdModel row) => (row.createdAt, row.title, row.money);

    /// <summary>
    /// The page number goes first here, the reverse of the friends' request.
    /// </summary>
    protected override void RequestPage(int page) => InviteModuleManager.RequestGetMyInvited(page, Pager.pageItemCount);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_SecondButton.Clicked += APPFunctionJumpManager.S_Instance.EntryWithdraw;
        mPager.WithRows<UIMyInvitationTotalItem>(PathDefine.UIMyInvitationTotalItemPath, static (row, record) => row.ShowItemView(record));
    }

    protected override void RegistEventMessage() =>
        Listen<MyInviteResponse?, HttpErrorResponse?, int>(UIEventUsage.ResponseGetMyInvited,
            (_, earnings, error, _) => OnPage(earnings?.moneyRecords, error));
}
