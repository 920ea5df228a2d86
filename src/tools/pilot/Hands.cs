using System.Numerics;
using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>Does with the screen what a person does.</summary>
internal sealed class Hands(Stage stage, Trace trace)
{
    /// <summary>Presses a node for so long.</summary>
    public void Hold(string name, double seconds)
    {
        var at = Aim.At(stage, name, Aim.Tap);
        trace.Note(at, Aim.Tap, again => Hold(again, seconds));
        Input.Press(at);
        var wasMasked = UILoadingMaskPage.IsShowing;
        stage.Frame();
        stage.Frames(seconds);
        if (!wasMasked && UILoadingMaskPage.IsShowing)
            Log.Warning($"The loading mask came up while {name} was pressed, and may take the tap.");
        Input.Release();
        stage.Frame();
    }

    public void Drag(string name, Vector2 way)
    {
        const int steps = 10;
        var from = Aim.At(stage, name, PointerAction.Drag);
        trace.Note(from, PointerAction.Drag, again => Drag(again, way));
        Input.Press(from);
        stage.Frame();
        for (var i = 0; i < steps;)
        {
            i = Math.Min(i + stage.NextLength, steps);
            Input.Move(from + way * i / steps);
            stage.Frame();
        }
        Input.Release();
        stage.Frame();
    }

    /// <summary>Types a text in place of what a field holds.</summary>
    public void Type(string name, string text)
    {
        Hold(name, 0);
        if (Input.Typing is null && name.StartsWith('@'))
            return;
        if (Input.Typing is null)
            throw new Fault($"{name} is no field to type in.");
        trace.Note(null, Aim.Tap, _ => Write(text));
        Write(text);
    }

    /// <summary>The back key.</summary>
    public void GoBack()
    {
        trace.Note(null, Aim.Tap, _ => Strike(Key.Escape));
        Strike(Key.Escape);
    }

    /// <summary>
    /// Strikes a key of the keyboard by its name or digit. While a field is typed in, the system sends a text for it too.
    /// </summary>
    public void Press(string name)
    {
        var isDigit = name.Length == 1 && char.IsDigit(name[0]);
        if (!Enum.TryParse<Key>(isDigit ? "D" + name : name, out var key))
            throw new Fault($"There is no key {name}.");
        var isTyping = Input.Typing.Alive();
        Input.Strike(key);
        if (isTyping && isDigit)
            Input.Type(name);
        stage.Frame();
    }

    private void Strike(Key key, KeyModifier modifiers = KeyModifier.None)
    {
        Input.Strike(key, modifiers);
        stage.Frame();
    }

    private void Write(string text)
    {
        Strike(Key.A, KeyModifier.Control);
        if (text.Length == 0)
            Strike(Key.Backspace);
        else
            Input.Type(text);
        stage.Frame();
    }
}
