namespace Qel.Brenlo;

/// <summary>The line to the room of the basketball league.</summary>
public sealed class NBASocketClicket() : LeagueSocketClient(ConfigDataMgr.simulateNBAHost, "NBA", NBADataMgr.Instance)
{
    /// <summary>Made when it is first needed.</summary>
    public static NBASocketClicket Instance => Of<NBASocketClicket>(NameDefine.UINBAMainPageName);

    /// <summary>From now on the line is open while the page is current.</summary>
    public static void StartNBASocket() => FollowPage(NameDefine.UINBAMainPageName, static () => new NBASocketClicket());
}
