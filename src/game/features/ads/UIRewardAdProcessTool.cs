using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>On the root of a page: plays a rewarded video that the player asked for there.</summary>
public class UIRewardAdProcessTool : Component
{
    /// <summary>The page's tool, made when it has none. The action runs before a video plays.</summary>
    public static UIRewardAdProcessTool? BindComponent(UIBasePage page, Action? beforePlayAction = null) => page.transform.GetAddComponent<UIRewardAdProcessTool>();

    public void OnUserTryPlayRewardAd(WatchType watchType, long adshieldBit) { }
}
