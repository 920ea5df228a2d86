using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Tells what six balls and one can win.</summary>
public class UISuperLottoHowToWinPopWindow : UIComingPopWindow;
