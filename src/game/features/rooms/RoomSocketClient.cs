using System.Globalization;
using System.Text.Json.Nodes;
using static Qel.Protocol.SocketCommandID;

namespace Qel.Brenlo;

/// <summary>
/// The line to a room in which everybody bets on the same round: the leagues, the cup, sic bo. It is open while the game's page is current,
/// enters the room whenever a line comes up, and hands what arrives to the game. Data of a failed request is none.
/// </summary>
/// <param name="game">Names the room, and the loading masks, as in "RequestEntryNFL" and "RequestNFLBetAmount".</param>
/// <param name="choiceKey">The key under which a bet names what it is on.</param>
public abstract class RoomSocketClient(SocketHost host, string game, string choiceKey) : PageSocketClient(host, game)
{
    /// <summary>The clients by the names of their pages. Each is made at its first visit, when the room's address is known.</summary>
    private static readonly Dictionary<string, Lazy<RoomSocketClient>> mAllSocketEffectPage = [];

    /// <summary>Whether the current page has such a line, and counts the coins of its round by itself.</summary>
    public static bool IsOnItsPage => UIPageManager.CurUIBaseChangePage is { } page && mAllSocketEffectPage.ContainsKey(page.PageName);

    /// <summary>Whether the last entry has brought a round.</summary>
    private bool mIsIn;

    /// <summary>While the game's tutorial is still to be played, the room is not entered.</summary>
    protected abstract bool IsGuidePending { get; }

    /// <summary>Whether bets and the question for the balance are held back, and pushes are dropped.</summary>
    protected virtual bool IsSilent => IsGuidePending;

    /// <summary>Whether the page waits behind the loading mask while the room is entered on a line that came back.</summary>
    protected virtual bool IsReentryMasked => true;

    protected override bool IsPageWaiting => !(mIsIn && Connected) && !IsGuidePending;

    protected override (int Command, SocketHandle Handle)[] Pushes => field ??=
    [
        (SOCKET_COMMAND_GAME_DATA, Heard(NotifyGameDataMessage)),
        (SOCKET_COMMAND_MSG_LIST, Heard(NotifyMessageList)),
        (SOCKET_COMMAND_UER_SIT, Heard(NotifyUserSit)),
        (SOCKET_COMMAND_TEAM_BET, Heard(NotifyUserBetting)),
        (SOCKET_COMMAND_PLAYER_LIST, Heard(NotifyPlayerList)),
        (SOCKET_COMMAND_LEAVE, Heard(OnLeavePush)),
        (SOCKET_COMMAND_ReflushAccount, Heard(NotifyAccountReflush)),
    ];

    /// <summary>Asks for a seat and the present round.</summary>
    public void RequestEntry(bool isShowMask)
    {
        if (!IsGuidePending)
            Ask(SOCKET_COMMAND_GAME_IN, null, isShowMask ? $"RequestEntry{Room}" : null, OnEntryReply);
    }

    /// <summary>Stakes an amount on a team or a field. The level is the amount's place among those on offer, from 1.</summary>
    public void RequestBetAmount(int amount, long issuse, int round, int choice, int betlevel)
    {
        if (IsSilent)
            return;
        var bet = new JsonObject
        {
            ["betAmount"] = amount,
            ["issue"] = issuse,
            ["round"] = round,
            [choiceKey] = choice,
            ["betLevel"] = betlevel,
        };
        Order(SOCKET_COMMAND_GAME_BET, bet, $"Request{Room}BetAmount", OnBetReply);
    }

    /// <summary>Asks the room for the balances.</summary>
    public void RequestReflushAccounr()
    {
        if (!IsSilent)
            Ask(SOCKET_COMMAND_ReflushAccount, null, null, Heard(NotifyAccountReflush));
    }

    /// <summary>Says that the page has shown what the player has won in a round. Otherwise his inbox goes on telling it.</summary>
    public void RequestWinShown(long issue, int round)
    {
        if (!IsGuidePending)
            Ask(SOCKET_COMMAND_WIN_SHOWN, new() { ["issue"] = issue, ["round"] = round }, null, (_, _, code) =>
            {
                if (CheckIfNeedReRequest(code) || code == NotConnect)
                    Retry(() => mIsListeningSocket, () => RequestWinShown(issue, round));
            });
    }

    /// <summary>Gives up the seat. Nothing waits for an answer.</summary>
    public void RequestLeave() => SendRequest(new() { Cmd = SOCKET_COMMAND_LEAVE }, null, ReplySeconds);

