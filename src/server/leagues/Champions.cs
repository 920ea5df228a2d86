using System.Globalization;

namespace Server.Leagues;

/// <summary>Who has won the latest issues of a league. The first look at it finds a past already.</summary>
internal sealed class Champions(Services services, League league)
{
    internal static readonly string[] Tables =
        ["create table champions (game integer not null, issue integer not null, team integer not null, primary key (game, issue))"];

    private const int Kept = 200;
    private const int PastIssues = 45;
    private const int PastIssueSeconds = 120;

    private readonly Database database = services.Database;
    private readonly List<Team> teams = league.Settings.Field();
    private readonly int game = (int)league.Game;

    /// <summary>The issue whose final is being played, and the second in which it ends. Until then nobody hears of its champion.</summary>
    private (long Issue, long Until) playing;

    /// <summary>What players read of an issue, whose number is the second in which it began: that time by their own clock.</summary>
    public static string TextOf(Services services, long issue, Language language)
    {
        var began = DateTimeOffset.FromUnixTimeSeconds(services.Clock.ToLocal(issue));
        return services.Texts.Say(language, "@League_Issue", began.ToString("MMdd-HHmm", CultureInfo.InvariantCulture));
    }

    /// <summary>Makes up the issues before this moment, unless the league has a past.</summary>
    public void EnsurePast(long before) => database.Do(() =>
    {
        if (database.One<long>($"select count(*) from champions where game = {game}") > 0)
            return;
        var random = services.Secret.Random($"{league.Game} past");
        for (var age = 1; age <= PastIssues; age++)
            Add(before - age * PastIssueSeconds, teams[random.Next(teams.Count)]);
    });

    /// <summary>Notes the champion of an issue, who is told only when the final has played for so many seconds. The oldest goes.</summary>
    public void Add(long issue, Team champion, double seconds = 0) => database.Do(() =>
    {
        playing = (issue, services.Clock.Now + (long)seconds);
        database.Run($"insert or replace into champions values ({game}, {issue}, {champion.Id})");
        database.Run($"""
            delete from champions where game = {game}
            and issue <= (select issue from champions where game = {game} order by issue desc limit 1 offset {Kept})
            """);
    });

    /// <summary>The final is over, perhaps before its time.</summary>
    public void Reveal() => database.Do(() => { playing = default; });

    /// <summary>A page of them, the newest first.</summary>
    public List<SimulateCupIssueHistory> History(Request request)
    {
        var (limit, offset) = request.Page;
        EnsurePast(services.Clock.Now);
        var hidden = services.Clock.Now < playing.Until ? playing.Issue : 0;
        var rows = database.All<(long Issue, long Team)>($"""
            select issue, team from champions where game = {game} and issue != {hidden}
            order by issue desc limit {limit} offset {offset}
            """);
        return
        [
            .. from row in rows
               join team in teams on row.Team equals team.Id
               select new SimulateCupIssueHistory
               {
                   teamId = team.Id,
                   team = request.Say(team.Name),
                   logo = services.Url(team.Crest),
                   issue = TextOf(services, row.Issue, request.Language),
                   leagueId = league.SideOf(team),
               },
        ];
    }
}
