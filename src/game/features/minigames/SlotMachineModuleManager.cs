using System.Globalization;
using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the slot machines.</summary>
public static class SlotMachineModuleManager
{
    public static string mSlotMachineServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for the symbols, the stakes and the window before the first spin.</summary>
    public static void RequestGetSlotMachineConfigure()
    {
        var url = HttpProtocolUrls.MakeGetUrl(mSlotMachineServerAddress, HttpProtocolUrls.GetSlotMachineConfigureUrl, UnityNetworkManager.GetDefaultRequestQuery());
        UnityNetworkManager.RequestGet<ResponseModelOfSlotsResponse>(url, SlotMachineDataMgr.SaveSlotMachineData, true);
    }

    /// <summary>Spins for so many coins.</summary>
    public static void RequestGetSlotMachineAward(int coins)
    {
        var fields = UnityNetworkManager.GetDefaultRequestQuery();
        fields["coin"] = coins.ToString(CultureInfo.InvariantCulture);
        var url = HttpProtocolUrls.MakePostUrl(mSlotMachineServerAddress, HttpProtocolUrls.GetSlotMachineAwardUrl, ref fields!);
        UnityNetworkManager.RequestPostDic<ResponseModelOfSlotsRequestResponse>(url, fields, (response, error) => SlotMachineDataMgr.SaveSlotMachineAward(coins, response, error), true);
    }
}
