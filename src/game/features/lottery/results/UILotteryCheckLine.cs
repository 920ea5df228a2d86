namespace Qel.Brenlo;

/// <summary>A line of the number check. Its button empties it, and takes an empty one away unless it is the only one.</summary>
public abstract class UILotteryCheckLine : Component
{
    private List<InputField> m_InputNumber = [];

    /// <summary>What its fields hold, from the left.</summary>
    public List<int> Numbers =>
        m_InputNumber.ConvertAll(static input => int.TryParse(input.Value, out var number) ? number : LineTables.Empty);

    /// <summary>Whether any of its fields holds something.</summary>
    public bool IsBegun => m_InputNumber.Exists(static input => input.Value.Length > 0);

    /// <summary>Shows so many fields.</summary>
    public void SetInitView(int count)
    {
        m_InputNumber = [.. Object.Below<InputField>().Take(count)];
        foreach (var unused in Object.Below<InputField>().Skip(count))
            unused.Object.Active = false;
    }

    /// <summary>Whether it can be sent; if not, the player is told of the first problem. Lines count from 0.</summary>
    public bool VerificationInput(int index)
    {
        var numbers = Numbers;
        var problem = numbers
            .Select((number, place) => ProblemAt(place, number, isRepeated: numbers.IndexOf(number) < place))
            .FirstOrDefault(static key => key is not null);
        if (problem is not null)
            Tell(Say(problem, index + 1));
        return problem is null;
    }

    public void Remove()
    {
        Object.Active = false;
        Object.Destroy();
    }

    /// <summary>The key of the text that says what is wrong with a field, if anything is.</summary>
    protected abstract string? ProblemAt(int place, int number, bool isRepeated);

    /// <summary>Tells the window that the player has taken the line away.</summary>
    protected abstract void OnRemoved();

    protected override void OnCreated()
    {
        this.PartNamed<Button>("ClearLineBtn").Clicked += OnClearClick;
        foreach (var input in Object.Below<InputField>())
            input.Changed += _ => GoOnFrom(input);
    }

    /// <summary>Digits typed in one go fill one field after another.</summary>
    private void GoOnFrom(InputField input)
    {
        var next = m_InputNumber.IndexOf(input) + 1;
        if (input.IsFocused && input.Value.Length == input.Limit && next < m_InputNumber.Count)
            m_InputNumber[next].SelectAll();
    }

    private void OnClearClick()
    {
        if (IsBegun)
            m_InputNumber.ForEach(static input => input.Value = "");
        else if (Object.Parent!.Children.Count(static line => line.Active) > 1)
        {
            Remove();
            OnRemoved();
        }
    }
}
