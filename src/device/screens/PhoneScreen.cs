using Corvane.Localization;
using Engine;

namespace Device;

/// <summary>Shows the phone's own screens over the app. It is older than the app, so in each frame it has the keys first.</summary>
internal sealed class PhoneScreen : Component
{
    private const string Question = "Prefabs/Device/PhoneQuestion";

    private static readonly Key[] AllKeys = Enum.GetValues<Key>();

    /// <summary>The screens that cover the app, the foremost last, and what the back key does on each.</summary>
    private readonly OrderedDictionary<SceneObject, Action> covers = [];

    private bool isAsking;

    public Phone Phone { get; set; } = null!;

    /// <summary>Opens a screen from its template, over everything else.</summary>
    public static SceneObject Open(string template)
    {
        var canvas = new SceneObject("PhoneScreen") { IsKept = true };
        canvas.Add<Canvas>();
        var screen = ((SceneObject)Assets.Load(template)!).Clone(canvas);
        foreach (var text in screen.Below<Text>())
            text.Value = LocalizationManager.LocalizationStringCheck(text.Value);
        return canvas;
    }

    public static void OnClick(SceneObject screen, string button, Action act) => screen.FindBelow(button)!.Get<Button>()!.Clicked += act;

    /// <summary>Gives a text, or the text on a button, new words.</summary>
    public static void Write(SceneObject screen, string name, string words) => screen.FindBelow(name)!.Below<Text>().First().Value = words;

    /// <summary>Opens a screen that keeps touches and keys from the app until it is uncovered.</summary>
    public SceneObject Cover(string template, Action back)
    {
        var screen = Open(template);
        Input.Cover();
        covers.Add(screen, back);
        return screen;
    }

    public void Uncover(SceneObject screen)
    {
        covers.Remove(screen);
        screen.Active = false;
        screen.Destroy();
        Input.Uncover();
    }

    protected override void OnFrame()
    {
        Phone.TakeFromOutside();
        if (Input.KeyPressed(Key.F12))
            Phone.Send("ScreenShotCallback", Screenshot.Take(Phone.NewPicture(".png")));
        if (covers.Count > 0)
            TakeKeys(covers.GetAt(covers.Count - 1).Value);
        // A window that was minimised meanwhile has brought the app to the front again.
        if (isAsking)
            Phone.Loop.SetFocus(false);
        else if (Phone.NextQuestion() is { } question)
            Ask(question);
    }

    private static void TakeKeys(Action back)
    {
        if (Input.KeyPressed(Key.Escape))
            back();
        foreach (var key in AllKeys)
            Input.TakeKey(key);
    }

    private void Ask(Question question)
    {
        isAsking = true;
        Phone.Loop.SetFocus(false);
        if (Phone.Decided(question.Call) is { } decision)
            Decide(question, decision);
        else
            Show(question);
    }

    private void Show(Question question)
    {
        SceneObject dialog = null!;
        dialog = Cover(Question, () => Answer(Decision.No));
        Write(dialog, "Text", question.Text);
        Write(dialog, "Yes", question.Yes);
        foreach (var decision in Enum.GetValues<Decision>())
            OnClick(dialog, $"{decision}", () => Answer(decision));
        dialog.FindBelow("Icon")!.Get<Image>()!.Sprite = Assets.LoadSprite("UISprites/icons/" + question.Icon);
        dialog.FindBelow("Note")!.Active = dialog.FindBelow("Others")!.Active = !question.IsNotice;

        void Answer(Decision decision)
        {
            Uncover(dialog);
            Decide(question, decision);
        }
    }

    /// <summary>The app comes back first, then it hears of the decision.</summary>
    private void Decide(Question question, Decision decision)
    {
        isAsking = false;
        Phone.Loop.SetFocus(true);
        Phone.Send("OnResume");
        question.Decided(decision);
    }
}
