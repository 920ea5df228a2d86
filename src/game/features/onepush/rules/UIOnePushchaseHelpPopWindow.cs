/*
 * Fetches the rules of the draws and shows them as one long text. RequestRuleView tells an error
 * or hands the rules to ShowRuleView, which opens the window and has ShowHelpView build the text;
 * without rules no window opens.
 */
using System.Numerics;
using System.Text;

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
        var text = new StringBuilder(string.IsNullOrEmpty(rules.title) ? "" : $"<color=#ffffff>{rules.title}</color>").Append('\n');
        // The rules "A", "" and "C" give "1.A", a blank line and "3.C". The break depends on the
        // place in the list, so a rule followed only by empty ones still gets it.
        foreach (var (index, rule) in contents.Index())
            if (!string.IsNullOrEmpty(rule))
                text.Append($"{index + 1}.{rule}").Append(index < contents.Count - 1 ? "\n\n" : "");
        m_helpText.Value = text.ToString();
        // Puts the view back to the same place for each showing, wherever the reader had scrolled
        // to.
        m_ContenScrollView.Position = Vector2.UnitY;
    }
}
