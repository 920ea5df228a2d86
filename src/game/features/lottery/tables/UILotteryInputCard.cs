namespace Qel.Brenlo;

/// <summary>The card on which one line is picked. It works on a copy of the line.</summary>
public abstract class UILotteryInputCard(string cellPath) : Component
{
    private List<int> mAllReadyInputNumbers = [];
    private Action<int, PickOperateEnum>? mCallback;
    private int mLineIndex;

    /// <summary>The balls on offer for a line of so many numbers.</summary>
    protected abstract BallGroup[] GroupsFor(int places);

    protected abstract List<int> DipLine();

    private BallGroup[] Groups => GroupsFor(mAllReadyInputNumbers.Count);

    /// <summary>The action hears of the line's index and of what the player has done.</summary>
    public virtual void ShowSuperPickInputView(List<int> numbers, int lineCount, int lineIndex, Action<int, PickOperateEnum> onOperate)
    {
        mAllReadyInputNumbers = [.. numbers];
        mLineIndex = lineIndex;
        mCallback = onOperate;
        this.PartNamed<Text>("LineText").Value = $"{Say("@line")}: {lineIndex + 1}/{lineCount}";
        ShowBalls();
    }

    /// <summary>The line as it stands on the card, sorted where order is of no account.</summary>
    public List<int> GetAllInputNumbers()
    {
        List<int> line = [.. mAllReadyInputNumbers];
        foreach (var group in Groups)
            group.Sort(line);
        return line;
    }

    protected virtual void ShowBall(
        UILotteryInputCell cell, BallGroup group, int number, Action<UILotteryInputCell> onClick, bool isPicked) =>
        cell.ShowSuperPickInputNumberView(number, PickInputNumberType.SwitchButton, onClick, isPicked);

    protected virtual void Report(PickOperateEnum operation) => mCallback?.Invoke(mLineIndex, operation);

    protected override void OnCreated()
    {
        this.PartNamed<Button>("onCloseButton").Clicked += () => Report(PickOperateEnum.Close);
        this.PartNamed<Button>("onConfirm").Clicked += () => Report(PickOperateEnum.Comfirm);
        this.PartNamed<Button>("CleaButton").Clicked += () => Replace(mAllReadyInputNumbers.ConvertAll(static _ => LineTables.Empty));
        this.PartNamed<Button>("LuckyDipButton").Clicked += () =>
        {
            LotterySounds.Tumble();
            Replace(DipLine());
            Report(PickOperateEnum.Random);
        };
    }

    private void Replace(List<int> line)
    {
        mAllReadyInputNumbers = line;
        ShowBalls();
    }

    private void ShowBalls()
    {
        foreach (var group in Groups)
            Object.FindBelow(group.ParentName)!.ShowEach<UILotteryInputCell, int>(group.Numbers, cellPath, (cell, number) =>
                ShowBall(cell, group, number, _ => Tap(group, number), group.Holds(mAllReadyInputNumbers, number)));
        Object.FindBelow("CleaButton")!.Active = mAllReadyInputNumbers.Exists(static number => number >= 0);
    }

    private void Tap(BallGroup group, int number)
    {
        group.Tap(mAllReadyInputNumbers, number);
        ShowBalls();
    }
}
