namespace Qel.Brenlo;

/// <summary>The line to the room of the baseball league.</summary>
public sealed class MLBSocketClicket() : LeagueSocketClient(ConfigDataMgr.simulateMLBlHost, "MLB", MLBDataMgr.Instance)
{
    /// <summary>Made when it is first needed.</summary>
    public static MLBSocketClicket Instance => Of<MLBSocketClicket>(NameDefine.UIMLBMainPageName);

    /// <summary>From now on the line is open while the page is current.</summary>
    public static void StartMLBSocket() => FollowPage(NameDefine.UIMLBMainPageName, static () => new MLBSocketClicket());
}
