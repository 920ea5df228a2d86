/*
 * Supplies the shared playoff page with what is particular to basketball: the data manager, three
 * card paths, the socket client, the tutorial and the pop-ups. The base class decides when the
 * overrides run. Rules are requested first, and the window opens from the callback, whereas the
 * history window opens at once.
 */
namespace Qel.Brenlo;

/// <summary>The simulated basketball league.</summary>
public class UINBAMainPage() : UIPlayoffStatusPage(NBADataMgr.Instance,
    PathDefine.UINBARegionalMatchItemPath, PathDefine.UINBALeagueMatchMatchItemPath, PathDefine.UINBAChampionshipMatchMatchItemPath)
{
    [Element] private Text m_NBATitle = null!;
    [Element] private SceneObject m_GuideContainer = null!;

    protected override LeagueSocketClient Client => NBASocketClicket.Instance;

    protected override PlayoffGuideScript GuideScript => UINBAModule_Guide.Script;

    protected override UIGuideBase CreateGuide() => UINBAModule_Guide.CreateNBAModuleGuide(rectTransform);

    protected override void OnRuleClick() => NBAModuleManager.RequestNBARules(ShowingRules(UINBARulesPopWindow.ShowNBARuleView));

    protected override void OnHistoryClick() => UINBAHistoryPopWindow.GetHistoryPopWindow();

    protected override UIPlayoffChampionBanner ShowChampionBanner() => ShowBanner<UINBAChampionshopWinPopwindow>();

    /// <summary>
    /// The tutorial's round is -1, so its card goes into a container of its own, and other rounds
    /// use the base's containers.
    /// </summary>
    protected override SceneObject? ContainerOf(int round) =>
        round == UINBAModule_Guide.GuideRound ? m_GuideContainer : base.ContainerOf(round);

    protected override void ShowDefaultView(ILeagueRound? round)
    {
        base.ShowDefaultView(round);
        // Without a round, or with an untitled one, the title is blank.
        m_NBATitle.Value = round?.title ?? "";
    }

    protected override void ShowStatusTips(string? tips, MLBStatusTip status) =>
        ShowBanner<UINBAStatusTipWidget>().ShowNBAStatusTips(tips, status);
}
