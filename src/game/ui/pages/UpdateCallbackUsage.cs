namespace Corvane;

/// <summary>The per-frame calls that a page takes.</summary>
[Flags]
public enum UpdateCallbackUsage
{
    None = 0,
    Update = 1,
    LateUpdate = 2,
    FixedUpdate = 4,
}
