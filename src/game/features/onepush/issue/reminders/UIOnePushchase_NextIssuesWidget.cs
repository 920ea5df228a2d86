/*
 * Offers the next issue of a product: a reminder while its booking time runs, and entry into it
 * afterwards. ShowIssuse checks that there is a next issue, then shows the widget and starts the
 * clock. ShowTime works out the phase from the record, and keeps it in mIsShowJoinNow, which the
 * button's handler reads to decide between entering and switching the reminder.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>After a draw or a cancellation: a reminder of the next issue while there is time for one, then the way into it.</summary>
public class UIOnePushchase_NextIssuesWidget : UIOnePushchaseClockPart
{
    private const float FullHeight = 196;
    private const float LowHeight = 149;

    [Element] private Text m_TipText = null!;
    [Element] private Button m_ParticipateNowButton = null!;
    [Element] private Text m_ParticipateText = null!;
    [Element] private SceneObject m_BgImage = null!;

    private bool mIsShowJoinNow;

    public static UIOnePushchase_NextIssuesWidget? GetNextIssuseView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchase_NextIssuesWidget>(page, parent);

    /// <summary>Hides when the product has no next issue.</summary>
    public void ShowIssuse()
    {
        // The pattern fails for a missing record as well as for an id below 1, so both hide the
        // widget.
        if (Record is not { currentIssueId: >= 1 })
        {
            HidePage();
            return;
        }
        ShowPage();
        StartClock();
    }

    protected override void RegisterButtonEvent() => m_ParticipateNowButton.Clicked += OnParticipateNowClick;

    protected override void RegistEventMessage() =>
        Listen<bool, bool, int>(UIEventUsage.ResponseOnePushRemain, (_, isSuccess, _, issueId) =>
        {
            // The label is refreshed after a failure too, and for any issue's answer; the message
            // appears only if the failed answer is about the next issue.
            ShowTime();
            if (!isSuccess && issueId == Record?.currentIssueId)
                Tell("@SystemBusy");
        });

    protected override void ShowTime()
    {
        if (Record is not { } record)
            return;
        var booking = Until(record.currentBookEndTime);
        // Zero time left already counts as over. The click uses this stored value, so it does what
        // the button's text last said.
        mIsShowJoinNow = booking <= TimeSpan.Zero;
        m_ParticipateText.Value = mIsShowJoinNow ? Say("@OnePushcha_JoinNow") : UIOnePushchasePreViewWidget.RemindLabel;
        m_TipText.Value = mIsShowJoinNow
            ? Say("@OnePushcha_JoinNowTip", $" {record.currentIssue}")
            : $"{Say("@OnePushcha_NextIssuseTip")} {DateTime_Ex.TimeSpanFormat_HMS(booking, ":")}";

        // Between the last reminder and the sale there is only the button.
        m_BgImage.Active = !mIsShowJoinNow || Until(record.currentStartTime) <= TimeSpan.Zero;
        // With booking over and the sale five minutes away, the background is off and the height
        // is 149; once the start time is reached it is 196 again.
        var height = m_BgImage.Active ? FullHeight : LowHeight;
        // Both values come from the same two constants, so exact comparison works, and the page is
        // told to lay out anew only on a real change.
        if (height == Height)
            return;
        Height = height;
        NotifyHeightChange();
    }

    private void OnParticipateNowClick()
    {
        if (mIsShowJoinNow && Record is { } record)
        {
            /// <summary>
            /// The entry request is given no id, so the state has to point at the next issue before
            /// it is sent.
            /// </summary>
            State.UpdateIssuseAndPubid(record.currentIssueId, record.pubId);
            TreasureSocketClient.Instance.RequestEntryTreasureMainPage(true, true);
        }
        else if (APPFunctionJumpManager.TryOpenNotify(null, null))
            UIOnePushchasePreViewWidget.OnRemainClick();
    }
}
