using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Offers to share a picture of the screen.</summary>
public class UISystemScreenShotPage : UIComingPopWindow
{
    public void Show(string path) { }
}
