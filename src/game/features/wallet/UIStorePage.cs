using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Sells coins and frames for the avatar.</summary>
public class UIStorePage() : UIComingPopWindow("@Coming_Store", "coin")
{
    public void ShowStoreType(StoreType type) { }
}
