namespace Qel.Brenlo;

/// <summary>What the cards of one league have in common. Colours are 0xRRGGBB, and those of the final stay white.</summary>
/// <param name="LogoPath">The built-in crests, by their codes.</param>
/// <param name="ResultSeconds">From the end of a match until its winner is shown.</param>
/// <param name="ScoreBg">Behind the score.</param>
/// <param name="LostScore">The loser's score, paler than the winner's.</param>
public sealed record PlayoffCardStyle(LeagueDataMgr League, string SliderPath, string LogoPath, float ResultSeconds,
    (int Red, int Blue) ScoreBg, (int Red, int Blue) LostScore, int Odds = PlayoffCardStyle.White, int Name = PlayoffCardStyle.White)
{
    /// <summary>The colour of all that has no other.</summary>
    public const int White = 0xFFFFFF;
}
