namespace Qel.Protocol;

/// <summary>A bet in an NFL, NBA or MLB room.</summary>
public class ResponseNFLOtherPlayerBetModel : LeagueBetModel;
