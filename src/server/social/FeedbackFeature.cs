/*
 * Takes a player's note with pictures and keeps it as files in a folder of his own under the data
 * folder. Keep makes all its checks first, then inserts a row, whose id names the files, and
 * writes the pictures before the text. The table holds nothing of the note itself: its rows serve
 * to number notes and to count them for the daily limit. Deleting an account hands the removal of
 * its folder to Database.Afterwards.
 */
using System.Text;
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>What players write to those who run the game. It lands in a folder of which nothing is given out.</summary>
internal sealed class FeedbackFeature(Services services) : Feature
{
    private const int MostPictures = 3;
    private const int LongestSide = 1600;

    private readonly FeedbackSettings settings = services.Settings.Get<FeedbackSettings>();

    public override IReadOnlyList<string> Tables =>
        ["create table feedback (id integer primary key autoincrement, uid integer not null, day integer not null)"];

    public override void Open(Api api)
    {
        api.Post(RequestPaths.SendFeedbackUrl, Keep);
        services.Accounts.Deleting += player => services.Database.Afterwards(() =>
        {
            if (Directory.Exists(FolderOf(player)))
                Directory.Delete(FolderOf(player), recursive: true);
        });
    }

    private void Keep(Request request)
    {
        var player = request.Player;
        var today = services.Clock.Today;
        var email = request.Text("email");
        var text = request.Text("content", settings.LongestText);
        if (!email.Contains('@'))
            throw new Refusal("@emailWrong1");
        if (request.Files.Count > MostPictures)
            throw new Refusal("@MaxNumberPictures");
        // The shift is worked out before the comparison: with a setting of 5, a picture may have
        // 5,242,880 bytes and not one more.
        if (request.Files.Any(file => file.Length > settings.LargestPictureMegabytes << 20))
            throw new Refusal("@Feedback_TooLarge");
        // With a limit of 3, two earlier rows let the third note through, and the fourth is
        // refused.
        if (services.Database.One<int>($"select count(*) from feedback where uid = {player.Uid} and day = {today}") >= settings.MostPerDay)
            throw new Refusal("@Feedback_TooOften");
        var pictures = request.Aside("pictures", () => request.Files.Select(file => SentPicture.Fitted(file, LongestSide)).ToList());
        if (pictures.Contains(null))
            throw new Refusal("@Server_NoPicture");

        // Note 7 with two pictures becomes 7-1.png, 7-2.png and 7.txt.
        var id = services.Database.One<long>($"insert into feedback (uid, day) values ({player.Uid}, {today}) returning id");
        var folder = Directory.CreateDirectory(FolderOf(player)).FullName;
        foreach (var (index, picture) in pictures.Index())
            WholeFile.Write(Path.Combine(folder, $"{id}-{index + 1}.png"), picture);
        // The address is kept to one line, so the head of the note stays apart from its text.
        WholeFile.Write(Path.Combine(folder, $"{id}.txt"), Encoding.UTF8.GetBytes($"From: {email.ReplaceLineEndings(" ")}\n\n{text}\n"));
    }

    private string FolderOf(Player player) => Path.Combine(services.DataFolder, "feedback", $"{player.Uid}");
}
