/// <summary>Takes touches and draws nothing. Switched off it lets them through.</summary>
public sealed class NoDrawingRayCast : Graphic;
