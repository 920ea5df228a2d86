using System.Text.Json.Nodes;
using static Qel.Protocol.SocketCommandID;

namespace Qel.Brenlo;

/// <summary>The line to the football room: the list, the open match with its markets and events, and the balances.</summary>
public sealed class MatchInforSocketClient : PageSocketClient
{
    private static readonly HashSet<string> mAllMatchSocketEffectPage =
        [NameDefine.UIMatchListPageName, NameDefine.UIMatchMainPageName, NameDefine.UIHomePageName];
    private static MatchInforSocketClient? _Instance;
    private static bool mIsRequestHomeMathPage;
    private static bool mIsMatchSocketListenPageChange;

    /// <summary>Whether the list or the match has come that the current page asked for last.</summary>
    private bool mIsAnswered;

    private MatchInforSocketClient() : base(ConfigDataMgr.matchHost, "Match") { }

    public static MatchInforSocketClient Instance => _Instance ??= new();

    /// <summary>Whether the current page has this line, by which the room tells of wins.</summary>
    public static bool IsOnItsPage => UIPageManager.CurUIBaseChangePage is { } page && mAllMatchSocketEffectPage.Contains(page.PageName);

    /// <summary>Whether the current page has what the room knows now. Until then an empty list says nothing.</summary>
    public bool IsUpToDate => mIsAnswered && Connected;

    /// <summary>The home page does without the room.</summary>
    protected override bool IsPageWaiting => !IsUpToDate && (IsOnListPage || IsOnMatchPage) && !IsGuideDue;

    protected override (int Command, SocketHandle Handle)[] Pushes { get; } =
    [
        (SOCKET_COMMAND_MATCH_INFO, NotifyMatchStateChange),
        (SOCKET_COMMAND_PLAYS_INFO, NotifyMatchMarketChange),
        (SOCKET_COMMAND_MATCH_CASES, NotifyMatchCaseChange),
        (SOCKET_COMMAND_MATCH_LIST, NotifyMatchListChange),
        (SOCKET_COMMAND_ReflushAccount, NotifyAccountReflush),
    ];

    /// <summary>The tutorial plays on samples, which nothing live may replace. It never plays at home.</summary>
    private static bool IsGuideDue => !IsOnHomePage && UIMatchModule_Guide.CheckIfNeedShowGuide();

    private static bool IsOnListPage => UIPageManager.IsCurPageMatch(NameDefine.UIMatchListPageName);

    private static bool IsOnMatchPage => UIPageManager.IsCurPageMatch(NameDefine.UIMatchMainPageName) && MatchTradeDataMgr.mCurMatchID > 0;

