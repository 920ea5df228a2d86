namespace Qel.Brenlo;

/// <summary>The rules of a league, in three paragraphs from the server.</summary>
public abstract class UIPlayoffRulesPopWindow : UIBasePopWindowTweenEffect
{
    private static readonly (string Title, string Content)[] Paragraphs =
        [("Title1", "Content1Top"), ("Title2", "Content2"), ("Title3", "Content3")];

    [Element] private Button m_onClose = null!;

    /// <summary>Fills as many paragraphs as the rules have.</summary>
    public void InitView(RuleResponseModel? model)
    {
        foreach (var ((title, content), item) in Paragraphs.Zip(model?.ruleItem ?? []))
        {
            GetComponentByName<Text>(title).Value = item.title ?? "";
            GetComponentByName<Text>(content).Value = item.content ?? "";
        }
    }

    protected override void RegisterButtonEvent() => m_onClose.Clicked += () => HidePopWindow();
}
