/*
 * Writes what Coloured makes of the model into its text, then calls the inherited Show.
 */
namespace Qel.Brenlo;

/// <summary>The small card of a game.</summary>
public class UISecondGameItem : UIGameTile
{
    [Element("Text")] private Text m_txtText = null!;

    public void ShowItemView(GameTipModel model, UIHomePage homePage, int index)
    {
        m_txtText.Value = Coloured(model);
        Show(model, homePage);
    }
}
