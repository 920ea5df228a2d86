namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the baseball league a match.</summary>
public class UIMLBMainPage_Guide_WaitForDraw : UIPlayoffWatchStep;
