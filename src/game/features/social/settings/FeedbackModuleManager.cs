namespace Qel.Brenlo;

/// <summary>The request that sends feedback.</summary>
public static class FeedbackModuleManager
{
    /// <summary>Sends a text, the address for the answer, and the bytes of each photo.</summary>
    public static void RequestSendFeedback(string content, string email, List<byte[]> bodys)
    {
        Dictionary<string, string>? query = UnityNetworkManager.GetDefaultRequestQuery();
        query["email"] = email;
        query["content"] = content;
        var url = HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeInforHostUrl, HttpProtocolUrls.SendFeedbackUrl, ref query);
        UnityNetworkManager.RequestPostDic<ResponseEmpty>(url, query, Announce, bodys, isShowMask: true);
    }

    private static void Announce(ResponseEmpty? response, HttpErrorResponse? error) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSendFeedback, response, error);
}
