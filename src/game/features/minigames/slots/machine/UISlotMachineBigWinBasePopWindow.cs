namespace Qel.Brenlo;

/// <summary>Celebrates a big win of the slot machine.</summary>
public class UISlotMachineBigWinBasePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private GradientPro m_BigWinAccountText = null!;

    public void ShowSlotMachineBigWin(int winAmount, float tweenTime) => StartCoroutine(WinCount.Show(
        this, m_BigWinAccountText.mTargetText!, winAmount,
        () => mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotBigWinPath, 0.5f),
        () =>
        {
            CountAsRead();
            ShowCoinFlyEffect(1);
        }));

    public void HideSlotMachineBigWin(float tweenTime)
    {
        mAudioController.StopNormalAudio(AudioPathDefine.SlotBigWinPath, false);
        HidePopWindow();
    }

    /// <summary>Coins fly to the balance; a percent of 1 is all of them.</summary>
    public void ShowCoinFlyEffect(float pecent) =>
        UIHeadInforPopup.ShowCoinFlayEffect(pecent, Camera.Main!.ToScreen(rectTransform!.WorldPosition), 0.3f);
}
