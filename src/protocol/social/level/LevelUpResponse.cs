namespace Qel.Protocol;

/// <summary>The ways to gain experience.</summary>
public class LevelUpResponse
{
    public List<LevelUpModel> list { get; set; } = [];
}
