namespace Qel.Protocol;

/// <summary>Push: the wins of a round of sic bo.</summary>
public class ResponseSicboWinModel : RoomWinModel<ResponseSicboWinPlayerModel>;
