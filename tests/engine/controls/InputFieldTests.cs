/*
 * Checks the text field: editing by keys, filtering by kind and limit, events, mouse, composed
 * input and the place of the cursor. Make builds a field with its label and hint, and Do plays a
 * short script of words into it through Strike and Type. What the fields tell goes into events in
 * the order it happens, so tests can compare order and count. The clipboard is a local variable
 * behind the Host's delegates, so nothing touches the real one.
 */
using System.Numerics;

namespace Engine.Tests;

public class InputFieldTests : World
{
    /// <summary>
    /// Parent of all fields, so that a test can hide them together.
    /// </summary>
    private readonly SceneObject form = new("form");
    private readonly List<string> events = [];

    public InputFieldTests()
    {
        // Both delegates capture this one variable, so what a field copies is what it pastes. The
        // constructor runs before each test, which therefore starts with an empty clipboard.
        var clipboard = "";
        Host.GetClipboard = () => clipboard;
        Host.SetClipboard = text => clipboard = text;
        new SceneObject("camera").Add<Camera>();
    }

    private InputField Make(string value = "", InputKind kind = InputKind.Any, int limit = 0, float width = 200)
    {
        var node = new SceneObject("field", form);
        var field = node.Add<InputField>();
        var label = new SceneObject("label", node);
        label.Rect.SizeDelta = new Vector2(width, 40);
        field.Label = label.Add<Text>();
        field.Label.FontSize = 20;
        field.Label.Align = TextAlign.Left;
        field.Hint = new SceneObject("hint", node).Add<Text>();
        field.Kind = kind;
        field.Limit = limit;
        field.Value = value;
        // The handlers are added after the value is set, so the starting value leaves no entry in
        // events.
        field.Changed += text => events.Add(text);
        field.Ended += text => events.Add($"end {text}");
        return field;
    }

    /// <summary>Carries out words: ^a is Control+A, +Left is Shift+Left, names of keys, and anything else is typed.</summary>
    private static void Do(InputField field, string words)
    {
        foreach (var word in words.Split(' '))
        {
            var (modifiers, name) = word[0] switch
            {
                '^' => (KeyModifier.Control, word[1..]),
                '+' => (KeyModifier.Shift, word[1..]),
                _ => (KeyModifier.None, word),
            };
            // A single character without a modifier is typed even if a key has that name: X is
            // typed, ^x is a key. Digits are given one at a time, because TryParse also takes a
            // longer number for an enum value.
            if (Enum.TryParse<Key>(name, ignoreCase: true, out var key) && (name.Length > 1 || modifiers != KeyModifier.None))
                Assert.True(field.Strike(key, modifiers));
            else
                field.Type(word);
        }
    }

    /// <summary>
    /// Some cases in steps: after +Home ^c the key Right drops the selection and goes to its end,
    /// so the paste is added behind. ^Left stops before three, and ^Backspace then takes just the
    /// comma. The thumb with its skin tone is four chars but one step for Left, Right and
    /// Backspace. A field of one line drops line ends and tabs.
    /// </summary>
    [Theory]
    [InlineData("abc Left Left X", "aXbc")]
    [InlineData("abc Backspace Home Delete", "b")]
    [InlineData("abc +Left +Left X", "aX")]
    [InlineData("abc ^a X", "X")]
    [InlineData("abc ^a ^x 1 ^v ^v", "1abcabc")]
    [InlineData("abc +Home ^c Right ^v", "abcabc")]
    [InlineData("one\u00A0two,three ^Left ^Backspace", "one\u00A0twothree")]
    [InlineData("one\u00A0two ^Backspace", "one\u00A0")]
    [InlineData("a👍🏽 Left b Right Backspace", "ab")]
    [InlineData("a\r\nb\tc", "abc")]
    public void Keys_edit_the_text(string words, string result)
    {
        var field = Make();
        field.Focus();
        Do(field, words);
        Assert.Equal(result, field.Value);
    }

