/*
 * Shows the title of the product with the issue's number as a badge, both laid out by
 * IssueHeading.
 */
namespace Qel.Brenlo;

/// <summary>The title of the product and the number of the issue.</summary>
public class UIOnePushchaseProductBaseInforWidget : UIOnePushchasePart
{
    [Element] private SceneObject m_ProductIdContent = null!;
    [Element] private Text m_IssueNumberText = null!;
    [Element] private Text m_ProductIdText = null!;

    public static UIOnePushchaseProductBaseInforWidget? GetProductBaseInforWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseProductBaseInforWidget>(page, parent);

    /// <summary>Without a title it hides.</summary>
    public void ShowProductBaseInfor(OnePushChaseState state, string title, long issue)
    {
        // The title may be empty but not null. On hiding, the page is told, so that it can close
        // the space.
        if (title.Length == 0)
        {
            HidePage();
            NotifyHeightChange();
            return;
        }
        ShowPage();
        var badge = m_ProductIdContent.Get<UIGradient>()!;
        var isCancelled = state == OnePushChaseState.CancelIssuse;
        // The height follows from the title's rows: 70 for one, otherwise 110. A cancelled issue
        // changes only the badge's colours.
        Height = IssueHeading.Show(m_ProductIdText, badge, m_IssueNumberText, title, issue, isCancelled);
    }
}
