/*
 * Lays the cards side by side on a strip and returns the lines through a callback when the window
 * hides. ShowStaightInputNumberView places the cards and the strip. Cards then report to
 * OnOperate, while drags move the strip and OnEndDrag snaps it to a card. Both paths share
 * mBeginLineIndex, the card to rest on.
 */
namespace Qel.Brenlo;

/// <summary>
/// The window in which the lines of a table are picked by hand: a card for each, side by side. A confirm on any card takes them all.
/// </summary>
public abstract class UILotteryInputPopwindow(string cardPath, float cardPitch, float snapUnitsPerSecond) : UILotteryPlainPopWindow
{
    private const float SwipeDistance = 200;
    private const float NextCardSeconds = 0.2f;

    [Element] private LayoutRect m_TableInputContentParent = null!;

    private List<UILotteryInputCard> mAllStraightInputNumberItems = [];
    private List<List<int>> mAllLineInputNumbers = [];
    private Action<List<List<int>>>? mInputCompleteCallback;
    private int mBeginLineIndex;
    /// <summary>
    /// The start measures the whole swipe; the last position measures each step.
    /// </summary>
    private float mStartDragPos, mLastDragPos;

    /// <summary>
    /// Begins with the card of one line. The action gets the lines when the window hides: as they were, unless they were confirmed.
    /// </summary>
    public void ShowStaightInputNumberView(List<List<int>> lines, int beginLineIndex, Action<List<List<int>>> onComplete)
    {
        mAllLineInputNumbers = lines;
        mBeginLineIndex = beginLineIndex;
        mInputCompleteCallback = onComplete;
        mAllStraightInputNumberItems = m_TableInputContentParent.Object.MatchItems<UILotteryInputCard>(lines.Count, cardPath);
        foreach (var (index, card) in mAllStraightInputNumberItems.Index())
        {
            card.Rect.Position = new(cardPitch * index, 0);
            card.ShowSuperPickInputView(lines[index], lines.Count, index, OnOperate);
        }
        m_TableInputContentParent.SetAnchorPosX(GetEndPosX(beginLineIndex));
    }

    protected override void RegisterButtonEvent()
    {
        var drags = EventTriggerListener.Get(transform!);
        drags.onBeginDrag = (_, e) => mStartDragPos = mLastDragPos = e.Position.X;
        drags.onDrag = OnDrag;
        drags.onEndDrag = OnEndDrag;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // The lines are replaced only on a confirm, so closing otherwise returns those that came
        // in. Dropping the callback keeps a second hide from reporting again.
        mInputCompleteCallback?.Invoke(mAllLineInputNumbers);
        mInputCompleteCallback = null;
        mAllLineInputNumbers = [];
    }

    /// <summary>
    /// The strip moves against the card's offset: with a pitch of 800, card 2 lies at 1600 and the
    /// strip goes to -1600.
    /// </summary>
    private float GetEndPosX(int index) => -cardPitch * index;

    private void OnOperate(int lineIndex, PickOperateEnum operation)
    {
        mBeginLineIndex = lineIndex;
        // Must precede Close, since hiding hands out these lines.
        if (operation == PickOperateEnum.Comfirm)
            mAllLineInputNumbers = mAllStraightInputNumberItems.ConvertAll(static card => card.GetAllInputNumbers());
        // A random pick keeps the window open and slides to the next card; on the last card the
        // strip stays.
        if (operation != PickOperateEnum.Random)
            Close();
        else if (lineIndex + 1 < mAllStraightInputNumberItems.Count)
            m_TableInputContentParent.SlideUntouched(GetEndPosX(++mBeginLineIndex), NextCardSeconds);
    }

    private void OnDrag(SceneObject node, PointerEvent e)
    {
        var moved = e.Position.X - mLastDragPos;
        // Skipped steps leave mLastDragPos alone, so slow movement adds up: two steps of 0.6 count
        // as 1.2.
        if (Math.Abs(moved) <= 1)
            return;
        mLastDragPos = e.Position.X;
        var last = GetEndPosX(mAllStraightInputNumberItems.Count - 1);
        m_TableInputContentParent.SetAnchorPosX(Math.Clamp(m_TableInputContentParent.Position.X + moved, last, 0));
    }

    private void OnEndDrag(SceneObject node, PointerEvent e)
    {
        var swiped = e.Position.X - mStartDragPos;
        // A leftward swipe is negative, so from card 1 a swipe of -250 leads to card 2. However
        // long, it moves one card; below 200 the strip returns to the current one.
        if (Math.Abs(swiped) >= SwipeDistance)
            mBeginLineIndex = Math.Clamp(mBeginLineIndex - Math.Sign(swiped), 0, mAllStraightInputNumberItems.Count - 1);
        var target = GetEndPosX(mBeginLineIndex);
        var distance = Math.Abs(target - m_TableInputContentParent.Position.X);
        // Time grows with distance: 400 units at 2000 per second take 0.2 seconds.
        if (distance > 1)
            m_TableInputContentParent.SlideUntouched(target, distance / snapUnitsPerSecond);
    }
}
