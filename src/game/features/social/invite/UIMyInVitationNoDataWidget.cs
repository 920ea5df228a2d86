/*
 * Fills the content area when a list of invitations has come back empty. The button's badge and
 * the sentence are drawn from InviteDataMgr just before the widget becomes visible, so data that
 * arrives later shows at the next opening.
 */
namespace Qel.Brenlo;

/// <summary>Stands in place of an empty list of invitations, and offers to make one.</summary>
public class UIMyInVitationNoDataWidget : UIBaseWidget
{
    [Element] private UIInviteNowView m_InviteNow = null!;
    [Element] private Text m_TipText = null!;

    public static UIMyInVitationNoDataWidget? ShowMyInvitation_NoData(UIBasePage parentPage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIMyInVitationNoDataWidget>(NameDefine.UIMyInVitationNoDataWidgetName,
            PathDefine.UIMyInVitationNoDataWidgetPath, parentPage, parent);

    protected override void RegisterButtonEvent() => m_InviteNow.Invites += UIInviteNewUserRegisterShareView.Share;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_InviteNow.ShowView(InviteDataMgr.S_Instance.mInviteTipResponse);
        // While no earnings are known, a sentence without a sum is used.
        m_TipText.Value = InviteDataMgr.S_Instance.mMyInviteResponse is { } earnings
            ? Say("@Invite_NoDataTip", QelCommon.HandleCurrencyDisplay(earnings.invitedMoney / 100, 2))
            : Say("@Invite_NoDataTip2");
    }
}
