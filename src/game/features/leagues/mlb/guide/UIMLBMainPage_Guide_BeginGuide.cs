namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the baseball league how to bet.</summary>
public class UIMLBMainPage_Guide_BeginGuide() : UIPlayoffBetStep(tipsBelow: 300);
