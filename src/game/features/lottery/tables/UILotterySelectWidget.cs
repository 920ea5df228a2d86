using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Six tables of lines side by side, of which one is in view: a tab or a swipe brings another.</summary>
public abstract class UILotterySelectWidget(string menuItemPath, string tablePath, UIEventUsage heightChanged) : UIBaseWidget
{
    private const float TablePitch = 750;
    private const float SwipeDistance = 300;
    private const float SwitchSeconds = 0.2f;

    /// <summary>The picture below a short table shows only where it can be this high.</summary>
    private const float LeastScenery = 130;

    /// <summary>Drags flatter than 30 degrees move the tables, those steeper than 60 the page.</summary>
    private const float FlatSlope = 0.577f, SteepSlope = 1.732f;

    [Element] private SceneObject m_NumberMenuContent = null!;
    [Element] private LayoutItem m_NumberSelectArea = null!;
    [Element] private SceneObject m_TableParent = null!;
    [Element] private LayoutRect m_Scenery = null!;
    [Element] private Button m_LuckyDipButton = null!;
    [Element] private Button m_ChoseNumbersButton = null!;

    private List<UILotteryTableItem> mTables = [];
    private ScrollView mParentScrollRect = null!;
    private Vector2 mStartDragPos, mLastDragPos;
    private bool mIsSwitching;

    protected abstract LineTables Lines { get; }

    protected abstract int TableIndex { get; set; }

    /// <summary>The analytics event of a lucky dip.</summary>
    protected abstract string LuckyDipEvent { get; }

    private static int LastTable => LineTables.LineCounts.Count - 1;

    /// <summary>What the tutorials point at: the tables,</summary>
    public LayoutRect GetGuideStepFuctionTarget() => m_NumberSelectArea.Rect;

    /// <summary>their tabs,</summary>
    public LayoutRect GetGuideStepFuctionTarget1() => m_NumberMenuContent.Rect;

    /// <summary>and the button that empties the first line.</summary>
    public LayoutRect GetClearGuide() => mTables[0].GetFirstLineClearArea();

    /// <summary>Begins with the first table.</summary>
    public void ShowSuperPickNumberView() => UpdateSelectTable(0);

    /// <summary>Whether the current table can be played. If not, its first unfinished line comes into view and says so.</summary>
    public bool CheckIfCompleteSelectNumber()
    {
        var table = mTables[TableIndex];
        if (table.CheckIsCompleteSelectNumber())
            return true;
        // The hint makes the table higher.
        SetNumberArearHeight(table.GetTableHeight());
        mParentScrollRect.Reveal(table.MarkedLine!.Rect);
        return false;
    }

    /// <summary>Fills every line of the current table by chance.</summary>
    public void OnLuckyDipButtonClick()
    {
        LotterySounds.Tumble();
        Store([.. Lines.GetTableNumber(TableIndex).Select(_ => DipLine())]);
        AppsFlyerManager.AppsFlyCommonTrace(LuckyDipEvent);
    }

    /// <summary>Draws the current table from the stored lines. The others wait hidden until a tab or a swipe brings them near.</summary>
    public void ShowTables() => ShowTables(TableIndex, TableIndex);

    protected abstract List<int> DipLine();

    /// <summary>Opens the window in which the lines are picked by hand.</summary>
    protected abstract UILotteryInputPopwindow? OpenInput();

    protected virtual void OnChooseNumberButtonClick() => OpenCards(0);

