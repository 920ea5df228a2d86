namespace Qel.Brenlo;

/// <summary>A number as it is being typed, which may be empty. The first digit takes the place of the figure that it was set to.</summary>
public sealed class TypedNumber
{
    private bool mIsGiven;

    /// <summary>What shows.</summary>
    public string Digits { get; private set; } = "";

    public int Value => int.TryParse(Digits, out var value) ? value : 0;

    /// <summary>Whether a digit key has changed it since it was set.</summary>
    public bool IsTyped { get; private set; }

    public void Set(int value)
    {
        Digits = $"{value}";
        IsTyped = false;
        mIsGiven = true;
    }

    public void Add(int digit, int most)
    {
        var before = mIsGiven ? 0 : Value;
        Digits = $"{Math.Min(before * 10L + digit, most)}";
        IsTyped = true;
        mIsGiven = false;
    }

    /// <summary>Takes the last digit away; the next one joins what is left.</summary>
    public void Erase()
    {
        Digits = Digits[..Math.Max(0, Digits.Length - 1)];
        mIsGiven = false;
    }
}
