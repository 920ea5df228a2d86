using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The small card of a game.</summary>
public class UISecondGameItem : UIGameTile
{
    private Text m_txtText = null!;

    public void ShowItemView(GameTipModel model, UIHomePage homePage, int index)
    {
        m_txtText.Value = Coloured(model);
        Show(model, homePage);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_txtText = Object.Find("Text")!.Get<Text>()!;
    }
}
