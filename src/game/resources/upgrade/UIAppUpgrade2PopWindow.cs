/*
 * Prompts with a picture for a newer app. ShowAppUpgradeView2 opens the window and hands the
 * values to ShowUpgradeSprite, which keeps the force flag that the tap handlers read later. The
 * time of an offer and the way to the store's page come from UIAppUpgradePopWindow, so both
 * prompts share one waiting interval and one update action.
 */
using System.Numerics;
using Qel.Brenlo;

namespace Corvane.Upgrade;

/// <summary>Asks the player with a picture to install a newer app. When he must, every tap leads to the store.</summary>
public class UIAppUpgrade2PopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_pageContainer = null!;
    [Element] private Button m_CloseArea = null!;
    [Element] private Button m_RawBackground = null!;

    private bool mIsForceUpdate;

    public static UIAppUpgrade2PopWindow? ShowAppUpgradeView2(Sprite sprite, int width, int height, bool isNeedForceUpdate)
    {
        var window = UIPageManager.ShowPopWindow<UIAppUpgrade2PopWindow>(
            NameDefine.UIAppUpgrade2PopWindowName, PathDefine.UIAppUpgrade2PopWindowPath, isBelongCurPage: false);
        window?.ShowUpgradeSprite(sprite, width, height, isNeedForceUpdate);
        return window;
    }

    public void ShowUpgradeSprite(Sprite sprite, int width, int height, bool isNeedForceUpdate)
    {
        mIsForceUpdate = isNeedForceUpdate;
        // Only an optional offer restarts the interval; CheckIfCanShowUpgradePopWindow lets a
        // forced one through without looking at the time.
        if (!isNeedForceUpdate)
            UIAppUpgradePopWindow.RecordOffer();
        m_pageContainer.Object.Get<Image>()!.Sprite = sprite;
        m_pageContainer.Rect.SizeDelta = new Vector2(width, height);
    }

    protected override void RegisterButtonEvent()
    {
        m_pageContainer.Clicked += OnContentAreaClick;
        m_CloseArea.Clicked += OnCloseAreaClick;
        m_RawBackground.Clicked += OnCloseAreaClick;
    }

    private static void OnContentAreaClick() => UIAppUpgradePopWindow.OnUpdateClick();

    private void OnCloseAreaClick()
    {
        // A forced upgrade treats a tap beside the picture like one on it, and the window is not
        // hidden here.
        if (mIsForceUpdate)
            OnContentAreaClick();
        else
            HidePopWindow(static () => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseAppUpgradeOperate, false));
    }
}
