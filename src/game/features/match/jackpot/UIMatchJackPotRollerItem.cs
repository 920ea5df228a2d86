namespace Qel.Brenlo;

/// <summary>One digit on a drum of the jackpot.</summary>
public class UIMatchJackPotRollerItem : Component
{
    [Element] private Image m_Icon = null!;

    public void InitialedAndShowValue(string numberValue) => m_Icon.ShowSprite(SpritePathDefine.MatchJackpot_NumXPath, numberValue);

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
