namespace Qel.Brenlo;

/// <summary>The weekly rankings as they were last fetched. "Bonus" is the one by winnings, "Profit" the one by win rate.</summary>
public static class RankDataMgr
{
    static RankDataMgr() => PlayerEnd.Resets(typeof(RankDataMgr));

    public static List<RankInfo> RankBonusInfo { get; private set; } = [];

    public static RankInfo? MyRanBonuskInfo { get; private set; }

    public static List<RankInfo> RankProfitInfo { get; private set; } = [];

    public static RankInfo? MyRanProfitkInfo { get; private set; }

    public static RuleDescription? RankRuleDescriptionInfo { get; private set; }

    /// <summary>The ranking that the page shows.</summary>
    public static HomeRankingType HomeRankingType { get; private set; } = HomeRankingType.WinningBoard;

    /// <summary>The week that the page shows.</summary>
    public static RankPrev RankPrevType { get; private set; }

    public static void SetHomeRankingType(HomeRankingType type) => HomeRankingType = type;

    public static void SetRankPrevType(RankPrev week) => RankPrevType = week;

    public static void SaveRankBonusInfo(RankResponseModel model)
    {
        RankBonusInfo = model.list;
        MyRanBonuskInfo = model.my;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRankBonusData, model);
    }

    public static void SaveRankProfitInfo(RankResponseModel model)
    {
        RankProfitInfo = model.list;
        MyRanProfitkInfo = model.my;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRankProfitData, model);
    }

    public static void SaveRankRuleInfo(RuleDescription rules)
    {
        RankRuleDescriptionInfo = rules;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRankRule, rules);
    }
}
