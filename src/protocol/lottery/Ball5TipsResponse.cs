/// <summary>Hot and cold numbers of each play type, in their order.</summary>
public class Ball5TipsResponse
{
    public List<Ball5TipsModel> tips { get; set; } = [];
}
