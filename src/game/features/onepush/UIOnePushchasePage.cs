using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>One draw of a product.</summary>
public class UIOnePushchasePage() : UIComingPage("@Server_Game_Treasure", "gift")
{
    /// <summary>Opens a draw by its own number, or by that of its product.</summary>
    public static UIOnePushchasePage? ShowOnePushMainView(int issuseId, int pubId, bool isAddPubid, bool isPushchaseEntry) =>
        UIPageManager.OpenChangePage<UIOnePushchasePage>(NameDefine.UIOnePushchasePageName, PathDefine.UIOnePushchasePagePath);
}
