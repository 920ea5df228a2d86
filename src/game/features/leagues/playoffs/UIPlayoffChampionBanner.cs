namespace Qel.Brenlo;

/// <summary>Crowns the winner of a league's final, in the colour of its half of the bracket.</summary>
public abstract class UIPlayoffChampionBanner(float seconds, string homePath, string guestPath) : UILeagueBanner(seconds)
{
    [Element] private Text m_Name = null!;
    [Element] private NetImage m_Icon = null!;
    [Element] private Image m_Bg = null!;

    /// <summary>Shows the champion's name and crest.</summary>
    public void InitView(bool isHomeWin, string? name, string? logo)
    {
        m_Bg.ShowSprite(isHomeWin ? homePath : guestPath);
        m_Name.Value = name ?? "";
        m_Name.Color = ColorExpand.ColorFromRGB(isHomeWin ? 0xDB2617 : 0x203CC4);
        m_Icon.SetSpriteFromUrl(logo);
    }
}
