using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Counts up an amount of coins, which then fly to the balance.</summary>
public class UICoinAnimationEffect : UIBaseWidget
{
    [Element] private LayoutRect m_Content = null!;
    [Element] private LayoutRect m_CoinIcon = null!;
    [Element] private Text m_Number = null!;

    /// <summary>Always a new one.</summary>
    public static UICoinAnimationEffect? CreateUICoinFlayEffectWidget(SceneObject? parent, UIBasePage basePage) =>
        UIPageManager.CreateWidgetInstance<UICoinAnimationEffect>(basePage, parent);

    /// <summary>The coins fly to a point of the screen; the amount stays for so many seconds.</summary>
    public void CoinNumberAnimation(int amount, Vector2 endPos, float hideTime)
    {
        m_Number.Value = "0";
        Tween.To(m_Number, static () => 1, Show, amount, 1).OnDone(() =>
        {
            StartCoroutine(Leave(hideTime));
            Fly(Camera.Main!.ToScreen(m_CoinIcon.WorldPosition), endPos);
        });

        void Show(double coins) => m_Number.Value = ((int)coins).ToString("#,##0", CultureInfo.InvariantCulture);
    }

    /// <summary>As part of the top bar the coins fly in front of it, and arrive also when the amount has gone before.</summary>
    private void Fly(Vector2 startPos, Vector2 endPos)
    {
        if (UIHeadInforPopup.TryGetUIHeadInforPopup() is not null)
            UIHeadInforPopup.ShowCoinFlayEffect(0.5f, startPos, 0);
        else
            UICoinFlayEffect.CreateUICoinFlayEffectWidget(transform, this)?.ShowCoinFlay(0.5f, startPos, endPos);
    }

    private IEnumerator Leave(float hideTime)
    {
        yield return BeSeen(hideTime);
        m_Content.ScaleTo(new(0.01f), 0.5f).OnDone(() => HidePage());
    }
}
