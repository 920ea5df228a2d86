using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Shows how far the download of new resources is; it follows the messages about it while it is visible.</summary>
public class UIProgressChangeWidget : UIBaseWidget
{
    [Element] private Image m_ProgressBar = null!;
    [Element] private Text m_ProgressText = null!;
    [Element] private Text m_ProgressMessageText = null!;
    [Element] private Text m_ProgressTipText = null!;

    public void ShowProgress(string message, float progress, string tips) => ShowProgressView(message, progress, tips);

    /// <summary>Progress is a share from 0 to 1.</summary>
    public void ShowProgressView(string message, float progress, string tips)
    {
        m_ProgressBar.FillAmount = progress;
        m_ProgressText.Value = string.Format(CultureInfo.InvariantCulture, "{0}%100", (int)(progress * 100));
        m_ProgressMessageText.Value = message;
        m_ProgressTipText.Value = tips;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        ShowProgressView("", 0, "");
    }

    protected override void RegistEventMessage() => Listen<string, float>(UIEventUsage.NotifyAsssetUpgradeProgressChange, OnNotifyProgress);

    private void OnNotifyProgress(int messageId, string message, float progress) => ShowProgressView(message, progress, "");
}
