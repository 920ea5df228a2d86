/*
 * Shows one notice or message in a pop-up window, with its prize, its buttons and its clickable
 * words. Both public methods end in Show, which keeps the message in mMessageDetailModel before it
 * fills the window; the buttons and the link handler read that field when they are clicked.
 * Receiving a prize only sends a request here, and the window closes when the reward event brings
 * balances.
 */
using System.Text.RegularExpressions;

namespace Qel.Brenlo;

/// <summary>The text of a notice or a message. A message may hold a prize, words to copy, and a link.</summary>
public class UIInBoxDetailPopWindow : UIBasePopWindowTweenEffect
{
    /// <summary>
    /// ShowText writes these ids into the link marks and OnLinkClick reads them back, so both sides
    /// must keep the same numbers.
    /// </summary>
    private const int S_CopyLink = 1;
    private const int S_JumpLink = 2;

    [Element] private Button m_onClose = null!;
    [Element] private Text m_InboxDetailedTitle = null!;
    [Element] private Text m_LetterTitleContent = null!;
    [Element] private SceneObject m_PrizeInfoObj = null!;
    [Element] private SceneObject m_ParentContent = null!;
    [Element] private ScrollView m_DetailContent = null!;
    [Element] private Text m_ContentImg = null!;
    [Element] private LinkText m_InlinContent = null!;
    [Element] private Button m_ReceiveButton = null!;
    [Element] private Button m_ConfirmButton = null!;
    [Element] private Text m_ReceiveButtonText = null!;

    private MessageDetailModel mMessageDetailModel = new();
    private List<UIInBoxRewardItem> mAllPrizeItems = [];
    private string mCopyContent = "";

    /// <summary>A notice reads like a message without prize and link.</summary>
    public void ShowNoticeDetailView(NoticeInfoModel notice) =>
        Show("@announcement", new() { title = notice.description, content = notice.content, clickType = ClickType.None });

    public void ShowMessageDetailView(MessageDetailModel message) => Show("@inboxBtn", message);

    protected override void RegisterButtonEvent()
    {
        m_onClose.ClickedAfterDraw(AdvertHomeLocation.MessageRewarkTipClose, () => HidePopWindow());
        m_ConfirmButton.ClickedAfterDraw(AdvertHomeLocation.MessageRewarkTipConfirm, () => HidePopWindow(Jump));
        m_ReceiveButton.ClickedWhileOpen(this, () => MessageMuduleManager.RequestMessageReceiveAward(mMessageDetailModel.id));
        m_InlinContent.LinkClicked += OnLinkClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AccountMemberInfo?, HttpErrorResponse?>(UIEventUsage.ResponseGetMessageReward, OnResponseGetMessageReward);
        ListenToLateOrders(() => HidePopWindow(), RequestPaths.GetMessageReceiveAwardUrl);
    }

    private void Show(string heading, MessageDetailModel message)
    {
        mMessageDetailModel = message;
        m_InboxDetailedTitle.Value = Say(heading);
        m_LetterTitleContent.Value = message.title ?? "";
        ShowPrize(message);
        // The pattern matches only text that starts with '{'. A null, empty or plain clickValue is
        // not parsed and gives no marks, so the message shows as ordinary text.
        var marks = message.clickValue is ['{', ..] value ? SerializeManager.DeserializeObject<ClickValue>(value) : null;
        ShowText(message.content ?? "", marks);
        m_DetailContent.Position = new(0, 1);
        NoticeMuduleManager.RequestGetCommonVersion();
    }

    private void ShowPrize(MessageDetailModel message)
    {
        var hasPrize = message.hasPrize == 1;
        // Either sign is enough to count as received. With hasPrize 1, receiveTime 0 and status
        // Unread, the receive button shows and the confirm button hides.
        var isReceived = hasPrize && (message.receiveTime >= 1 || message.status == UserMsgStatus.Received);
        m_PrizeInfoObj.Active = hasPrize;
        // The text area gives up height to the prize: 284 with one, 435 without.
        m_DetailContent.Rect.SetSizeDataXY(482, hasPrize ? 284 : 435);
        m_ReceiveButton.Object.Active = hasPrize && !isReceived;
        m_ConfirmButton.Object.Active = !m_ReceiveButton.Object.Active;
        m_ConfirmButton.ShowSprite(isReceived ? SpritePathDefine.ButtonHuiseSpritePath : SpritePathDefine.BigButton_ziseSpritePath);
        m_ReceiveButtonText.Value = Say(isReceived ? "@Received" : message.clickType == ClickType.ExchangeCodePage ? "@gotoNow" : "@Sure");
        mAllPrizeItems = m_ParentContent.Items<UIInBoxRewardItem>(hasPrize ? 1 : 0, PathDefine.UIInBoxRewardItemPath);
        mAllPrizeItems.ForEach(item => item.ShowItemView(message));
    }

    private void ShowText(string content, ClickValue? marks)
    {
        var copy = marks?.boldStr ?? "";
        var jump = marks?.jumpStr ?? "";
        // Both words must be filled, because an empty alternative in the pattern below would match
        // at every position. Only the word to copy has to occur in the content.
        var hasLinks = copy.Length > 0 && jump.Length > 0 && content.Contains(copy);
        m_ContentImg.Object.Active = !hasLinks;
        m_InlinContent.Object.Active = hasLinks;
        if (!hasLinks)
        {
            m_ContentImg.Value = content;
            return;
        }
        mCopyContent = copy;
        // With the words "AB12" and "shop", "Use AB12 in shop" becomes "Use [-1#AB12] in
        // [-2#shop]". Escaping makes signs such as "." or "+" in the words match literally.
        var marked = Regex.Replace(content, $"{Regex.Escape(copy)}|{Regex.Escape(jump)}",
            word => $"[-{(word.Value == copy ? S_CopyLink : S_JumpLink)}#{word.Value}]");
        // Spaces are exchanged only after the matching, as the words are searched with their plain
        // spaces. mCopyContent keeps plain spaces for the clipboard.
        m_InlinContent.Value = marked.Replace(' ', '\u00A0');
    }

    private void OnLinkClick(string name, int id)
    {
        ApplicationManager.LogDebug($"name:{name},id:{id}");
        if (id == S_JumpLink)
        {
            Jump();
            return;
        }
        APPFunctionJumpManager.S_Instance.CopyText(mCopyContent);
        Tell("@CopySuccse");
    }

    private void Jump() =>
        APPFunctionJumpManager.JumpTo(mMessageDetailModel.clickType, mMessageDetailModel.clickValue);

    private void OnResponseGetMessageReward(int messageId, AccountMemberInfo? balances, HttpErrorResponse? error)
    {
        // Missing balances mean failure: the player is told why and the window stays open.
        if (balances is null)
            Tell(error?.message ?? "@SystemBusy");
        else
            HidePopWindow();
    }
}
