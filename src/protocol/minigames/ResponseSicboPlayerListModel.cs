namespace Qel.Protocol;

/// <summary>Push: the players in the sic bo room.</summary>
public class ResponseSicboPlayerListModel
{
    public List<ResponseSicboPlayerModel> players { get; set; } = [];
}
