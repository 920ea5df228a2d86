/*
 * Translates SDL's keys and modifiers into the engine's. The public Read for keys first goes by
 * the scancode, for the digits of the main row and the keypad, and leaves the rest to the private
 * Read, which goes by the keycode. Held modifiers have a Read of their own that gives flags.
 */
using Engine;
using SDL;

namespace Desktop;

/// <summary>The window system's keys as those of the engine.</summary>
internal static class Keys
{
    /// <summary>The digits go by their place, since some keyboards have other signs there.</summary>
    public static Key Read(SDL_Scancode place, SDL_Keycode code) => place switch
    {
        SDL_Scancode.SDL_SCANCODE_0 or SDL_Scancode.SDL_SCANCODE_KP_0 => Key.D0,
        >= SDL_Scancode.SDL_SCANCODE_1 and <= SDL_Scancode.SDL_SCANCODE_9 => Key.D1 + (place - SDL_Scancode.SDL_SCANCODE_1),
        >= SDL_Scancode.SDL_SCANCODE_KP_1 and <= SDL_Scancode.SDL_SCANCODE_KP_9 => Key.D1 + (place - SDL_Scancode.SDL_SCANCODE_KP_1),
        _ => Read(code),
    };

    /// <summary>
    /// Letters go by their sign, wherever the layout puts them. They are counted from A, C being
    /// Key.A + 2, so the engine's letters must stand in alphabetical order without gaps. Unlisted
    /// keys become Key.None.
    /// </summary>
    private static Key Read(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Return,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_F12 => Key.F12,
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        _ => Key.None,
    };

    /// <summary>On a Mac the command key does what Control does elsewhere.</summary>
    public static KeyModifier Read(SDL_Keymod held)
    {
        var modifiers = KeyModifier.None;
        if ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0)
            modifiers |= KeyModifier.Shift;
        // Each mask covers the left and the right key, so one common bit is enough. On a Mac the
        // real Control key adds nothing here.
        if ((held & (OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL)) != 0)
            modifiers |= KeyModifier.Control;
        return modifiers;
    }
}
