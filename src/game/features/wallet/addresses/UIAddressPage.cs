using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Where prizes are sent to.</summary>
public class UIAddressPage : UIComingPage
{
    /// <summary>Runs when the page closes.</summary>
    public Action? mCloseAddressPageCallback { get; set; }
}
