namespace Qel.Protocol;

/// <summary>Push: the players in an NFL, NBA or MLB room.</summary>
public class ResponseNFLPlayerListModel
{
    public List<ResponseVirtualCupPlayerModel> players { get; set; } = [];
}
