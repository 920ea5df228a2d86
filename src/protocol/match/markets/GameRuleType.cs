/*
 * Numbers the kinds of market, by which FootballLabels chooses titles and option labels. Kinds
 * that it doesn't list get empty titles and a null label.
 */
namespace Qel.Protocol;

/// <summary>What a market is about.</summary>
public enum GameRuleType
{
    RuleType_Unknown = 0,
    RuleType_MatchOdds = 100,
    RuleType_AsianHandicap = 110,
    RuleType_AbsoluteHandicap = 115,
    /// <summary>
    /// The last digit of an option's id picks the side: 30511 ends in 1 and reads over 2.5, 30513
    /// reads under 2.5.
    /// </summary>
    RuleType_OverUnder = 120,
    RuleType_OddEven = 130,
    RuleType_CorrectScore = 140,
    RuleType_NextTeamToGoal = 310,
    RuleType_NextTeamToCorner = 320,
    RuleType_NextTeamToYellowCard = 330,
    RuleType_NextTeamToRedCard = 340,
    RuleType_NextTeamToScore = 350,
    RuleType_NextPeriodToGoal = 360, // the five-minute bet
    RuleType_NextPeriodGoalToHappen = 361,
    RuleType_NextPeriodCornerToHappen = 362,
    RuleType_NextPeriodCardToHappen = 363,
    RuleType_FixedPeriodGoalToHappen = 371,
    RuleType_FixedPeriodCornerToHappen = 372,
    RuleType_FixedPeriodCardToHappen = 373,
    /// <summary>
    /// Option ids run one above the goals: 3 reads "2", while -1 reads "6+".
    /// </summary>
    RuleType_ExactGoals = 410,
    RuleType_HomeExactGoals = 420,
    RuleType_AwayExactGoals = 430,
    /// <summary>
    /// Option 1 is labelled home, any other id away.
    /// </summary>
    RuleType_DrawNoBet = 510,
    RuleType_WinToNil = 520,
    RuleType_DoubleChance = 610,
    RuleType_BothTeamsToScore = 710,
    RuleType_GoalRange = 810,
    RuleType_HomeGoalRange = 820,
    RuleType_AwayGoalRange = 830,
}
