using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>A field to type in, with selection, clipboard and input methods.</summary>
public class InputField : Component, IPointerTarget, IKeyTarget
{
    private const float BlinkSeconds = 0.5f, DoubleClickSeconds = 0.4f, DoubleClickReach = 10;

    private readonly TextEditor editor = new();
    private readonly FieldView view = new();
    private string composed = "";
    private InputKind kind;
    private float lastMove, lastPress = float.NegativeInfinity;
    private Vector2 lastPlace;
    private int presses;

    /// <summary>Whether the value was set by code.</summary>
    private bool isGiven;

    /// <summary>Whether the value is a whole code or a password that was sent. After a refusal another one takes its place.</summary>
    private bool isSent;

    /// <summary>Setting a different text raises <see cref="Changed"/> inside the call.</summary>
    [Stored]
    public string Value
    {
        get => editor.Text;
        set => Set(Cut(value ?? "", Room));
    }

    /// <summary>May change while typing. It rules what can be typed; code may set any text.</summary>
    [Stored] public InputKind Kind { get => kind; set { kind = value; RedrawLabel(); } }

    /// <summary>The most UTF-16 units it takes; 0 is no limit.</summary>
    [Stored] public int Limit { get; set; }

    /// <summary>What stands before the field, such as a dialling code. A text that comes with it loses it.</summary>
    public string Prefix { get; set; } = "";

    /// <summary>
    /// Whether the first key takes the place of what code has set: a stake or a code is typed anew, while a phone number is only mended.
    /// </summary>
    [Stored] public bool IsTypedAnew { get; set; }

    /// <summary>Shows the value.</summary>
    [Stored] public Text? Label { get; set; }

    /// <summary>Seen while the field is empty.</summary>
    [Stored] public Text? Hint { get; set; }

    /// <summary>Whether keys and typed text go here; then it is <see cref="Input.Typing"/> too.</summary>
    public bool IsFocused => Input.Typing == this;

    /// <summary>Where the cursor stands on the screen; the window shows an input method's list there.</summary>
    public Area CursorArea
    {
        get
        {
            if (Label.OrNull() is not { } label || Camera.Main is not { } camera)
                return default;
            var placed = label.Placed;
            view.Follow(placed);
            var cursor = view.CursorIn(placed);
            cursor.Offset(view.Scroll.X, view.Scroll.Y);
            return Area.Between(ToScreen(cursor.Left, cursor.Top), ToScreen(cursor.Right, cursor.Bottom));

            Vector2 ToScreen(float x, float y) => camera.ToScreen(label.Rect.ToWorld(placed.ToOwn(x, y)));
        }
    }

    /// <summary>Every edit, by hand and by code.</summary>
    public event Action<string>? Changed;

    /// <summary>
    /// On Return, a press elsewhere and hiding. Return then goes on to the form's next field, or presses its main button.
    /// That button leaves the field typed in, so that a refusal can be answered at once.
    /// </summary>
    public event Action<string>? Ended;

    /// <summary>Takes presses always, drags only while typing, so that lists scroll under it.</summary>
    public virtual PointerAction Handles => PointerAction.Down | PointerAction.Up | PointerAction.Click
        | (IsFocused ? PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag : PointerAction.None);

    public virtual void OnPointer(PointerAction action, PointerEvent e)
    {
        switch (action)
        {
            case PointerAction.Down when IsFocused:
                PressAt(e);
                break;
            case PointerAction.Drag when presses == 1:
                editor.Place(IndexAt(e), extends: true);
                ShowCursor();
                break;
            case PointerAction.Click when !IsFocused:
                PressAt(e);
                break;
        }
    }

    private int Room => Limit > 0 ? Limit : int.MaxValue;

    /// <summary>Begins to type here; the field that was typed in before ends.</summary>
    public void Focus()
    {
        if (IsFocused || !IsActive)
            return;
        Input.Typing.OrNull()?.Leave();
        Input.Typing = this;
        if (isSent || IsTypedOver)
            editor.Select(0, editor.Text.Length);
        else
            editor.Place(editor.Text.Length);
        ShowCursor();
    }

    /// <summary>The same, and what is typed takes the place of all that stands here.</summary>
    public void SelectAll()
    {
        Focus();
        editor.Select(0, editor.Text.Length);
        ShowCursor();
    }

    /// <summary>Ends the typing.</summary>
    public void Leave()
    {
        if (!IsFocused)
            return;
        Input.Typing = null;
        composed = "";
        editor.Place(editor.Text.Length);
        RedrawLabel();
        Ended?.Invoke(Value);
    }

    /// <summary>Shows the value again after the kind changed.</summary>
    public void RedrawLabel()
    {
        if (Label.OrNull() is not { } label)
            return;
        // A text drops carriage returns, but the cursor counts on every character being there.
        var value = editor.Text.Insert(editor.From, composed).Replace('\r', '\u200B');
        label.Field = view;
        label.Tags = false;
        label.Wrap = kind == InputKind.Lines;
        label.Value = kind == InputKind.Password ? new string('•', value.Length) : value;
        if (Hint.OrNull() is { } hint)
            hint.Enabled = value.Length == 0;
        view.Hint = value.Length == 0 ? Hint : null;

        view.Cursor = IsFocused ? (composed.Length > 0 ? editor.From + composed.Length : editor.Cursor) : null;
        view.Selection = IsFocused && composed.Length == 0 ? (editor.From, editor.To) : default;
        view.Composed = (editor.From, editor.From + composed.Length);
        label.Redraw();
    }

