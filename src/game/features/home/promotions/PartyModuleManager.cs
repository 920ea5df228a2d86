/*
 * Fetches promotions and hands them to PartyDataMgr, which stores them and raises the event that
 * tells the views. Both requests end in ResponseParty and differ there in the save method and the
 * text for the log.
 */
namespace Qel.Brenlo;

/// <summary>Requests of the promotions.</summary>
public static class PartyModuleManager
{
    /// <summary>The kind of promotion that only guests see.</summary>
    public const int GuestType = 2;

    public static string PartyServerAddress => HttpProtocolUrls.PreServePayHostUrl;

    /// <summary>Asks for those that everybody sees. The action follows the answer, failed or not.</summary>
    public static void RequestParty(int limit, int page, Action? then = null) =>
        ServerRequests.Get<ResponseModelOfPartyResponseModel>(RequestPaths.GetPartyUrl, (reply, error) =>
        {
            // Saved before the action runs, so a follow-up started there finds this answer already
            // in the list.
            ResponseParty(reply, error, PartyDataMgr.SavePartyInfo, "获取活动列表失败");
            then?.Invoke();
        }, ("limit", $"{limit}"), ("page", $"{page}"));

    public static void RequestPartyByType(int type) =>
        ServerRequests.Get<ResponseModelOfPartyResponseModel>(RequestPaths.GetPartyByTypeUrl,
            static (reply, error) => ResponseParty(reply, error, PartyDataMgr.SavePartyByTypeInfo, "获取指定活动列表失败"),
            ("type", $"{type}"));

    private static void ResponseParty(
        ResponseModelOfPartyResponseModel? reply, HttpErrorResponse? error, Action<List<PartyInfo>> save, string failure)
    {
        // After an error nothing is saved and no event is raised, so the promotions from before
        // stay. An answer without data is passed over without a message.
        if (error is not null)
        {
            Debug.LogError(failure + error.message);
            Tell(error.message);
        }
        else if (reply?.data is { } parties)
            save(parties);
    }
}
