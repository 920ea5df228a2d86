using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Explains the lottery of six balls and one.</summary>
public class UISuperLottoHelpPopWindow : UIComingPopWindow;
