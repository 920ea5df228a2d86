using System.Globalization;

namespace Qel.Brenlo;

/// <summary>One team's half of a league's card.</summary>
/// <param name="total">The badge of everybody's stakes, and its number.</param>
/// <param name="myTotal">The same for the player's own.</param>
internal sealed class PlayoffCardSide(Text name, Text odds, NetImage logo, Text score, SceneObject chipPos,
    (SceneObject Badge, Text Amount) total, (SceneObject Badge, Text Amount) myTotal, SceneObject? win, (int Odds, int Name) colours)
{
    /// <summary>Asks for the first bet on the team; the final has none.</summary>
    private readonly SceneObject? mHint = chipPos.FindBelow("Hint");

    private long mAmount, mMyAmount;

    /// <summary>The team's points.</summary>
    public Text Score => score;

    /// <summary>The mark of the winner; the final has none.</summary>
    public SceneObject? Win => win;

    /// <summary>Where chips land: one place, and in the final a second one, whose name ends in 2.</summary>
    public SceneObject[] ChipPlaces { get; } = chipPos.Parent!.Find($"{chipPos.Name}2") is { } second ? [chipPos, second] : [chipPos];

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
        name.Value = team.name ?? "";
        odds.Value = team.odds.ToString("N2", CultureInfo.InvariantCulture);
        ShowLogo(logo, team.logo, builtInLogoPath);
        Win?.Active = false;
        IsRuningStatue(false);
    }

    /// <summary>
    /// What everybody has on the team, and what the player has; nothing shows of nothing. While bets are taken, it asks for the first.
    /// </summary>
    public void ShowAmountView(LeagueTeamModel team, bool takesBets)
    {
        mAmount = team.amount;
        mMyAmount = team.myAmount;
        mHint?.Active = takesBets && mAmount == 0;
        total.Amount.Value = QelCommon.HandleMoneyFormat(mAmount, true);
        myTotal.Amount.Value = QelCommon.HandleMoneyFormat(mMyAmount, true);
        ShowBadges(isRuning: false);
    }

    /// <summary>While the match runs, the team is dimmed and its stakes make room for the slider.</summary>
    public void IsRuningStatue(bool isRuning)
    {
        foreach (var place in ChipPlaces)
            place.Active = !isRuning;
        ShowBadges(isRuning);
        var alpha = isRuning ? 0.5f : 1;
        odds.Color = ColorExpand.ColorAlFromRGB(colours.Odds, alpha);
        name.Color = ColorExpand.ColorAlFromRGB(colours.Name, alpha);
        logo.Color = Color.White.WithAlpha(alpha);
    }

    private void ShowBadges(bool isRuning)
    {
        total.Badge.Active = !isRuning && mAmount > 0;
        myTotal.Badge.Active = !isRuning && mMyAmount > 0;
    }
}
