namespace Qel.Protocol;

/// <summary>The issue of the sic bo room.</summary>
public class ResponseEntrySicboModel : RoomEntryModel<SicboStateEnum>
{
    public List<SicboOptionModel> optionList { get; set; } = [];
    public int totalPlayerNum { get; set; }
    public List<string> lastOpenCodes { get; set; } = []; // dice as "1|6|3", the newest last
}
