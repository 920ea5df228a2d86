namespace Server.Football;

/// <summary>Live football: the fixtures, the margins and the jackpot. The settings file explains each value.</summary>
internal sealed record FootballSettings(
    int MinutesApart, int ListedAheadMinutes, int ListedAfterMinutes, int BreakMinutes,
    double HomeGoals, double AwayGoals, double CalledOffShare,
    List<int> BetLevels, int MostStake, double Payback, double CashOutMargin, double OddsTolerance,
    int ExtraBonusPermille, int VideoBonusPercent, int MostVideoBonus, int VideosPerDay,
    JackpotSettings Jackpot, List<CompetitionSettings> Competitions, List<string> Surnames);

/// <summary>How a pool grows, and in how many draws a player gets his share.</summary>
internal sealed record JackpotSettings(int Percent, int StakePerDraw, int MostDraws, int OpenHours);

/// <summary>A competition with its teams, the strongest first.</summary>
internal sealed record CompetitionSettings(string Name, bool IsCup, List<string> Teams);
