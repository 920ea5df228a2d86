/*
 * Keeps the last network state it was given and raises the matching event when that state changes.
 * The two IsUsing queries do not read this state; they ask the host afresh at each call. The size
 * helpers work in place on the caller's amount and unit.
 */
namespace Corvane.NetWorkEx;

/// <summary>The kind of network, and amounts of data for people to read.</summary>
public sealed class NetWorkUtility : Single<NetWorkUtility>
{
    private const int MobileData = 1;
    private const int LocalNetwork = 2;

    private NetWorkStateEnum m_CurNetWorkStateEnum;

    public event Action? OnNetWorkNotValibleEvent;
    public event Action? OnUseWifiNetEvent;
    public event Action? OnUseFlowDataNetEvent;

    /// <summary>A change announces itself.</summary>
    public NetWorkStateEnum CurNetWorkStateEnum
    {
        get => m_CurNetWorkStateEnum;
        set
        {
            if (value == m_CurNetWorkStateEnum)
                return;
            // Stored before the events are raised, so a handler that reads the property sees the
            // new state, and one that sets the same value again causes no second event.
            m_CurNetWorkStateEnum = value;
            switch (value)
            {
                case NetWorkStateEnum.NetNotValible: OnNetWorkNotValibleEvent?.Invoke(); break;
                case NetWorkStateEnum.UseWifiNet: OnUseWifiNetEvent?.Invoke(); break;
                case NetWorkStateEnum.UseFlowDataNet: OnUseFlowDataNetEvent?.Invoke(); break;
                // Unknow ends here too: it is stored and logged but raises no event.
                default: Debug.Log("Not Define " + value); break;
            }
        }
    }

    public static bool IsUsingWifiNet() => IsUsing(LocalNetwork,
        "IsUsingWifiNet False.... NetWork NotConnect", "IsUsingWifiNet false .... Use flow Data ..",
        "IsUsingWifiNet true     .... Use Wifi Data ..");

    public static bool IsUsingFlowDataNet() => IsUsing(MobileData,
        "IsUsingFlowDataNet False.... NetWork NotConnect", "IsUsingFlowDataNet true .... Use flow Data ..",
        "IsUsingFlowDataNet false .... Use Wifi Data ..");

    /// <summary>Goes up to the unit in which the amount is below 1024.</summary>
    public static void GetNetDataDesciption(ref int byteSize, ref NetDataEnum dataEnum, bool isUpdaRounding)
    {
        // The unit counts up from the one passed in, so it must match the amount at the start.
        // 1025 B becomes 2 KB when rounding up, as 2048 / 1024, and 1 KB otherwise.
        for (; byteSize > 1023; dataEnum++)
            byteSize = (isUpdaRounding ? byteSize + 1023 : byteSize) / 1024;
    }

    /// <summary>The same with so many decimals; the others are cut off.</summary>
    public static void GetNetDataDesciption(ref float byteSize, ref NetDataEnum dataEnum, uint accuracy)
    {
        for (; byteSize >= 1024; dataEnum++)
            byteSize /= 1024;
        // Shifting the wanted decimals before the point lets Truncate drop the rest: 1700 B is
        // about 1.66 KB, and with accuracy 1 that gives 16 / 10 = 1.6.
        var scale = MathF.Pow(10, accuracy);
        byteSize = MathF.Truncate(byteSize * scale) / scale;
    }

    /// <summary>
    /// Logs the line for the network found, whichever was asked about. With no known network both
    /// queries return false.
    /// </summary>
    private static bool IsUsing(int network, string lineForNone, string lineForMobile, string lineForLocal)
    {
        var reached = Host.Reachability();
        Debug.Log(reached switch { MobileData => lineForMobile, LocalNetwork => lineForLocal, _ => lineForNone });
        return reached == network;
    }
}
