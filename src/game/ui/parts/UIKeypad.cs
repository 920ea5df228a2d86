namespace Qel.Brenlo;

/// <summary>On whatever has digit keys: while a press could reach it, the keys of the keyboard do what those of the screen do.</summary>
public sealed class UIKeypad : Component, IKeyTarget
{
    /// <summary>Types a digit.</summary>
    public Action<int> Digit { get; set; } = static _ => { };

    public Action Erase { get; set; } = static () => { };

    /// <summary>What Return does; none leaves the key to others.</summary>
    public Func<Action?> Confirm { get; set; } = static () => null;

    public bool Strike(Key key)
    {
        Action? act = key switch
        {
            >= Key.D0 and <= Key.D9 => () => Digit(key - Key.D0),
            Key.Backspace => Erase,
            Key.Return => Confirm(),
            _ => null,
        };
        act?.Invoke();
        return act is not null;
    }
}
