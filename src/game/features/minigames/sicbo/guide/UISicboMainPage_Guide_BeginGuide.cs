using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>What the tutorial of sic bo begins with.</summary>
public static class UISicboMainPage_Guide_BeginGuide
{
    /// <summary>The round that it shows in place of the room's.</summary>
    public static ResponseEntrySicboModel GetGuideSicboData1() => new()
    {
        issue = 1000,
        round = 1,
        status = SicboStateEnum.WaitStart,
        fullTime = 25,
        goingTime = 25,
        coin = OauthDataMgr.UserConin,
        title = "",
        betLevels = [2000, 4000, 10000],
        optionList = [.. SicboRules.Pays.Select(static _ => new SicboOptionModel { option = 102, odds = 31 })],
        lastOpenCodes =
        [
            "1|6|3", "3|6|2", "6|3|4", "6|1|1", "4|1|1", "6|3|6", "2|4|1", "3|6|1", "1|1|1", "6|5|1",
            "5|4|2", "1|6|3", "5|2|5", "1|2|4", "6|4|2", "4|3|2", "1|2|3", "6|6|5", "2|1|3", "6|3|2",
        ],
    };
}
