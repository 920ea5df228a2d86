namespace Qel.Brenlo;

/// <summary>When each kind of field wins.</summary>
public class UISicboRulesPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onCloseRules = null!;

    protected override void RegisterButtonEvent() => m_onCloseRules.Clicked += () => HidePopWindow();
}
