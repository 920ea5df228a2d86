namespace Qel.Brenlo;

/// <summary>The rules of the cup, which stand in its template.</summary>
public class UIVirtualCupRulePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onCloseRules = null!;

    protected override void RegisterButtonEvent() => m_onCloseRules.Clicked += () => HidePopWindow();
}
