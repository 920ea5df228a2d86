/*
 * Fits the shared playoff page to the baseball league: the base gets the data manager and the
 * paths of three kinds of match card, and the overrides supply the league's client, tutorial,
 * windows, title and banners.
 */
namespace Qel.Brenlo;

/// <summary>The simulated baseball league.</summary>
public class UIMLBMainPage() : UIPlayoffStatusPage(MLBDataMgr.Instance,
    PathDefine.UIMLBRegionalMatchItemPath, PathDefine.UIMLBLeagueMatchMatchItemPath, PathDefine.UIMLBChampionshipMatchMatchItemPath)
{
    [Element] private Text m_MLBTitle = null!;

    protected override LeagueSocketClient Client => MLBSocketClicket.Instance;

    protected override PlayoffGuideScript GuideScript => UIMLBModule_Guide.Script;

    protected override UIGuideBase CreateGuide() => UIMLBModule_Guide.CreateMLBModuleGuide(rectTransform);

    /// <summary>
    /// The rules are requested anew on each click; ShowingRules makes the callback that leads the
    /// answer to ShowMlbRuleView.
    /// </summary>
    protected override void OnRuleClick() => MLBModuleManager.RequestMLBRules(ShowingRules(UIMLBRulesPopWindow.ShowMlbRuleView));

    protected override void OnHistoryClick() => UIMLBHistoryPopWindow.GetHistoryPopWindow();

    protected override UIPlayoffChampionBanner ShowChampionBanner() => ShowBanner<UIMLBChampionshopWinPopwindow>();

    protected override void ShowDefaultView(ILeagueRound? round)
    {
        base.ShowDefaultView(round);
        m_MLBTitle.Value = TitleOf(round, "@MLBLDS", "@MLBLCS", "@MLBWS");
    }

    protected override void ShowStatusTips(string? tips, MLBStatusTip status) =>
        ShowBanner<UIMLBStatusTipWidget>().ShowNFLStatusTips(tips, status);
}