    protected override void RegisterButtonEvent()
    {
        m_LuckyDipButton.Clicked += OnLuckyDipButtonClick;
        m_ChoseNumbersButton.Clicked += OnChooseNumberButtonClick;
        var drags = EventTriggerListener.Get(transform!);
        drags.onBeginDrag = OnBeginDrag;
        drags.onDrag = OnDrag;
        drags.onEndDrag = OnEndDrag;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mParentScrollRect = transform!.Above<ScrollView>()!;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void UpdateCall()
    {
        if (!mIsSwitching && mTables.Count > 0)
            SetNumberArearHeight(mTables[TableIndex].GetTableHeight());
    }

    private void ShowTables(int first, int last)
    {
        mTables = m_TableParent.MatchItems<UILotteryTableItem>(LastTable + 1, tablePath);
        foreach (var (index, table) in mTables.Index())
        {
            table.Object.Active = index >= first && index <= last;
            if (!table.Object.Active)
                continue;
            table.Rect.SetAnchorPosX(TablePitch * index);
            table.ShowPickTableView(Lines.GetTableNumber(index), OpenCards, line =>
            {
                Lines.ClearLine(index, line);
                ShowTables();
            });
        }
    }

    private void OpenCards(int line) => OpenInput()?.ShowStaightInputNumberView(Lines.GetTableNumber(TableIndex), line, Store);

    private void Store(List<List<int>> lines)
    {
        Lines.UpdateTableNumbers(TableIndex, lines);
        ShowTables();
    }

    private void UpdateSelectTable(int index)
    {
        TableIndex = index;
        m_TableParent.Rect.SetAnchorPosX(-TablePitch * index);
        ShowMenu();
        ShowTables();
    }

    private void ShowMenu()
    {
        foreach (var (index, tab) in m_NumberMenuContent.MatchItems<UILotteryMenuItem>(LastTable + 1, menuItemPath).Index())
            tab.Show(LineTables.LineCounts[index], index == TableIndex, () => SwitchPickTableView(index));
    }

    private void SwitchPickTableView(int to)
    {
        if (to == TableIndex)
            return;
        ShowTables(Math.Min(TableIndex, to), Math.Max(TableIndex, to));
        var height = (double)mTables[TableIndex].GetTableHeight();
        TableIndex = to;
        mIsSwitching = true;
        ShowMenu();
        Tween.To(m_TableParent, () => height, Grow, mTables[to].GetTableHeight(), SwitchSeconds);
        m_TableParent.Rect.SlideUntouched(-TablePitch * to, SwitchSeconds, () =>
        {
            mIsSwitching = false;
            UpdateSelectTable(TableIndex);
        });

        void Grow(double now)
        {
            height = now;
            SetNumberArearHeight((float)now);
        }
    }

    private void SetNumberArearHeight(float wanted)
    {
        var height = Math.Max(wanted, (mParentUIPage as UITableLotteryPage)?.mMinRectBgHeight ?? 0);
        ShowScenery(height - wanted);
        if (height == m_NumberSelectArea.Min.Y)
            return;
        m_NumberSelectArea.Min = m_NumberSelectArea.Min with { Y = height };
        // The page answers by scrolling to its end, which would take a line's hint out of sight.
        if (mTables[TableIndex].MarkedLine is null)
            EventTrigger.TriggerMessage((int)heightChanged);
    }

    private void ShowScenery(float room)
    {
        m_Scenery.Object.Active = room >= LeastScenery;
        if (m_Scenery.Object.Active && m_Scenery.Size.Y != room)
            m_Scenery.SetSize(Axis.Vertical, room);
    }

    private void OnBeginDrag(SceneObject node, PointerEvent e)
    {
        mParentScrollRect.OnPointer(PointerAction.BeginDrag, e);
        mStartDragPos = mLastDragPos = e.Position;
    }

    private void OnDrag(SceneObject node, PointerEvent e)
    {
        var moved = e.Position - mLastDragPos;
        if (Math.Abs(moved.Y) > SteepSlope * Math.Abs(moved.X))
            mParentScrollRect.OnPointer(PointerAction.Drag, e);
        else if (Math.Abs(moved.Y) < FlatSlope * Math.Abs(moved.X) && Math.Abs(moved.X) >= 1)
        {
            if (mLastDragPos == mStartDragPos)
                ShowTables(TableIndex - 1, TableIndex + 1);
            mLastDragPos = e.Position;
            m_TableParent.Rect.SetAnchorPosX(Math.Clamp(m_TableParent.Rect.Position.X + moved.X, -TablePitch * LastTable, 0));
        }
    }

    private void OnEndDrag(SceneObject node, PointerEvent e)
    {
        mParentScrollRect.OnPointer(PointerAction.EndDrag, e);
        var swiped = e.Position.X - mStartDragPos.X;
        var index = Math.Clamp(TableIndex - (Math.Abs(swiped) >= SwipeDistance ? Math.Sign(swiped) : 0), 0, LastTable);
        if (index != TableIndex)
            UpdateSelectTable(index);
        else
            m_TableParent.Rect.SetAnchorPosX(-TablePitch * index);
    }
}
