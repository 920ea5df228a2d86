/*
 * Builds a scene with the page manager for each test and serves small templates from memory by
 * acting as an asset source itself. Handlers for the page and window messages write each event to
 * a static diary, which a test reads and empties with Read. The constructor sets up the source and
 * scene before the manager, and Dispose takes the registrations back so the next test starts
 * without them.
 */
using System.Text;

namespace Game.Tests.UI;

/// <summary>A world with the places for pages, a few small templates, and a diary of what happens in which order.</summary>
public abstract class PageWorld : AppWorld, IAssetSource
{
    /// <summary>What the paths "Test/…" hold.</summary>
    private static readonly Dictionary<string, string> Templates = new()
    {
        ["Test/Page"] = """<page><text name="Title">@Settings</text><box name="Content"/></page>""",
        ["Test/Window"] = """<window><button name="Close" look="round close"/></window>""",
        ["Test/Bar"] = "<window/>",
        ["Test/Widget"] = "<widget/>",
        ["Test/Step"] = """<widget><image name="MaskBg"><SuperHighLightMask/></image><box name="Frame"/></widget>""",
    };

    protected PageWorld()
    {
        AskNobody();
        TemplateFinisher.Register();
        Assets.Sources.Add(this);
        StartScene.OpenUI().Add<AppModuleTickManager>();
        UIPageManager.InitialedPageManager();

        // The diary is static and outlives a test, so lines of the one before would otherwise show
        // up in this one.
        Diary.Clear();
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyBeforeChangePage, NoteChange);
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, NoteChange);
        EventTrigger.RegisterMessageHandler<string>((int)UIEventUsage.NotifyShowPopWindow, static (_, name) => Diary.Add($"shown: {name}"));
        // The message for hiding carries the window itself, while the one for showing carries just
        // its name.
        EventTrigger.RegisterMessageHandler<UIBasePopWindow>((int)UIEventUsage.NotifyHidePopWindow,
            static (_, window) => Diary.Add($"hidden: {window.PageName}"));
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifyAllHidePopWindow, static _ => Diary.Add("all hidden"));
    }

    /// <summary>What happened, a line each.</summary>
    public static List<string> Diary { get; } = [];

    /// <summary>
    /// Gives null for a path it doesn't hold; that is how "Test/Nothing" comes to have no template.
    /// </summary>
    AssetFile? IAssetSource.Open(string path) =>
        Templates.TryGetValue(path, out var template) ? new AssetFile(path, ".xml", Encoding.UTF8.GetBytes(template)) : null;

    public override void Dispose()
    {
        Assets.Sources.Remove(this);
        // Page registers its way back under its template path while hiding. That entry is static
        // too and would keep the last page alive.
        UIBackPageHelper.UnRegisterBackPageProcess("Test/Page");
        Listeners.Forget();
        base.Dispose();
    }

    /// <summary>
    /// Goes straight to the node without a screen position, so whatever lies above it doesn't
    /// matter.
    /// </summary>
    protected static void Click(UIBasePage page, string name) =>
        Pointer.Send(page.GetGameObjectByName(name), PointerAction.Click, new PointerEvent());

    /// <summary>
    /// Thirty frames a second: 0.4 gives 12. Rounding keeps a product just below a whole number
    /// from losing a frame in the cast.
    /// </summary>
    protected void Seconds(double seconds) => Frames((int)Math.Round(seconds * 30));

    /// <summary>Gives what was written since the last time.</summary>
    protected static string[] Read()
    {
        // Copies before clearing, as the caller would otherwise hold the emptied list.
        string[] lines = [.. Diary];
        Diary.Clear();
        return lines;
    }

    /// <summary>
    /// Serves both page messages and tells them apart by number; anything but the first counts as
    /// "after".
    /// </summary>
    private static void NoteChange(int message, string from, string to) =>
        Diary.Add($"{(message == (int)UIEventUsage.NotifyBeforeChangePage ? "before" : "after")}: {from} → {to}");
}
