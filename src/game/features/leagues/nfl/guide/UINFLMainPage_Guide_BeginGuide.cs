namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the American football league how to bet.</summary>
public class UINFLMainPage_Guide_BeginGuide() : UIPlayoffBetStep(tipsBelow: 300);
