using Corvane.Localization;
using Engine;

namespace Device;

/// <summary>Shows the phone's own screens over the app, which meanwhile is in the background.</summary>
internal sealed class PhoneScreen : Component
{
    private const string Question = "Prefabs/Device/PhoneQuestion";

    private Question? asked;
    private SceneObject? shown;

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

    protected override void OnFrame()
    {
        Phone.TakeFromOutside();
        if (Input.KeyPressed(Key.F12))
            Phone.Send("ScreenShotCallback", Screenshot.Take(Phone.NewPicture(".png")));
        if (asked is null && Phone.NextQuestion() is { } next)
        {
            Phone.Loop.SetFocus(false);
            asked = next;
            if (Phone.Decided(next.Call) is { } decision)
                Decide(decision);
            else
                Show(next);
        }
        else if (shown is not null && Input.TakeKey(Key.Escape))
            Decide(asked!.IsNotice ? Decision.Yes : Decision.No);
    }

    private void Show(Question question)
    {
        shown = Open(Question);
        Write(shown, "Text", question.Text);
        Write(shown, "Yes", question.Yes);
        OnClick(shown, "Yes", () => Decide(Decision.Yes));
        OnClick(shown, "No", () => Decide(Decision.No));
        OnClick(shown, "Fail", () => Decide(Decision.Fail));
        shown.FindBelow("Mask")!.Get<Image>()!.Color = new Color(1, 1, 1, 0.7f);
        shown.FindBelow("Others")!.Active = !question.IsNotice;
    }

    /// <summary>The app comes back first, then it hears of the decision.</summary>
    private void Decide(Decision decision)
    {
        var question = asked!;
        shown?.Destroy();
        (asked, shown) = (null, null);
        Phone.Loop.SetFocus(true);
        Phone.Send("OnResume");
        question.Decided(decision);
    }
}
