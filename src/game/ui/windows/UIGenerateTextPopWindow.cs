using System.Collections;

namespace Qel.Brenlo;

/// <summary>A short message that goes by itself.</summary>
public class UIGenerateTextPopWindow : UIBasePopWindow
{
    /// <summary>Between the top of the screen and a message above a form.</summary>
    private const float S_AboveForm = 140;

    /// <summary>How many messages that he hasn't seen yet stand above a new one. More would hide the page.</summary>
    private const int S_MostAbove = 2;

    [Element] private Text m_promptTxt2 = null!;
    [Element] private LayoutRect m_Content = null!;

    /// <summary>What he hears only once, until he has seen it.</summary>
    private List<string> mUnseen = [];

    /// <summary>How many players had ended when the first of these was told.</summary>
    private int mEndedBefore;

    /// <summary>Runs when the message goes.</summary>
    public Action? HideCallback { get; set; }

    /// <summary>Who fills in a form reads and types on at once, so nothing may lie over it.</summary>
    private static bool IsOverForm => Scene.All<InputField>().Any(static input => input.IsActive);

    /// <summary>Shows a message for some seconds, in place of one that shows already.</summary>
    public static void ShowGenerateTextTip(bool isBelongCurPage, string content, Action? callback, float timeInterval) =>
        UIPageManager.ShowPopWindow<UIGenerateTextPopWindow>(
            NameDefine.UIGenerateTextPopWindowName, PathDefine.UIGenerateTextPopWindowPath, isBelongCurPage)
            ?.ShowTextTip(content, callback, timeInterval);

    public void ShowTextTip(string content, Action? callback, float timeInterval)
    {
        m_promptTxt2.Value = BelowUnseen(UIPageHelpUtility.TextOf(content));
        HideCallback = callback;
        m_Content.SetAnchorPosY(IsOverForm ? (rectTransform!.Own.Height - m_Content.Own.Height) / 2 - S_AboveForm : 0);
        ShowView();
        StopAllCoroutine(); // or the time of the message before would end this one
        StartCoroutine(Leave(timeInterval));
    }

    /// <summary>Who signs out may still read it on the page of logins, but whoever signs in there doesn't.</summary>
    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.OnResponse_LoginSuccess, _ =>
        {
            if (mUnseen.Count > 0 && mEndedBefore != PlayerEnd.Count)
                HidePage();
        });
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mUnseen.Clear();
    }

    /// <summary>Any other message, such as that of the video which has covered it, stands below what he hears only once.</summary>
    private string BelowUnseen(string text)
    {
        var isToldOnce = mBelongChangePage is null;
        if (mUnseen.Count > 0)
            ChangeBelongChangePage(null);
        else
            mEndedBefore = PlayerEnd.Count;
        List<string> messages = [.. mUnseen.Where(unseen => !text.Contains(unseen)).TakeLast(S_MostAbove), text];
        if (isToldOnce)
            mUnseen = messages;
        return string.Join('\n', messages);
    }

    /// <summary>What is told wherever he is, is told once, and so stays until he has seen it.</summary>
    private IEnumerator Leave(float timeInterval)
    {
        if (mBelongChangePage is null)
            yield return BeSeen(timeInterval);
        else
            yield return Wait.Seconds(timeInterval);
        HideView();
    }

    /// <summary>Gives it its full size, also when it was just going.</summary>
    public void ShowView()
    {
        Tween.KillAll(m_Content.Object);
        m_Content.Scale = new(1);
    }

    /// <summary>Lets it shrink away.</summary>
    public void HideView()
    {
        ShowView();
        m_Content.ScaleTo(new(0.01f), 0.1f).OnDone(() =>
        {
            m_Content.WorldPosition = new(0);
            HideCallback?.Invoke();
            HidePage();
        });
    }
}
