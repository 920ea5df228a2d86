/*
 * Runs the inbox with its two tabs on one shared pager and scroller. SwitchMenu sets the current
 * tab, shows the entries already held and restarts the pager, which asks for pages through
 * RequestPage. Answers come back as events: OnPage gives them to the pager, copies the pager's
 * entries to the data managers and then updates dots and buttons. A click on a row opens the
 * detail window, at once or after its content has been fetched.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Notices to everybody on one tab, the player's own messages on the other.</summary>
public class UIInBoxPopWindow : UIBasePopWindowTweenEffect
{
    /// <summary>A list of so few rows leaves room for a picture.</summary>
    private const int S_RowsAboveMailbox = 3;

    [Element] private Button m_onClose = null!;
    [Element] private Button m_OnNotification = null!;
    [Element] private Button m_OnMessages = null!;
    [Element] private Button m_onDeleteLetters = null!;
    [Element] private Button m_onAllReadLetters = null!;
    [Element] private SceneObject m_redPointPublic = null!;
    [Element] private SceneObject m_redPointPrivate = null!;
    [Element] private SceneObject m_OperateContent = null!;
    [Element] private SceneObject m_panelHaveNoData = null!;
    [Element] private SceneObject m_Mailbox = null!;
    [Element] private LayoutRect m_UIEnhancedScroller = null!;
    [Element] private RecyclingList m_Scroller = null!;

    /// <summary>
    /// Decides which request RequestPage sends, which answers OnPage accepts and which type the
    /// pager's entries have. It must change together with the pager's content.
    /// </summary>
    private InBoxViewMenuEnum mCurInBoxViewMenu;

    /// <summary>The notices or messages of the tab that shows; the other one begins anew when it is chosen.</summary>
    private Pager<object> mPager = null!;

    /// <summary>The list that is awaited shows what "delete all" has left.</summary>
    private bool mIsAfterDeletion;

    private bool IsMessages => mCurInBoxViewMenu == InBoxViewMenuEnum.Message;

    /// <summary>Shows a tab from its first page.</summary>
    public void ShowInBoxView(InBoxViewMenuEnum menuEnum)
    {
        // Forgetting the current tab keeps SwitchMenu from returning early when the window opens
        // on the tab it showed last.
        mCurInBoxViewMenu = InBoxViewMenuEnum.None;
        SwitchMenu(menuEnum);
        // Mail may have come since the home page asked.
        NoticeMuduleManager.RequestGetCommonVersion();
    }

    protected override void GetUIComponentReference() =>
        mPager = new Pager<object>(m_Scroller, RequestPage) { PageSize = MessageMuduleManager.PageSize, IdOf = IdOf }
            .WithRows<UIInBoxItem>(PathDefine.UIInBoxItemPath, static (row, entry) =>
            {
                // The pager holds plain objects, so the type of the entry picks the overload.
                // Whatever is not a message must be a notice, or the cast fails.
                if (entry is MessageDetailModel message)
                    row.ShowItemView(message, OnMessageClick);
                else
                    row.ShowItemView((NoticeInfoModel)entry, OnNoticeClick);
            })
            .WithNoData(isEmpty => m_panelHaveNoData.Active = isEmpty);

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        m_OnNotification.Clicked += () => SwitchMenu(InBoxViewMenuEnum.Notice);
        m_OnMessages.Clicked += () => SwitchMenu(InBoxViewMenuEnum.Message);
        m_onAllReadLetters.Clicked += MessageMuduleManager.RequestMessageReadAll;
        m_onDeleteLetters.Clicked += OnDeleteClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfListOfNoticeInfoModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetNoticeList,
            (_, page, error) => OnPage(InBoxViewMenuEnum.Notice, page?.data, error));
        Listen<ResponseModelOfListOfMessageDetailModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetMessageList,
            (_, page, error) => OnPage(InBoxViewMenuEnum.Message, page?.data, error));
        Listen<HttpErrorResponse?, ResponseModelOfNoticeInfoModel?>(UIEventUsage.ResponseGetNoticeDetail,
            (_, error, detail) => OnDetail(detail?.data, error, ShowNotice));
        Listen<HttpErrorResponse?, ResponseModelOfMessageDetailModel?>(UIEventUsage.ResponseGetMessageDetail,
            (_, error, detail) => OnDetail(detail?.data, error, ShowMessage));
        // A received prize changes how a row looks but not which rows there are, so the list is
        // drawn again where it stands, without a new request.
        Listen<AccountMemberInfo?, HttpErrorResponse?>(UIEventUsage.ResponseGetMessageReward,
            (_, _, _) => m_Scroller.Reload(keepPosition: true));
        Listen<HttpErrorResponse?>(UIEventUsage.ResponseGetMessageReadAll, OnAllRead);
        Listen<HttpErrorResponse?>(UIEventUsage.ResponseGetMessageDeleteAll, OnAllDeleted);
        Listen<BadgeModel>(UIEventUsage.ResponseGetCommonData, (_, _) => ShowDotsAndButtons());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Both stores and the pager are emptied when the window goes, so the next opening does not
        // start from old entries.
        NoticeDataMgr.mAllReceiveNotices.Clear();
        MessageDataMgr.ClearData();
        mPager.Clear();
    }

    private static object? IdOf(object entry) => entry is MessageDetailModel message ? message.id : ((NoticeInfoModel)entry).id;

    private static UIInBoxDetailPopWindow? OpenDetail() => UIPageManager.ShowPopWindow<UIInBoxDetailPopWindow>();

    private static void ShowNotice(NoticeInfoModel notice) => OpenDetail()?.ShowNoticeDetailView(notice);

    private static void ShowMessage(MessageDetailModel message) => OpenDetail()?.ShowMessageDetailView(message);

    private static void OnNoticeClick(NoticeInfoModel notice)
    {
        // An entry may come without its content. Then the detail is requested, and OnDetail opens
        // the window when the answer arrives.
        if (string.IsNullOrEmpty(notice.content))
            NoticeMuduleManager.RequestGetNoticeDetail(notice.id);
        else
            ShowNotice(notice);
    }

    private static void OnMessageClick(MessageDetailModel message)
    {
        if (string.IsNullOrEmpty(message.content))
            MessageMuduleManager.RequestGetMessageDetail(message.id);
        else
            ShowMessage(message);
    }

    private static void OnDeleteClick()
    {
        // Without a prize left to receive, everything is deleted without a question and without a
        // range of ids.
        if (!MessageDataMgr.mIsContainUnReceiveLetter)
        {
            MessageMuduleManager.RequestMessageDeleteAll();
            return;
        }
        // The newest comes first.
        var newest = MessageDataMgr.mAllMessage[0].id;
        // Both ids are read before the question is put, so a page that arrives while it is open
        // does not change the range. Indexing needs at least one message in the list.
        var oldest = MessageDataMgr.mAllMessage[^1].id;
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", "@DeleteMessageUnReceive", "@confirm", "@cancel",
            () => MessageMuduleManager.RequestMessageDeleteAll(oldest, newest), null, true, isCancelWanted: true);
    }

    private void SwitchMenu(InBoxViewMenuEnum menu)
    {
        if (menu == mCurInBoxViewMenu)
            return;
        // Comes before the rest, since IsMessages and RequestPage go by this field.
        mCurInBoxViewMenu = menu;
        m_OnMessages.Object.Get<Graphic>()!.Color = Color.White.WithAlpha(IsMessages ? 1 : 0);
        m_OnNotification.Object.Get<Graphic>()!.Color = Color.White.WithAlpha(IsMessages ? 0 : 1);
        (m_UIEnhancedScroller.Position, m_UIEnhancedScroller.SizeDelta) = IsMessages
            ? (new Vector2(0, 11), new Vector2(534, 622))
            : (new Vector2(0, -31), new Vector2(534, 700));
        // Entries held from before fill the list at once, while the first page is fetched anew.
        IEnumerable<object> known = IsMessages ? MessageDataMgr.mAllMessage : NoticeDataMgr.mAllReceiveNotices;
        // Stays hidden until OnPage knows how many rows there are.
        m_Mailbox.Active = false;
        mPager.Ahead = IsMessages ? 4 : 6;
        // The other tab's entries must go before the known ones are added. A mixed list would
        // break the casts in KeepEntries.
        mPager.Clear();
        mPager.Items.AddRange(known);
        m_Scroller.Reload();
        mPager.Restart();
        ShowDotsAndButtons();
    }

    private void ShowDotsAndButtons()
    {
        // Reads the data managers, not the pager, so new entries must be stored there before this
        // is called. Both dots are set on either tab, to point to news on the other one.
        m_redPointPublic.Active = NoticeDataMgr.mIsConTainNewNotice;
        m_redPointPrivate.Active = MessageDataMgr.mIsConTainNewMessage;
        m_OperateContent.Active = IsMessages;
        m_onAllReadLetters.Object.Active = MessageDataMgr.mIsContainUnReadLetter;
        m_onDeleteLetters.Object.Active = MessageDataMgr.mAllMessage.Count > 0;
    }

    private void ShowChanges()
    {
        m_Scroller.Reload(keepPosition: true);
        ShowDotsAndButtons();
    }

    private void RequestPage(int page)
    {
        if (IsMessages)
            MessageMuduleManager.RequestGetMessageList(mPager.PageSize, page);
        else
            NoticeMuduleManager.RequestGetNoticeList(mPager.PageSize, page);
    }

    private void OnPage(InBoxViewMenuEnum menu, IReadOnlyCollection<object>? entries, HttpErrorResponse? error)
    {
        // A page asked for before the player changed tabs may arrive afterwards. It is dropped, or
        // notices would land among the messages.
        if (menu != mCurInBoxViewMenu)
            return;
        mPager.Take(entries, error);
        // Needs the merged list from Take, and comes before the dots and buttons, which depend on
        // what is stored.
        KeepEntries();
        ShowDotsAndButtons();
        // After a failure mIsAfterDeletion stays set, so the next page that succeeds can still
        // tell of the prizes left.
        if (error is not null)
            return;
        // Three rows or fewer, also none, show the picture; a fourth hides it.
        m_Mailbox.Active = mPager.Items.Count <= S_RowsAboveMailbox;
        if (mIsAfterDeletion && MessageDataMgr.mIsContainUnReceiveLetter)
            Tell("@Inbox_PrizesStay");
        mIsAfterDeletion = false;
    }

    /// <summary>What the list shows is what counts as fetched, also after a refresh of its first pages.</summary>
    private void KeepEntries()
    {
        // The casts hold because the pager carries entries of the current tab only.
        if (IsMessages)
            MessageDataMgr.KeepMessages(mPager.Items.Cast<MessageDetailModel>());
        else
            NoticeDataMgr.KeepNotices(mPager.Items.Cast<NoticeInfoModel>());
    }

    private void OnDetail<T>(T? detail, HttpErrorResponse? error, Action<T> show) where T : class
    {
        // Without a detail no window opens. The player reads the server's message, or a general
        // one if there is no error object.
        if (detail is null)
        {
            Tell(error?.message ?? "@SystemBusy");
            return;
        }
        show(detail);
        // The list lies behind the detail window and is drawn again in place, so the player finds
        // his position when he returns.
        ShowChanges();
    }

    private void OnAllRead(int messageId, HttpErrorResponse? error)
    {
        if (error is null)
            ShowChanges();
        else
            Tell(error.message);
    }

    private void OnAllDeleted(int messageId, HttpErrorResponse? error)
    {
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        // Set before the restart, so that the page which answers it is taken as the result of the
        // deletion.
        mIsAfterDeletion = true;
        mPager.Clear();
        // The first page is fetched instead of showing an empty list, because messages with
        // unreceived prizes can remain.
        mPager.Restart();
    }
}
