using Corvane;
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>What the pages of friends and lucky players have in common.</summary>
public static class Invitation
{
    /// <summary>The address of the web page that invites with the player's code.</summary>
    public static string Link => $"{ApplicationManager.AppDynamicConfigure.InviteH5Url}{OauthDataMgr.UserInviteCode}&timestamp={CommonDataMgr.GetServerTimeDiefference()}";

    /// <summary>What shares a finished poster and reports it as a task.</summary>
    public static Action<string> SharePoster(bool isGetReward) => path => APPFunctionJumpManager.S_Instance.ShareImage(path, true, isGetReward, ShareType.CommonShare);

    /// <summary>Queues every line once, beginning at any of them.</summary>
    public static void ShowInTurn(this UILanternController strip, IReadOnlyList<string> lines)
    {
        var start = lines.Count > 0 ? Engine.Chance.Between(0, lines.Count) : 0;
        for (var index = 0; index < lines.Count; index++)
            strip.ShowMessage(lines[(start + index) % lines.Count], false);
    }
}
