/*
 * Asks the server for the recommended apps and passes the reply or error on as a
 * ResponseGetRecommendList message, so whoever wants it must be listening.
 */
namespace Qel.Brenlo;

/// <summary>The request of the recommended apps.</summary>
public static class RecommendModuleManager
{
    public static string mRecommendServerAddress => HttpProtocolUrls.PreServeInforHostUrl;

    public static void RequestGetRecommend() =>
        ServerRequests.Get<ResponseModelOfListOfRecommendInfoModel>(RequestPaths.GetRecommendUrl,
            static (response, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRecommendList, response, error));
}