    /// <summary>
    /// Digits keeps the wide ３ as a plain 3. The limit counts chars: the thumb takes two, and 3 + 2
    /// is more than 4, so it is left out whole rather than cut in half. Markup that is typed is
    /// shown as it stands and not obeyed.
    /// </summary>
    [Theory]
    [InlineData(InputKind.Digits, 0, "a1b2-３", "123", "123")]
    [InlineData(InputKind.Any, 4, "abcdef", "abcd", "abcd")]
    [InlineData(InputKind.Any, 4, "abc👍", "abc", "abc")]
    [InlineData(InputKind.Password, 0, "secret", "secret", "••••••")]
    [InlineData(InputKind.Lines, 0, "a\r\nb", "a\nb", "a\nb")]
    [InlineData(InputKind.Any, 0, "<color=#ffffff>a</color>", "<color=#ffffff>a</color>", "<color=#ffffff>a</color>")]
    public void The_kind_and_the_limit_rule_what_is_typed_and_seen(InputKind kind, int limit, string typed, string value, string seen)
    {
        var field = Make("", kind, limit);
        field.Focus();
        Do(field, typed);
        Assert.Equal(value, field.Value);
        // This is the text as it was laid out, which differs from the value for a password.
        Assert.Equal(seen, field.Label!.Placed.Lines.Text.Plain);
        Assert.False(field.Hint!.Enabled);
    }

    /// <summary>
    /// Only the first digit replaces the figure: 1 and 2 on 300 give 12. Moving the cursor first,
    /// as End does, means the figure is to be edited, so 1 is added to it and gives 3001.
    /// </summary>
    [Theory]
    [InlineData("300", "1 2", "12")]
    [InlineData("$ 20.50", "5", "5")]
    [InlineData("300", "Backspace 1", "1")]
    [InlineData("300", "End 1", "3001")]
    [InlineData("5550100", "2", "55501002", false)]
    public void The_first_digit_takes_the_place_of_a_figure_that_is_typed_anew(string set, string typed, string value, bool isAnew = true)
    {
        var field = Make(set);
        field.IsTypedAnew = isAnew;
        field.Focus();
        Do(field, typed);
        Assert.Equal(value, field.Value);
    }

    /// <summary>
    /// Setting the value inside Changed raises Changed again. The recording handler was added
    /// first, so 123 is noted before its correction 99. The inner round ends because 99 is no
    /// longer above the bound.
    /// </summary>
    [Fact]
    public void A_correction_inside_the_event_settles()
    {
        var field = Make("1");
        field.Changed += text =>
        {
            if (int.TryParse(text, out var number) && number > 99)
                field.Value = "99";
        };
        field.Focus();
        Do(field, "End 2 3 5");
        Assert.Equal("99", field.Value);
        Assert.Equal(["12", "123", "99", "995", "99"], events);
        // An unchanged value tells nothing, so the count stays at five.
        field.Value = "99";
        Assert.Equal(5, events.Count);
    }

    [Fact]
    public void Typing_ends_once_by_return_by_another_field_and_by_hiding()
    {
        var (first, second) = (Make("a"), Make("b"));
        first.Focus();
        // The field leaves Escape to others and goes on typing, so the Return below still has
        // something to end.
        Assert.False(first.Strike(Key.Escape, KeyModifier.None));
        Do(first, "Return");
        Assert.Null(Input.Typing);
        first.Focus();
        // Tab ends the first field and goes to the second with its text selected, which is why X
        // replaces b instead of joining it.
        Do(first, "Tab");
        Do(second, "X");
        form.Active = false;
        // A hidden field can't take the focus, so no further end is told.
        second.Focus();
        Assert.False(second.IsFocused);
        Assert.Equal(["end a", "end a", "X", "end X"], events);
    }