    /// <summary>Takes a key while it is typed in. False for one that it has no use for, such as Escape: that counts as pressed.</summary>
    internal bool Strike(Key key, KeyModifier modifiers)
    {
        var extends = modifiers.HasFlag(KeyModifier.Shift);
        var byWord = modifiers.HasFlag(KeyModifier.Control);
        if (key is Key.None or Key.Escape or Key.F12)
            return false;
        // What an input method composes is its own to change.
        if (composed.Length > 0)
            return true;
        switch (key)
        {
            case Key.Return when kind == InputKind.Lines:
                Type("\n");
                break;
            case Key.Return:
                GoOn();
                break;
            case Key.Tab:
                NextField(extends ? -1 : 1)?.SelectAll();
                break;
            case Key.Backspace or Key.Delete:
                if (editor.From == editor.To)
                    editor.Place(editor.Beside(key == Key.Delete ? 1 : -1, byWord), extends: true);
                Insert("");
                break;
            case Key.Left or Key.Right when !extends && editor.From != editor.To:
                editor.Place(key == Key.Left ? editor.From : editor.To);
                break;
            case Key.Left or Key.Right:
                editor.Place(editor.Beside(key == Key.Right ? 1 : -1, byWord), extends);
                break;
            case Key.Up or Key.Down or Key.PageUp or Key.PageDown or Key.Home or Key.End:
                editor.Place(PlaceFor(key, byWord), extends);
                break;
            default:
                if (byWord)
                    Command(key);
                break;
        }
        if (IsFocused)
            ShowCursor();
        return true;
    }

    /// <summary>
    /// A figure can be typed without a press on its field, unless that would add to a number which stands there.
    /// Return begins to type in a form, which it would else leave.
    /// </summary>
    bool IKeyTarget.Strike(Key key)
    {
        if (key == Key.Return && !IsFocused && Form is not null)
        {
            Focus();
            return true;
        }
        var isOpen = IsFocused || IsTypedAnew || editor.Text.Length == 0;
        if (kind != InputKind.Digits || !isOpen || key is < Key.D0 or > Key.D9)
            return false;
        Focus();
        Type($"{key - Key.D0}");
        return true;
    }

    /// <summary>Puts a typed text in place of the selection and of what was composed.</summary>
    internal void Type(string text)
    {
        composed = "";
        // What is copied may begin with a blank, or with an invisible mark.
        var start = text.IndexOf(Prefix, StringComparison.Ordinal);
        Insert(Accepted(start < 0 ? text : text[(start + Prefix.Length)..]));
    }

    /// <summary>Shows what an input method composes at the cursor; the value stays as it is.</summary>
    internal void Compose(string text)
    {
        composed = kind is InputKind.Digits or InputKind.Password ? "" : text;
        ShowCursor();
    }

    /// <summary>
    /// Whether a press on this object is one on the field. At any other press <see cref="Input"/> leaves the field first.
    /// </summary>
    internal bool Owns(SceneObject? pressed) => pressed?.IsWithin(Object) == true;

    /// <summary>Whether a press on this object is one on the main button of the field's form.</summary>
    internal bool IsSentBy(SceneObject? pressed) => Form is { } form && pressed?.IsWithin(MainButton(form)!.Object) == true;

    /// <summary>What stands here is complete and sent. Typing may go on.</summary>
    internal void Finish()
    {
        composed = "";
        // A number with room for more may only lack a digit.
        isSent = kind == InputKind.Password || (kind == InputKind.Digits && editor.Text.Length == Limit);
        if (isSent)
            editor.Select(0, editor.Text.Length);
        ShowCursor();
        Ended?.Invoke(Value);
    }

    protected override void OnCreated() => RedrawLabel();

    protected override void OnDeactivated()
    {
        Leave();
        Input.Forget(this);
    }

    protected override void OnFrame()
    {
        var isLit = IsFocused && (Clock.RealTime - lastMove) % (2 * BlinkSeconds) < BlinkSeconds;
        if (view.IsCursorLit == isLit)
            return;
        view.IsCursorLit = isLit;
        Label.OrNull()?.Redraw();
    }

    private bool IsTypedOver => IsTypedAnew && isGiven;

    /// <summary>The nearest part of the screen with a main button.</summary>
    private SceneObject? Form
    {
        get
        {
            var form = Object.Parent;
            while (form is not null && MainButton(form) is null)
                form = form.Parent;
            return form;
        }
    }

    /// <summary>To the form's next field, or from the last one to its main button.</summary>
    private void GoOn()
    {
        if (Form is not { } form)
        {
            Leave();
            return;
        }
        var next = form.Below<InputField>(withInactive: false).SkipWhile(field => field != this).Skip(1).FirstOrDefault();
        if (next is not null)
        {
            next.Focus();
            return;
        }
        Finish();
        if (MainButton(form) is { } button && Pointer.Reaches(button.Object))
            button.Click();
    }

