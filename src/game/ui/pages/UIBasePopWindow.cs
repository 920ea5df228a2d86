using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>A window over the current page. The one shown last stands on top.</summary>
public abstract class UIBasePopWindow : UIBasePage
{
    private IEnumerable<Button> Crosses => transform?.Below<Button>().Where(static button => button.Key == Key.Escape) ?? [];

    /// <summary>What closes it: the crosses that it shows, or, where there is none, any of its buttons.</summary>
    private List<Button> WaysOut
    {
        get
        {
            var buttons = transform!.Below<Button>(withInactive: false).ToList();
            var crosses = buttons.FindAll(static button => button.Key == Key.Escape);
            return crosses.Count > 0 ? crosses : buttons;
        }
    }

    protected UIBasePopWindow() => MaxAliveAfterInActivte = 5;

    /// <summary>The page with which it hides, if it belongs to one.</summary>
    public UIBaseChangePage? mBelongChangePage { get; private set; }

    /// <summary>
    /// Whether the back key reaches <see cref="OnBackMenuClickClosePopWindow"/>. So it does in every window with a cross that doesn't
    /// switch it off.
    /// </summary>
    public virtual bool mIsOpenBackCloseBit { get; set; }

    /// <summary>Whether adverts that pop up anywhere have to wait while it shows.</summary>
    public virtual bool mIsPopWindowBlockAnyWherePopWindow { get; set; }

    /// <summary>What follows when its player has read it: he closes it, or goes on by one of its buttons.</summary>
    public event Action? WhenRead;

    /// <summary>What follows when it is taken away from him before that.</summary>
    public event Action? WhenTaken;

    /// <summary>Whether a field that it covers waits until it is gone.</summary>
    protected virtual bool IsTakingKeys => true;

    public virtual void UIPageInitialed(string pageName, string pagePath, UIBaseChangePage? belongChangePage,
        SceneObject baseBeReferenceInstance)
    {
        BaseUIPageInitialed(pageName, pagePath, baseBeReferenceInstance);
        ChangeBelongChangePage(belongChangePage);
    }

    /// <summary>The player is done with it. Hiding says so; a window whose button leads on while it still stands says it itself.</summary>
    public void CountAsRead() => Follow(WhenRead);

    /// <summary>It hides, or shows something else from now on.</summary>
    internal void CountAsTaken() => Follow(WhenTaken);

    public virtual void ChangeBelongChangePage(UIBaseChangePage? belongChangePage)
    {
        if (belongChangePage == mBelongChangePage)
            return;
        mBelongChangePage?.RemovePopWindow(PageName);
        mBelongChangePage = belongChangePage;
        mBelongChangePage?.AddPopWindow(PageName);
    }

    /// <summary>
    /// Whether the back key is meant for this window: not while the app waits for an answer, or another window, a tutorial or an animation
    /// keeps touches from what closes it.
    /// </summary>
    protected virtual bool CheckIfCanBackMenuClose() =>
        mIsOpenBackCloseBit && !UILoadingMaskPage.IsShowing && !UIPageManager.IsShowingPopWindowAbove(this, UIPageManager.Overlays)
        && WaysOut.Exists(IsWithinReach);

    /// <summary>Presses the cross, or the only button of a window whose cross is hidden.</summary>
    protected virtual void OnBackMenuClickClosePopWindow()
    {
        var ways = WaysOut;
        if (ways is [_] or [{ Key: Key.Escape }, ..])
            ways.Find(IsWithinReach)?.Click();
    }

    protected override void OnInitialed()
    {
        // First, so that what the window itself says counts.
        mIsOpenBackCloseBit |= Crosses.Any();
        base.OnInitialed();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        MoveOnTop();
        if (mIsPopWindowBlockAnyWherePopWindow)
            UIAnyWherePopwinController.S_Instance.BlockAnyWherePopwindowShow_PopWindow(this);
    }

    /// <summary>A window with a field asks for something: it can be typed at once, and Return then sends it.</summary>
    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (IsTakingKeys)
            Input.Cover();
        transform?.Below<InputField>(withInactive: false).FirstOrDefault()?.Focus();
    }

    protected override void OnReShowPage() => MoveOnTop();

    protected override void RegistEventMessage() => Listen(UIEventUsage.UINotifyOnBackKey, OnUINotifyOnBackKey);

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        if (mIsPopWindowBlockAnyWherePopWindow)
            UIAnyWherePopwinController.S_Instance.UnBlockAnyWherePopwindowShow_PopWindow(this);
        CountAsTaken();
    }

    protected override void OnAfterInVisible(bool isForceDestroyed)
    {
        base.OnAfterInVisible(isForceDestroyed);
        ChangeBelongChangePage(null);
        Input.Uncover();
    }

    protected override void OnAfterDestroyed()
    {
        UIPageManager.RemoveUIPopWindowFromCache(this);
        base.OnAfterDestroyed();
    }

    private void Follow(Action? action)
    {
        WhenRead = WhenTaken = null;
        action?.Invoke();
    }

    private static bool IsWithinReach(Button button) => button.Interactable && Pointer.Reaches(button.Object);

    private void MoveOnTop()
    {
        if (transform is { } instance)
            instance.SiblingIndex = int.MaxValue;
    }

    private void OnUINotifyOnBackKey(int messageid)
    {
        if (CheckIfCanBackMenuClose() && BackKey.Take())
            OnBackMenuClickClosePopWindow();
    }
}
