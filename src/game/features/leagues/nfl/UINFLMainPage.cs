/*
 * Supplies the shared playoff page with what is particular to American football: the data manager,
 * card paths, socket client, tutorial and pop-ups. It also turns a round into its page title and
 * into the banner that opens or closes the bets, both banners going through ShowStatusTips to the
 * same widget.
 */
namespace Qel.Brenlo;

/// <summary>The simulated American football league.</summary>
public class UINFLMainPage() : UIPlayoffPage(NFLDataMgr.Instance,
    PathDefine.UINFLRegionalMatchItemPath, PathDefine.UINFLLeagueMatchMatchItemPath, PathDefine.UINFChampionshipMatchMatchItemPath)
{
    [Element] private Text m_NFLTitle = null!;

    protected override LeagueSocketClient Client => NFLSocketClient.Instance;

    protected override PlayoffGuideScript GuideScript => UINFLModule_Guide.Script;

    protected override UIGuideBase CreateGuide() => UINFLModule_Guide.CreateNFLModuleGuide(rectTransform);

    protected override void OnRuleClick() => NFLModuleManager.RequestNFLRules(ShowingRules(UINFLRulesPopWindow.ShowNflRuleView));

    protected override void OnHistoryClick() => UINFLHistoryPopWindow.GetHistoryPopWindow();

    protected override UIPlayoffChampionBanner ShowChampionBanner() => ShowBanner<UINFLChampionshopWinPopwindow>();

    protected override void ShowDefaultView(ILeagueRound? round)
    {
        base.ShowDefaultView(round);
        m_NFLTitle.Value = TitleOf(round, "@NFLDivisionalTitle", "@NFLChampionTitle", "@NFLSuperBowlTitle");
    }

    protected override void ShowBeginTip(ILeagueRound round)
    {
        // Round 2 announces a fixed title, and other rounds use the issue's own text. A round that
        // is neither 1 nor 2 gets the Super Bowl status, for which the widget does not ask for the
        // tip to show.
        var tips = round.round == 2 ? Say("@NFLChampionTitle") : round.issueText;
        ShowStatusTips(tips, round.round is 1 or 2 ? NFLStatusTip.GameStarts : NFLStatusTip.SuperBowl);
    }

    protected override void ShowEndTip() => ShowStatusTips("", NFLStatusTip.BetEnd);

    private void ShowStatusTips(string? tips, NFLStatusTip status) =>
        ShowBanner<UINFLStatusTipWidget>().ShowNFLStatusTips(tips, status);
}
