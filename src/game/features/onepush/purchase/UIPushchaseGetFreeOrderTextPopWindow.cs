using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A short text that shrinks away, or flies to a place of the screen.</summary>
public class UIPushchaseGetFreeOrderTextPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_promptTxt2 = null!;
    [Element] private SceneObject m_Content = null!;

    /// <summary>Shows the text, or that of a key; the place is a point of the screen.</summary>
    public static void ShowGenerateTextTip(bool isBelongCurPage, string content, Vector2 endPos, bool isMove)
    {
        var tip = UIPageManager.ShowPopWindow<UIPushchaseGetFreeOrderTextPopWindow>(
            NameDefine.UIPushchaseGetFreeOrderTextPopWindowName, PathDefine.UIPushchaseGetFreeOrderTextPopWindowPath, isBelongCurPage);
        tip?.ShowTextTip(content, endPos, isMove);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        Tween.KillAll(m_Content);
    }

    private void ShowTextTip(string content, Vector2 endPos, bool isMove)
    {
        StopAllCoroutine();
        Tween.KillAll(m_Content);
        m_promptTxt2.Value = UIPageHelpUtility.TextOf(content);
        m_Content.Rect.Scale = Vector2.One;
        m_Content.Rect.Position = Vector2.Zero;
        StartCoroutine(AsyncManager.DelayDoAction(1, () =>
        {
            var seconds = isMove ? 0.4f : 0.5f;
            if (isMove && Camera.Main!.ToLocal(endPos, m_Content.Rect, out var place))
                m_Content.Rect.MoveTo(place, seconds);
            m_Content.Rect.ScaleTo(Vector2.Zero, seconds).OnDone(() => HidePopWindow());
        }));
    }
}
