/*
 * Adds a title and a subtitle to the game tile it inherits from. OnCreated has to run before
 * ShowItemView, because it finds the two texts that ShowItemView fills before leaving the rest to
 * Show.
 */
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The large card of a game.</summary>
public class UIOneGameItem : UIGameTile
{
    private Text m_txtTitleText = null!;
    private Text m_txtSubtitleText = null!;

    public void ShowItemView(GameTipModel model, UIHomePage homePage, int index)
    {
        (m_txtTitleText.Value, m_txtSubtitleText.Value) = (Coloured(model), model.tips ?? "");
        Show(model, homePage);
    }

    /// <summary>
    /// The children are found by name, so renaming one in the scene breaks the lookup here.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        m_txtTitleText = Object.Find("TitleText")!.Get<Text>()!;
        m_txtSubtitleText = Object.Find("SubtitleText")!.Get<Text>()!;
        Object.Find("PlayBtn")!.Get<Button>()!.Clicked += OnGameButtonClick;
    }
}
