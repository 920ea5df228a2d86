namespace Qel.Brenlo;

/// <summary>The champion of one past issue.</summary>
/// <param name="redLeague">The half of the bracket whose champions are tinted red, the others blue; without one no row is tinted.</param>
public abstract class UILeagueHistoryItem(SimulateLeagueId? redLeague) : EnhancedScrollerCellView
{
    private const int Red = 0xDB2617, Blue = 0x203BC4;

    [Element("IssuseText")] private Text m_txtIssuseText = null!;
    [Element("TeamText")] private Text m_txtTeamText = null!;
    [Element("Logo")] private NetImage m_netImgLogo = null!;

    /// <summary>Shows the issue and who won it.</summary>
    public void ShowItemView(SimulateCupIssueHistory history)
    {
        m_txtIssuseText.Value = history.issue ?? "";
        m_txtTeamText.Value = history.team ?? "";
        m_netImgLogo.SetSpriteFromUrl(history.logo, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        if (redLeague is not null)
            Object.Get<Image>()!.Color = ColorExpand.ColorAlFromRGB(history.leagueId == redLeague ? Red : Blue, 0.1f);
    }
}
