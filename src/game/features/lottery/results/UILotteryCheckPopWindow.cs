using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The number check: the player types up to ten lines, chooses a past draw, and asks what they would have won.</summary>
public abstract class UILotteryCheckPopWindow(string linePath, AdvertHomeLocation closePlace, string? closeTrace = null)
    : UILotteryPopWindow(closePlace, closeTrace)
{
    private const int MostLines = 10;

    [Element] private SceneObject m_Content = null!;
    [Element] private Button m_CheckNumberBtn = null!;
    [Element] protected Button m_AddLineBtn = null!;
    [Element] protected DropDown m_DrawDataDropdown = null!;

    /// <summary>The draws to choose from.</summary>
    protected List<LotySimpleIssueModel> mDraws { get; private set; } = [];

    protected virtual int? ChosenIssue => mDraws.GetItemByIndex(m_DrawDataDropdown.Index)?.issue;

    protected abstract int NumbersPerLine { get; }

    private List<UILotteryCheckLine> Lines => [.. m_Content.Below<UILotteryCheckLine>(withInactive: false)];

    /// <summary>Sends lines that have passed their checks.</summary>
    protected abstract void Check(int issue, List<List<int>> lines);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.Clicked += OnCheckClick;
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowCheckNumberView([]);
        BeginLines();
    }

    /// <summary>Asks for the newest draws.</summary>
    protected abstract void RequestLastDraws();

    /// <summary>The page behind the window has heard of this issue, and of the draw before it.</summary>
    protected void Follow(LotyIssueResponse? issue)
    {
        if (LotteryTimes.IsAfter(issue, mDraws))
            RequestLastDraws();
    }

    /// <summary>Asks for the draws to choose from, and if that fails once more when the network is back.</summary>
    protected void RequestDraws(Action request) => m_DrawDataDropdown.Object.FillFrom(request, static () => true);

    /// <summary>Offers these draws. The player's choice stays.</summary>
    protected virtual void ShowCheckNumberView(List<LotySimpleIssueModel> draws)
    {
        // The newest one is no choice of his before he types, and gives way to a newer one.
        var isChosen = m_DrawDataDropdown.Index > 0 || Lines.Exists(static line => line.IsBegun);
        var chosen = isChosen ? mDraws.GetItemByIndex(m_DrawDataDropdown.Index) : null;
        // A new draw may push his off the list.
        if (chosen is not null && draws.Count > 0 && !draws.Exists(draw => draw.issue == chosen.issue))
            draws = [.. draws.Append(chosen).OrderByDescending(static draw => draw.issue)];
        mDraws = draws;
        var dates = draws.ConvertAll(static draw => QelCommon.DataTimeFormat_DDMMYYYY(draw.openTime));
        m_DrawDataDropdown.Clear();
        // Several draws of one day are told apart by their times.
        var isOneADay = dates.Distinct().Count() == dates.Count;
        m_DrawDataDropdown.Add(isOneADay ? dates : draws.ConvertAll(static draw => QelCommon.DataTimeFormat_DDMMYYYY_HH_MM(draw.openTime)));
        m_DrawDataDropdown.Index = draws.FindIndex(draw => draw.issue == chosen?.issue);
    }

    /// <summary>Leaves one empty line.</summary>
    protected void BeginLines()
    {
        Lines.ForEach(static line => line.Remove());
        AddLine();
    }

    protected virtual UILotteryCheckLine AddLine()
    {
        var line = ResourcesManagerUtility.InstantiateAssetSync(linePath, m_Content)!.Get<UILotteryCheckLine>()!;
        line.SetInitView(NumbersPerLine);
        UpdateAddButton();
        m_Content.Above<ScrollView>()!.Position = Vector2.Zero;
        line.Object.Below<InputField>().First().Focus();
        return line;
    }

    protected void UpdateAddButton() => m_AddLineBtn.Object.Active = Lines.Count < MostLines;

    private void OnCheckClick()
    {
        if (ChosenIssue is not { } issue)
            Tell("@haveNoData");
        else if (Lines.Select(static (line, index) => line.VerificationInput(index)).All(static isValid => isValid))
            Check(issue, Lines.ConvertAll(static line => line.Numbers));
    }
}
