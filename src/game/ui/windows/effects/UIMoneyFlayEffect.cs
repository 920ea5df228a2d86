using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Money flies from a reward to the balance.</summary>
public class UIMoneyFlayEffect : UIFlayEffect
{
    /// <summary>The page's own, made when it has none.</summary>
    public static UIMoneyFlayEffect? GetUIMoneyFlayEffectWidget(SceneObject? parent, UIBasePage basePage) =>
        UIPageManager.GetOrCreateWidgetInstance<UIMoneyFlayEffect>(basePage, parent);

    /// <summary>Always a new one, for several at a time.</summary>
    public static UIMoneyFlayEffect? CreateUIMoneyFlayEffectWidget(SceneObject? parent, UIBasePage basePage) =>
        UIPageManager.CreateWidgetInstance<UIMoneyFlayEffect>(basePage, parent);

    /// <summary>From one point of the screen to another; a percent of 0 shows few, 1 shows all.</summary>
    public void ShowMoneyFlay(float percent, Vector2 startPos, Vector2 endPos, float extraDelay = 0) =>
        ShowFlay(percent, startPos, endPos, extraDelay);

    /// <summary>Only the flight, of what has sprung up before.</summary>
    public void ShowMoneyEffectEnd(Vector2 endPos, float delay) => StartCoroutine(FlyTo(endPos, delay));
}