    public override void RequestEntrySocket(bool isShowMask)
    {
        var pageName = UIPageManager.CurUIBaseChangePage?.PageName ?? "";
        var client = mAllSocketEffectPage.GetValueOrDefault(pageName);
        if (client is { IsValueCreated: true } && client.Value == this)
            RequestEntry(isShowMask);
    }

    /// <summary>Forgets all clients, as the end of the app does.</summary>
    internal static void Forget() => mAllSocketEffectPage.Clear();

    /// <summary>The one client of a page.</summary>
    protected static T Of<T>(string pageName) where T : RoomSocketClient, new()
    {
        FollowPage(pageName, static () => new T());
        return (T)mAllSocketEffectPage[pageName].Value;
    }

    /// <summary>From now on the client's line is open while the page is current. Only the first call for a page counts.</summary>
    protected static void FollowPage(string pageName, Func<RoomSocketClient> client)
    {
        if (mAllSocketEffectPage.Count == 0)
            EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyBasePageChange);
        mAllSocketEffectPage.TryAdd(pageName, new(client));
    }

    /// <summary>The record in the data; none without data, or when it is no such record.</summary>
    protected static T? Read<T>(JsonNode? data) where T : class =>
        data is null ? null : SerializeManager.DeserializeObject<T>(data);

    /// <summary>The round that the player finds on entering; none when he was not let in, and the code says why.</summary>
    protected abstract void ResponseEntry(JsonNode? data, int code);

    /// <summary>The player's own bet; none when it was not taken, and the message may say why.</summary>
    protected abstract void ResponseBet(JsonNode? data, string? message);

    /// <summary>The round has gone into its next phase.</summary>
    protected abstract void NotifyGameDataMessage(JsonNode? data);

    /// <summary>Who has won in this round.</summary>
    protected abstract void NotifyMessageList(JsonNode? data);

    /// <summary>Everybody in the room.</summary>
    protected abstract void NotifyPlayerList(JsonNode? data);

    /// <summary>The bet of another player.</summary>
    protected abstract void NotifyUserBetting(JsonNode? data);

    /// <summary>A player has come in.</summary>
    protected abstract void NotifyUserSit(JsonNode? data);

    /// <summary>A player has gone.</summary>
    protected abstract void NotifyUserLeave(long uid);

    protected override void OnResponseConnectSuccess(JsonNode? data, string? message, int code) => RequestEntrySocket(false);

    protected override void OnResponseReconnect(JsonNode? data, string? message, int code) => RequestEntrySocket(IsReentryMasked);

    private static void OnNotifyBasePageChange(int messageid, string previousName, string curPageName)
    {
        foreach (var (pageName, client) in mAllSocketEffectPage)
            if (pageName == curPageName)
            {
                client.Value.StartSocketPlay();
                client.Value.RequestEntry(true);
            }
            else if (client is { IsValueCreated: true, Value.mIsListeningSocket: true })
            {
                client.Value.RequestLeave();
                client.Value.HangUp();
                client.Value.mIsIn = false;
            }
    }

    private void NotifyAccountReflush(JsonNode? data) => OauthDataMgr.UpdateAccount(Read<AccountMemberInfo>(data), false, false);

    private void OnEntryReply(JsonNode? data, string? message, int code)
    {
        if (code == RequestTimeOut)
        {
            AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Second_1, () => RequestEntrySocket(false));
            return;
        }
        mIsIn = code == SOCKET_CODE_SUCCESS;
        if (mIsIn)
            RequestReflushAccounr();
        ResponseEntry(mIsIn ? data : null, code);
    }

    private void OnBetReply(JsonNode? data, string? message, int code)
    {
        if (code == SOCKET_CODE_SUCCESS)
            ResponseBet(data, message);
        else
            ResponseBet(null, RefusalOf(code) ?? message);
    }

    /// <summary>Why the line hasn't brought a bet there and its answer back; none when the room itself has refused it.</summary>
    private static string? RefusalOf(int code) => code switch
    {
        NotConnect => Say("@connectErrorFailed"),
        // The room may have taken it. Then the stakes that come with the next entry hold it.
        OnDisConnect or RequestTimeOut => Say("@Room_BetUnsure"),
        _ => null,
    };

    private void OnLeavePush(JsonNode? data)
    {
        if (long.TryParse(data?["uid"]?.ToString(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var uid))
            NotifyUserLeave(uid);
    }

    /// <summary>Lets through only what the room itself has sent.</summary>
    private SocketHandle Heard(Action<JsonNode?> handle) => (data, _, code) =>
    {
        if (code == SOCKET_CODE_SUCCESS && !IsSilent)
            handle(data);
    };
}
