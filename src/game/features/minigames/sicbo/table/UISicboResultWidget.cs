/*
 * Plays one throw each time the widget is shown: OnAfterVisible starts the coroutine Roll, which
 * shakes the cup, reads the dice from the result and hands them to Reveal. Reveal lifts the cup
 * and sends the message on which the table shows records and winnings. Hiding, by Roll itself or
 * from outside, ends the movement and sends ResponseSicboHideView.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The cup: it shakes, is lifted, and the dice under it settle.</summary>
public class UISicboResultWidget : UIBaseWidget
{
    private const int S_Shakes = 3;

    [Element] private LayoutRect m_Content = null!;
    [Element] private AnimationCureTool m_DiceContent = null!;
    [Element] private SceneObject m_Dice = null!;
    [Element] private Image m_result1 = null!;
    [Element] private Image m_result2 = null!;
    [Element] private Image m_result3 = null!;
    [Element] private LayoutRect m_diceCup = null!;
    [Element] private SceneObject m_resultDescriptionContent = null!;
    [Element] private UISicboThrowView m_ResultContent = null!;

    /// <summary>
    /// First the shaking, then the lifting of the cup, so that hiding the widget stops whichever
    /// was started last.
    /// </summary>
    private Tween? mSicboTweener;

    /// <summary>What the tutorial points at.</summary>
    public LayoutRect GetSicboResultContentRect() => m_Content;

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Read now: entering the room again during the shaking forgets the result.
        StartCoroutine(Roll(SicboDataMgr.mCurSessionSicboResult));
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mSicboTweener?.Kill();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSicboHideView);
    }

    private IEnumerator Roll(string result)
    {
        m_diceCup.Position = m_DiceContent.Rect.Position = Vector2.Zero;
        m_resultDescriptionContent.Active = m_Dice.Active = false;
        mAudioController.mAllPlayAudioRecords.Add(AudioPathDefine.SicboShakePath);
        AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.SicboShakePath, 0.5f, isforceReplay: true, isLoop: true);
        // One swing takes a second, so the wait below equals the number of swings: 3 swings, 3
        // seconds. A change to the duration must change both.
        mSicboTweener = m_DiceContent.Rect.MoveXTo(100, 1).By(m_DiceContent.mAllAnimaitonCureInfors[0].mAnimationCurve!).Times(S_Shakes);
        yield return Wait.Seconds(S_Shakes);

        mAudioController.StopNormalAudio(AudioPathDefine.SicboShakePath, false);
        // Killed before the position is reset, or the tween could move the dice away from the
        // centre again.
        mSicboTweener.Kill();
        m_DiceContent.Rect.Position = Vector2.Zero;
        // A result that gives no dice ends the throw here: the cup is not lifted and no completion
        // message goes out.
        if (SicboDataMgr.GetSicboResult(result, out var kinds) is not { } dice)
        {
            HidePage();
            yield break;
        }
        Reveal(dice, kinds);
        yield return Wait.Seconds(2.5f);
        // While the guide is needed the result stays on show; the table's ShowBetting hides it
        // later.
        if (!UISicboModule_Guide.CheckIfNeedShowGuide())
            HidePage();
    }

    private void Reveal(List<int> dice, List<SicboResultUsage> kinds)
    {
        UISicboThrowView.ShowDice(dice, SpritePathDefine.SicboTouZiIconPath, m_result1, m_result2, m_result3);
        m_ResultContent.Show(dice, kinds);
        m_resultDescriptionContent.Active = m_Dice.Active = true;
        m_ResultContent.Rect.Scale = new(1, 0.01f);
        m_ResultContent.Rect.ScaleTo(Vector2.One, 0.2f);
        mSicboTweener = m_diceCup.MoveYTo(1500, 0.5f).By(Ease.InCirc);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSicboCompleteShowResultAnimation, dice, kinds);
    }
}
