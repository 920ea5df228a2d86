namespace Qel.Brenlo;

/// <summary>A slider with a score board: for each team its points in every period, and its total digit by digit.</summary>
public abstract class UIScoreBoardSliderItem(string logoPath) : UILeagueSliderItem
{
    private const int Current = 0xFFEA00;

    [Element("HomeIcon")] private NetImage m_netImgHomeIcon = null!;
    [Element("HomeName")] private Text m_txtHomeName = null!;
    [Element("GuestIcon")] private NetImage m_netImgGuestIcon = null!;
    [Element("GuestName")] private Text m_txtGuestName = null!;

    /// <summary>The periods of each team, in their order.</summary>
    [Stored] public List<Text> m_txtHomeNumber = [], m_txtGuestNumber = [];

    /// <summary>The digits of each total, the units first. Each stands on a tile of the match's colour.</summary>
    [Stored] public List<Text> m_txtHomeScore = [], m_txtGuestScore = [];

    protected override void InitShowView(LeagueTeamModel home, LeagueTeamModel guest, SliderScoreColor color)
    {
        ShowTeam(home, m_netImgHomeIcon, m_txtHomeName, m_txtHomeScore, color != SliderScoreColor.Blue);
        ShowTeam(guest, m_netImgGuestIcon, m_txtGuestName, m_txtGuestScore, color == SliderScoreColor.Red);
        TimeLine.Color = ColorExpand.ColorFromRGB(color switch
        {
            SliderScoreColor.Red => 0xFF0000,
            SliderScoreColor.Blue => 0x0000FF,
            _ => 0xFFEB04,
        });
        ClearNumber();
    }

    /// <summary>Writes the points of the period that is being played, which stands out from those before it.</summary>
    protected void ShowPeriod(bool isHome, int period, int points)
    {
        var periods = isHome ? m_txtHomeNumber : m_txtGuestNumber;
        periods[period].Value = $"{points}";
        periods[period].Color = ColorExpand.ColorFromRGB(Current);
        if (period > 0)
            periods[period - 1].Color = Color.White;
    }

    /// <summary>Writes a total without leading zeros, and returns the digits that have changed.</summary>
    protected List<Text> ShowTotal(bool isHome, int total)
    {
        var changed = new List<Text>();
        var digits = isHome ? m_txtHomeScore : m_txtGuestScore;
        foreach (var (digit, value) in digits.Zip($"{total}".Reverse()))
        {
            if (digit.Value == $"{value}")
                continue;
            digit.Value = $"{value}";
            changed.Add(digit);
        }
        return changed;
    }

    private void ShowTeam(LeagueTeamModel team, NetImage icon, Text name, List<Text> digits, bool isRed)
    {
        PlayoffCardSide.ShowLogo(icon, team.logo, logoPath);
        name.Value = team.name ?? "";
        var tile = isRed ? SpritePathDefine.MLBSliderScoreBgRedSpritePath : SpritePathDefine.MLBSliderScoreBgBlueSpritePath;
        foreach (var digit in digits)
            digit.Object.Parent!.Rect.ShowSprite(tile);
    }

    private void ClearNumber()
    {
        foreach (var text in m_txtHomeNumber.Concat(m_txtGuestNumber).Concat(m_txtHomeScore).Concat(m_txtGuestScore))
            text.Value = "";
    }
}
