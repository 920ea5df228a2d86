using System.Globalization;

namespace Qel.Brenlo;

/// <summary>One team's half of a card of the cup.</summary>
/// <param name="Crests">The small one on the score board, and the large one above it.</param>
/// <param name="Total">The stakes of all, and the sign beside them.</param>
/// <param name="Self">The same for the player's own.</param>
/// <param name="Win">The mark of the winner.</param>
internal sealed record VirtualCupCardSide(
    Text Name, Text Odds, NetImage[] Crests, (Image Icon, Text Amount) Total, (Image Icon, Text Amount) Self, SceneObject Win)
{
    /// <summary>Shows a team before its match.</summary>
    public void ShowTeamView(LeagueTeamModel team, string defaultLogoPath)
    {
        Name.Value = team.name ?? "";
        Odds.Value = team.odds.ToString("N2", CultureInfo.InvariantCulture);
        Win.Active = false;
        foreach (var crest in Crests)
            crest.SetSpriteFromUrl(team.logo, null, true, defaultLogoPath);
    }

    /// <summary>What everybody has on the team, and what the player has; nothing shows of nothing.</summary>
    public void ShowMatchTeamBetAmoutView(LeagueTeamModel team)
    {
        Total.Icon.Enabled = team.amount > 0;
        Total.Amount.Value = team.amount > 0 ? $"{team.amount}" : "";
        Self.Icon.Enabled = team.myAmount > 0;
        Self.Amount.Value = team.myAmount > 0 ? $"{team.myAmount}" : "";
    }
}
