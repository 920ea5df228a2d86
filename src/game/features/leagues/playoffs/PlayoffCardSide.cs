using System.Globalization;
using Corvane;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>One team's half of a league's card.</summary>
/// <param name="side">"Home" or "Guest", as the names of its nodes say it.</param>
internal sealed class PlayoffCardSide(SceneObject card, string side, int oddsColour, int nameColour)
{
    private readonly Text mName = card.FindBelow($"{side}Name")!.Get<Text>()!;
    private readonly Text mOdds = card.FindBelow($"{side}Odds")!.Get<Text>()!;
    private readonly NetImage mLogo = card.FindBelow($"{side}Logo")!.Get<NetImage>()!;
    private readonly SceneObject mTotal = card.FindBelow($"{side}ChipTotalBg")!;
    private readonly SceneObject mMyTotal = card.FindBelow($"My{side}ChipTotal")!;
    private readonly Text mTotalText = card.FindBelow($"{side}TotalText")!.Get<Text>()!;
    private readonly Text mMyTotalText = card.FindBelow($"My{side}ChipTotalText")!.Get<Text>()!;

    /// <summary>Asks for the first bet on the team; the final has none.</summary>
    private readonly SceneObject? mHint = card.FindBelow($"{side}Hint");

    private long mMyAmount;

    /// <summary>The team's points.</summary>
    public Text Score { get; } = card.FindBelow($"{side}Score")!.Get<Text>()!;

    /// <summary>The mark of the winner; the final has none.</summary>
    public SceneObject? Win { get; } = card.FindBelow($"{side}Win");

    /// <summary>Where chips land: one place, in the final two.</summary>
    public SceneObject[] ChipPlaces { get; } = [.. card.Children.Where(node => node.Name.StartsWith($"{side}ChipPos", StringComparison.Ordinal))];

    /// <summary>Shows a crest from its address, or the built-in one of its code.</summary>
    public static void ShowLogo(NetImage image, string? logo, string builtInPath)
    {
        if (string.IsNullOrEmpty(logo) || logo.StartsWith("http", StringComparison.Ordinal))
            image.SetSpriteFromUrl(logo, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        else
            image.SetSprteFromResourcesUri(string.Format(CultureInfo.InvariantCulture, builtInPath, logo));
    }

    /// <summary>Shows a team before its match.</summary>
    public void ShowTeamView(LeagueTeamModel team, string builtInLogoPath)
    {
        (mName.Value, mOdds.Value) = (team.name ?? "", team.odds.ToString("N2", CultureInfo.InvariantCulture));
        ShowLogo(mLogo, team.logo, builtInLogoPath);
        Win?.Active = false;
        IsRuningStatue(false);
    }

    /// <summary>What everybody has on the team, and what the player has; nothing shows of nothing.</summary>
    public void ShowAmountView(LeagueTeamModel team)
    {
        mMyAmount = team.myAmount;
        mHint?.Active = team.amount == 0;
        (mTotal.Active, mTotalText.Value) = (team.amount > 0, QelCommon.HandleMoneyIntFormat(team.amount));
        (mMyTotal.Active, mMyTotalText.Value) = (team.myAmount > 0, QelCommon.HandleMoneyIntFormat(team.myAmount));
    }

    /// <summary>While the match runs, the team is dimmed and its stakes make room for the slider.</summary>
    public void IsRuningStatue(bool isRuning)
    {
        foreach (var place in ChipPlaces)
            place.Active = !isRuning;
        (mTotal.Active, mMyTotal.Active) = (!isRuning, !isRuning && mMyAmount > 0);
        var alpha = isRuning ? 0.5f : 1;
        (mOdds.Color, mName.Color, mLogo.Color) = (ColorExpand.ColorAlFromRGB(oddsColour, alpha), ColorExpand.ColorAlFromRGB(nameColour, alpha), Color.White.WithAlpha(alpha));
    }
}
