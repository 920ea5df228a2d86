namespace Qel.Brenlo;

/// <summary>Requests of the slot machines.</summary>
public static class SlotMachineModuleManager
{
    public static string mSlotMachineServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Asks for the symbols, the stakes and the window before the first spin.</summary>
    public static void RequestGetSlotMachineConfigure() =>
        ServerRequests.Get<ResponseModelOfSlotsResponse>(RequestPaths.GetSlotMachineConfigureUrl, SlotMachineDataMgr.SaveSlotMachineData);

    /// <summary>Spins for so many coins.</summary>
    public static void RequestGetSlotMachineAward(int coins) =>
        ServerRequests.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl,
            (response, error) => SlotMachineDataMgr.SaveSlotMachineAward(coins, response, error), ("coin", $"{coins}"));
}
