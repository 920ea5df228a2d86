/*
 * Sends the player's exchange requests and spreads the answers. The list requests store the reply
 * in ExchangeDataMgr and then trigger a UIEventUsage message; the two ratio requests only store.
 * List requests and RequestExchange go through Accepted, which withholds replies without the
 * success code. The three cash requests share ExchangeCash, which also shows the words of a
 * refusal and updates the account itself, whereas RequestExchange and RequestExchangeCode leave
 * the balances to the listeners.
 */
namespace Qel.Brenlo;

/// <summary>Requests that turn one thing into another: coins into frames and goods, cash into coins, codes into gifts.</summary>
public static class ExchangeModuleManager
{
    static ExchangeModuleManager() => PlayerEnd.Resets(typeof(ExchangeModuleManager));

    /// <summary>The picture and the days of the frame that is being bought.</summary>
    public static string m_CulExchangeImageUrl { get; set; } = "";

    public static int m_CulExchangeTimeNumber { get; set; }

    public static void RequestExchangeProp() =>
        ServerRequests.Get(RequestPaths.GetExchangeUrl, Accepted<ResponseModelOfExchangePropResponseModel>(static reply =>
        {
            // Stored before the message goes out, so that a listener which reads ExchangeDataMgr
            // finds the new list.
            ExchangeDataMgr.exchangeInfoList = reply.data;
            Announce(UIEventUsage.ResponseGetExchangeCoinData, reply.data);
        }));

    /// <summary>Asks for the store's frames and videos.</summary>
    public static void RequestExchangeNewProp() =>
        ServerRequests.Get(RequestPaths.ExchangeNewPropUrl, Accepted<ResponseModelOfListOfExchangeListResponse>(static reply =>
        {
            ExchangeDataMgr.newExchangeInfoList = reply.data;
            Announce(UIEventUsage.ResponseGetNewExchangeNewProp, reply.data);
        }));

    public static void RequestExchangeRecord(int limit, int page) =>
        ServerRequests.Get(RequestPaths.GetExchangeRecordUrl, Accepted<ResponseModelOfExchangeRecordResponseModel>(static reply =>
        {
            // Each answer replaces the list and is not appended: after page 1 and then page 2,
            // only the answer for page 2 is held here.
            ExchangeDataMgr.exchangeRecordInfosList = reply.data;
            Announce(UIEventUsage.ResponseGetExchangeRecord, reply.data);
        }), ("page", $"{page}"), ("limit", $"{limit}"));

    public static void RequestGetMaterial() =>
        ServerRequests.Get(RequestPaths.GetMaterialUrl, Accepted<ResponseModelOfMaterialResponseModel>(static reply =>
        {
            ExchangeDataMgr.materialInfosList = reply.data;
            Announce(UIEventUsage.ResponseGetMaterial, reply.data);
        }));

    /// <summary>
    /// No message follows this answer, so readers must expect cashRatioModel to be null until it
    /// has come.
    /// </summary>
    public static void RequestExchangeCashRatiol() =>
        ServerRequests.Get<CashRatioModel>(RequestPaths.ExchangeCashRatioUrl, static ratio => ExchangeDataMgr.cashRatioModel = ratio);

    public static void RequestExchangeCashToCoinRatiol() =>
        ServerRequests.Get<CashRatioModel>(
            RequestPaths.ExchangeCashToCoinRatioUrl, static ratio => ExchangeDataMgr.cashToCoinRatioModel = ratio);

    /// <summary>Buys a frame or a good; goods say where they shall go. The listeners take the new balances over.</summary>
    public static void RequestExchange(string id, bool isShowTips, params (string Name, string Value)[] destination) =>
        ServerRequests.Post(RequestPaths.ExchangeUrl, Accepted<ResponseModelOfExchangeResponseModel>(reply =>
        {
            // Only the tips depend on the flag; the message below goes out either way, because the
            // listeners need it for the balances.
            if (isShowTips)
                Tell(reply.data?.tips);
            Announce(UIEventUsage.ResponseExchangeSuccess, reply.data);
        }), [("id", id), .. destination]);

    /// <summary>
    /// Amount and ratio are sent as the caller wrote them; nothing here parses or checks them.
    /// </summary>
    public static void RequestExchangeCash(string amount, string ratio) =>
        ExchangeCash<ResponseModelOfExchangeCashResponseModel, ExchangeCashInfo>(
            RequestPaths.ExchangeCashUrl, UIEventUsage.ResponseExchangeDiamond,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("ratio", ratio));

    /// <summary>
    /// The reply has the same type as that of RequestExchangeCash, so only the path and the message
    /// keep the two exchanges apart.
    /// </summary>
    public static void RequestExchangeCashToCoin(string amount, string ratio) =>
        ExchangeCash<ResponseModelOfExchangeCashResponseModel, ExchangeCashInfo>(
            RequestPaths.ExchangeCashToCoinUrl, UIEventUsage.ResponseExchangeCoin,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("ratio", ratio));

    /// <summary>Takes the offer for players who have run out of coins.</summary>
    public static void RequestExchangeBankruptcy(string amount, string coin) =>
        ExchangeCash<ResponseModelOfExchangeOrderResponse, ExchangeOrderResponse>(
            RequestPaths.ExchangeBankruptcyUrl, UIEventUsage.ResponsePopExchangeCoin,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("coin", coin));

    /// <summary>Redeems a code; the listener takes the new balances over.</summary>
    public static void RequestExchangeCode(string code) =>
        ServerRequests.Post<ExchangeCodeResponse>(
            RequestPaths.GetExchangeCodeUrl, static gift => Announce(UIEventUsage.ResponseExchangeCode, gift), ("code", code));

    /// <summary>The server's words are shown whether it agrees or not.</summary>
    private static void ExchangeCash<TReply, T>(RequestPath path, UIEventUsage success,
        Func<T, (string? Tips, AccountMemberInfo? Balances)> read, params (string, string)[] fields)
        where TReply : Reply<T> => ServerRequests.Post<TReply>(path, (reply, error) =>
    {
        Tell(error?.message);
        if (reply is not { data: { } result })
            return;
        // T has no constraint that exposes tips or balances, so each caller passes a function that
        // picks them out.
        var (tips, balances) = read(result);
        Tell(tips);
        // The tips must be shown before this check. A refusal that carries data thus gets its
        // words shown, but brings no message, no account update and no chime.
        if (reply.code != ServerRequests.Success)
            return;
        Announce(success, result);
        OauthDataMgr.UpdateAccount(balances, false, true);
        WalletParts.Chime();
    }, fields);

    /// <summary>
    /// Turns a reply with any other code into null before Answers.Take sees it, so a refusal's data
    /// is not handed on as if it had been granted. The error is passed along unchanged.
    /// </summary>
    private static Action<T?, HttpErrorResponse?> Accepted<T>(Action<T> take) where T : class, ICodedReply =>
        (reply, error) => Answers.Take(reply is { code: ServerRequests.Success } ? reply : null, error, take);

    private static void Announce<T>(UIEventUsage message, T? value)
    {
        // An accepted reply can still lack data; no message is sent then, so listeners get a value
        // whenever they are called from here.
        if (value is not null)
            EventTrigger.TriggerMessage((int)message, value);
    }
}
