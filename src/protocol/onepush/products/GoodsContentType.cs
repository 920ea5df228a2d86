namespace Qel.Protocol;

/// <summary>What a piece of a product page is.</summary>
public enum GoodsContentType
{
    Image = 1,
    Text = 2,
}
