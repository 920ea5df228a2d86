using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Other apps that the player may like.</summary>
public class UIRecommendChangePage : UIComingPage
{
    public static UIRecommendChangePage? ShowRecommandView() =>
        UIPageManager.OpenChangePage<UIRecommendChangePage>(NameDefine.UIRecommendChangePageName, PathDefine.UIRecommendChangePagePath);
}
