namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the basketball league how to bet.</summary>
public class UINBAMainPage_Guide_BeginGuide() : UIPlayoffBetStep(tipsBelow: 150);
