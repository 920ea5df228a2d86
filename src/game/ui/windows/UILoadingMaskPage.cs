using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>
/// Keeps touches away while the app waits for an answer. It stands as long as anybody needs it, but at most 15 seconds;
/// its shade and spinner are seen only after a delay, so that quick answers do not make it flash.
/// </summary>
public class UILoadingMaskPage : UIBasePopWindow
{
    /// <summary>Seconds after which it goes by itself.</summary>
    private const float MaxShowMaskTime = 15;

    /// <summary>Degrees by which the spinner turns in a frame.</summary>
    private const float S_Turn = -10;

    /// <summary>The requests that wait, for the log.</summary>
    private static readonly List<string> mAllRecordUrls = new(10);

    [Element] private Image m_loading = null!;
    [Element] private Image m_loadingblackmask = null!;

    private float mMaskViewDelayShow;
    private float mTimeTicked;
    private bool mIsShowingMaskView;
    private float mStartShowMaskTime;

    /// <summary>Whether the app waits for an answer, seen or not.</summary>
    public static bool IsShowing => Kept is { ReferenceCount: > 0 };

    /// <summary>How many requests still need it.</summary>
    public int ReferenceCount { get; private set; }

    /// <summary>Who types goes on while an answer is awaited.</summary>
    protected override bool IsTakingKeys => false;

    private static UILoadingMaskPage? Kept =>
        UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UILoadingMaskPageName, 0) as UILoadingMaskPage;

    /// <summary>Blocks touches at once, and is seen after the delay. Each call needs one of <see cref="HideMask"/>.</summary>
    public static void ShowMask(float maskViewShowDelay) => ShowUILoadingMask("", maskViewShowDelay);

    /// <summary>Lets go of it once, or with the flag for everybody.</summary>
    public static void HideMask(bool isForceHide) => HideUILoadingMask("", isForceHide);

    /// <summary>The same for a request that the log can name.</summary>
    public static void ShowUILoadingMask(string url, float maskViewShowDelay)
    {
        var (name, path) = (NameDefine.UILoadingMaskPageName, PathDefine.UILoadingMaskPagePath);
        UIPageManager.ShowPopWindow<UILoadingMaskPage>(name, path, isBelongCurPage: false)?.AddReference(maskViewShowDelay);
        if (ApplicationManager.mIsDebugLog && !string.IsNullOrEmpty(url) && !mAllRecordUrls.Contains(url))
            mAllRecordUrls.Add(url);
    }

    public static void HideUILoadingMask(string url, bool isForceHide)
    {
        mAllRecordUrls.Remove(url);
        if (Kept is not { } mask)
            return;
        mask.ReduceReference();
        if (isForceHide)
            mask.ReferenceCount = 0;
        if (mask.ReferenceCount == 0)
            UIPageManager.HidePopwindow(mask, isForceHide);
    }

    /// <summary>Writes the requests that wait into the log.</summary>
    public static void ShowReordUr()
    {
        if (ApplicationManager.mIsDebugLog)
            mAllRecordUrls.ForEach(static url => Debug.Log("UILoadingMaskPage ====> " + Secrets.Hide(url)));
    }

    /// <summary>One more needs it; the delay counts for all from now on.</summary>
    public void AddReference(float maskViewShowDelay)
    {
        mMaskViewDelayShow = maskViewShowDelay;
        ReferenceCount++;
        var isDue = mTimeTicked >= maskViewShowDelay;
        if (isDue && !mIsShowingMaskView)
            ShowMaskView();
        else if (!isDue && mIsShowingMaskView)
            HideMaskView();
    }

    /// <summary>An answer may come after the mask went by itself, and then nothing is left to give back.</summary>
    public void ReduceReference() => ReferenceCount = Math.Max(0, ReferenceCount - 1);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        MaxAliveAfterInActivte = -1;
        HideMaskView();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mStartShowMaskTime = 0;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void OnBeforeInVisible()
    {
        HideMaskView();
        ReferenceCount = 0;
        mStartShowMaskTime = 0;
        base.OnBeforeInVisible();
    }

    protected override void UpdateCall()
    {
        if (mStartShowMaskTime == 0)
            mStartShowMaskTime = Clock.RealTime;
        if (Clock.RealTime - mStartShowMaskTime >= MaxShowMaskTime)
        {
            GiveUp();
            return;
        }
        mTimeTicked += Clock.Delta;
        if (mTimeTicked >= mMaskViewDelayShow)
            ShowMaskView();
    }

    private void GiveUp()
    {
        var start = mStartShowMaskTime;
        HidePage();
        ShowReordUr();
        ApplicationManager.LogDebug("长时间Mask  可能已经卡屏幕 自动关闭  mStartShowMaskTime={0}  ReferenceCount={1}", start, ReferenceCount);
    }

    /// <summary>Shows the shade and turns the spinner a step.</summary>
    private void ShowMaskView()
    {
        SetMaskView(true);
        m_loading.Rect.Angle += S_Turn;
    }

    /// <summary>Takes the shade and the spinner away; the time until they come back begins anew.</summary>
    private void HideMaskView()
    {
        SetMaskView(false);
        mTimeTicked = 0;
    }

    private void SetMaskView(bool isShown) => mIsShowingMaskView = m_loading.Enabled = m_loadingblackmask.Enabled = isShown;
}
