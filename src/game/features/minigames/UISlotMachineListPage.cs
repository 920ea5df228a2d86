using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The three slot machines.</summary>
public class UISlotMachineListPage : UIComingPage;
