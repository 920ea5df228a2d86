using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>What lucky players got of the earnings.</summary>
public class UIMyDividendsPage : UIComingPage;
