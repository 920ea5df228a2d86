using System.Globalization;

namespace Engine;

/// <summary>A text with a cursor and a selection that reaches from it to the anchor.</summary>
internal sealed class TextEditor
{
    private string text = "";

    /// <summary>Keeps the cursor at the end if it stood there.</summary>
    public string Text
    {
        get => text;
        set
        {
            var stoodAtEnd = Cursor == text.Length;
            text = value;
            Place(stoodAtEnd ? text.Length : Math.Min(Cursor, text.Length));
        }
    }

    public int Cursor { get; private set; }
    public int Anchor { get; private set; }
    public int From => Math.Min(Cursor, Anchor);
    public int To => Math.Max(Cursor, Anchor);
    public string Selected => text[From..To];

    /// <summary>Puts the cursor somewhere; extending, the anchor stays.</summary>
    public void Place(int index, bool extends = false)
    {
        Cursor = Math.Clamp(index, 0, text.Length);
        if (!extends)
            Anchor = Cursor;
    }

    public void Select(int from, int to)
    {
        Place(from);
        Place(to, extends: true);
    }

    /// <summary>Selects the word, the row of blanks or the sign at an index.</summary>
    public void SelectWord(int index)
    {
        if (text.Length == 0)
            return;
        index = Math.Clamp(index, 0, text.Length - 1);
        var (from, to) = (index, index + 1);
        while (from > 0 && KindOf(from - 1) == KindOf(index) && KindOf(index) != Kind.Sign)
            from--;
        while (to < text.Length && KindOf(to) == KindOf(index) && KindOf(index) != Kind.Sign)
            to++;
        Select(from, to);
    }

    /// <summary>The place before or after the cursor: by one sign, or over blanks and a word.</summary>
    public int Beside(int direction, bool byWord)
    {
        var at = Step(Cursor, direction);
        if (!byWord)
            return at;
        int Next(int place) => direction < 0 ? place - 1 : place;
        for (at = Cursor; IsInside(Next(at)) && KindOf(Next(at)) == Kind.Blank;)
            at += direction;
        if (!IsInside(Next(at)))
            return at;
        var kind = KindOf(Next(at));
        do
            at = kind == Kind.Sign ? Step(at, direction) : at + direction;
        while (kind == Kind.Word && IsInside(Next(at)) && KindOf(Next(at)) == kind);
        return at;
    }

    /// <summary>Puts a text in place of the selection and the cursor behind it.</summary>
    public void Replace(string with)
    {
        var start = From;
        text = text[..start] + with + text[To..];
        Place(start + with.Length);
    }

    private bool IsInside(int index) => index >= 0 && index < text.Length;

    /// <summary>One whole sign on: a letter with its accents, an emoji.</summary>
    private int Step(int from, int direction)
    {
        if (direction > 0)
            return from + StringInfo.GetNextTextElementLength(text, from);
        var (at, next) = (0, 0);
        while (next < from)
        {
            at = next;
            next += StringInfo.GetNextTextElementLength(text, at);
        }
        return at;
    }

    private Kind KindOf(int index)
    {
        if (char.IsWhiteSpace(text[index]))
            return Kind.Blank;
        return char.IsLetterOrDigit(text[index]) || text[index] == '_' ? Kind.Word : Kind.Sign;
    }

    private enum Kind
    {
        Blank,
        Word,
        Sign,
    }
}