    private static bool IsOnHomePage => UIPageManager.IsCurPageMatch(NameDefine.UIHomePageName);

    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartMatchSocket()
    {
        if (mIsMatchSocketListenPageChange)
            return;

        mIsMatchSocketListenPageChange = true;
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyBasePageChange);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, OnNotifySwitchLanguage);
    }

    /// <summary>Forgets the client, as the end of the app does.</summary>
    internal static void Forget()
    {
        _Instance = null;
        mIsRequestHomeMathPage = false;
        mIsMatchSocketListenPageChange = false;
    }

    /// <summary>Asks whether any match is running.</summary>
    public static void RequestHomeMatchPage()
    {
        mIsRequestHomeMathPage = true;
        Instance.SendRequest(new() { Cmd = SOCKET_COMMAND_PAGECHANGE }, static (data, _, code) =>
        {
            if (IsOnHomePage && Read<MatchRunningResponse>(data, code)?.running is { } running)
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseIsMatchRunning, running > 0);
        }, ReplySeconds);
    }

    public static void RequestReflushAccounr()
    {
        if (!IsGuideDue)
            Instance.SendRequest(new() { Cmd = SOCKET_COMMAND_ReflushAccount }, NotifyAccountReflush, ReplySeconds);
    }

    public static void RequestLeaveMatch() => Instance.SendRequest(new() { Cmd = SOCKET_COMMAND_LEAVE }, null, ReplySeconds);

    /// <summary>Asks for all matches; until they come the stored list is empty, unless it is only brought up to date.</summary>
    public void RequestGetMatchInforList(bool isShowMask, bool isUpdate = false)
    {
        if (!isUpdate)
        {
            MatchInforDataMgr.ClearMathInforListInfor();
            mIsAnswered = false;
        }
        Ask(SOCKET_COMMAND_MATCH_LIST, [], isShowMask ? nameof(RequestGetMatchInforList) : null, (data, _, code) =>
        {
            if (code == RequestTimeOut)
            {
                Retry(static () => IsOnListPage, () => RequestGetMatchInforList(isShowMask, isUpdate));
                return;
            }

            var answer = Read<MatchListResponse>(data, code);
            mIsAnswered = answer is not null;
            MatchInforDataMgr.SaveMatchInforList(answer?.list, MatchInforTypeEum.All, isFullData: answer is { update: 0 });
            if (answer?.betLevels is { } betLevels)
                MatchTradeDataMgr.UpdateBetLevels(betLevels);
        });
    }

    /// <summary>Asks for the markets of a match; the callback gets whether they arrived.</summary>
    public void RequestGetMatchMarcket(int matchID, Action<bool>? openMathCallback, bool isShowMask)
    {
        var maskKey = isShowMask ? nameof(RequestGetMatchMarcket) : null;
        Ask(SOCKET_COMMAND_MATCH_INFO, new() { ["condition"] = $"{matchID}" }, maskKey, (data, _, code) =>
        {
            var match = Read<MatchMarketsResponse>(data, code);
            if (code == RequestTimeOut)
            {
                Retry(static () => IsOnMatchPage, () => RequestGetMatchMarcket(MatchTradeDataMgr.mCurMatchID, openMathCallback, false));
                return;
            }

            // A late push of the last match has used up the handler, and the answer may have passed meanwhile.
            if (match is not null && match.matchId != matchID)
            {
                RequestGetMatchMarcket(matchID, openMathCallback, isShowMask);
                return;
            }

            mIsAnswered = code is SOCKET_CODE_SUCCESS or SOCKET_CODE_404;
            if (mIsAnswered)
                MatchTradeDataMgr.SaveMatchMarcketInfor(match, matchID, match?.betLevels);
            // The page that shows it already asks by itself whenever a line comes up, and says so when none does.
            else if (!IsOnMatchPage || matchID != MatchTradeDataMgr.mCurMatchModel?.matchId)
                Tell("@SystemBusy");
            openMathCallback?.Invoke(code == SOCKET_CODE_SUCCESS);
        });
    }

    /// <summary>Asks for what the current page shows.</summary>
    public override void RequestEntrySocket(bool isShowMask)
    {
        if (IsGuideDue)
            return;

        if (IsOnHomePage)
            RequestHomeMatchPage();
        else if (IsOnListPage)
            RequestGetMatchInforList(isShowMask, isUpdate: true);
        else if (IsOnMatchPage)
            RequestGetMatchMarcket(MatchTradeDataMgr.mCurMatchID, null, isShowMask);
    }

    protected override void OnResponseConnectSuccess(JsonNode? data, string? message, int code) => Enter(isShowMask: false);

    protected override void OnResponseReconnect(JsonNode? data, string? message, int code) => Enter(isShowMask: true);

    private static void OnNotifyBasePageChange(int messageId, string previousPage, string currentPage)
    {
        if (mAllMatchSocketEffectPage.Contains(currentPage))
        {
            Instance.StartSocketPlay();
            if (currentPage == NameDefine.UIHomePageName || !mIsRequestHomeMathPage)
                RequestHomeMatchPage();
            return;
        }

        mIsRequestHomeMathPage = false;
        if (!Instance.mIsListeningSocket)
            return;

        RequestLeaveMatch();
        Instance.HangUp();
    }

    private static void OnNotifySwitchLanguage(int messageId)
    {
        if (IsOnHomePage)
            RequestHomeMatchPage();
    }

    private static void NotifyMatchStateChange(JsonNode? data, string? message, int code) =>
        Take<MatchModelResponce>(data, code, MatchTradeDataMgr.OnNotifyMatchStateChange);

    private static void NotifyMatchMarketChange(JsonNode? data, string? message, int code) =>
        Take<MatchModelResponce>(data, code, MatchTradeDataMgr.UpdateMatchMarket);

    private static void NotifyMatchCaseChange(JsonNode? data, string? message, int code) => Take<MatchCasesPush>(data, code, static push =>
    {
        if (push?.cases is { } cases)
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifyMatchLiveCaseChange, cases);
    });

    private static void NotifyMatchListChange(JsonNode? data, string? message, int code)
    {
        if (IsOnListPage && !IsGuideDue)
            MatchInforDataMgr.UpdateMatchInforList(Read<MatchListResponse>(data, code)?.list);
    }

    private static void NotifyAccountReflush(JsonNode? data, string? message, int code) => Take<AccountMemberInfo>(data, code, OnBalances);

    /// <summary>The room sends them by itself whenever a bet was settled, also a lost one.</summary>
    private static void OnBalances(AccountMemberInfo? balances)
    {
        var before = OauthDataMgr.UserConin;
        OauthDataMgr.UpdateAccount(balances, isForeceReflush: false, isHttpRequest: false);
        if (IsOnHomePage && OauthDataMgr.UserConin > before)
            TellWins(balances?.items.GetFirstItem());
        else if (IsOnMatchPage && MatchTradeDataMgr.mAllMatchTradeRecords.Exists(static order => order.status == ProjectStatus.Wait))
            MatchTradeModuleManager.RequestGetMatchTradeRecordOfMatchID(MatchTradeDataMgr.mCurMatchID, 0, 0, isShowMask: false);
    }

    /// <summary>
    /// At home the wins of football have a window of their own. What a room has paid to a player who had left it stands in his inbox, and
    /// so do stakes that came back.
    /// </summary>
    private static void TellWins(ItemModelInfo? wonAway)
    {
        NoticeMuduleManager.RequestGetNoticeAward();
        NoticeMuduleManager.RequestGetCommonVersion();
        if (wonAway is not null)
            TellAnywhere(Say("@Room_WonAway", Coins(wonAway.ItemNum)));
    }

    private static void Take<T>(JsonNode? data, int code, Action<T?> store) where T : class
    {
        if (code == SOCKET_CODE_SUCCESS && !IsGuideDue)
            store(Read<T>(data, code));
    }

    private void Enter(bool isShowMask)
    {
        RequestEntrySocket(isShowMask);
        RequestReflushAccounr();
    }
}
