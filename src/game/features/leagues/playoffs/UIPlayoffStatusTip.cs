namespace Qel.Brenlo;

/// <summary>The banner of a league that opens and closes the bets.</summary>
public abstract class UIPlayoffStatusTip(float seconds) : UILeagueBanner(seconds)
{
    [Element] private Image m_StatusIcon = null!;
    [Element] private Text m_Tips = null!;
    [Element] private Text m_Headline = null!;

    /// <summary>Shows an emblem and what it stands for. An empty tip keeps the last one.</summary>
    protected void ShowStatus(string iconPath, string? tips, bool showsTips, bool isBetEnd)
    {
        m_StatusIcon.ShowSprite(iconPath);
        m_StatusIcon.UseNativeSize();
        m_Headline.Value = Say(isBetEnd ? "@VirtualCupGameStart2" : "@League_PlaceBets");
        m_Tips.Object.Active = showsTips;
        if (!string.IsNullOrEmpty(tips))
            m_Tips.Value = tips;
    }
}
