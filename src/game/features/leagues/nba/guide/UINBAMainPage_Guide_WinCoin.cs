namespace Qel.Brenlo;

/// <summary>Shows a newcomer to the basketball league who has won.</summary>
public class UINBAMainPage_Guide_WinCoin : UIPlayoffWinStep;
