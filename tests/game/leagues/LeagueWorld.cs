using Game.Tests.Account;

namespace Game.Tests.Leagues;

/// <summary>A league or the cup in the whole app, against the real server. Games go by the names of their rooms.</summary>
public abstract class LeagueWorld : LoginWorld
{
    protected const int StartCoins = 10_000;

    protected static UILeaguePage Table => (UILeaguePage)UIPageManager.CurUIBaseChangePage!;

    /// <summary>The number in the top bar, which counts its way to a new balance.</summary>
    protected static int ShownBalance => int.Parse(TextOf("UIHeadContentItem").Replace(",", ""), null);

    protected int BookedBalance => (int)Server.Controls.CoinsOf(OauthDataMgr.Uid);

    protected static LeagueDataMgr DataOf(string room) => room switch
    {
        "nfl" => NFLDataMgr.Instance,
        "nba" => NBADataMgr.Instance,
        "mlb" => MLBDataMgr.Instance,
        _ => VirtualCupDataMgr.Instance,
    };

    /// <summary>Signs in with all tutorials done, and opens a game.</summary>
    protected void Start(string room)
    {
        Server.Controls.Run("settled", "on");
        foreach (var tutorial in new[]
        {
            "UIHomeModeule_Guide",
            "UINFLModeule_Guide",
            "UINBAModeule_Guide12",
            "UIMLBModeule_Guide",
            "UIVirtualCupModeule_Guide",
        })
            PlayerPrefsManager.SetBool(tutorial, false);
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
        Open(room);
    }

    protected void Open(string room)
    {
        var hub = APPFunctionJumpManager.S_Instance;
        Action open = room switch
        {
            "nfl" => hub.EntryNFL,
            "nba" => hub.EntryNBA,
            "mlb" => hub.EntryMLB,
            _ => static () => UIPageManager.OpenChangePage<UIVirtualCupMainPage>(NameDefine.UIVirtualCupMainPageName,
                PathDefine.UIVirtualCupMainPagePath),
        };
        open();
        Until(() => DataOf(room).mCurModel is not null);
    }

    /// <summary>Bets the chosen stake on a team, as a tap on its card does.</summary>
    protected void Bet(string room, LeagueTeamModel team)
    {
        EventTrigger.TriggerMessage((int)DataOf(room).Messages.SelectMatch, team);
        Pass(0.2);
    }

    /// <summary>
    /// Ends the phase that the room is in. The app hears of it in its next frame, which waits for an answer that comes behind the news.
    /// </summary>
    protected void Hurry(string room)
    {
        Server.Controls.Run("hurry", room);
        Assert.True(Server.WaitUntilDone(TimeSpan.FromSeconds(10)));
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyPaySucces, new AccountMemberInfo());
    }

    /// <summary>The team whose mark a card shows.</summary>
    protected static LeagueTeamModel WinnerOn(UILeagueMatchItem card) =>
        card.Object.Children.Single(static node => node.Active
            && node.Name.Contains("Win", StringComparison.Ordinal)).Name.StartsWith("home", StringComparison.OrdinalIgnoreCase)
            ? card.mHomeTeam : card.mGuestTeam;

    public override void Dispose()
    {
        // A test may end in mid-match.
        UIPageManager.CurUIBaseChangePage?.HidePage();
        base.Dispose();
    }
}
