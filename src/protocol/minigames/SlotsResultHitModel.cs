namespace Qel.Protocol;

/// <summary>A line that has won.</summary>
public class SlotsResultHitModel
{
    public int itemId { get; set; }
    public int type { get; set; } // number of the line, from 1
    public int odds { get; set; }
}
