/*
 * Plays the app's side against a Phone that stands in for the device. A test may fix a decision
 * with Control, then makes a call by name through Ask or Call and lets frames pass, after which
 * the answers have arrived at App, a component that writes them into one list. Without a decision
 * the phone puts up a dialog, which Tap or a key answers. Phones made on the same data folder
 * share what is stored there, which is how restarts are tested. Host is static, so the constructor
 * sets it up and Dispose takes the data folder back.
 */
using Corvane;
using Corvane.UI;
using Engine;
using Engine.Tests;
using Qel.Brenlo;
using Qel.Protocol;

namespace Device.Tests;

public class PhoneTests : World
{
    /// <summary>
    /// Holds whatever the phone stores, such as phone.json and the pictures, and is new for each
    /// test.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("phone").FullName;
    private readonly Phone phone;
    private readonly App app;

    /// <summary>
    /// The base class has already made the loop and set the screen. Folder and device id are set
    /// before the phone is made, and the id returns in account names such as "google-device-1".
    /// </summary>
    public PhoneTests()
    {
        Host.DataFolder = folder;
        Host.DeviceId = "device-1";
        TemplateFinisher.Register();
        phone = new Phone(Loop);
        var scene = new SceneObject("App");
        scene.Add<Camera>();
        scene.Add<DeviceMessages>();
        app = scene.Add<App>();
    }

    /// <summary>Calls that a person decides, and what the app hears of each decision.</summary>
    [Theory]
    [InlineData("yes", "share text", "away, back, OnResume, OnSystemShareCallback")]
    [InlineData("no", "share text", "away, back, OnResume")]
    [InlineData("yes", "google", "away, back, OnResume, GoogleLoginSuccess google-device-1|*")]
    [InlineData("no", "google", "away, back, OnResume")]
    [InlineData("fail", "facebook", "away, back, OnResume, FBLoginError")]
    [InlineData("yes", "pay", "away, back, OnResume, HuaWeiPaySuccesCallBack 8|order 1|*, HuaWeiPayEndCallBack")]
    [InlineData("no", "pay", "away, back, OnResume, HuaWeiPayCancelCallBack 8|order 1|, HuaWeiPayEndCallBack")]
    [InlineData("fail", "pay", "away, back, OnResume, NotSupportHuaWeiPay")]
    [InlineData("yes", "page", "away, back, OnResume, IOSWebviewBack")]
    public void The_app_hears_what_was_decided(string decision, string what, string expected)
    {
        // Decided beforehand, so no dialog waits for a tap.
        phone.Control(decision);
        Ask(what);
        Assert.Empty(app.Heard); // a call returns before anything happens

        Frames(3);

        // A "*" in the expected text stands for a proof, which App.Hear has replaced.
        Assert.Equal(expected, string.Join(", ", app.Heard));
    }

