/*
 * Shows how far an issue has sold, as a bar that glides to its new value and as two numbers.
 * ShowProcess keeps the total and the choice of bar; later purchase messages bring only a new
 * remainder from Record, and ShowProcessView draws it with what was kept. Sold and Remaining are
 * static, so the shop list computes and words its progress the same way.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>How many units there are, and how many are left.</summary>
public class UIOnePushchaseProgressWidget : UIOnePushchasePart
{
    [Element] private Image m_barBg = null!;
    [Element] private Image m_barNormal = null!;
    [Element] private Text m_TotalNeedText = null!;
    [Element] private Text m_CurrentCount = null!;

    private int mTotal;
    private bool mIsNormalBar;
    private Tween? mFillAmountTweener;

    public static UIOnePushchaseProgressWidget? GetProcessView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseProgressWidget>(page, parent);

    /// <summary>The share of the units that is gone.</summary>
    public static float Sold(int total, int remain) => total == 0 ? 0 : (float)(total - remain) / total;

    /// <summary>"Left: 12", with the number in gold.</summary>
    public static string Remaining(int remain) => $"{Say("@OnePushcha_RemainTip")}: <color=#ffd200>{remain}</color>";

    /// <summary>The normal bar is the plain one, of an issue that is not on sale.</summary>
    public void ShowProcess(int total, int remain, bool isNormalBar)
    {
        mTotal = total;
        mIsNormalBar = isNormalBar;
        ShowPage();
        ShowProcessView(remain);
    }

    protected override void RegistEventMessage()
    {
        Listen(UIEventUsage.UINotifyOnePushUserBuy, _ => ShowProcessView(Record?.leftUnit ?? 0));
        Listen<bool, string, long>(UIEventUsage.ResponseOnePushSelfBuy, (_, isSuccess, _, _) =>
        {
            if (isSuccess)
                ShowProcessView(Record?.leftUnit ?? 0);
        });
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Brings a running glide to its end, so the bar is not left halfway when the widget goes
        // out of sight.
        mFillAmountTweener?.Complete();
    }

    private void ShowProcessView(int remain)
    {
        var bar = mIsNormalBar ? m_barNormal : m_barBg;
        var sold = Sold(mTotal, remain);
        m_barNormal.Enabled = mIsNormalBar;
        m_barBg.Enabled = !mIsNormalBar;
        // The old glide must stop first, or two would move the bar at once. The new one sets out
        // from wherever the bar stands.
        mFillAmountTweener?.Kill();
        // The time grows with the distance, between 0.1 and 1. With 100 units and 40 left, sold is
        // 0.6; from 0.55 that takes 0.5. A bar that moves back takes 0.1.
        mFillAmountTweener = bar.FillTo(sold, Math.Clamp((sold - bar.FillAmount) * 10, 0.1f, 1));
        m_TotalNeedText.Value = $"{Say("@OnePushcha_TotalNeed")}: {mTotal}";
        m_CurrentCount.Value = mIsNormalBar ? $"{Say("@OnePushcha_RemainTip")}: {remain}" : Remaining(remain);
    }
}
