namespace Qel.Protocol;

/// <summary>How a message of the scrolling band looks.</summary>
public enum TreasureBarrageItemType
{
    Normal = 0,
    BigWin = 1,
}
