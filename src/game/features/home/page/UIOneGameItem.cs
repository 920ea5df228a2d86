/*
 * Writes a game's title and subtitle and leaves the rest to the inherited Show; the play button
 * runs the inherited OnGameButtonClick.
 */
namespace Qel.Brenlo;

/// <summary>The large card of a game.</summary>
public class UIOneGameItem : UIGameTile
{
    [Element("TitleText")] private Text m_txtTitleText = null!;
    [Element("SubtitleText")] private Text m_txtSubtitleText = null!;
    [Element("PlayBtn")] private Button m_btnPlayBtn = null!;

    public void ShowItemView(GameTipModel model, UIHomePage homePage, int index)
    {
        m_txtTitleText.Value = Coloured(model);
        // Null tips become an empty text, which clears an earlier model's.
        m_txtSubtitleText.Value = model.tips ?? "";
        Show(model, homePage);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnPlayBtn.Clicked += OnGameButtonClick;
    }
}
