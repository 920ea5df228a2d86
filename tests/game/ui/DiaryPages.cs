namespace Game.Tests.UI;

/// <summary>A change page that notes its hooks.</summary>
public class DiaryPage : UIBaseChangePage
{
    public Action? OnBack { get; set; }

    internal override void RunHook(Action hook, object? argument, string name) => DiaryWindow.Note(this, name, hook);

    protected override void OnBackMenuClickBackPage() => OnBack?.Invoke();
}

/// <summary>A pop window that notes its hooks.</summary>
public class DiaryWindow : UIBasePopWindow
{
    public Action? OnBack { get; set; }

    /// <summary>Writes the hook down with the state in which the page is. Those for messages are steps of showing and hiding.</summary>
    public static void Note(UIBasePage page, string hook, Action go)
    {
        if (hook is not (nameof(RegistEventMessage) or nameof(UnRegistEventMessage)))
            PageWorld.Diary.Add($"{page.PageName}.{hook}{(page.mIsActivite ? "" : " inactive")}");
        go();
    }

    internal override void RunHook(Action hook, object? argument, string name) => Note(this, name, hook);

    protected override void OnBackMenuClickClosePopWindow() => OnBack?.Invoke();
}
