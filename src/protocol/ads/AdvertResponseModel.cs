namespace Qel.Protocol;

/// <summary>An advert for one place of the app.</summary>
public class AdvertResponseModel
{
    public int id { get; set; }
    public string? title { get; set; }
    public AdvertType type { get; set; }
    public AdvertLocation location { get; set; }
    public int position { get; set; } // slot within the location; 0 = none
    public string? adUrl { get; set; }
    public string? adIdentifier { get; set; } // the network's unit
    public string? adFooter { get; set; } // picture below a start-up advert
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
    public int showtime { get; set; } // seconds
    public int startTime { get; set; }
    public int endTime { get; set; }
    public int forceConfirm { get; set; } // above 0 = no close button
    public long interval { get; set; } // seconds between two showings
    public string? gotag { get; set; }
    public int height { get; set; }
    public int width { get; set; }
    public int shieldBit { get; set; } // mask of the purposes that it is not for
}
