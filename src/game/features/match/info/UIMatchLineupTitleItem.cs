namespace Qel.Brenlo;

/// <summary>The line above a team's bench.</summary>
public class UIMatchLineupTitleItem : EnhancedScrollerCellView
{
    [Element] private Text m_HomeTitle = null!;

    public void InitialMatchLineUpTitle() => m_HomeTitle.Value = Say("@substituter");
}
