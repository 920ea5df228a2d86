/*
 * Fills a picture card with the teams, score and date of a match and shares a photograph of it.
 * Show creates the card on a page, and ShowMatchShareContent must follow, because it sets the
 * contents and then starts Capture. Capture takes the picture through mShareCamera, passes its
 * path to UISharePoster and hides the card.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>A card of one match, off the screen: it is filled, photographed, shared and hidden again.</summary>
public class UIMatchShareContentWidget : UIBaseWidget
{
    private const int S_Size = 1080;
    private const int S_NameLength = 20;

    [Element] private Text m_homeTeamName = null!;
    [Element] private Text m_awayTeamName = null!;
    [Element] private NetImage m_homeTeamLogo = null!;
    [Element] private NetImage m_awayTeamLogo = null!;
    [Element] private Text m_homeTeamScore = null!;
    [Element] private Text m_awayTeamscore = null!;
    [Element] private Text m_multi_date = null!;
    [Element] private Text m_multi_matchName = null!;
    [Element("ShareCamera")] private PictureCamera mShareCamera = null!;

    /// <summary>The page's card, ready to be filled.</summary>
    public static UIMatchShareContentWidget Show(UIBasePage page) => page.ShowWidget<UIMatchShareContentWidget>(null);

    public void ShowMatchShareContent(
        string? homeName, string? homeLogo, string? guestName, string? guestLogo,
        string middleContent, string? matchName, string? homeScore, string? guestScore)
    {
        // Names go through HandleStringLength with a limit of 20, which keeps long ones within the
        // card.
        m_homeTeamName.Value = QelCommon.HandleStringLength(homeName, S_NameLength);
        m_awayTeamName.Value = QelCommon.HandleStringLength(guestName, S_NameLength);
        m_multi_date.Value = middleContent;
        m_multi_matchName.Value = matchName ?? "";
        m_homeTeamScore.Value = homeScore ?? "";
        m_awayTeamscore.Value = guestScore ?? "";
        m_homeTeamLogo.ShowCrest(homeLogo, isHome: true);
        m_awayTeamLogo.ShowCrest(guestLogo, isHome: false);
        // Started last, when all texts are set and both crests have been asked for.
        StartCoroutine(Capture());
    }

    private IEnumerator Capture()
    {
        ShareTool.ShowQRCodes(transform!);
        // One frame passes between filling the card and photographing it, so the new texts and the
        // codes can be laid out.
        yield return null;
        yield return ShareTool.GetCameraTextureForShareAutoRender(mShareCamera, S_Size, S_Size, (isSuccess, path) =>
        {
            if (isSuccess)
                UISharePoster.ShareAsTask(path);
            // Hidden after a failure too; in that case nothing is shared.
            HidePage();
        });
    }
}
