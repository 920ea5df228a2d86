using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// The tutorial of a feature, of which there is one object at a time. It lies over the page that runs it and shows one
/// <see cref="UIGuideStep"/> after the other. A feature derives it, names its steps, and says when the tutorial is due and what follows
/// its end.
/// </summary>
public abstract class UIModuleGuide<T> : UIGuideBase where T : UIModuleGuide<T>, new()
{
    private static T? _Instance;
    private readonly Dictionary<int, UIGuideStep> mSteps = [];

    /// <summary>None until it is created, and again once it is gone with its page.</summary>
    public static T? Instance => _Instance.OrNull();

    /// <summary>The step that shows now.</summary>
    public UIGuideStep? mCurStep { get; private set; }

    /// <summary>Called with the step that is done.</summary>
    public Action<int>? mOnMoveNextGuideStepAct { get; set; }

    /// <summary>The one object, made below the parent if there is none.</summary>
    protected static T Create(string name, LayoutRect? parent)
    {
        if (Instance is { } guide)
            return guide;
        var rect = new SceneObject(name, parent?.Object).Rect;
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = Vector2.Zero;
        return _Instance = rect.Object.Add<T>();
    }

    public override bool IsRunningGuide() => mCurStep is not null;

    public override void BegingGuide(LayoutRect parent, LayoutRect? focusTarget, UIBasePage rootUIpage)
    {
        base.BegingGuide(parent, focusTarget, rootUIpage);
        Object.SetParent(parent.Object);
        Object.SiblingIndex = int.MaxValue;
        DoTargetStepGuide(GuideStep, focusTarget, rootUIpage);
    }

    public override void DoTargetStepGuide(int step, LayoutRect? focusTarget, UIBasePage rootUIpage)
    {
        mCurStep = GetSteepController(step) ?? CreateStep(step, rootUIpage);
        if (mCurStep is null)
        {
            Debug.LogError("没有处理的引导{0}", step);
            return;
        }
        mSteps[step] = mCurStep;
        mCurStep.SetWidgetParent(rootUIpage);
        mCurStep.ShowPage();
        mCurStep.SetAsLastSibling();
        mSuperHighLightMask = mCurStep.mSuperHighLightMask;
        mCurStep.BegingStepGuide(step, focusTarget);
    }

    public override void SetFocusTarget(LayoutRect? focusTarget, Vector2 sizeOffset, int focusIndex, string tips)
    {
        mCurStep?.SetFocusTarget(focusTarget, focusIndex);
        mCurStep?.AddRectHighLightArea(focusTarget, sizeOffset);
    }

    public override void MoveNext()
    {
        base.MoveNext();
        var done = GuideStep - 1;
        CompleteShowCurGuide(done);
        mOnMoveNextGuideStepAct?.Invoke(done);
    }

    public override void CompleteShowCurGuide(int step) => GetSteepController(step)?.CompleteCurStep();

    /// <summary>Takes all steps away and ends the tutorial. Overrides keep that it is done.</summary>
    public override void CompleteShowAllGuide()
    {
        foreach (var step in mSteps.Values.Where(Lives))
        {
            step.HidePage();
            step.DestroyAndRelease();
        }
        mCurStep = null;
        mSteps.Clear();
        EndGuide();
    }

    /// <summary>The widget of a step that was shown before and still lives.</summary>
    protected UIGuideStep? GetSteepController(int step) => mSteps.TryGetValue(step, out var widget) && Lives(widget) ? widget : null;

    /// <summary>Makes the widget of a step by <see cref="Make{TStep}(UIBasePage)"/>; none for a number that has no step.</summary>
    protected abstract UIGuideStep? CreateStep(int step, UIBasePage rootUIpage);

    protected TStep? Make<TStep>(UIBasePage rootUIpage) where TStep : UIGuideStep, new() =>
        Make<TStep>(typeof(TStep).Name, PagePaths.Of(typeof(TStep)), rootUIpage);

    protected TStep? Make<TStep>(string name, string path, UIBasePage rootUIpage) where TStep : UIGuideStep, new() =>
        UIPageManager.CreateWidgetInstance<TStep>(name, path, rootUIpage, Object);

    private static bool Lives(UIGuideStep step) =>
        step is { IsPrefabInstanceEnable: true, mUIPageState: not UIBasePage.UIPageStateEnum.Destroyed };
}
