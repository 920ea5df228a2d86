/*
 * Sends the requests about invitations and passes the answers on as events. Answers that pages
 * read again later go through InviteDataMgr first, while rules, missions and the result of handing
 * in a code are only announced. No method returns a result, so a caller has to listen for the
 * matching event.
 */
namespace Qel.Brenlo;

/// <summary>Requests of the invitations.</summary>
public static class InviteModuleManager
{
    public static string InviteServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for a page of what inviting has earned.</summary>
    public static void RequestGetMyInvited(int page, int limit) =>
        ServerRequests.Get<ResponseModelOfMyInviteResponse>(RequestPaths.GetInvite_MyInvitedUrl, (response, error) =>
        {
            // Stored before the event goes out, so a listener that reads InviteDataMgr finds the
            // new page already added.
            InviteDataMgr.S_Instance.SaveMyInviteInfor(response?.data, page);
            // Goes out after a failure too, with null data and the error, and the page number
            // tells listeners which request has ended.
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMyInvited, response?.data, error, page);
        }, ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Asks for a page of invited friends.</summary>
    public static void RequestInviteFriendRecord(int limit, int page) =>
        ServerRequests.Get<ResponseModelOfInviteResponseModel>(RequestPaths.GetInviteUrl,
            (response, error) => InviteDataMgr.S_Instance.SaveInviteInfo(page, response, error),
            ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Asks for the rewards and the running messages.</summary>
    public static void RequestInviteTips() =>
        ServerRequests.Get<ResponseModelOfInviteTipResponse>(RequestPaths.GetInviteTipsUrl, ResponseInviteTips);

    public static void RequestInviteRules() =>
        ServerRequests.Get<ResponseModelOfInviteRulesModel>(RequestPaths.GetInviteRulesUrl, ResponseInviteRules);

    /// <summary>Asks how far a friend is with his tasks.</summary>
    public static void RequestGetInviteMission(long userid) =>
        ServerRequests.Get<ResponseModelOfListOfInviteMissionResponse>(RequestPaths.GetInviteProcessUrl,
            static (response, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteMission, response, error),
            ("invitedUid", $"{userid}"));

    /// <summary>Hands in the code of the friend who has invited the player.</summary>
    public static void RequestSetInvited(string invitedCode) =>
        ServerRequests.Post<ResponseModelOfSerInvitedResponseModel>(
            RequestPaths.SetInvitedUrl, ResponseSetInvited, ("invitedCode", invitedCode));

    private static void ResponseInviteTips(ResponseModelOfInviteTipResponse? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // A failed request keeps the earlier tips and raises no event. When there is an answer,
        // SaveInviteTipsInfo raises it.
        if (response is not null)
            InviteDataMgr.S_Instance.SaveInviteTipsInfo(response.data);
    }

    private static void ResponseInviteRules(ResponseModelOfInviteRulesModel? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // Rules are not stored. The data inside an answer can still be null, so listeners must
        // allow for that.
        if (response is not null)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteRules, response.data);
    }

    private static void ResponseSetInvited(ResponseModelOfSerInvitedResponseModel? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // An answer alone is not enough; its code must be Success as well. The event carries no
        // data, which is why UIInputInviteCodePopWindow asks for the account afterwards.
        if (response is { code: ServerRequests.Success })
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteSuccess);
    }
}
