namespace Qel.Brenlo;

/// <summary>A quick button of the keyboard: a usual number of draws, or a usual multiplier.</summary>
public class UIMultiStakeItem : Component
{
    /// <summary>
    /// The analytics events, by the place of a number in the issue's list. The fourth event of the draws belongs to the fifth place.
    /// </summary>
    private static readonly string?[] S_DrawEvents =
    [
        AppsFlyerEventDefine.Click_on_the_first_quick_numberEvent, AppsFlyerEventDefine.Click_on_the_second_quick_numberEvent,
        AppsFlyerEventDefine.Click_on_the_third_quick_numberEvent, null, AppsFlyerEventDefine.Click_on_the_fourth_quick_numberEvent,
    ];

    private static readonly string?[] S_StakeEvents =
    [
        AppsFlyerEventDefine.Click_on_the_first_Quick_BetEvent, AppsFlyerEventDefine.Click_on_the_second_Quick_BetEvent,
        AppsFlyerEventDefine.Click_on_the_third_Quick_BetEvent, AppsFlyerEventDefine.Click_on_the_fourth_Quick_BetEvent,
    ];

    private int m_Number = 1;

    /// <summary>Whether it sets the draws.</summary>
    [Stored] public bool m_IsMulti { get; set; }

    public void SetNumber(int number, string content)
    {
        m_Number = number;
        this.PartNamed<Text>("Number").Value = $"{number} {content}";
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += OnClick;

    private void OnClick()
    {
        Object.Above<UIKeyboard>()!.MultiStakeItemNumber(m_Number, m_IsMulti);
        var (presets, events) = m_IsMulti
            ? (Super5BallDataMgr.IssueInfo?.multiDrawList, S_DrawEvents)
            : (Super5BallDataMgr.IssueInfo?.multipleList, S_StakeEvents);
        if (events.ElementAtOrDefault(Array.IndexOf(presets ?? [], m_Number)) is { } trace)
            AppsFlyerManager.AppsFlyCommonTrace(trace);
    }
}
