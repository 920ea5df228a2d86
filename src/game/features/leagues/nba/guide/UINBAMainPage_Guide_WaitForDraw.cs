namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the basketball league a match.</summary>
public class UINBAMainPage_Guide_WaitForDraw : UIPlayoffWatchStep;