    [Fact]
    public void The_mouse_places_the_cursor_and_selects()
    {
        var field = Make("one two three four five six seven eight nine", width: 100);
        var label = field.Label!;
        // Before it has the focus the field takes no drags.
        Assert.Equal(PointerAction.None, field.Handles & PointerAction.Drag);
        Point(PointerAction.Click, 2);
        Assert.True(field.IsFocused);
        // A press right after a click at the same place selects the word there.
        Point(PointerAction.Down, 2);
        Do(field, "^c");
        Assert.Equal("one", Host.GetClipboard());

        // The pause keeps the next press from counting together with the ones before.
        Frames(30);
        Point(PointerAction.Down, 0);
        Point(PointerAction.Drag, 5);
        Do(field, "^c End");
        Assert.Equal("one t", Host.GetClipboard());

        // The end of a long text is scrolled into view, and a point there is a place at the end.
        var cursor = field.CursorArea;
        // The label is 100 wide and the text far longer, so without scrolling the cursor would lie
        // well to the right of this edge.
        var edge = Camera.Main!.ToScreen(label.Rect.ToWorld(new Vector2(label.Rect.Own.Right, 0))).X;
        Assert.InRange(edge - cursor.X, 1, 3);
        Assert.True(cursor.Height > 20);
        Frames(30);
        // 12 pixels left of the edge is the place before the last letter, so X lands between n and
        // e.
        field.OnPointer(PointerAction.Down, new PointerEvent { Position = new Vector2(edge - 12, 667) });
        Do(field, "X");
        Assert.EndsWith("ninXe", field.Value);

        void Point(PointerAction action, int index)
        {
            var at = label.Placed.Cursor(index);
            // One unit right of the cursor's place keeps the point on the character at index. It
            // goes from the label's own space through the world to the screen, where pointer
            // events are measured.
            field.OnPointer(action,
                new PointerEvent { Position = Camera.Main!.ToScreen(label.Rect.ToWorld(label.Placed.ToOwn(at.Left + 1, at.MidY))) });
        }
    }

    /// <summary>
    /// Composed text is shown at the cursor, but Value and Changed know nothing of it until Type
    /// delivers the result. Backspace belongs to the composition meanwhile: it counts as handled
    /// and doesn't delete the a.
    /// </summary>
    [Fact]
    public void What_is_composed_is_seen_but_not_yet_the_value()
    {
        var field = Make("ab");
        field.Focus();
        Do(field, "Left");
        field.Compose("ni");
        Assert.Equal(("ab", "anib"), (field.Value, field.Label!.Value));
        Assert.True(field.Strike(Key.Backspace, KeyModifier.None));
        field.Type("你");
        Assert.Equal(("a你b", "a你b"), (field.Value, field.Label.Value));
        Assert.Equal(["a你b"], events);
    }

    /// <summary>
    /// The prefix is dropped once, even behind a space and an invisible direction mark. Otherwise
    /// its 1 would become the first digit of the value. A number without the prefix is kept whole.
    /// </summary>
    [Theory]
    [InlineData("+1 (202) 555-0147", "2025550147")]
    [InlineData(" \u202A+1 (202) 555-0147", "2025550147")]
    [InlineData("(202) 555-0147", "2025550147")]
    public void A_number_is_pasted_without_the_dialling_code_that_stands_before_the_field(string copied, string value)
    {
        var field = Make(kind: InputKind.Digits);
        field.Prefix = "+1";
        field.Focus();
        Host.SetClipboard(copied);
        Do(field, "^v");
        Assert.Equal(value, field.Value);
    }

    /// <summary>
    /// Both fields have the same size and place, so equal cursor areas mean that \r\n takes no more
    /// room than \n.
    /// </summary>
    [Fact]
    public void The_cursor_passes_the_line_ends_of_other_systems()
    {
        var (foreign, plain) = (Make("one\r\ntwo", InputKind.Lines), Make("one\ntwo", InputKind.Lines));
        foreign.Focus();
        var cursor = foreign.CursorArea;
        plain.Focus();
        Assert.Equal(plain.CursorArea, cursor);
    }

    [Fact]
    public void In_an_empty_field_the_cursor_stands_before_the_hint()
    {
        var (hinted, plain) = (Make(), Make());
        foreach (var field in new[] { hinted, plain })
        {
            // The hint gets the label's size and alignment, so both are centred on the same point
            // and half the hint's width is the distance to expect.
            field.Hint!.Rect.SizeDelta = field.Label!.Rect.SizeDelta;
            field.Label.Align = field.Hint.Align = TextAlign.Center;
        }
        hinted.Hint!.Value = "Your code";
        plain.Focus();
        var middle = plain.CursorArea.X;
        hinted.Focus();
        var hint = hinted.Hint.Placed;
        Assert.InRange(middle - hinted.CursorArea.X, hint.Lines.Width / 2, hint.Lines.Width / 2 + 6);
        // The first letter removes the hint. The cursor then stands behind a centred letter, just
        // right of the middle.
        Do(hinted, "a");
        Assert.InRange(hinted.CursorArea.X - middle, 0, 12);
    }
}
