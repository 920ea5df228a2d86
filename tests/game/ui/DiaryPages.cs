using Corvane.UI;

namespace Game.Tests.UI;

/// <summary>A change page that notes its hooks.</summary>
public class DiaryPage : UIBaseChangePage
{
    public Action? OnBack { get; set; }

    protected override void OnInitialed() => Note(nameof(OnInitialed), base.OnInitialed);
    protected override void GetUIComponentReference() => Note(nameof(GetUIComponentReference), base.GetUIComponentReference);
    protected override void RegisterButtonEvent() => Note(nameof(RegisterButtonEvent), base.RegisterButtonEvent);
    protected override void OnTranslationLocalizationComponent() => Note(nameof(OnTranslationLocalizationComponent), base.OnTranslationLocalizationComponent);
    protected override void OnBeforeVisible() => Note(nameof(OnBeforeVisible), base.OnBeforeVisible);
    protected override void OnAfterVisible() => Note(nameof(OnAfterVisible), base.OnAfterVisible);
    protected override void OnReShowPage() => Note(nameof(OnReShowPage), base.OnReShowPage);
    protected override void OnBeforeInVisible() => Note(nameof(OnBeforeInVisible), base.OnBeforeInVisible);
    protected override void OnAfterInVisible(bool isForceDestroyed) => Note(nameof(OnAfterInVisible), () => base.OnAfterInVisible(isForceDestroyed));
    protected override void OnBeforeDestroyed() => Note(nameof(OnBeforeDestroyed), base.OnBeforeDestroyed);
    protected override void OnAfterDestroyed() => Note(nameof(OnAfterDestroyed), base.OnAfterDestroyed);
    protected override void OnBackMenuClickBackPage() => (OnBack ?? base.OnBackMenuClickBackPage)();

    private void Note(string hook, Action go) => DiaryWindow.Note(this, hook, go);
}

/// <summary>A pop window that notes its hooks.</summary>
public class DiaryWindow : UIBasePopWindow
{
    public Action? OnBack { get; set; }

    /// <summary>Writes the hook down with the state in which the page is.</summary>
    public static void Note(UIBasePage page, string hook, Action go)
    {
        PageWorld.Diary.Add($"{page.PageName}.{hook}{(page.mIsActivite ? "" : " inactive")}");
        go();
    }

    protected override void OnInitialed() => Note(nameof(OnInitialed), base.OnInitialed);
    protected override void GetUIComponentReference() => Note(nameof(GetUIComponentReference), base.GetUIComponentReference);
    protected override void RegisterButtonEvent() => Note(nameof(RegisterButtonEvent), base.RegisterButtonEvent);
    protected override void OnTranslationLocalizationComponent() => Note(nameof(OnTranslationLocalizationComponent), base.OnTranslationLocalizationComponent);
    protected override void OnBeforeVisible() => Note(nameof(OnBeforeVisible), base.OnBeforeVisible);
    protected override void OnAfterVisible() => Note(nameof(OnAfterVisible), base.OnAfterVisible);
    protected override void OnReShowPage() => Note(nameof(OnReShowPage), base.OnReShowPage);
    protected override void OnBeforeInVisible() => Note(nameof(OnBeforeInVisible), base.OnBeforeInVisible);
    protected override void OnAfterInVisible(bool isForceDestroyed) => Note(nameof(OnAfterInVisible), () => base.OnAfterInVisible(isForceDestroyed));
    protected override void OnBeforeDestroyed() => Note(nameof(OnBeforeDestroyed), base.OnBeforeDestroyed);
    protected override void OnAfterDestroyed() => Note(nameof(OnAfterDestroyed), base.OnAfterDestroyed);
    protected override void OnBackMenuClickClosePopWindow() => (OnBack ?? base.OnBackMenuClickClosePopWindow)();

    private void Note(string hook, Action go) => Note(this, hook, go);
}
