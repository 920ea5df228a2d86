namespace Qel.Brenlo;

/// <summary>The line to the room of the American football league.</summary>
public sealed class NFLSocketClient() : LeagueSocketClient(ConfigDataMgr.simulateNFLlHost, "NFL", NFLDataMgr.Instance)
{
    /// <summary>Made when it is first needed.</summary>
    public static NFLSocketClient Instance => Of<NFLSocketClient>(NameDefine.UINFLMainPageName);

    /// <summary>From now on the line is open while the page is current.</summary>
    public static void StartNFLSocket() => FollowPage(NameDefine.UINFLMainPageName, static () => new NFLSocketClient());
}
