namespace Engine;

/// <summary>The keys that the app and its fields know.</summary>
public enum Key
{
    None,
    Escape, Return, Backspace, Delete, Tab,
    Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    F12,
}

[Flags]
public enum KeyModifier
{
    None = 0,
    Shift = 1,
    Control = 2,
}
