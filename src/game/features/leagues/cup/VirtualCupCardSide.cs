using System.Globalization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>One team's half of a card of the cup.</summary>
/// <param name="side">"home" or "away", as the names of its nodes say it.</param>
internal sealed class VirtualCupCardSide(SceneObject card, string side, string defaultLogoPath)
{
    private readonly Text mName = Part<Text>(card, side, "TeamName");
    private readonly Text mOdds = Part<Text>(card, side, "TeamOdds");
    private readonly NetImage mLogo = Part<NetImage>(card, side, "TeamLogo");
    private readonly NetImage mBanner = card.FindBelow($"{side}Banner")!.Get<NetImage>()!;
    private readonly Text mTotalText = Part<Text>(card, side, "TotalAmountText");
    private readonly Text mSelfText = Part<Text>(card, side, "SelfAmountText");

    /// <summary>The sign beside the stakes of all.</summary>
    public Image TotalIcon { get; } = Part<Image>(card, side, "TotalAmountContentLogo");

    /// <summary>The sign beside the player's stake.</summary>
    public Image SelfIcon { get; } = Part<Image>(card, side, "SelfAmountContentLogo");

    /// <summary>The mark of the winner.</summary>
    public SceneObject Win { get; } = card.Find($"{side}WinImage")!;

    /// <summary>Shows a team before its match.</summary>
    public void ShowTeamView(LeagueTeamModel team)
    {
        (mName.Value, mOdds.Value, Win.Active) = (team.name ?? "", team.odds.ToString("N2", CultureInfo.InvariantCulture), false);
        mLogo.SetSpriteFromUrl(team.logo, null, true, defaultLogoPath);
        mBanner.SetSpriteFromUrl(team.logo, null, true, defaultLogoPath);
    }

    /// <summary>What everybody has on the team, and what the player has; nothing shows of nothing.</summary>
    public void ShowMatchTeamBetAmoutView(LeagueTeamModel team)
    {
        (TotalIcon.Enabled, mTotalText.Value) = (team.amount > 0, team.amount > 0 ? $"{team.amount}" : "");
        (SelfIcon.Enabled, mSelfText.Value) = (team.myAmount > 0, team.myAmount > 0 ? $"{team.myAmount}" : "");
    }

    /// <summary>The names of the two halves begin differently and end alike.</summary>
    private static T Part<T>(SceneObject card, string side, string ending) where T : Component =>
        card.Find($"{side}Content")!.Below<T>().First(part => part.Name.EndsWith(ending, StringComparison.Ordinal));
}
