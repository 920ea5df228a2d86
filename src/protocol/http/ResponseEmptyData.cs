namespace Qel.Protocol;

/// <summary>The data of a reply that returns nothing.</summary>
public class ResponseEmptyData;
