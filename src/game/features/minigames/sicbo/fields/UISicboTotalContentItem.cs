namespace Qel.Brenlo;

/// <summary>The field of a total from 4 to 17.</summary>
public class UISicboTotalContentItem : UISicboBaseOptionContetnItem
{
    [Element] private Image m_SiboIcon = null!;

    protected override void ShowIcon(int index) => m_SiboIcon.ShowSprite(SpritePathDefine.SicboTotalOptionIconPath, index + 4);
}