    [Fact]
    public void Without_a_decision_a_dialog_asks()
    {
        Ask("google");
        Frames(3);
        // The app has only lost the focus so far; neither a result nor OnResume may come before
        // the answer.
        Assert.Equal(["away"], app.Heard);

        var dialog = Scene.Find("PhoneQuestion")!;
        Assert.Contains("Google", dialog.FindBelow("Text")!.Get<Text>()!.Value);
        // Tap lets three frames pass itself, so the answer has been heard when it returns.
        Tap("No");

        Assert.Equal(["away", "back", "OnResume"], app.Heard);
        Assert.Null(Scene.Find("PhoneQuestion"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Behind_a_dialog_the_app_stays_in_the_background_and_gets_no_keys()
    {
        // The focused field belongs to the app, behind the dialog that comes next.
        var field = new SceneObject("Field").Add<InputField>();
        field.Focus();
        Ask("share text");
        Frames();
        Loop.SetFocus(true); // the window was minimised and has come back
        // Return and Q leave no trace while the dialog is up. Escape closes it as a refusal,
        // giving "back" and OnResume without a share callback, and only the last Return reaches
        // the app.
        foreach (var key in (Key[])[Key.Return, Key.Q, Key.Escape, Key.Return])
        {
            Input.Strike(key);
            Frames();
        }

        Assert.Equal(["away", "back", "away", "back", "OnResume", "key Return"], app.Heard);
    }

    [Fact]
    public void What_is_shared_reaches_the_clipboard_or_the_pictures()
    {
        var clipboard = "";
        var picture = Path.Combine(folder, "poster.jpg");
        Host.SetClipboard = text => clipboard = text;
        File.WriteAllText(picture, "a poster");
        phone.Control("yes");

        Ask("share text");
        // The same picture goes out twice to show that the second copy does not replace the first.
        // The missing one must bring no callback, which leaves three: one for the text and two for
        // pictures.
        foreach (var path in (string[])[picture, picture, picture + ".missing"])
            phone.Call("ShareImage", path);
        // F12 takes a screenshot, which lands as a PNG among the shared pictures and is as wide as
        // the test's screen, 750.
        Input.Strike(Key.F12);
        Frames(6);

        Assert.Equal("a text", clipboard);
        Assert.Equal(3, app.Heard.Count(static message => message == "OnSystemShareCallback"));
        var pictures = Directory.GetFiles(Path.Combine(folder, "pictures")).ToLookup(Path.GetExtension);
        Assert.Equal(["a poster", "a poster"], pictures[".jpg"].Select(File.ReadAllText));
        Assert.Contains($"ScreenShotCallback {pictures[".png"].Single()}", app.Heard);
        Assert.Equal(750, Texture.Decode(File.ReadAllBytes(pictures[".png"].Single()))!.Width);
    }

    [Fact]
    public void Events_for_the_attribution_service_stay_on_the_phone()
    {
        // The static calls below go to whichever phone is current.
        UnityActivity.current = phone;
        UnityActivity.CallJavaClass_AppsFlayer("TraceEvent_RechargeSuccess", 0.99, "coins", 2);
        UnityActivity.CallJavaClass_AppsFlayer("TraceEvent_WatchRewardAd", 4, "");
        UnityActivity.CallJavaClass_AppsFlayer("TraceEvent_Common", "Open_app");

        // Arguments are joined by spaces, 0.99 keeps its point, and the empty last argument leaves
        // no space behind.
        Assert.Equal(["TraceEvent_RechargeSuccess 0.99 coins 2", "TraceEvent_WatchRewardAd 4", "TraceEvent_Common Open_app"], phone.Events);
    }

    [Fact]
    public void Proofs_of_test_accounts_hold_for_their_account_only()
    {
        phone.Control("yes");
        Ask("google");
        Frames(3);

        // Heard has the proof cut out, so it is taken from Whole, which reads "google-device-1|"
        // and then the proof.
        var proof = app.Whole.Split('|')[1];
        Assert.True(TestProof.Holds("google-device-1", proof));
        Assert.False(TestProof.Holds("google-device-2", proof));
    }

    /// <summary>
    /// Only http and https addresses get through. The others have a different scheme or none, and
    /// must be dropped without an exception.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/terms?a=1", true)]
    [InlineData("http://127.0.0.1:5000/v1/page", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--help", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string address, bool opens)
    {
        Host.OpenUrl(address);

        Assert.Equal(opens ? [address] : [], phone.Pages);
    }

    [Fact]
    public void A_picked_avatar_is_a_square_copy()
    {
        var photo = Path.Combine(folder, "holiday.png");
        // Neither square nor 512 wide, so the size checked below can only come from cropping or
        // scaling.
        File.WriteAllBytes(photo, Texture.Blank(900, 600).ToPng());
        phone.Control("photo", photo);

        // The last argument comes back after the bar and picks the format: "0" gives photo.jpg,
        // "1" gives photo.png.
        phone.Call("OpenPhoto", folder, "0");
        phone.Call("OpenPhoto", folder, "1");
        Frames(3);

        Assert.Equal([$"onImagePath {folder}/photo.jpg|0", $"onImagePath {folder}/photo.png|1"], app.Heard);
        var avatar = Texture.Decode(File.ReadAllBytes(Path.Combine(folder, "photo.jpg")))!;
        Assert.Equal((512, 512), (avatar.Width, avatar.Height));

        // The picked file no longer decodes, so no third message may follow the two from before.
        File.WriteAllText(photo, "no picture");
        phone.Call("OpenPhoto", folder, "1");
        Frames(3);
        Assert.Equal(2, app.Heard.Count);
    }

    [Theory]
    [InlineData("yes", "OnRewardADComplete")]
    [InlineData("no", "OnRewardADLoadClose")]
    public void An_advert_is_loaded_and_ends_once(string decision, string end)
    {
        // The decision is for ShowRewardAd alone: loading succeeds even where it is "no".
        phone.Control(decision, "ShowRewardAd");
        // True means that no advert is ready, so it is true before loading and false after it.
        Assert.True((bool)phone.Call("IsRewardAdInValidate", 4)!);
        phone.Call("LoadRewardAd", 4, "sample");
        Frames(40);
        Assert.False((bool)phone.Call("IsRewardAdInValidate", 4)!);

        phone.Call("ShowRewardAd", 4);
        // Ten seconds, enough for a second ending to show up if there were one.
        Frames(300);

        Assert.Equal(["OnRewardADLoadSuccess 4", "OnOpenRewardAD 4", $"{end} 4"], app.Heard);
    }

    [Theory]
    [InlineData(2, "Close", "OnRewardADLoadClose 4")]
    [InlineData(2, null, "OnRewardADLoadClose 4")] // the back key
    [InlineData(5.5, "Close", "OnRewardADComplete 4")]
    [InlineData(5.5, "Open", "OnRewardADComplete 4, OnRewardClickAd 4")]
    public void An_advert_that_is_left_has_earned_its_reward_once_it_says_so(double seconds, string? button, string expected)
    {
        // No decision is set, so the advert stays on the screen until a button or key ends it.
        phone.Call("LoadRewardAd", 4, "");
        Frames(30);
        phone.Call("ShowRewardAd", 4);
        // 2 seconds are 60 frames and 5.5 are 165. They lie on either side of the 5 seconds after
        // which "Open" appears and the reward counts.
        Frames((int)(seconds * 30));
        // Nobody is led away before.
        Assert.Equal(seconds > 5, Scene.Find("Open") is not null);
        if (button is null)
            Input.Strike(Key.Escape);
        else
            Tap(button);
        // Ten more seconds would bring out an ending that is reported twice.
        Frames(300);

        Assert.Equal($"OnRewardADLoadSuccess 4, OnOpenRewardAD 4, {expected}", string.Join(", ", app.Heard));
        Assert.Null(Scene.Find("PhoneAdvert"));
    }

    [Theory]
    [InlineData("{ \"Notifications\": ")]
    [InlineData("{ \"Notifications\": false, \"Adverts\": null }")]
    public void Settings_are_kept_and_a_damaged_file_is_set_aside(string damaged)
    {
        phone.Control("no");
        phone.Call("JumpNotificationSetting");
        Frames(2);
        // A new phone on the same folder has only the file to go by, so false proves that the
        // setting was written.
        Assert.False((bool)new Phone(Loop).Call("IsNotificationEnabled")!);

        File.WriteAllText(Path.Combine(folder, "phone.json"), damaged);
        // The first text breaks off; the second is proper JSON with a null where adverts belong.
        // Its false must not count either: a damaged file is dropped as a whole and the default,
        // true, applies.
        Assert.True((bool)new Phone(Loop).Call("IsNotificationEnabled")!);
        Assert.True(File.Exists(Path.Combine(folder, "phone.json.damaged")));
    }

    [Fact]
    public void A_purchase_is_delivered_again_until_the_app_has_confirmed_it()
    {
        var shop = new Shop();
        phone.Store.Initialize(shop, ["coins"]);
        // The store does not answer at once; 20 frames are two thirds of a second.
        Frames(20);
        phone.Control("no");
        phone.Store.InitiatePurchase("coins");
        Frames(3);
        phone.Control("yes");
        phone.Store.InitiatePurchase("coins");
        Frames(3);
        Assert.Equal(["ready", "coins UserCancelled", "coins bought"], shop.Heard);

        // A new phone and listener on the same folder act as a restart. Nothing is bought here, so
        // "coins bought" can only be the purchase that was never confirmed.
        var next = new Shop();
        var later = new Phone(Loop);
        later.Store.Initialize(next, ["coins"]);
        Frames(20);
        Assert.Equal(["ready", "coins bought"], next.Heard);
        // Confirming ends the repeats, so the third phone reports only that it is ready.
        later.Store.ConfirmPendingPurchase(next.Last!);

        var last = new Shop();
        var latest = new Phone(Loop);
        latest.Store.Initialize(last, ["coins"]);
        Frames(20);
        Assert.Equal(["ready"], last.Heard);
    }

    [Fact]
    public void The_app_starts_on_the_phone()
    {
        Scene.Clear();
        Phone.Start(Loop);
        Frames(150);

        Assert.True(UIPageManager.IsCurPageMatch("UILoginBasePage"));
        Assert.StartsWith("test-", PlatformMessageCallBack.PushToken);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_call_that_no_phone_has_fails_by_name()
    {
        // Each way in has its own exception: an unknown method, an unknown class and an unknown
        // decision.
        Assert.Contains("dance", Assert.Throws<MissingMethodException>(() => phone.Call("dance")).Message);
        Assert.Throws<TypeLoadException>(() => phone.CallClass("app.brenlo.DancePlugin", "dance"));
        Assert.Throws<ArgumentException>(() => phone.Control("dance"));
    }

    public override void Dispose()
    {
        // The static folder is reset and the scene cleared before the files are deleted, so
        // nothing is left in the scene that could still use them.
        Host.DataFolder = "";
        base.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Finds the button by its object's name, and fails if there is none. Press and release fall
    /// before the same frame; the frames after them let the answer reach the app.
    /// </summary>
    private void Tap(string button)
    {
        Input.Press(Camera.Main!.ToScreen(Scene.Find(button)!.Rect.WorldPosition));
        Input.Release();
        Frames(3);
    }

    /// <summary>
    /// Any other word opens the web page, so a misspelt one shows up as IOSWebviewBack rather than
    /// as an error.
    /// </summary>
    private object? Ask(string what) => what switch
    {
        "share text" => phone.Call("ShareText", "a text"),
        "google" => phone.CallClass("app.brenlo.GooglePluginManager", "loginGoogle"),
        "facebook" => phone.CallClass("app.brenlo.FacebookPluginManager", "loginFb"),
        "pay" => phone.Call("HuaweiPlay", "coins", "order 1", "8"),
        _ => phone.Call("UnityJumpAndroidWebview", "https://example.org", "", "", "0", "#FFFFFF", "0", "0"),
    };

    private sealed class Shop : IPurchaseListener
    {
        public List<string> Heard { get; } = [];

        /// <summary>
        /// Kept because confirming a purchase needs the product itself, not its id.
        /// </summary>
        public PurchasedProduct? Last { get; private set; }

        public void OnInitialized(IPurchaseStore controller) => Heard.Add("ready");
        public void OnInitializeFailed(InitializationFailureReason reason) => Heard.Add($"{reason}");
        public void OnPurchaseFailed(string productId, PurchaseFailureReason reason) => Heard.Add($"{productId} {reason}");

        /// <summary>
        /// Does not confirm, so the purchase stays open until a test does that.
        /// </summary>
        public void ProcessPurchase(PurchasedProduct product)
        {
            Last = product;
            Heard.Add($"{product.ProductId} bought");
        }
    }

    /// <summary>Stands for the app: notes what it hears, proofs left out.</summary>
    private sealed class App : Component
    {
        /// <summary>
        /// Focus changes, keys and messages share one list, so tests can check their order among
        /// each other.
        /// </summary>
        public List<string> Heard { get; } = [];

        /// <summary>
        /// The last message's text with its proof; OnResume, keys and focus do not change it.
        /// </summary>
        public string Whole { get; private set; } = "";

        /// <summary>
        /// The methods below carry the names of the phone's messages, and nameof puts the same
        /// names into the list that tests compare.
        /// </summary>
        public void OnResume() => Heard.Add(nameof(OnResume));
        public void OnSystemShareCallback(string text) => Hear(nameof(OnSystemShareCallback), text);
        public void GoogleLoginSuccess(string text) => Hear(nameof(GoogleLoginSuccess), text);
        public void FBLoginError(string text) => Hear(nameof(FBLoginError), text);
        public void HuaWeiPaySuccesCallBack(string text) => Hear(nameof(HuaWeiPaySuccesCallBack), text);
        public void HuaWeiPayCancelCallBack(string text) => Hear(nameof(HuaWeiPayCancelCallBack), text);
        public void HuaWeiPayEndCallBack(string text) => Hear(nameof(HuaWeiPayEndCallBack), text);
        public void NotSupportHuaWeiPay(string text) => Hear(nameof(NotSupportHuaWeiPay), text);
        public void IOSWebviewBack(string text) => Hear(nameof(IOSWebviewBack), text);
        public void onImagePath(string text) => Hear(nameof(onImagePath), text);
        public void OnRewardADLoadSuccess(string text) => Hear(nameof(OnRewardADLoadSuccess), text);
        public void OnOpenRewardAD(string text) => Hear(nameof(OnOpenRewardAD), text);
        public void OnRewardADComplete(string text) => Hear(nameof(OnRewardADComplete), text);
        public void OnRewardADLoadClose(string text) => Hear(nameof(OnRewardADLoadClose), text);
        public void OnRewardClickAd(string text) => Hear(nameof(OnRewardClickAd), text);
        public void ScreenShotCallback(string text) => Hear(nameof(ScreenShotCallback), text);

        protected override void OnCreated() => DeviceMessages.Listen(this);

        /// <summary>
        /// Asks for every key in every frame, so a key the dialog keeps to itself is missing from
        /// the list.
        /// </summary>
        protected override void OnFrame() =>
            Heard.AddRange(Enum.GetValues<Key>().Where(Input.KeyPressed).Select(static key => $"key {key}"));

        protected override void OnFocus(bool gained) => Heard.Add(gained ? "back" : "away");

        private void Hear(string message, string text)
        {
            Whole = text;
            // Without a bar, end is 0 and the whole text is measured. A last part of exactly 32
            // characters is taken for a proof and becomes "*"; "8|order 1|" ends in an empty part
            // and stays. TrimEnd drops the space after a message without text.
            var end = text.LastIndexOf('|') + 1;
            Heard.Add($"{message} {(text.Length - end == 32 ? text[..end] + "*" : text)}".TrimEnd());
        }
    }
}
