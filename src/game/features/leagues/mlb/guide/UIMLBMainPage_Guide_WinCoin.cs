namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the baseball league who has won.</summary>
public class UIMLBMainPage_Guide_WinCoin : UIPlayoffWinStep;
