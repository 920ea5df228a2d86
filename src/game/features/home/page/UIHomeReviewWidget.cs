/*
 * Shows five buttons, one for each feature of the app, and hides those whose feature is switched
 * off. GetUIHomeReviewWidget supplies the widget, RegisterButtonEvent ties each click to its
 * handler, and OnBeforeVisible decides which buttons can be seen. The handlers keep no state: they
 * pass straight on to the jump manager, the task page or the home page.
 */
namespace Qel.Brenlo;

/// <summary>The bar at the foot of the home page in review mode.</summary>
public class UIHomeReviewWidget : UIBaseWidget
{
    [Element] private Button m_OnReviewRanking = null!;
    [Element] private Button m_OnTask2 = null!;
    [Element] private Button m_OnReviewParty = null!;
    [Element] private Button m_OnReviewInbox = null!;
    [Element] private Button m_OnReviewSetting = null!;

    /// <summary>The page's own, made and shown when it has none.</summary>
    public static UIHomeReviewWidget? GetUIHomeReviewWidget(UIBasePage basePage, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIHomeReviewWidget>(
            NameDefine.UIHomeReviewWidgetName, PathDefine.UIHomeReviewWidgetPath, basePage, parent);

    protected override void RegisterButtonEvent()
    {
        m_OnReviewRanking.Clicked += OnRankingButtonClick;
        m_OnTask2.Clicked += OnTaskNodeButtonClick;
        m_OnReviewParty.Clicked += OnPartyButtonClick;
        m_OnReviewInbox.Clicked += OnInboxButtonClick;
        m_OnReviewSetting.Clicked += OnSettingButtonClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // The switches say what is disabled, so each is negated: true from DisableRankingSwitch()
        // gives Active false. They are read here and not at registration, so a changed switch
        // counts the next time this runs.
        m_OnReviewRanking.Object.Active = !UIEntryConfig.DisableRankingSwitch();
        m_OnTask2.Object.Active = !UIEntryConfig.DisableTaskSwitch();
        // The party button obeys the activity switch.
        m_OnReviewParty.Object.Active = !UIEntryConfig.DisableActivitySwitch();
        m_OnReviewSetting.Object.Active = !UIEntryConfig.DisableSettingSwitch();
        m_OnReviewInbox.Object.Active = !UIEntryConfig.DisableInboxSwitch();
    }

    private void OnRankingButtonClick() => APPFunctionJumpManager.S_Instance.EntryRankingPage();

    private void OnTaskNodeButtonClick() => UITaskMainPage.ShowTaskView(TaskMenuEnum.None);

    private void OnPartyButtonClick() => UIHomePage.OnPartyButtonClick();

    private void OnInboxButtonClick() => APPFunctionJumpManager.S_Instance.EntryInboxPage();

    private void OnSettingButtonClick() => APPFunctionJumpManager.S_Instance.EntrySettingPage();
}
