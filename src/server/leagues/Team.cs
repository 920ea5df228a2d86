namespace Server.Leagues;

/// <summary>A team of a league. Its code names its text and its crest.</summary>
/// <param name="IsRed">Which half of the bracket it plays in.</param>
internal sealed record Team(int Id, string Code, int Strength, bool IsRed)
{
    /// <summary>The key of its name.</summary>
    public string Name => $"@League_Team_{Code}";

    /// <summary>Its crest among the served files.</summary>
    public string Crest => $"crests/{Code}.png";
}
