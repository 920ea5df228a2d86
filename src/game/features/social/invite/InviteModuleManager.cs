namespace Qel.Brenlo;

/// <summary>Requests of the invitations.</summary>
public static class InviteModuleManager
{
    public static string InviteServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for a page of what inviting has earned.</summary>
    public static void RequestGetMyInvited(int page, int limit) =>
        Get<ResponseModelOfMyInviteResponse>(HttpProtocolUrls.GetInvite_MyInvitedUrl, (response, error) =>
        {
            InviteDataMgr.S_Instance.SaveMyInviteInfor(response?.data, page);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMyInvited, response?.data, error, page);
        }, ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Asks for a page of invited friends.</summary>
    public static void RequestInviteFriendRecord(int limit, int page) =>
        Get<ResponseModelOfInviteResponseModel>(HttpProtocolUrls.GetInviteUrl,
            (response, error) => InviteDataMgr.S_Instance.SaveInviteInfo(page, response, error),
            ("page", $"{page}"), ("limit", $"{limit}"));

    /// <summary>Asks for the rewards and the running messages.</summary>
    public static void RequestInviteTips() => Get<ResponseModelOfInviteTipResponse>(HttpProtocolUrls.GetInviteTipsUrl, ResponseInviteTips);

    public static void RequestInviteRules() =>
        Get<ResponseModelOfInviteRulesModel>(HttpProtocolUrls.GetInviteRulesUrl, ResponseInviteRules);

    /// <summary>Asks how far a friend is with his tasks.</summary>
    public static void RequestGetInviteMission(long userid) =>
        Get<ResponseModelOfListOfInviteMissionResponse>(HttpProtocolUrls.GetInviteProcessUrl,
            static (response, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteMission, response, error),
            ("invitedUid", $"{userid}"));

    /// <summary>Hands in the code of the friend who has invited the player.</summary>
    public static void RequestSetInvited(string invitedCode) =>
        ServerRequests.Post<ResponseModelOfSerInvitedResponseModel>(InviteServerAddress, HttpProtocolUrls.SetInvitedUrl,
            ResponseSetInvited, isShowMask: true, 0, ("invitedCode", invitedCode));

    private static void ResponseInviteTips(ResponseModelOfInviteTipResponse? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        if (response is not null)
            InviteDataMgr.S_Instance.SaveInviteTipsInfo(response.data);
    }

    private static void ResponseInviteRules(ResponseModelOfInviteRulesModel? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        if (response is not null)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteRules, response.data);
    }

    private static void ResponseSetInvited(ResponseModelOfSerInvitedResponseModel? response, HttpErrorResponse? error)
    {
        Tell(error?.message);
        if (response is { code: ServerRequests.Success })
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteSuccess);
    }

    private static void Get<T>(string path, Action<T?, HttpErrorResponse?> answer, params (string Name, string Value)[] fields)
        where T : class =>
        ServerRequests.Get(InviteServerAddress, path, answer, isShowMask: true, 0, fields);
}
