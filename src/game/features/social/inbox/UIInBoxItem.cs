/*
 * Fills one row of the inbox list from a notice or a message. Both ShowItemView methods reduce
 * their model to the same few values for Show, which also stores what a click should do.
 */
namespace Qel.Brenlo;

/// <summary>A notice or a message in the list.</summary>
public class UIInBoxItem : EnhancedScrollerCellView
{
    [Element] private Image m_StateImage = null!;
    [Element] private Text m_MsgTime = null!;
    [Element] private Text m_MsgTitle = null!;
    [Element] private SceneObject m_GiftIcon = null!;
    [Element] private SceneObject m_redPoint = null!;

    private Action? mClickCallback;

    public void ShowItemView(NoticeInfoModel notice, Action<NoticeInfoModel> click) =>
        Show(notice.description, notice.status, notice.createdAt, hasGift: false, () => click(notice));

    /// <summary>
    /// The gift shows only while a prize is still to be fetched; a receiveTime above 0 removes it.
    /// </summary>
    public void ShowItemView(MessageDetailModel message, Action<MessageDetailModel> click) =>
        Show(message.title, message.status, message.createdAt, message is { hasPrize: 1, receiveTime: 0 }, () => click(message));

    protected override void OnCreated()
    {
        base.OnCreated();
        // Subscribed once per row. It looks up mClickCallback at the click, so a row filled again
        // acts for its newest entry.
        Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke();
    }

    private void Show(string? title, UserMsgStatus status, long createdAt, bool hasGift, Action click)
    {
        var isUnread = status == UserMsgStatus.Unread;
        m_MsgTitle.Value = title ?? "";
        m_GiftIcon.Active = hasGift;
        m_redPoint.Active = isUnread;
        mClickCallback = click;
        m_StateImage.ShowSprite(isUnread ? SpritePathDefine.InBox_inbox_guanbiPath : SpritePathDefine.InBox_inbox_dakaiPath);
        // Counts calendar days, not spans of 24 hours: mail from 23:50 seen at 00:10 gives 1,
        // "yesterday". A date ahead of the clock counts as today.
        var days = (DateTime_Ex.Now.Date - DateTime_Ex.ToLocal(DateTime.UnixEpoch.AddSeconds(createdAt)).Date).Days;
        m_MsgTime.Value = days switch
        {
            <= 0 => Say("@todayTxt"),
            1 => Say("@yesterdayTxt"),
            _ => Say("@ndayAgoTxt", days),
        };
    }
}
