namespace Qel.Brenlo;

/// <summary>What several football pages do alike.</summary>
internal static class MatchViews
{
    /// <summary>Shows a team's crest, and its side's plain one until that has come.</summary>
    public static void ShowCrest(this NetImage image, string? url, bool isHome) =>
        image.SetSpriteFromUrl(
            url, null, true, isHome ? SpritePathDefine.DefaultHomeLogoSpritePath : SpritePathDefine.DefaultAwayLogoSpritePath);

    /// <summary>Opens the match page on what the trade data holds.</summary>
    public static void OpenMatchPage() => UIPageManager.OpenChangePage<UIMatchMainPage>();
}