    private static Button? MainButton(SceneObject form) =>
        form.Below<Button>(withInactive: false).FirstOrDefault(static button => button.Key == Key.Return);

    private void Command(Key key)
    {
        switch (key)
        {
            case Key.A:
                editor.Select(0, editor.Text.Length);
                break;
            case Key.C or Key.X when kind != InputKind.Password && editor.From != editor.To:
                Host.SetClipboard(editor.Selected);
                if (key == Key.X)
                    Insert("");
                break;
            case Key.V:
                Type(Host.GetClipboard());
                break;
        }
    }

    /// <summary>What the kind lets through of a typed or pasted text.</summary>
    private string Accepted(string text)
    {
        var accepted = new StringBuilder(text.Length);
        foreach (var c in text.Replace("\r\n", "\n"))
            if (kind == InputKind.Digits)
                accepted.Append(char.IsDigit(c) ? char.GetNumericValue(c).ToString("0") : "");
            else if (c == '\n' && kind == InputKind.Lines)
                accepted.Append(c);
            else if (!char.IsControl(c))
                accepted.Append(c);
        return accepted.ToString();
    }

    /// <summary>Replaces the selection by as much of the text as there is room for.</summary>
    private void Insert(string text)
    {
        var before = editor.Text;
        isGiven = isSent = false;
        editor.Replace(Cut(text, Math.Max(0, Room - before.Length + editor.To - editor.From)));
        ShowCursor();
        if (editor.Text != before)
            Changed?.Invoke(editor.Text);
    }

    private void Set(string text)
    {
        if (editor.Text == text)
            return;
        composed = "";
        isGiven = true;
        isSent = false;
        editor.Text = text;
        RedrawLabel();
        Changed?.Invoke(text);
    }

    /// <summary>The beginning of a text, with no sign cut in half.</summary>
    private static string Cut(string text, int room)
    {
        if (text.Length <= room)
            return text;
        return text[..(room > 0 && char.IsLowSurrogate(text[room]) ? room - 1 : room)];
    }

    private void ShowCursor()
    {
        lastMove = Clock.RealTime;
        view.IsCursorLit = IsFocused;
        RedrawLabel();
    }

    /// <summary>One press puts the cursor there, a second selects the word, a third everything.</summary>
    private void PressAt(PointerEvent e)
    {
        var index = IndexAt(e);
        var isPicked = !IsFocused && IsTypedOver;
        Focus();
        var isAgain = Clock.RealTime - lastPress < DoubleClickSeconds && Vector2.Distance(e.Position, lastPlace) < DoubleClickReach;
        presses = isAgain ? presses + 1 : 1;
        lastPress = Clock.RealTime;
        lastPlace = e.Position;
        composed = "";
        if (isPicked)
            presses = 1;
        else if (presses == 1)
            editor.Place(index);
        else if (presses == 2 && kind != InputKind.Password)
            editor.SelectWord(index);
        else
            editor.Select(0, editor.Text.Length);
        ShowCursor();
    }

    private int IndexAt(PointerEvent e)
    {
        if (Label.OrNull() is not { } label || (e.PressCamera ?? Camera.Main)?.ToLocal(e.Position, label.Rect, out var local) != true)
            return editor.Text.Length;
        var placed = label.Placed;
        view.Follow(placed);
        return placed.IndexAt(placed.FromOwn(local) - new SKPoint(view.Scroll.X, view.Scroll.Y));
    }

    /// <summary>Where the keys for lines lead: within the lines, or to the ends of the text.</summary>
    private int PlaceFor(Key key, bool isWhole)
    {
        var end = editor.Text.Length;
        if (kind != InputKind.Lines || isWhole || key is Key.PageUp or Key.PageDown || Label.OrNull() is not { } label)
            return key is Key.Up or Key.PageUp or Key.Home ? 0 : end;
        var placed = label.Placed;
        var cursor = placed.Cursor(editor.Cursor);
        return key switch
        {
            Key.Home => placed.IndexAt(new SKPoint(float.NegativeInfinity, cursor.MidY)),
            Key.End => placed.IndexAt(new SKPoint(float.PositiveInfinity, cursor.MidY)),
            Key.Up => cursor.Top <= placed.Top ? 0 : placed.IndexAt(new SKPoint(cursor.Left, cursor.MidY - cursor.Height)),
            _ => cursor.Bottom >= placed.Top + placed.Lines.Height
                ? end
                : placed.IndexAt(new SKPoint(cursor.Left, cursor.MidY + cursor.Height)),
        };
    }

    /// <summary>The field before or after this one, among the nearest that stand together.</summary>
    private InputField? NextField(int step)
    {
        for (var at = Object.Parent; at is not null; at = at.Parent)
        {
            var fields = at.Below<InputField>().Where(static field => field.IsActive).ToList();
            if (fields.Count > 1)
                return fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
        }
        return null;
    }
}
