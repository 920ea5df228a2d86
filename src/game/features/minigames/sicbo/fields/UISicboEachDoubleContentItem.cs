namespace Qel.Brenlo;

/// <summary>The field of a face that shows at least twice.</summary>
public class UISicboEachDoubleContentItem : UISicboBaseOptionContetnItem
{
    [Element] private SceneObject m_selectedObj = null!;

    protected override void ShowIcon(int index)
    {
        foreach (var die in m_selectedObj.Below<Image>())
            die.ShowSprite(SpritePathDefine.SicboDoubleOptionIconPath, index + 1);
    }
}
