namespace Qel.Brenlo;

/// <summary>Requests that turn one thing into another: coins into frames and goods, cash into coins, codes into gifts.</summary>
public static class ExchangeModuleManager
{
    static ExchangeModuleManager() => PlayerEnd.Resets(typeof(ExchangeModuleManager));

    /// <summary>The picture and the days of the frame that is being bought.</summary>
    public static string m_CulExchangeImageUrl { get; set; } = "";

    public static int m_CulExchangeTimeNumber { get; set; }

    private static string Host => HttpProtocolUrls.PreServeTraderHostUrl;

    public static void RequestExchangeProp() =>
        Get<ResponseModelOfExchangePropResponseModel>(HttpProtocolUrls.GetExchangeUrl, static reply =>
        {
            ExchangeDataMgr.exchangeInfoList = reply.data;
            Announce(UIEventUsage.ResponseGetExchangeCoinData, reply.data);
        });

    /// <summary>Asks for the store's frames and videos.</summary>
    public static void RequestExchangeNewProp() =>
        Get<ResponseModelOfListOfExchangeListResponse>(HttpProtocolUrls.ExchangeNewPropUrl, static reply =>
        {
            ExchangeDataMgr.newExchangeInfoList = reply.data;
            Announce(UIEventUsage.ResponseGetNewExchangeNewProp, reply.data);
        });

    public static void RequestExchangeRecord(int limit, int page) =>
        Get<ResponseModelOfExchangeRecordResponseModel>(HttpProtocolUrls.GetExchangeRecordUrl, static reply =>
        {
            ExchangeDataMgr.exchangeRecordInfosList = reply.data;
            Announce(UIEventUsage.ResponseGetExchangeRecord, reply.data);
        }, ("page", $"{page}"), ("limit", $"{limit}"));

    public static void RequestGetMaterial() => Get<ResponseModelOfMaterialResponseModel>(HttpProtocolUrls.GetMaterialUrl, static reply =>
    {
        ExchangeDataMgr.materialInfosList = reply.data;
        Announce(UIEventUsage.ResponseGetMaterial, reply.data);
    });

    public static void RequestExchangeCashRatiol() =>
        ServerRequests.Get<CashRatioModel>(RequestPaths.ExchangeCashRatioUrl, static ratio => ExchangeDataMgr.cashRatioModel = ratio);

    public static void RequestExchangeCashToCoinRatiol() =>
        ServerRequests.Get<CashRatioModel>(
            RequestPaths.ExchangeCashToCoinRatioUrl, static ratio => ExchangeDataMgr.cashToCoinRatioModel = ratio);

    /// <summary>Buys a frame or a good; goods say where they shall go. The listeners take the new balances over.</summary>
    public static void RequestExchange(string id, bool isShowTips, params (string Name, string Value)[] destination) =>
        ServerRequests.Post(Host, HttpProtocolUrls.ExchangeUrl, Accepted<ResponseModelOfExchangeResponseModel>(reply =>
        {
            if (isShowTips)
                Tell(reply.data?.tips);
            Announce(UIEventUsage.ResponseExchangeSuccess, reply.data);
        }), true, 0, [("id", id), .. destination]);

    public static void RequestExchangeCash(string amount, string ratio) =>
        ExchangeCash<ResponseModelOfExchangeCashResponseModel, ExchangeCashInfo>(
            HttpProtocolUrls.ExchangeCashUrl, UIEventUsage.ResponseExchangeDiamond,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("ratio", ratio));

    public static void RequestExchangeCashToCoin(string amount, string ratio) =>
        ExchangeCash<ResponseModelOfExchangeCashResponseModel, ExchangeCashInfo>(
            HttpProtocolUrls.ExchangeCashToCoinUrl, UIEventUsage.ResponseExchangeCoin,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("ratio", ratio));

    /// <summary>Takes the offer for players who have run out of coins.</summary>
    public static void RequestExchangeBankruptcy(string amount, string coin) =>
        ExchangeCash<ResponseModelOfExchangeOrderResponse, ExchangeOrderResponse>(
            HttpProtocolUrls.ExchangeBankruptcyUrl, UIEventUsage.ResponsePopExchangeCoin,
            static result => (result.tips, result.memberInfo), ("amount", amount), ("coin", coin));

    /// <summary>Redeems a code; the listener takes the new balances over.</summary>
    public static void RequestExchangeCode(string code) =>
        ServerRequests.Post<ExchangeCodeResponse>(
            RequestPaths.GetExchangeCodeUrl, static gift => Announce(UIEventUsage.ResponseExchangeCode, gift), ("code", code));

    /// <summary>The server's words are shown whether it agrees or not.</summary>
    private static void ExchangeCash<TReply, T>(string path, UIEventUsage success,
        Func<T, (string? Tips, AccountMemberInfo? Balances)> read, params (string, string)[] fields)
        where TReply : Reply<T> => ServerRequests.Post<TReply>(Host, path, (reply, error) =>
    {
        Tell(error?.message);
        if (reply is not { data: { } result })
            return;
        var (tips, balances) = read(result);
        Tell(tips);
        if (reply.code != ServerRequests.Success)
            return;
        Announce(success, result);
        OauthDataMgr.UpdateAccount(balances, false, true);
        WalletParts.Chime();
    }, true, 0, fields);

    private static void Get<T>(string path, Action<T> take, params (string, string)[] fields) where T : class, ICodedReply =>
        ServerRequests.Get(Host, path, Accepted(take), true, 0, fields);

    private static Action<T?, HttpErrorResponse?> Accepted<T>(Action<T> take) where T : class, ICodedReply =>
        (reply, error) => Answers.Take(reply is { code: ServerRequests.Success } ? reply : null, error, take);

    private static void Announce<T>(UIEventUsage message, T? value)
    {
        if (value is not null)
            EventTrigger.TriggerMessage((int)message, value);
    }
}
