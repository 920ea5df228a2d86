using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>Players who take turns on the same phone. Each has a name, a phone number and a street that nobody else has.</summary>
internal sealed class Turns(Stage stage, Hands hands)
{
    /// <summary>Each signs in by another button of the login page.</summary>
    private static readonly Person[] People =
    [
        new("onVisitor", "Ottiline", "1-5550171", "17 Quarry Rise"),
        new("GoogleLogin", "Barnabee", "1-5550262", "26 Heron Wharf"),
        new("onFacebookMax", "Clementia", "1-5550353", "35 Saddler Yard"),
    ];

    /// <summary>Whose account is whose. Somebody may also sign in by himself, or end his account.</summary>
    private readonly Dictionary<long, Person> owners = [];

    /// <summary>The names by which a script calls them.</summary>
    public static string[] Names { get; } = [.. People.Select(static person => person.Name)];

    /// <summary>Signs out whoever plays, and signs this one in.</summary>
    public void Take(string name)
    {
        var person = People.FirstOrDefault(person => person.Name == name)
            ?? throw new Fault($"These take turns: {string.Join(' ', Names)}.");
        // A video that was asked for comes first.
        stage.Frames(3);
        if (Watching.IsOn)
            Watching.Watch(stage, hands, ["close"]);
        if (Nodes.Find("onVisitor") is null)
        {
            // An open list lies above all windows.
            if (Nodes.Find("DropDownCover") is not null)
                hands.GoBack();
            Pages.Open(stage, nameof(UISettingPopWindow));
            hands.Hold("onLogOut", 0);
        }
        stage.ControlPhone(["yes"]);
        hands.Hold(person.Button, 0);
        // He may be asked about the coins of the guest before him: they stay behind, or go over to a new member.
        if (stage.Await(static () => Nodes.Find("UIHomePage") ?? Nodes.Find(nameof(UIGeneratePopupPage)))?.Name != "UIHomePage")
            hands.Hold("onConfirm", 0);
        stage.Get("UIHomePage");
        if (owners.GetValueOrDefault(OauthDataMgr.Uid) != person)
        {
            owners[OauthDataMgr.Uid] = person;
            AccountModuleManager.RequestSetUserName(person.Name);
            // What a guest has goes over to the next new member, who would rightly see the guest's address.
            if (!OauthDataMgr.CheckIsVisitor())
                AccountModuleManager.RequestSetAddress(person.Name, person.Mobile, "United States", "Alabama", person.Street, "1");
            // The app shows the name as the server has kept it.
            AccountModuleManager.RequestUserCenter(false);
        }
        stage.Frames(1);
    }

    /// <summary>What the screen still shows of another one.</summary>
    public string? Leftover()
    {
        if (!owners.TryGetValue(OauthDataMgr.Uid, out var current))
            return null;
        var others = People.Where(person => person != current).ToList();
        var texts = Nodes.Screens.SelectMany(static screen => screen.Below<Text>(withInactive: false));
        return texts.FirstOrDefault(text => others.Exists(other => IsLeftover(text, other))) is { } found
            ? $"{Nodes.PathOf(found.Object)} shows \"{found.Value}\" to {current.Name}."
            : null;
    }

    /// <summary>News and rankings may name anybody, but nobody's phone number or street.</summary>
    private static bool IsLeftover(Text text, Person other) =>
        text.Value.Contains(other.Number, StringComparison.Ordinal) || text.Value.Contains(other.Street, StringComparison.Ordinal)
        || text.Value.Contains(other.Name, StringComparison.Ordinal) && !OwnLife.IsOfOthers(text.Object);

    private sealed record Person(string Button, string Name, string Mobile, string Street)
    {
        public string Number => Mobile.Split('-')[1];
    }
}
