/*
 * Combinable bits, so Pointer can test several actions with one bitwise and.
 */
namespace Engine;

[Flags]
public enum PointerAction
{
    None = 0,
    Down = 1,
    Up = 2,
    Click = 4,
    BeginDrag = 8,
    Drag = 16,
    EndDrag = 32,
    Drop = 64,
    Enter = 128,
    Exit = 256,
    Scroll = 512,
}
