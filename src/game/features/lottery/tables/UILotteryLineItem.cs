/*
 * Fills a table line from its numbers and routes its two buttons to the actions last handed in.
 * The table shows the line, may then mark it through DoSelectedItem, and has to measure again
 * after either, since marking changes GetItemHeight.
 */
namespace Qel.Brenlo;

/// <summary>A line of a table: its balls, a button that empties it, and a hint when it is played unfinished.</summary>
public abstract class UILotteryLineItem : Component
{
    private const float Height = 94;
    private const float MarkedHeight = 144;

    /// <summary>
    /// The handlers from OnCreated read these fields at the click, so showing the line again swaps
    /// the actions without adding handlers.
    /// </summary>
    private Action? mLineContentClickCallback;
    private Action? mOnClearButtonClick;

    public bool IsComplete { get; private set; }

    /// <summary>Whether it shows its hint.</summary>
    public bool mIsSelected { get; private set; }

    public void ShowSuperPickSelectLineNumberView(List<int> numbers, Action onClick, Action onClear)
    {
        // A negative number is an unfilled place: 3, -1, 7 is incomplete, yet has something to
        // clear.
        IsComplete = numbers.TrueForAll(static number => number >= 0);
        mLineContentClickCallback = onClick;
        mOnClearButtonClick = onClear;
        ShowNumbers(Object.FindBelow("NumberParent")!, numbers);
        Object.FindBelow("ClearButton")!.Active = numbers.Exists(static number => number >= 0);
        Mark(false);
    }

    public void DoSelectedItem() => Mark(true);

    public float GetItemHeight() => mIsSelected ? MarkedHeight : Height;

    protected abstract void ShowNumbers(SceneObject parent, List<int> numbers);

    protected override void OnCreated()
    {
        this.PartNamed<Button>("LineContentButton").Clicked += () => mLineContentClickCallback?.Invoke();
        this.PartNamed<Button>("ClearButton").Clicked += () => mOnClearButtonClick?.Invoke();
    }

    private void Mark(bool isMarked)
    {
        // Sets mIsSelected before GetItemHeight reads it below: 144 when marked, otherwise 94.
        Object.FindBelow("TipContent")!.Active = this.PartNamed<Image>("NormalContent").Enabled = mIsSelected = isMarked;
        Rect.SetSize(Axis.Vertical, GetItemHeight());
    }
}
