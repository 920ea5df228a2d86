using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Notices to everybody on one tab, the player's own messages on the other.</summary>
public class UIInBoxPopWindow : UIBasePopWindowTweenEffect
{
    private const int pageItemCount = MessageMuduleManager.PageSize;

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

    private InBoxViewMenuEnum mCurInBoxViewMenu;

    // Of the tab that shows: the other one begins anew when it is chosen.
    private bool mIsRequesData;
    private bool mIsFinisheShowAllData;

    /// <summary>The list that is awaited shows what "delete all" has left.</summary>
    private bool mIsAfterDeletion;

    private bool IsMessages => mCurInBoxViewMenu == InBoxViewMenuEnum.Message;

    private int Count => IsMessages ? MessageDataMgr.mAllMessage.Count : NoticeDataMgr.mAllReceiveNotices.Count;

    /// <summary>Shows a tab from its first page.</summary>
    public void ShowInBoxView(InBoxViewMenuEnum menuEnum)
    {
        mCurInBoxViewMenu = InBoxViewMenuEnum.None;
        SwitchMenu(menuEnum);
        // Mail may have come since the home page asked.
        NoticeMuduleManager.RequestGetCommonVersion();
    }

    protected override void GetUIComponentReference()
    {
        var template = m_Scroller.Template(PathDefine.UIInBoxItemPath);
        m_Scroller.Count = () => Count;
        m_Scroller.SizeOf = _ => template?.Rect.Size.Y ?? 0;
        m_Scroller.RowFor = index => m_Scroller.Row<UIInBoxItem>(template, row =>
        {
            if (IsMessages)
                row.ShowItemView(MessageDataMgr.mAllMessage[index], OnMessageClick);
            else
                row.ShowItemView(NoticeDataMgr.mAllReceiveNotices[index], OnNoticeClick);
        });
        m_Scroller.Scrolled += (_, _, _) => OnScrollValueChange();
    }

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
            (_, page, error) => OnPage(InBoxViewMenuEnum.Notice, page?.data.Count, error));
        Listen<ResponseModelOfListOfMessageDetailModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetMessageList,
            (_, page, error) => OnPage(InBoxViewMenuEnum.Message, page?.data.Count, error));
        Listen<HttpErrorResponse?, ResponseModelOfNoticeInfoModel?>(UIEventUsage.ResponseGetNoticeDetail,
            (_, error, detail) => OnDetail(detail?.data, error, ShowNotice));
        Listen<HttpErrorResponse?, ResponseModelOfMessageDetailModel?>(UIEventUsage.ResponseGetMessageDetail,
            (_, error, detail) => OnDetail(detail?.data, error, ShowMessage));
        Listen<AccountMemberInfo?, HttpErrorResponse?>(UIEventUsage.ResponseGetMessageReward,
            (_, _, _) => m_Scroller.Reload(keepPosition: true));
        Listen<HttpErrorResponse?>(UIEventUsage.ResponseGetMessageReadAll, OnAllRead);
        Listen<HttpErrorResponse?>(UIEventUsage.ResponseGetMessageDeleteAll, OnAllDeleted);
        Listen<BadgeModel>(UIEventUsage.ResponseGetCommonData, (_, _) => ShowDotsAndButtons());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        NoticeDataMgr.mAllReceiveNotices.Clear();
        MessageDataMgr.ClearData();
        m_Scroller.Reload();
    }

    private static UIInBoxDetailPopWindow? OpenDetail() => UIPageManager.ShowPopWindow<UIInBoxDetailPopWindow>();

    private static void ShowNotice(NoticeInfoModel notice) => OpenDetail()?.ShowNoticeDetailView(notice);

    private static void ShowMessage(MessageDetailModel message) => OpenDetail()?.ShowMessageDetailView(message);

    private static void OnNoticeClick(NoticeInfoModel notice)
    {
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
        if (!MessageDataMgr.mIsContainUnReceiveLetter)
        {
            MessageMuduleManager.RequestMessageDeleteAll();
            return;
        }
        // The newest comes first.
        var newest = MessageDataMgr.mAllMessage[0].id;
        var oldest = MessageDataMgr.mAllMessage[^1].id;
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", "@DeleteMessageUnReceive", "@confirm", "@cancel",
            () => MessageMuduleManager.RequestMessageDeleteAll(oldest, newest), null, true, isCancelWanted: true);
    }

    private void SwitchMenu(InBoxViewMenuEnum menu)
    {
        if (menu == mCurInBoxViewMenu)
            return;
        mCurInBoxViewMenu = menu;
        m_OnMessages.Object.Get<Graphic>()!.Color = Color.White.WithAlpha(IsMessages ? 1 : 0);
        m_OnNotification.Object.Get<Graphic>()!.Color = Color.White.WithAlpha(IsMessages ? 0 : 1);
        (m_UIEnhancedScroller.Position, m_UIEnhancedScroller.SizeDelta) = IsMessages
            ? (new Vector2(0, 11), new Vector2(534, 622))
            : (new Vector2(0, -31), new Vector2(534, 700));
        RequestPage(0);
        m_panelHaveNoData.Active = false;
        m_Scroller.Reload();
        ShowDotsAndButtons();
    }

    private void ShowDotsAndButtons()
    {
        m_redPointPublic.Active = NoticeDataMgr.mIsConTainNewNotice;
        m_redPointPrivate.Active = MessageDataMgr.mIsConTainNewMessage;
        m_OperateContent.Active = IsMessages;
        m_onAllReadLetters.Object.Active = MessageDataMgr.mIsContainUnReadLetter;
        m_onDeleteLetters.Object.Active = MessageDataMgr.mAllMessage.Count > 0;
    }

    private void ShowList(bool keepPosition)
    {
        m_panelHaveNoData.Active = Count == 0;
        m_Mailbox.Active = Count <= S_RowsAboveMailbox;
        m_Scroller.Reload(keepPosition);
        ShowDotsAndButtons();
    }

    private void RequestPage(int page)
    {
        mIsRequesData = true;
        m_Scroller.Object.FillFrom(IsMessages
            ? () => MessageMuduleManager.RequestGetMessageList(pageItemCount, page)
            : () => NoticeMuduleManager.RequestGetNoticeList(pageItemCount, page), () => Count > 0);
    }

    /// <summary>The next page follows from what is stored, since collecting a prize fetches the first one again.</summary>
    private void OnScrollValueChange()
    {
        if (!mIsFinisheShowAllData && !mIsRequesData && Count > 0 && Count - m_Scroller.LastVisible <= (IsMessages ? 4 : 6))
            RequestPage((Count + pageItemCount - 1) / pageItemCount);
    }

    private void OnPage(InBoxViewMenuEnum menu, int? entries, HttpErrorResponse? error)
    {
        if (menu != mCurInBoxViewMenu)
            return;
        mIsRequesData = false;
        if (error is not null)
            return;
        mIsFinisheShowAllData = (entries ?? 0) < pageItemCount;
        ShowList(keepPosition: Count > (entries ?? 0));
        if (mIsAfterDeletion && MessageDataMgr.mIsContainUnReceiveLetter)
            Tell("@Inbox_PrizesStay");
        mIsAfterDeletion = false;
    }

    private void OnDetail<T>(T? detail, HttpErrorResponse? error, Action<T> show) where T : class
    {
        if (detail is null)
        {
            Tell(error?.message ?? "@SystemBusy");
            return;
        }
        show(detail);
        ShowList(keepPosition: true);
    }

    private void OnAllRead(int messageId, HttpErrorResponse? error)
    {
        if (error is null)
            ShowList(keepPosition: true);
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
        mIsAfterDeletion = true;
        RequestPage(0);
    }
}
