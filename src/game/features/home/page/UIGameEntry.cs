namespace Qel.Brenlo;

/// <summary>The smallest card of a game, for places outside the home page.</summary>
public class UIGameEntry : UIGameTile
{
    [Element("Name")] private Text m_txtName = null!;

    public void ShowItemView(GameTipModel model)
    {
        m_txtName.Value = model.name ?? "";
        Show(model, null);
    }

    protected override void ShowIcon(GameTipModel model) =>
        m_IconImage.SetSpriteFromUrl(model.icon, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
}
