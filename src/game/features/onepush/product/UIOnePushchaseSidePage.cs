namespace Qel.Brenlo;

/// <summary>A page of the draws that has a bar of its own instead of the top bar, and leads back to where the player came from.</summary>
/// <param name="backButton">The name of its back button.</param>
public abstract class UIOnePushchaseSidePage(string backButton) : UIBaseChangePage
{
    private UINoDataTipWidget? mUINoDataTipWidget;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;
    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    protected override void RegisterButtonEvent() => GetComponentByName<Button>(backButton).Clicked += OnBackMenuClickBackPage;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    /// <summary>Says in a place of the page that there is nothing, so far below its top; or takes that back.</summary>
    protected void ShowNoData(SceneObject place, bool isEmpty, float top = 0, string text = "@haveNoData")
    {
        if (!isEmpty)
        {
            mUINoDataTipWidget?.HidePage();
            return;
        }
        mUINoDataTipWidget ??= UINoDataTipWidget.GetNoDataWidget(place, this);
        mUINoDataTipWidget?.ShowNoDataContent(Say(text));
        mUINoDataTipWidget?.rectTransform?.SetTop(top);
    }
}
