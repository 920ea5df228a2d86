namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the American football league a match.</summary>
public class UINFLMainPage_Guide_WaitForDraw : UIPlayoffWatchStep;
