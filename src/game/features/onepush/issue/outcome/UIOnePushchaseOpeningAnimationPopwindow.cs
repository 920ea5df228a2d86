/*
 * Plays the reveal of a winning number as one coroutine, from the opening effect through the
 * rollers to the slide out. ShowPositionNumber first clears what an earlier showing left behind,
 * then Reveal runs the steps. Both the end of the run and a tap send ResponseDrawIsOver, on which
 * the issue page calls State.GetCacheIssuseData.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Reveals the winning number: nine rollers spin, and land one after another. A tap on its button cuts that short.</summary>
public class UIOnePushchaseOpeningAnimationPopwindow : UIBasePopWindow
{
    private const float Away = -1000;

    /// <summary>More laps than a roller makes before the one on its left has landed.</summary>
    private const int LapsApart = 100;

    [Element] private SceneObject m_Starts = null!;
    [Element] private SceneObject m_PositionNumberPanel = null!;
    [Element] private Button m_StartsPanel = null!;

    private UIOnpushcasePostionNumber[] m_PositionNumber = [];

    /// <summary>Reveals a number of up to nine digits.</summary>
    public static void ShowOpeningAnimation(string openCode) =>
        UIPageManager.ShowPopWindow<UIOnePushchaseOpeningAnimationPopwindow>()?.ShowPositionNumber(openCode);

    protected override void GetUIComponentReference() => m_PositionNumber = [.. m_PositionNumberPanel.Below<UIOnpushcasePostionNumber>()];

    protected override void RegisterButtonEvent() => m_StartsPanel.Clicked += OnCloseClick;

    private void ShowPositionNumber(string code)
    {
        StopAllCoroutine();
        Tween.KillAll(m_PositionNumberPanel);
        Array.ForEach(m_PositionNumber, static roller => roller.Rewind());
        m_Starts.Active = true;
        m_PositionNumberPanel.Active = false;
        m_StartsPanel.Object.Active = true;
        m_PositionNumberPanel.Rect.SetAnchorPosY(Away);
        // Cut to the number of rollers, since Reveal indexes them by digit; a shorter code leaves
        // the last rollers unstarted.
        StartCoroutine(Reveal(code[..Math.Min(code.Length, m_PositionNumber.Length)]));
    }

    private IEnumerator Reveal(string digits)
    {
        yield return AsyncManager.WaitFor_Second_1;
        m_Starts.Active = false;
        m_PositionNumberPanel.Active = true;
        m_PositionNumberPanel.Rect.MoveYTo(0, 0.5f);
        yield return AsyncManager.WaitFor_Second_0_5;

        var m_ActionIndex = 0;
        // All rollers start together with 1, 101, 201 and so on as their laps. Each landing raises
        // the count and stops the next roller, so they land from left to right, long before their
        // own laps run out.
        for (var position = 0; position < digits.Length; position++)
            m_PositionNumber[position].PositionStart(digits[position], 1 + LapsApart * position, () =>
            {
                if (++m_ActionIndex < digits.Length)
                    m_PositionNumber[m_ActionIndex].Stop();
            });
        // An empty code passes straight through, as 0 < 0 is false.
        while (m_ActionIndex < digits.Length)
            yield return null;

        yield return AsyncManager.WaitFor_Second_1;
        // Hidden before the message goes out, so that a tap can't send it a second time.
        m_StartsPanel.Object.Active = false;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseDrawIsOver);
        m_PositionNumberPanel.Rect.MoveYTo(-400, 0.5f).OnDone(() => m_PositionNumberPanel.Active = false);
        yield return Wait.Seconds(0.7f);
        UIPageManager.HidePopwindow(this);
    }

    private void OnCloseClick()
    {
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseDrawIsOver);
        UIPageManager.HidePopwindow(this);
    }
}
