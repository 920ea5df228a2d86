namespace Qel.Brenlo;

/// <summary>What the pages of friends and lucky players have in common.</summary>
public static class Invitation
{
    /// <summary>The address of the web page that invites with the player's code.</summary>
    public static string Link
    {
        get
        {
            var page = ApplicationManager.AppDynamicConfigure.InviteH5Url + OauthDataMgr.UserInviteCode;
            return $"{page}&timestamp={CommonDataMgr.GetServerTimeDiefference()}";
        }
    }

    /// <summary>Queues every line once, beginning at any of them.</summary>
    public static void ShowInTurn(this UILanternController strip, IReadOnlyList<string> lines)
    {
        foreach (var line in lines.BeginningAnywhere())
            strip.ShowMessage(line, false);
    }
}
