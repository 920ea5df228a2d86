namespace Qel.Protocol;

/// <summary>Push: all messages of the scrolling band.</summary>
public class TreasureBarrageResponse
{
    public List<TreasureBarrageItemModel>? tips { get; set; }
}
