namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the American football league who has won.</summary>
public class UINFLMainPage_Guide_WinCoin : UIPlayoffWinStep;
