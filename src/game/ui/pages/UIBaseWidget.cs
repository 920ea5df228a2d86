namespace Corvane.UI;

/// <summary>A part of a page, made when it is needed. It hides and ends with its page.</summary>
public abstract class UIBaseWidget : UIBasePage
{
    public UIBasePage? mParentUIPage { get; private set; }

    internal override bool IsInSight => mParentUIPage?.IsInSight != false;

    public virtual void UIPageInitialed(string pageName, string pagePath, UIBasePage? parent, SceneObject baseBeReferenceInstance)
    {
        BaseUIPageInitialed(pageName, pagePath, baseBeReferenceInstance);
        SetWidgetParent(parent);
    }

    /// <summary>Moves it to another page; its place in the scene stays.</summary>
    public virtual void SetWidgetParent(UIBasePage? parentPage)
    {
        if (parentPage == mParentUIPage)
            return;
        mParentUIPage?.RemoveWidget(this);
        mParentUIPage = parentPage;
        mParentUIPage?.AddWidget(PageName, this);
    }

    public void SetAsLastSibling() => SetSiblingIndex(int.MaxValue);

    public void SetAsFirstSibling() => SetSiblingIndex(0);

    public void SetSiblingIndex(int index)
    {
        if (transform is { } instance)
            instance.SiblingIndex = index;
    }

    /// <summary>A hidden widget is kept until its page ends.</summary>
    protected override void OnAfterInVisible(bool isForceDestroyed)
    {
        if (isForceDestroyed)
            DestroyAndRelease();
    }

    protected override void OnBeforeDestroyed()
    {
        mParentUIPage?.RemoveWidget(this);
        base.OnBeforeDestroyed();
    }
}
