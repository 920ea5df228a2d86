namespace Qel.Protocol;

/// <summary>The parts of an advert's jump.</summary>
public class AdvertClickValueModel
{
    public string? url { get; set; }
    public int fullScreen { get; set; }
    public long matchId { get; set; }
    public int type { get; set; }
}
