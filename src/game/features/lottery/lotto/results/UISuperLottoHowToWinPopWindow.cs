/*
 * Lists the Super Lotto prize levels. The request goes out once the window is visible, and the
 * rules come back as a message. They are then grouped by level, one row for each group.
 */
namespace Qel.Brenlo;

/// <summary>The prize levels of Super Lotto, and the matches that reach each.</summary>
public class UISuperLottoHowToWinPopWindow()
    : UILotteryRulesPopWindow(AppsFlyerEventDefine.Click_on_the_How_to_win_page_to_enter_the_buttonEvent)
{
    [Element] private SceneObject m_ContentList = null!;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<LotteryConfigModel>>(UIEventUsage.ResponseGetLottoRule, OnResponseGetLottoRule);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_ContentList.Parent!.FillFrom(LottoModuleManager.RequestGetLottoRule);
    }

    private void OnResponseGetLottoRule(int messageId, List<LotteryConfigModel> rules)
    {
        List<List<LotteryConfigModel>> levels = [];
        // Only the leading rules of level 0 are skipped. A rule joins the last group if the levels
        // match, so levels 0, 1, 1, 2 give the groups [1, 1] and [2]. Equal levels must therefore
        // arrive next to each other. No group is ever empty, which the rows need as they read its
        // first and last rule.
        foreach (var rule in rules.SkipWhile(static rule => rule.level == 0))
            if (levels is [.., var last] && last[0].level == rule.level)
                last.Add(rule);
            else
                levels.Add([rule]);
        m_ContentList.ShowEach<UISuperLottoHowToWinItem, List<LotteryConfigModel>>(levels, static (row, level) => row.InitShowView(level));
    }
}
