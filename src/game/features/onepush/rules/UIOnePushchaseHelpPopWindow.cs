using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The numbered rules, as the server words them.</summary>
public class UIOnePushchaseHelpPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_helpText = null!;
    [Element] private Button m_onClose = null!;
    [Element] private ScrollView m_ContenScrollView = null!;
    [Element] private Button m_PlayNowButton = null!;

    /// <summary>Asks for the rules, and shows them.</summary>
    public static void RequestRuleView() => TreasureModuleManager.RequestRuler(static (error, rules) =>
    {
        if (error is not null)
            Tell(error.message);
        else
            ShowRuleView(rules);
    });

    public static void ShowRuleView(TreasureRuleModel? rules)
    {
        if (rules is not null)
            UIPageManager.ShowPopWindow<UIOnePushchaseHelpPopWindow>()?.ShowHelpView(rules);
    }

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        m_PlayNowButton.Clicked += () =>
        {
            UIOnePushchasePage.ShowOnePushMainView(0, 0, true, false);
            HidePopWindow();
        };
    }

    /// <summary>An empty rule is left out, but keeps its number.</summary>
    private void ShowHelpView(TreasureRuleModel rules)
    {
        var contents = rules.contents ?? [];
        var numbered = contents.Select((rule, index) => string.IsNullOrEmpty(rule) ? "" : $"{index + 1}.{rule}{(index < contents.Count - 1 ? "\n\n" : "")}");
        m_helpText.Value = (string.IsNullOrEmpty(rules.title) ? "" : $"<color=#ffffff>{rules.title}</color>") + "\n" + string.Concat(numbered);
        m_ContenScrollView.Position = Vector2.UnitY;
    }
}
