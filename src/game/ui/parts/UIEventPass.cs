/// <summary>Hands presses and clicks on to what lies below it as well.</summary>
public sealed class UIEventPass : Component, IPointerTarget
{
    /// <summary>Whether an event is on its way down, which must not come back from there.</summary>
    public bool hasPassedEvent { get; private set; }

    public PointerAction Handles => PointerAction.Click | PointerAction.Down | PointerAction.Up;

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        if (hasPassedEvent)
            return;
        hasPassedEvent = true;
        var below = Pointer.HitAll(e.Position).FirstOrDefault(hit => hit != Object && hit != e.Over);
        Pointer.Send(below, action, e);
        hasPassedEvent = false;
    }
}
