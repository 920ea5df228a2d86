using System.Globalization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>One team's half of a card of the cup.</summary>
/// <param name="side">"home" or "away", as the names of its nodes say it.</param>
internal sealed class VirtualCupCardSide(SceneObject card, string side, string defaultLogoPath)
{
    private readonly SceneObject mContent = card.Find($"{side}Content")!;

    /// <summary>The mark of the winner.</summary>
    public SceneObject Win { get; } = card.Find($"{side}WinImage")!;

    /// <summary>Shows a team before its match.</summary>
    public void ShowTeamView(LeagueTeamModel team)
    {
        Part<Text>("TeamName").Value = team.name ?? "";
        Part<Text>("TeamOdds").Value = team.odds.ToString("N2", CultureInfo.InvariantCulture);
        Part<NetImage>("TeamLogo").SetSpriteFromUrl(team.logo, null, true, defaultLogoPath);
        Win.Active = false;
    }

    /// <summary>What everybody has on the team, and what the player has; nothing shows of nothing.</summary>
    public void ShowMatchTeamBetAmoutView(LeagueTeamModel team)
    {
        foreach (var (isSelf, amount) in new[] { (false, team.amount), (true, team.myAmount) })
            (Icon(isSelf).Enabled, Part<Text>(isSelf ? "SelfAmountText" : "TotalAmountText").Value) = (amount > 0, amount > 0 ? $"{amount}" : "");
    }

    /// <summary>The sign beside the player's stake, or beside that of all.</summary>
    public Image Icon(bool isSelf) => Part<Image>(isSelf ? "SelfAmountContentLogo" : "TotalAmountContentLogo");

    /// <summary>The names of the two halves begin differently and end alike.</summary>
    private T Part<T>(string ending) where T : Component => mContent.Below<T>().First(part => part.Name.EndsWith(ending, StringComparison.Ordinal));
}
