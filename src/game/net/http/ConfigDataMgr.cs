using static Qel.Brenlo.PlayerPrefsKeyDefine;

namespace Qel.Brenlo;

/// <summary>The addresses of the game rooms. A room's client takes its own when it is made.</summary>
[OfDevice]
public static class ConfigDataMgr
{
    private static readonly Room S_Match = new(MatchSocketKey, 5111, MatchSocketKey_Local, 5011);
    private static readonly Room S_Information = new(InforSocketKey, 5121, InforSocketKey_Local, 5021);
    private static readonly Room S_Cup = new(simulateCupSocketKey, 5131, simulateCupSocketKey_Local, 5031);
    private static readonly Room S_SicBo = new(sicBoSocketKey, 5152, sicBoSocketKey_Local, 5052);
    private static readonly Room S_Treasure = new(treasureSocketKey, 5161, treasureSocketKey_Local, 5061);
    private static readonly Room S_Nfl = new(nflSocketKey, 6131, simulateNFLSocketKey_Local, 6031);
    private static readonly Room S_Mlb = new(mlbSocketKey, 6141, simulateMLBSocketKey_Local, 6041);
    private static readonly Room S_Nba = new(nbaSocketKey, 6151, simulateNBASocketKey_Local, 6051);

    private static readonly Room[] S_Rooms = [S_Match, S_Information, S_Cup, S_SicBo, S_Treasure, S_Nfl, S_Mlb, S_Nba];

    public static SocketHost matchHost { get; set; } = new();
    public static SocketHost infoServerHost { get; set; } = new();
    public static SocketHost simulateCupHost { get; set; } = new();
    public static SocketHost sicBoHost { get; set; } = new();
    public static SocketHost treasureHost { get; set; } = new();
    public static SocketHost simulateNFLlHost { get; set; } = new();
    public static SocketHost simulateMLBlHost { get; set; } = new();
    public static SocketHost simulateNBAHost { get; set; } = new();

    /// <summary>Takes the addresses that an earlier run has kept, or the defaults.</summary>
    public static void InitialedSocketAddress()
    {
        matchHost = S_Match.Known();
        infoServerHost = S_Information.Known();
        simulateCupHost = S_Cup.Known();
        sicBoHost = S_SicBo.Known();
        treasureHost = S_Treasure.Known();
        simulateNFLlHost = S_Nfl.Known();
        simulateMLBlHost = S_Mlb.Known();
        simulateNBAHost = S_Nba.Known();
    }

    public static SocketHost GetLocalSocketAddreess(string socketAddressKey, string defaultAddress, int defaultPort)
    {
        var stored = PlayerPrefsManager.HasKey(socketAddressKey) ? PlayerPrefsManager.GetString(socketAddressKey, "") : "";
        if (SerializeManager.DeserializeObject<SocketHost>(stored) is { host.Length: > 0 } known)
            return known;
        var address = new SocketHost(defaultAddress, defaultPort);
        SetLocalSocketAddreess(socketAddressKey, address);
        return address;
    }

    /// <summary>Keeps an address for later runs.</summary>
    public static void SetLocalSocketAddreess(string socketAddressKey, SocketHost? socketInfor)
    {
        if (socketInfor is { host.Length: > 0 })
            PlayerPrefsManager.SetString(socketAddressKey, SerializeManager.SerializeObject(socketInfor));
    }

    /// <summary>Takes over the addresses that the configuration server names. It does not name those of the leagues.</summary>
    public static void OnResponseGetConfigure(ConfigHostsConfigHosts host)
    {
        matchHost = S_Match.Newer(matchHost, host.matchHost);
        infoServerHost = S_Information.Newer(infoServerHost, host.infoServerHost);
        simulateCupHost = S_Cup.Newer(simulateCupHost, host.simulateCupHost);
        sicBoHost = S_SicBo.Newer(sicBoHost, host.sicBoHost);
        treasureHost = S_Treasure.Newer(treasureHost, host.treasureHost);
    }

    /// <summary>Keeps addresses for the development version, in the order of the properties.</summary>
    internal static void KeepRooms(IEnumerable<SocketHost> rooms)
    {
        foreach (var (room, address) in S_Rooms.Zip(rooms))
            SetLocalSocketAddreess(room.LocalKey, address);
    }

    /// <summary>The rooms of a machine that has them at the usual ports.</summary>
    internal static IEnumerable<SocketHost> RoomsOf(string host) => S_Rooms.Select(room => new SocketHost(host, room.LocalPort));

    /// <summary>
    /// Where a room's address is kept, and its port as long as nobody has named another: for the stores, and for development.
    /// </summary>
    private sealed record Room(string StoreKey, int StorePort, string LocalKey, int LocalPort)
    {
        private string Key => HttpProtocolUrls.mIsProVersion ? StoreKey : LocalKey;

        public SocketHost Known() => HttpProtocolUrls.mIsProVersion
            ? GetLocalSocketAddreess(StoreKey, ServerDefaults.StoreHost, StorePort)
            : GetLocalSocketAddreess(LocalKey, ServerDefaults.Host, LocalPort);

        /// <summary>The address that the server sent, if it is one and another than the current.</summary>
        public SocketHost Newer(SocketHost current, SocketHost sent)
        {
            if (string.IsNullOrEmpty(sent.host) || sent.IsEqual(current))
                return current;
            SetLocalSocketAddreess(Key, sent);
            return sent;
        }
    }
}
