using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Shows a win of the slot machine that is not a big one.</summary>
public class UISlotMachineSmallWinPopBaseWindow : UIBasePopWindow
{
    private const float S_Smallest = 0.01f;

    [Element] private LayoutRect m_Panel = null!;
    [Element] private GradientPro m_WinAccountText = null!;

    /// <summary>Puts it above the reels, where it leaves the winning line in sight.</summary>
    public void StandAbove(LayoutRect reels)
    {
        var edge = reels.ToWorld(new Vector2(0, reels.Own.Top)).Y * LayoutRect.UnitsPerWorld;
        m_Panel.Position = new Vector2(0, edge + m_Panel.Size.Y / 2);
    }

    public void ShowSlotMachineSmallWin(int winAmount, float tweenTime)
    {
        Tween.KillAll(transform!);
        rectTransform!.Scale = new Vector2(S_Smallest);
        rectTransform.ScaleTo(Vector2.One, tweenTime);
        StartCoroutine(WinCount.Show(this, m_WinAccountText.mTargetText!, winAmount,
            () => mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotWinPath, 0.5f),
            () =>
            {
                CountAsRead();
                mAudioController.StopNormalAudio(AudioPathDefine.SlotWinPath, false);
                ShowCoinFlyEffect(0.5f);
            }));
    }

    public void HideSlotMachineSmallWin(float tweenTime)
    {
        Tween.KillAll(transform!);
        rectTransform!.Scale = Vector2.One;
        mAudioController.StopNormalAudio(AudioPathDefine.SlotWinPath, false);
        rectTransform.ScaleTo(new Vector2(S_Smallest), tweenTime).OnDone(() => UIPageManager.HidePopwindow(this));
    }

    /// <summary>Coins fly to the balance; a percent of 1 is all of them.</summary>
    public void ShowCoinFlyEffect(float pecent) =>
        UIHeadInforPopup.ShowCoinFlayEffect(pecent, Camera.Main!.ToScreen(m_Panel.WorldPosition), 0.3f);
}
