using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The large card of a game.</summary>
public class UIOneGameItem : UIGameTile
{
    private Text m_txtTitleText = null!;
    private Text m_txtSubtitleText = null!;
    private Button m_btnPlayBtn = null!;

    public void ShowItemView(GameTipModel model, UIHomePage homePage, int index)
    {
        (m_txtTitleText.Value, m_txtSubtitleText.Value) = (Coloured(model), model.tips ?? "");
        Show(model, homePage);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_txtTitleText = Object.Find("TitleText")!.Get<Text>()!;
        m_txtSubtitleText = Object.Find("SubtitleText")!.Get<Text>()!;
        m_btnPlayBtn = Object.Find("PlayBtn")!.Get<Button>()!;
        m_btnPlayBtn.Clicked += OnGameButtonClick;
    }
}
