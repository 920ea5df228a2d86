/*
 * Serves the player's own page and the changes he makes on it. Describe gathers names, balances
 * and linked logins into one answer, while Rename, SetLanguage and SetAvatar each check what was
 * sent and then store it with the account. Rename is the strictest, since it has rules for form,
 * for reserved names and for how often.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>The player's own page: name, picture, and the end of the account.</summary>
internal sealed partial class ProfileFeature(Services services) : Feature
{
    /// <summary>
    /// Counted in UTF-16 units, not in visible signs: an emoji made of a surrogate pair takes 2, so
    /// 7 of them fill a name.
    /// </summary>
    private const int LongestName = 14;
    private const int AvatarSize = 256;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetUserCenterUrl, request => Describe(request.Player));
        api.Post(RequestPaths.SetUserNameUrl, Rename);
        api.Post(RequestPaths.SetUserAvatarUrl, SetAvatar);
        api.Post(RequestPaths.SetLanguageUrl, SetLanguage);
        api.Post(RequestPaths.GetAccountDeleteUrl, request => services.Accounts.Delete(request.Player));
    }

    /// <summary>What players are called until they choose a name, however it is written.</summary>
    [GeneratedRegex(@"^player\s*\d+$", RegexOptions.IgnoreCase)]
    private static partial Regex GivenName { get; }

    private AccountCenterResponseModel Describe(Player player)
    {
        // Empty when no address is linked, which also decides emailVfStatus below: only proved
        // addresses become logins.
        var mail = services.Logins.NameOf(player, LoginType.LOGIN_TYPE_Email);
        // MailFeature pays by the same setting, so the reward shown for linking a mail address is
        // the one that is paid.
        var linkReward = services.Settings.Get<Home.HomeSettings>().LinkReward;
        // Money is kept in cents and shown in whole units: 1250 cents become 12.5.
        return services.Fill(player, new AccountCenterResponseModel
        {
            uid = player.Uid,
            username = player.Profile.Name,
            goBit = services.Switches.FeatureMask,
            editNameNum = player.Profile.Renames,
            editAvatarNum = 1,
            realName = "",
            mobile = services.Logins.NameOf(player, LoginType.LOGIN_TYPE_DEFAULT),
            money = player.Cents / 100.0,
            diamond = (int)player.Balance(BusiType.Diamond),
            exper = (int)player.Balance(BusiType.Exper),
            coin = player.Coins,
            ticket = (int)player.Balance(BusiType.Ticket),
            coupon = (int)player.Balance(BusiType.Coupon),
            avatar = player.Profile.Avatar,
            email = mail,
            emailVfStatus = mail.Length > 0 ? EmailVfStatus.Verified : EmailVfStatus.NotVerified,
            myInviteCode = "",
            avatarFrame = "",
            createdAt = player.Profile.CreatedAt,
            totalExper = (int)player.Balance(BusiType.Exper),
            inviteItem = services.Items.Count(Amount.Coins(services.Settings.Get<Home.HomeSettings>().InviteCodeReward), player.Language),
            vfEmailItem = services.Items.Count(Amount.Coins(linkReward), player.Language),
            bindPaypalItem = services.Items.Count(Amount.Coins(linkReward), player.Language),
            paypal = "",
        });
    }

    private void SetLanguage(Request request) =>
        services.Database.Run($"update accounts set language = {Texts.LanguageOf(request.Text("lang"))} where uid = {request.Player.Uid}");

    private void Rename(Request request)
    {
        var player = request.Member;
        var name = request.Text("name");
        // Comes before the checks, so sending the present name again uses up no renaming and
        // succeeds even when none is left.
        if (name == player.Profile.Name)
            return;
        if (name.Length > LongestName)
            throw new Refusal("@NameExceed");
        // Spaces within a name are fine, but not a name of nothing else.
        if (string.IsNullOrWhiteSpace(name) || !name.All(IsPlain))
            throw new Refusal("@Server_WrongName");
        // "Player 12" and "PLAYER7" are refused, "player" without a number is not.
        if (GivenName.IsMatch(name))
            throw new Refusal("@Server_NameTaken");
        if (player.Profile.Renames == 0)
            throw new Refusal("@Server_NoMoreNames");
        // Name and count change in one statement, so neither is stored without the other.
        services.Database.Run($"update accounts set name = {name}, renames = renames - 1 where uid = {player.Uid}");
    }

    /// <summary>
    /// Names stand in other players' texts, which read tags and the keys of texts. Signs that can't be seen may turn or break a line there;
    /// only emojis are joined by one.
    /// </summary>
    private static bool IsPlain(char sign)
    {
        const char joiner = '\u200d';
        // The joiner is itself of the category Format and needs the exception: a family emoji of
        // three people has 3 surrogate pairs and 2 joiners, 8 chars in all. Halves of pairs have a
        // category of their own and pass. A sign that reverses the writing direction, such as
        // U+202E, is Format too and is refused.
        return sign is not ('<' or '>' or '@') && (sign == joiner || char.GetUnicodeCategory(sign) is not (
            UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator));
    }

    private AvatarInfo SetAvatar(Request request)
    {
        var player = request.Player;
        // Exactly one file must come along; none or several give null, which is refused on the
        // next line before anything is stored.
        var picture = request.Aside("avatar", () => request.Files is [var file] ? SentPicture.Square(file, AvatarSize) : null);
        var path = services.Files.Keep(picture ?? throw new Refusal("@Server_NoPicture"), ".png");
        // The file is kept first, so the account only ever gets the path of a picture that has
        // been stored.
        services.Accounts.SetAvatar(player, path);
        return new() { url = services.Url(path) };
    }
}
