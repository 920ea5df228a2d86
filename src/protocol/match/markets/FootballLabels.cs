namespace Qel.Protocol.Rules;

/// <summary>
/// What markets and their options are called. The app's cells and the server's orders both ask here, so an order reads as its cell did.
/// <c>say</c> gives the text of a key in the reader's language.
/// </summary>
public static class FootballLabels
{
    /// <summary>The keys of a market's title and of the line that explains it; empty for a market that has no block.</summary>
    public static (string Title, string Description) Market(GameRuleType rule) => rule switch
    {
        GameRuleType.RuleType_MatchOdds => ("@matchOddsName", "@matchOddsTxt"),
        GameRuleType.RuleType_AsianHandicap => ("@asianHandicapTxt", "@asianHandicapDescription"),
        GameRuleType.RuleType_OverUnder => ("@overUnderTxt", "@overUnderDescription"),
        GameRuleType.RuleType_OddEven => ("@oddEvenName", "@oddEvenTxt"),
        GameRuleType.RuleType_CorrectScore => ("@correctScoreName", "@correctScoreTxt"),
        GameRuleType.RuleType_NextTeamToScore => ("@nextTeamToScoreName", "@nextTeamToScoreTxt"),
        GameRuleType.RuleType_ExactGoals => ("@exactGoals", "@totalGoalTxt"),
        GameRuleType.RuleType_DrawNoBet => ("@QuickBettingText1", "@QuickBettingText2"),
        _ => ("", ""),
    };

    /// <summary>The label of an option; none where market or id give nothing to read.</summary>
    public static string? Selection(GameRuleType rule, int id, Func<string, string> say)
    {
        return rule switch
        {
            GameRuleType.RuleType_MatchOdds => BySign("@homeToWin", "@drawOption", "@awayToWin"),
            GameRuleType.RuleType_NextTeamToScore => BySign("@homeGoalTxt", "@noGoalTxt", "@awayGoalTxt"),
            GameRuleType.RuleType_OddEven => id == 0 ? "" : BySign("@oddOption", "", "@evenOption"),
            GameRuleType.RuleType_DrawNoBet => say(id == 1 ? "@homeGoalTxt" : "@awayGoalTxt"),
            GameRuleType.RuleType_ExactGoals => id == -1 ? "6+" : $"{id - 1}",
            GameRuleType.RuleType_AsianHandicap => Handicap(id, say),
            GameRuleType.RuleType_OverUnder => OverUnder(id, say),
            GameRuleType.RuleType_CorrectScore => CorrectScore(id, say),
            _ => null,
        };

        string BySign(string plus, string zero, string minus) => id switch { 1 => say(plus), 0 => say(zero), -1 => say(minus), _ => "" };
    }

    /// <summary>The goals in the name of a correct score; none when it ends in no score.</summary>
    public static (int Home, int Away)? ScoreOf(int id)
    {
        var name = $"{(FootballRuleCorrectScoreSelection)id}";
        return name is [.., >= '0' and <= '9' and var home, _, >= '0' and <= '9' and var away] ? (home - '0', away - '0') : null;
    }

    private static string? Handicap(int id, Func<string, string> say)
    {
        if ($"{(FootballAsianHandicapSelection)id}" is not { Length: >= 8 } name)
            return null;

        var gives = $"{id}"[1] - '0' == id % 10;
        return $"{say(id % 10 == 1 ? "@homeGoalTxt" : "@awayGoalTxt")} {(gives ? '-' : '+')}{name[^8..^5].Replace('_', '.')}";
    }

    private static string OverUnder(int id, Func<string, string> say)
    {
        var (key, prefix) = id % 10 == 1 ? ("@overTxt", "OverUnder_OVER_") : ("@underTxt", "OverUnder_UNDER_");
        var goals = $"{(FootballOverUnderSelection)id}".Replace(prefix, "").Replace('_', '.');
        return $"{say(key)}  {goals}";
    }

    /// <summary>The winner's goals come first.</summary>
    private static string? CorrectScore(int id, Func<string, string> say) => (FootballRuleCorrectScoreSelection)id switch
    {
        FootballRuleCorrectScoreSelection.CorrectScore_Score_Other_HomeWin => say("@homeOtherTxt"),
        FootballRuleCorrectScoreSelection.CorrectScore_Score_Other_DrawWin => say("@drawOtherTxt"),
        FootballRuleCorrectScoreSelection.CorrectScore_Score_Other_AwayWin => say("@awayOtherTxt"),
        _ when ScoreOf(id) is var (home, away) => $"{say(WinnerOf(home, away))} {Math.Max(home, away)}:{Math.Min(home, away)}",
        _ => null,
    };

    private static string WinnerOf(int home, int away) => Math.Sign(home - away) switch
    {
        1 => "@homeToWin",
        0 => "@drawOption",
        _ => "@awayToWin",
    };
}
