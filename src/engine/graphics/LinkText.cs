namespace Engine;

/// <summary>A text with links: [-1#terms] shows "terms" and reports it with the number 1.</summary>
public sealed class LinkText : Text
{
    /// <summary>The colours of the links, in the order of their numbers.</summary>
    [Stored] public List<Color> LinkColors { get; set; } = [];

    /// <summary>Gives the link's text and number.</summary>
    public event Action<string, int>? LinkClicked;

    internal void Click(string text, int number) => LinkClicked?.Invoke(text, number);
}
