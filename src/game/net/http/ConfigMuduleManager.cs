/*
 * Fetches the server addresses and passes them to ConfigDataMgr for the rooms and HttpProtocolUrls
 * for the HTTP bases, which store those that changed.
 */
namespace Qel.Brenlo;

/// <summary>Asks for the addresses of all servers.</summary>
public static class ConfigMuduleManager
{
    public static void RequestGetServerConfigure()
    {
        // The base is empty until InitailedHttpServerUrl has run.
        var url = HttpProtocolUrls.MakeGetUrl(HttpProtocolUrls.PreServeConfigurerHostUrl, HttpProtocolUrls.ServerAddressConfigureUrl);
        UnityNetworkManager.RequestGet<ResponseModelOfConfigHosts>(url, ResponseGetServerConfigure, true, 0);
    }

    /// <summary>Without an answer the known addresses stay.</summary>
    public static void ResponseGetServerConfigure(ResponseModelOfConfigHosts? response, HttpErrorResponse? errorResponse)
    {
        if (response?.data is not { } hosts)
            return;
        ConfigDataMgr.OnResponseGetConfigure(hosts);
        // May replace the configuration server's own base too, so the next request goes there.
        HttpProtocolUrls.OnResponseGetConfigure(hosts);
    }
}
