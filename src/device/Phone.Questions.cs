using System.Globalization;
using Corvane;
using Corvane.Localization;

namespace Device;

public sealed partial class Phone
{
    private readonly Dictionary<string, Decision> decisions = new(StringComparer.OrdinalIgnoreCase);
    private readonly Queue<Question> questions = [];

    /// <summary>The sample adverts take turns by this count.</summary>
    internal int ShownAdverts { get; set; }

    /// <summary>From now on the calls of this name are decided so, and no dialog asks; without a name all calls.</summary>
    public void Decide(Decision decision, string call = "") => decisions[call] = decision;

    /// <summary>From now on a dialog asks again.</summary>
    public void AskAgain() => decisions.Clear();

    /// <summary>Tells the app something, as the phone's own services would.</summary>
    public void Send(string message, string text = "") => DeviceMessages.Send(message, text);

    /// <summary>What <see cref="Control"/> understands, a line each.</summary>
    public static string Help => """
        yes|no|fail [CALL]      decides calls such as ShareText without asking
        ask                     asks again
        adverts NUMBER…         the advert networks that are switched on
        photo FILE              the picture that is picked from now on
        channel NUMBER          the store that the app came from, from its next start on; 2 has its own way to pay
        send MESSAGE [TEXT]     tells the app something, such as OnNotificationClick
        """;

    /// <summary>Does what a line of a test script says.</summary>
    public void Control(params string[] words)
    {
        switch (words)
        {
            case ["ask"]: AskAgain(); break;
            case ["yes" or "no" or "fail", .. { Length: <= 1 } call]:
                Decide(Enum.Parse<Decision>(words[0], ignoreCase: true), call.FirstOrDefault(""));
                break;
            case ["adverts", .. var networks]: Settings.Adverts = Array.ConvertAll(networks, int.Parse); break;
            case ["photo", .. { Length: > 0 } file]: PickedPhoto = Path.GetFullPath(string.Join(' ', file)); break;
            case ["channel", var number] when int.TryParse(number, out var channel):
                Settings.Channel = channel;
                Settings.Keep();
                break;
            case ["send", var message, .. var text]: Send(message, string.Join(' ', text)); break;
            default: throw new ArgumentException($"There is no such control. These are:\n{Help}");
        }
    }

    /// <summary>
    /// Asks what a person decides on a phone, on a screen of its own: meanwhile the app is in the background. The answer comes in a later
    /// frame, after the call has returned.
    /// </summary>
    internal void Ask(Question question) => questions.Enqueue(question);

    internal Question? NextQuestion() => questions.TryDequeue(out var question) ? question : null;

    /// <summary>What was decided ahead about calls of this name.</summary>
    internal Decision? Decided(string call) =>
        decisions.TryGetValue(call, out var decision) || decisions.TryGetValue("", out decision) ? decision : null;

    /// <summary>The words under a key, filled in.</summary>
    internal static string Say(string key, params string[] values) =>
        string.Format(CultureInfo.InvariantCulture, LocalizationManager.GetLocalizationByKey(key), values);

    /// <summary>Does something after so many seconds.</summary>
    internal void Later(float seconds, Action act) => Screen.StartRoutine(AsyncManager.DelayDoAction(seconds, act));
}
