namespace Qel.Protocol;

/// <summary>Push: the players in the virtual cup's room.</summary>
public class ResponseVirtualCupPlayerListModel
{
    public List<ResponseVirtualCupPlayerModel> players { get; set; } = [];
}
