/*
 * Tests services that work from frame to frame: tick callbacks, the back key, the watch on the
 * network and the loading of scenes, along with the facts the app takes from the phone. Where a
 * component does the work, the test first puts it on a new scene object, since the static methods
 * only register callbacks for it. Frames then drives it, and mCalls records what ran and in which
 * order.
 */
using System.Text;

namespace Game.Tests.Core;

public class AppTickTests : AppWorld
{
    private readonly List<string> mCalls = [];

    [Fact]
    public void Callbacks_run_newest_first_in_every_frame_until_they_are_removed()
    {
        new SceneObject("Ticks").Add<AppModuleTickManager>();
        AppModuleTickManager.AddUpdateCallback(First);
        AppModuleTickManager.AddUpdateCallback(Second);
        // Added twice, yet expected once a frame, so a repeated registration must not count. The
        // null added below must be passed over too.
        AppModuleTickManager.AddUpdateCallback(Second);
        AppModuleTickManager.AddUpdateCallback(Once);
        AppModuleTickManager.AddLateUpdateCallback(Late);
        AppModuleTickManager.AddUpdateCallback(null);
        Frames(2);
        AppModuleTickManager.RemoveUpdateCallback(Second);
        AppModuleTickManager.RemoveLateUpdateCallback(Late);
        Frames();

        // In the first frame Once runs before the others, being the newest, and takes out both
        // itself and First, which therefore never gets its turn. Second follows, and Late after
        // the updates. The second frame has only Second and Late, and after their removal nothing
        // is added.
        Assert.Equal(["Once", "Second", "Late", "Second", "Late"], mCalls);

        void First() => mCalls.Add("First");
        void Second() => mCalls.Add("Second");
        void Late() => mCalls.Add("Late");
        void Once()
        {
            // Removes callbacks in the middle of a run, including one whose turn is still to come,
            // so the manager must bear changes to its list while going through it.
            mCalls.Add("Once");
            AppModuleTickManager.RemoveUpdateCallback(Once);
            AppModuleTickManager.RemoveUpdateCallback(First);
        }
    }

    [Fact]
    public void Escape_and_Return_are_the_back_key_but_not_while_a_field_takes_them()
    {
        new SceneObject("Ticks").Add<AppModuleTickManager>();
        var field = new SceneObject("Field").Add<InputField>();
        MessageHandler onBack = _ => mCalls.Add("back");
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyOnBackKey, onBack);

        Strike(Key.Escape);
        Strike(Key.Return);
        Strike(Key.A);
        Assert.Equal(["back", "back"], mCalls);
        // The field was there before but without focus, so focus alone decides whether Return
        // counts as the back key.
        field.Focus();
        Strike(Key.Return);
        Strike(Key.Return); // as one does when the first has not sent the form
        Assert.Equal(2, mCalls.Count);

        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.UINotifyOnBackKey, onBack);

        void Strike(Key key)
        {
            Input.Strike(key);
            Frames(2);
        }
    }

    [Fact]
    public void The_app_takes_its_facts_from_the_phone()
    {
        Answers["getVersionName"] = "2.5.0";
        Answers["IsShowUnityDebug"] = false;
        ApplicationManager.Initial();

        Assert.Equal(("2.5.0", Host.Version, false),
            (ApplicationManager.mAppVersion, ApplicationManager.BundleAssetMinVersion, ApplicationManager.mIsDebugLog));
        ApplicationManager.mIsDebugLog = true;

        Assert.Equal("", ApplicationManager.mAppResourcesVersion);
        ApplicationManager.LastRecordAppVersion = "2.4.0";
        // Memory is dropped here, so the version read afterwards must come from storage.
        Restart();
        Assert.Equal("2.4.0", ApplicationManager.LastRecordAppVersion);
    }

    [Fact]
    public void The_network_is_watched_also_after_its_icon_was_hidden()
    {
        var network = new SceneObject("Icon").Add<DeviceNetworkManager>();
        Frames(35);
        Assert.Equal((2, -1), (network.CurrentNetType, network.SignalStrength));

        // Hiding interrupts the watch, which has to begin again when the icon is shown.
        network.Object.Active = false;
        network.Object.Active = true;
        Host.Reachability = static () => 0;
        Frames(300);
        // No frame runs after this, so the strength of -2 can only stem from a check made while
        // the network was away, after the icon had been hidden.
        Host.Reachability = static () => 2;

        Assert.Equal((2, -2), (network.CurrentNetType, network.SignalStrength));
    }

    [Fact]
    public void A_new_scene_comes_with_a_smooth_progress()
    {
        var source = new Scenes();
        // Placed first, so that this source is asked before the others.
        Assets.Sources.Insert(0, source);
        var old = new SceneObject("old");
        var progress = new List<float>();

        AppSceneManager.LoadSceneAsync("next", progress.Add, () => mCalls.Add($"complete {Clock.Frame}"), 0.5f, LoadSceneMode.Single);
        Frames(25);

        // Progress climbs in steps of 0.025 from 0 to the 0.5 passed in, that is 0 to 20 after the
        // division, and the end value is reported twice. Completion comes once, at frame 20,
        // though 25 frames run.
        Assert.Equal([.. Enumerable.Range(0, 21), 20], progress.Select(static value => (int)MathF.Round(value / 0.025f)));
        Assert.Equal(["complete 20"], mCalls);
        Assert.False(old.Alive());
        Assert.NotNull(Scene.Find("next"));
        Assert.NotNull(Scene.Find(nameof(AsyncManager)));
        Assets.Sources.Remove(source);
    }

    private sealed class Scenes : IAssetSource
    {
        /// <summary>
        /// Returns null for other paths, which leaves them to the remaining sources.
        /// </summary>
        public AssetFile? Open(string path) =>
            path == "Scenes/next" ? new AssetFile(path, ".xml", Encoding.UTF8.GetBytes("<page/>")) : null;
    }
}
